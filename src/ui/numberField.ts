import { html, type TemplateResult } from "lit-html";
import "./aqua_button.css";
import "./numberField.css";

interface NumberField {
  value?: number | string;
  buttonText?: string;
  /** Tells why the typed number isn't allowed. */
  warning: string;
}

/**
 * Asks for a whole number. The keyboard's return key taps the "okButton" too;
 * whoever handles it keeps the form from being sent.
 */
export const numberField = ({
  value = "",
  buttonText = "Ok",
  warning,
}: NumberField): TemplateResult => html`
  <form class="numberField">
    <input class="purchaseQuantity panel" inputmode="numeric" autocomplete="off" maxlength="12"
      aria-label="How many" value=${value}>
    <button class="aquaButton green okButton">${buttonText}</button>
    <p class="warning" role="status">${warning}</p>
  </form>`;

/**
 * The typed number, also with the separators that the game writes: "1,200". Only the leading digits count:
 * "12.7" and "12,7" are 12. Not a number when there are none.
 */
export function readNumber(root: HTMLElement): number {
  const typed = root.querySelector<HTMLInputElement>(".purchaseQuantity")?.value ?? "";
  return Number.parseInt(typed.replace(/,(?=\d{3}(?!\d))/g, ""), 10);
}

/** Opens the keyboard. What the player types replaces the old number. */
export function focusNumberField(root: HTMLElement): void {
  const input = root.querySelector<HTMLInputElement>(".purchaseQuantity");
  input?.focus();
  input?.select();
}
