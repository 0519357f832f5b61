import { armSetup } from "#actions/armSetup";
import { openPicker } from "#controllers/openPicker";
import { openScreen } from "#controllers/openScreen";
import { FavouriteTrapSetups } from "#core/FavouriteTrapSetups";
import { getPlayer } from "#core/player/getPlayer";
import { markScreen } from "#core/screen/currentScreen";
import { globals } from "#globals";
import { listOwned } from "#models/inventoryCategories";
import type { TrapSlot } from "#models/TrapModel";
import type { SetupPart } from "#views/TrapFavouriteListView";

const PLURALS: Record<TrapSlot, string> = {
  weapon: "Weapons",
  base: "Bases",
  trinket: "Charms",
  skin: "Skins",
  bait: "Cheese",
};

/** The change that the player has just made, until the list has shown it. */
let changed: SetupPart | undefined;

export const TrapFavouriteController = {
  showFavouriteList(): Promise<void> {
    return openScreen({
      title: "Favourites",
      back: true,
      backHref: "#/trap",
      view: async () => {
        const { TrapFavouriteListView } = await import("#views/TrapFavouriteListView");
        const view = new TrapFavouriteListView({ model: getPlayer(), changed });
        changed = undefined;
        return view.on("onArmClicked", armSetup).on("onItemClicked", pickItem);
      },
      scrollerClassNames: ["blueprint"],
    });
  },
};

/** Lets the player choose another item for one place of a saved setup, out of those that they own. */
function pickItem(place: SetupPart): void {
  const { slot, part } = place;
  const weapon = globals.objectFactory.getItem(FavouriteTrapSetups.get(slot)?.weapon_id);
  if (!weapon) return;
  openPicker({
    title: `Change ${PLURALS[part]}`,
    backHref: "#/trap/favourites",
    address: `inventory/select/${part}`,
    backdrop: "blueprint",
    hasMarkup: true,
    rows: () => listParts(part, weapon.get("type")),
    callback: id => {
      // The item has been saved already: the way back has begun, and a second tap would go one step too far.
      if (changed) return;
      const isStillHere = markScreen();
      FavouriteTrapSetups.updateSetupItem(slot, part, id, {
        message: "Saving...",
        success: () => {
          if (!isStillHere()) return;
          changed = place;
          history.back();
        },
      });
    },
  });
}

const listParts = (part: TrapSlot, weaponType: string | undefined) =>
  listOwned(getPlayer(), part)
    .map(item => item.attributes)
    .filter(({ component_type }) => part !== "skin" || component_type === weaponType)
    .map(({ name = "", item_id = 0, thumbnail }) => ({ key: name, ident: item_id, thumbnail }));
