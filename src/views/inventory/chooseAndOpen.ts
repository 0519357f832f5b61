/*
 * Opens a convertible item, asking for a quantity when there is a choice to make. An item barred
 * at the player's place gets an explanation instead. Both ways of opening, at once or after the
 * popup, end in the same call to openConvertible.
 */
import { openConvertible } from "#actions/openConvertible";
import type { ItemModel } from "#models/ItemModel";
import type { UserModel } from "#models/UserModel";
import { showPopup } from "#ui/showPopup";
import { plainText } from "#utils/markup";
import { number, record } from "#utils/read";
import { playLesson } from "#views/intro_v2/playLesson";
import { MessageQuantitySelectView } from "#views/MessageQuantitySelectView";

/**
 * Only the pollution is read from the place's stats, and only after the item and the place have
 * both matched, since isBarred stops at the first test that fails.
 */
const readPlace = record({ pollution: number });

/** Whether an item can't be used here: near a spill that is true of the crude ones. */
export const isBarred = (item: ItemModel, user: UserModel): boolean =>
  item.get("type") === "crude_pollutinum_convertible" &&
  user.getPlaceType() === "pollution_outbreak" &&
  user.read("location_stats", readPlace).pollution > 0;

/** Opens an item. If there are several, the player chooses how many. */
export function chooseAndOpen(item: ItemModel, user: UserModel): void {
  // Has to come first, so that a barred item never reaches the popup or openConvertible.
  if (isBarred(item, user)) {
    playLesson({ says: [{ message: TOO_UNSTABLE, button: "OK", overlay: true }] });
    return;
  }
  const { item_id = 0, action_verb, is_single_open } = item.attributes;
  const open = (quantity: number) => openConvertible(item, quantity);
  // Owning exactly one leaves nothing to choose. An item marked is_single_open is opened one at a
  // time, even if the player has 12.
  if (is_single_open || user.getInventory().getNumOfItem(item_id) === 1) open(1);
  else
    showPopup(
      new MessageQuantitySelectView({
        itemID: item_id,
        confirmButtonAction: plainText(action_verb || "Open"),
        showMaxButton: true,
        callback: open,
      }),
    );
}

/**
 * Can stand below its use, because it is read only when chooseAndOpen runs.
 */
const TOO_UNSTABLE =
  "The strange radiation of the Toxic Spill has made Crude Pollutinum too unstable to refine! You'll have to try again after the spill has been cleared to avoid re-contaminating the Pollutinum.";
