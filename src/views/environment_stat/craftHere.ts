import { buy } from "#actions/trade";
import { showReason } from "#core/screen/showBox";
import { globals } from "#globals";
import { showRewards } from "#ui/rewards";
import { showPopup } from "#ui/showPopup";
import { MessageQuantitySelectView } from "#views/MessageQuantitySelectView";

interface CraftPrice {
  /** The price in gold. */
  cost: number;
  item_costs: Record<string, number>;
}

interface More {
  /** "How many do you want to …?" Default: "craft". */
  verb?: string;
  /** Runs after the craft, for a screen that isn't redrawn when the bag changes. */
  ended?: () => void;
}

/** Asks how many the player wants, and crafts them. */
export function craftHere(
  type: string,
  price: CraftPrice | undefined,
  { verb = "craft", ended }: More = {},
): void {
  const itemID = globals.objectFactory.getItem(type)?.get("item_id");
  if (itemID === undefined || !price) {
    showReason("Oops!", undefined);
    return;
  }
  showPopup(
    new MessageQuantitySelectView({
      itemID,
      howManyPromptAction: verb,
      confirmButtonAction: "Craft",
      preSetButtonNumbers: [1, 5, 10, 15],
      showMaxButton: true,
      gold_cost: Math.max(0, price.cost),
      item_cost: price.item_costs,
      callback: quantity =>
        buy(itemID, quantity, {
          message: "Crafting...",
          success: () => showRewards("You crafted:", [[type, quantity]]),
          ended,
        }),
    }),
  );
}
