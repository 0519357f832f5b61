/*
 * Draws the shield's offer in two steps: a bar that is a single button, and the text and picture
 * that GoldenShieldBarView puts in a box on a tap.
 */
import { html, type TemplateResult } from "lit-html";
import { drawing } from "#ui/art";
import shield from "~icons/gold/checked-shield";
import "./GoldenShieldBarView.css";

export const shieldBar = (): TemplateResult => html`
  <button type="button" class="card">
    ${drawing(shield)} <span>Free <b>Golden Shield</b> with any premium item!</span>
  </button>`;

export const shieldPopup = (): TemplateResult => html`
  <p>Get a +7 Luck bonus with the Lucky Golden Shield!</p>
  <span class="shieldPicture">${drawing(shield)}</span>
  <p>Get the Golden Shield with the purchase of any premium item!</p>`;
