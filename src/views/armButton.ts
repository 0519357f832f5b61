import { runAction } from "#core/runAction";
import { globals } from "#globals";
import type { TrapModel } from "#models/TrapModel";
import { aquaButton } from "#templates/snippets/aqua_button";
import type { Content } from "#ui/markup";

/** For an item on the camp page, which handles the tap. Without the item there is no button. */
export function makeArmButton(trap: TrapModel, itemType: string, quantity: number): Content {
  const itemId = globals.objectFactory.getItem(itemType)?.get("item_id");
  if (itemId === undefined) return undefined;
  const isArmed = trap.isArmedItem(itemId);
  const colour = isArmed ? "red" : quantity > 0 ? "green" : "disabled";
  return aquaButton({
    text: isArmed ? "Disarm" : "Arm",
    class_name: `armButton small fluid ${colour} ${itemType}`,
    data: { itemid: itemId },
  });
}

export function postArmOrDisarmAction(itemId: string | number, isArming: boolean): void {
  runAction(`action/${isArming ? "arm" : "disarm"}/${itemId}`, {
    message: isArming ? "Arming..." : "Disarming...",
    refusal: "Hmm.",
  });
}
