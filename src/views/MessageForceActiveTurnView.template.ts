/*
 * Draws the form for a number of hunts. The caller decides what is valid: `isAllowed` only
 * switches between a gold button with an empty status line and a button classed as disabled with
 * the warning.
 */
import { html, type TemplateResult } from "lit-html";
import { aquaButton } from "#ui/aqua_button";
import { popupTitle } from "#ui/popupTitle";
import "./MessageForceActiveTurnView.css";

export const forceActiveTurn = (count: string, isAllowed: boolean): TemplateResult => html`
  ${popupTitle("Force Active Hunt")}
  <input class="activeTurnTextInput" aria-label="Number of hunts" inputmode="numeric" maxlength="3"
    autocomplete="off" .value=${count}>
  <p class="warning" role="status">${isAllowed ? "" : "You can only hunt between 1 and 200"}</p>
  ${aquaButton({ text: "Save", class_name: `saveButton fluid medium ${isAllowed ? "gold" : "disabled"}` })}`;
