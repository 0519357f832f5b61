/*
 * Makes the arm button and sends the matching server action. The button carries the item id as
 * data, which a tap handler can pass on to postArmOrDisarmAction.
 */
import { runAction } from "#core/runAction";
import { globals } from "#globals";
import type { TrapModel } from "#models/TrapModel";
import { aquaButton } from "#templates/snippets/aqua_button";
import { type Content, plainText } from "#ui/markup";

/** For an item on the camp page, which handles the tap. Without the item there is no button. */
export function makeArmButton(trap: TrapModel, itemType: string, quantity: number): Content {
  const item = globals.objectFactory.getItem(itemType);
  const itemId = item?.get("item_id");
  if (itemId === undefined) return undefined;
  const isArmed = trap.isArmedItem(itemId);
  // Armed is tested before the quantity, so an armed item with none left still offers Disarm in
  // red. An unarmed item at zero gets the disabled class.
  const colour = isArmed ? "red" : quantity > 0 ? "green" : "disabled";
  return aquaButton({
    text: isArmed ? "Disarm" : "Arm",
    class_name: `armButton small fluid ${colour} ${itemType}`,
    data: { itemid: itemId },
    aria_label: plainText(item?.get("name") ?? ""),
  });
}

export function postArmOrDisarmAction(itemId: string | number, isArming: boolean): void {
  runAction(`action/${isArming ? "arm" : "disarm"}/${itemId}`, {
    message: isArming ? "Arming..." : "Disarming...",
    refusal: "Hmm.",
  });
}
