import { openConvertible } from "#actions/openConvertible";
import { actOnMap } from "#actions/treasureMap";
import { getPlayer } from "#core/player/getPlayer";
import { goTo, openAnew } from "#core/screen/goTo";
import { closeThen, showBox } from "#core/screen/showBox";
import { globals } from "#globals";
import type { ItemModel } from "#models/ItemModel";
import { findSeat, type TreasureMapRecord } from "#models/TreasureMapRecord";
import { mapsOf } from "#models/TreasureMapSummary";
import { COMPLETED } from "#templates/views/TreasureMapActiveView";
import { ask } from "#ui/ask";
import { sentence } from "#utils/markup";
import { confirmAction } from "#utils/NativeUIUtil";
import { readNotes } from "#views/treasure_map/readNotes";

/** The page of the map that comes to its end for the player. */
interface Page {
  isOpen: () => boolean;
  /** Shows how things stand, and a loader with this message until then. Resolves to the map, if it has come. */
  reload: (message?: string) => Promise<TreasureMapRecord | undefined>;
}

/**
 * Asks whether to leave a map. `map`: as it was just fetched, if it came. Friends may have completed it meanwhile,
 * and who leaves it then loses the chest: that is offered instead.
 */
export function askToGo<Fetched extends TreasureMapRecord | undefined>(
  map: Fetched,
  claim: () => void,
  question: (map: Fetched) => void,
): void {
  if (map?.is_complete) ask(map.name, COMPLETED, { yes: "Claim Reward" }, claim);
  else question(map);
}

/** The address after the player has left the map: the next of their maps, if they have one. */
function findNextAddress({ id }: TreasureMapRecord): string {
  const next = Object.values(mapsOf(getPlayer()))
    .filter(map => map.id !== id)
    .at(-1);
  return next ? `treasuremap/id/${next.id}` : "treasuremap";
}

/** Claims the chest of a finished map. */
export function claimMap(map: TreasureMapRecord, { reload }: Page): void {
  actOnMap(
    "claim",
    { treasure_map_id: map.id },
    {
      message: "Loading...",
      refusal: "Oops!",
      refusalText: "You have already claimed this reward.",
      success: () => showClaimed(map),
      reload: () => reload(),
    },
  );
}

function showClaimed(map: TreasureMapRecord): void {
  const chest = globals.objectFactory.getItem(map.reward_type);
  readNotes.forget(map.id);
  showBox("Treasure Found", sentence(map.short_message), {
    buttonCallback: closeThen(() => openAnew(findNextAddress(map))),
    extraButtons: chest && [
      {
        buttonText: "Open Now",
        buttonClassName: "green medium fluid",
        buttonCallback: closeThen(() => openChest(chest, findNextAddress(map))),
      },
    ],
  });
}

/** Opens the chest on the player's next page, where they stay if it can't be opened now. */
function openChest(chest: ItemModel, address: string): void {
  goTo(address, { force: true, opened: () => openConvertible(chest, 1) });
}

async function askOnPage(page: Page, question: (map: TreasureMapRecord) => void): Promise<void> {
  const map = await page.reload("Loading...");
  // Whoever has lost the seat sees that on the page now.
  if (map && findSeat(map, getPlayer().get("sn_user_id")))
    askToGo(map, () => claimMap(map, page), question);
}

export const claimConsolation = (page: Page): Promise<void> =>
  askOnPage(page, map => {
    const isActivating = map.can_activate_consolation;
    confirmAction({
      title: "Claim consolation",
      message: isActivating
        ? "Are you sure you wish to activate consolation mode? You will be removed from the map and only receive the consolation prize. You will not be able to claim the chest if this map is completed."
        : "Are you sure you wish to claim the consolation prize now? The more mice caught, the higher the consolation prize. You can also still complete the map to receive the full reward.",
      confirm_btn_text: "Collect Consolation",
      callback: () =>
        goAway(
          map,
          isActivating ? "activate_consolation" : "discard",
          "treasuremap/activeMap",
          page,
        ),
    });
  });

export const leaveMap = (page: Page): Promise<void> =>
  askOnPage(page, map => {
    const { name, is_owner } = map;
    const next = findNextAddress(map);
    confirmAction({
      title: is_owner ? "" : `Leave the ${name}`,
      message: is_owner
        ? `Are you sure you want to discard this ${name}? The map ownership will be transferred to another random hunter on this map.`
        : `Are you sure you want to leave? You will not be able to collect the reward for this ${name} and you'll need to be re-invited you if you wish to join again.`,
      confirm_btn_text: "Leave",
      callback: () => goAway(map, "discard", next, page),
    });
  });

function goAway(
  { id }: TreasureMapRecord,
  action: "discard" | "activate_consolation",
  address: string,
  { isOpen, reload }: Page,
): void {
  actOnMap(
    action,
    { treasure_map_id: id },
    {
      message: "Leaving...",
      success: () => {
        readNotes.forget(id);
        if (isOpen()) openAnew(address);
      },
      reload: () => reload(),
    },
  );
}
