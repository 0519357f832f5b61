import { showBox } from "#core/screen/showBox";
import { runAction } from "#core/server/runAction";
import type { ItemModel } from "#models/ItemModel";
import { showRewards } from "#ui/rewards";
import { markup } from "#utils/markup";

/** Smashes a number of an item, and shows the parts. */
export const smash = (item: ItemModel, count: number, success?: () => void): Promise<boolean> =>
  runAction(`action/smash/${item.get("item_id")}/${count}`, {
    message: "Smashing...",
    bag: { [item.get("type")]: -count },
    success: () => {
      // The reply holds only the player, so the catalogue tells what the item gives.
      showRewards(
        [`You've smashed ${count} `, markup(item.get("name")), ", and received:"],
        item.getParts().map(([type, each]) => [type, each * count]),
      );
      success?.();
    },
    refused: () =>
      showBox(
        "Couldn't smash items",
        "Please ensure that you don't have this item armed, and that you have enough of this item to smash",
        { showCloseButton: true },
      ),
  });
