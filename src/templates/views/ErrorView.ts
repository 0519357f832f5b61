/*
 * Draws the hammer thumbnail for maintenance, from an icon imported as raw text.
 */
import { html } from "lit-html";
import { drawing } from "#ui/art";
import hammer from "~icons/game-icons/claw-hammer?raw";
import "./ErrorView.css";

export const maintenanceThumbnail = () =>
  html`<div class="maintenanceThumbnail">${drawing(hammer)}</div>`;
