/*
 * Holds three gears as one constant template, two of them from the same drawing and told apart by
 * class.
 */
import { html } from "lit-html";
import { drawing } from "#ui/art";
import cog from "~icons/game-icons/cog?raw";
import gear from "~icons/game-icons/gears?raw";
import "./PullToRefresh.css";

export const gears = html`
  <span class="gear gear12">${drawing(cog)}</span>
  <span class="gear gear16">${drawing(gear)}</span>
  <span class="gear gear24">${drawing(cog)}</span>`;
