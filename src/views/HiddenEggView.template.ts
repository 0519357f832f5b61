/*
 * Draws the egg as a single button whose label falls back to a fixed phrase when no text is given.
 */
import { html, type TemplateResult } from "lit-html";
import "./HiddenEggView.css";

export const hiddenEgg = (
  picture: string | null | undefined,
  text: string | undefined,
): TemplateResult => html`
  <button type="button" class="egg" aria-label=${text ?? "Found a hidden egg!"}>
    <span class="shine inviting">${picture ? html`<img src=${picture} alt="">` : ""}</span> ${text}
  </button>`;
