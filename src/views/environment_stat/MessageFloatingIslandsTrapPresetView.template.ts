/*
 * Draws the popup for a saved trap setup: a button for each trap slot, then a row of actions.
 * `trapLibrary` holds no state, so the calling view must render again after a change. It asks
 * `hasItem` about consumable parts and hands the sending flag on to `buttons`. That function
 * writes an action name into the data of the buttons it makes, for a tap handler to read.
 */
import { html, nothing, type TemplateResult } from "lit-html";
import type {
  FloatingIslandsSavedTrapSetup,
  SetupSlot,
} from "#models/locationStats/floating_islands";
import { nameTip } from "#templates/views/environment_stat/FloatingIslandsSigns";
import { aquaButton } from "#ui/aqua_button";
import { picture } from "#ui/art";
import { popupTitle } from "#ui/popupTitle";
import { trapPart } from "#ui/trapPart";
import { markup, plainText } from "#utils/markup";
import "./MessageFloatingIslandsTrapPresetView.css";

/**
 * The first entry is the key into `setup.items`, the second the word on screen, so `trinket` reads
 * "Charm". The order here is the order of the slots.
 */
const SLOTS: [slot: SetupSlot, name: string][] = [
  ["weapon", "Weapon"],
  ["base", "Base"],
  ["bait", "Bait"],
  ["trinket", "Charm"],
];

/**
 * Bait and charm alone can be marked as used up: bait that `hasItem` denies gets
 * `insufficientQuantity` and ", none left" in its label. An empty slot skips that check.
 */
export const trapLibrary = (
  setup: FloatingIslandsSavedTrapSetup,
  hasItem: (type: string) => boolean,
  isSending: boolean,
): TemplateResult => html`
  ${popupTitle("Trap Library")}
  <p>Your <b>${markup(setup.name)}</b> saved setup is:</p>
  <div class="setup">
    ${SLOTS.map(([slot, name]) => {
      const part = setup.items[slot];
      const isEmpty = !part || part.is_empty;
      const isGone = !isEmpty && (slot === "bait" || slot === "trinket") && !hasItem(part.type);
      const words = isEmpty ? "Empty" : part.name;
      return html`
        <button type="button" class="named slot ${isGone ? "insufficientQuantity" : ""}"
          aria-label="${name}: ${plainText(words)}${isGone ? ", none left" : ""}">
          ${isEmpty || !setup.has_setup ? trapPart(slot, undefined) : picture(part.thumb, part.name)}
          ${isEmpty ? html`<small>No ${name}</small>` : nothing}
          ${nameTip(words)}
        </button>`;
    })}
  </div>
  <div class="setupButtons" aria-busy=${isSending}>${buttons(setup, isSending)}</div>`;

function buttons(
  { is_active, has_setup, can_arm_setup }: FloatingIslandsSavedTrapSetup,
  isSending: boolean,
) {
  // Both flags must hold. Otherwise a setup that isn't armed gets "Save Current Setup" in place of
  // "Arm", and "Clear" is disabled.
  const canArm = has_setup && can_arm_setup;
  // The default ties a button to `isSending`; "Clear" passes a condition of its own.
  const button = (text: string, action: string, look: string, isDisabled = isSending) =>
    aquaButton({
      text,
      class_name: `floating-islands-trapSetupButton small fluid ${look} ${isDisabled ? "disabled" : ""}`,
      data: { action },
    });
  return html`
    ${button("Clear", "delete_current_setup", "blue", isSending || !(is_active || canArm))}
    ${
      is_active
        ? html`<span class="state good armed">✓ Armed</span>`
        : canArm
          ? button("Arm", "arm_saved_setup", "gold")
          : button("Save Current Setup", "save_setup", "gold")
    }`;
}
