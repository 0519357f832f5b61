/*
 * Draws the offer's picture and the closing button as siblings, so a tap to close isn't also one
 * on the offer.
 */
import { html, type TemplateResult } from "lit-html";
import "./FullScreenZFPlacementView.css";

export const fullScreenZFPlacement = (picture: string): TemplateResult => html`
  <button type="button" class="placement" aria-label="Open this offer">
    <img src=${picture} alt="">
  </button>
  <button type="button" class="closeButton" aria-label="Close"></button>`;
