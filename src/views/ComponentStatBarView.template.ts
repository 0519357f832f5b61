/*
 * Draws stat boxes, each with an icon, a value and a label, under an optional title. The values
 * arrive as finished text, so no formatting happens here.
 */
import { html, nothing, type TemplateResult } from "lit-html";
import { drawing } from "#ui/art";
import type { Content } from "#ui/markup";
import cheese from "~icons/game-icons/cheese-wedge?raw";
import clover from "~icons/game-icons/clover?raw";
import fist from "~icons/game-icons/fist?raw";
import magnet from "~icons/game-icons/magnet?raw";
import strongArm from "~icons/game-icons/muscle-up?raw";
import "./ComponentStatBarView.css";

/**
 * The keys also form the type of StatBox.stat, so a stat without an icon here doesn't compile.
 */
const ICONS = {
  power: fist,
  power_bonus: strongArm,
  luck: clover,
  attraction_bonus: magnet,
  cheese_effect: cheese,
};

export interface StatBox {
  stat: keyof typeof ICONS;
  label: string;
  value: string;
  /** The part does nothing for it. */
  isDisabled: boolean;
}

/**
 * An empty title leaves out the heading, not just its text.
 */
export const statBar = (bar: { title: Content; boxes: StatBox[] }): TemplateResult => html`
  ${bar.title ? html`<h3 class="componentStatTitle">${bar.title}</h3>` : nothing}
  <dl>
    ${bar.boxes.map(
      ({ stat, label, value, isDisabled }) => html`
        <div class="statBox ${isDisabled ? "disabled" : ""}">
          ${drawing(ICONS[stat])}
          <dd>${value}</dd>
          <dt>${label}</dt>
        </div>`,
    )}
  </dl>`;
