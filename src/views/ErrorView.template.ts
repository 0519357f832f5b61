/*
 * Holds the pieces of the failure screens. The button under the foreign page must keep its class
 * `button` inside `wayOut`: ErrorGenericHTMLView finds its taps by that selector.
 */
import { html } from "lit-html";
import { aquaButton } from "#ui/aqua_button";
import { drawing } from "#ui/art";
import hammer from "~icons/game-icons/claw-hammer";
import "./ErrorView.css";

export const errorPage = (box: HTMLElement, isSpecial = false) => html`
  <div class="background ${isSpecial ? "special" : ""}"></div>
  <div class="centeredBoxView">${box}</div>`;

/**
 * A constant can serve many pages, because a lit-html template is a description and not an
 * element.
 */
export const syncAgain = html`Resync your game to try again<br>Syncing can take up to 400 kB`;

export const maintenanceThumbnail = () =>
  html`<div class="maintenanceThumbnail">${drawing(hammer)}</div>`;

/** Shows a foreign page in a frame, where none of its scripts run. */
export const foreignPage = (page: string) => html`
  <iframe sandbox="" title="Message" srcdoc=${page}></iframe>
  <div class="wayOut leather">
    ${aquaButton({ text: "Try again", class_name: "button gold medium fluid" })}
  </div>`;
