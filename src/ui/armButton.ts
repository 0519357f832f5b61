import { html, type TemplateResult } from "lit-html";
import type { OwnedItem } from "#models/ownedItem";
import { aquaButton } from "#ui/aqua_button";
import { plainText } from "#utils/markup";

interface ArmButton {
  /** Added to "armButton small fluid". */
  class_name?: string;
  /** An armed item can't be taken off here: the button says so and takes no tap. */
  staysArmed?: boolean;
  /** Takes no tap, whatever the player has. */
  isDisabled?: boolean;
}

/**
 * Arms the item, or disarms it. With none left it can still be disarmed, but not armed.
 * The screen hands its taps on to `#actions/arm`: `taps = { ".armButton": armOrDisarm }`.
 */
export function armButton(
  { id, name = "", quantity, isArmed }: OwnedItem,
  { class_name = "", staysArmed = false, isDisabled = false }: ArmButton = {},
): TemplateResult | undefined {
  if (id === undefined) return undefined;
  if (isArmed && staysArmed) return html`<span class="state good">Armed</span>`;
  const canTap = !isDisabled && (isArmed || quantity > 0);
  const colour = !canTap ? "disabled" : isArmed ? "red" : "green";
  return aquaButton({
    text: isArmed ? "Disarm" : "Arm",
    class_name: `armButton small fluid ${colour} ${class_name}`,
    data: { itemid: id, action: isArmed ? "disarm" : "arm" },
    aria_label: plainText(name),
  });
}
