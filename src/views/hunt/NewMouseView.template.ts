import { html, nothing, svg, type TemplateResult } from "lit-html";
import { keyed } from "lit-html/directives/keyed.js";
import "./NewMouseView.css";

export interface Firework {
  colour: "orange" | "blue";
  /** In pixels of a page that is 320 wide. */
  top: number;
  left: number;
}

/** Rings of sparks: dashed lines whose dashes are nothing but their round ends. */
const RINGS: readonly (readonly [radius: number, size: number])[] = [
  [12, 1.5],
  [22, 2.5],
  [33, 4],
  [45, 6],
];

/** A new firework is a new element, so that it bursts from the start. */
export const newMouse = (firework: Firework | undefined): TemplateResult => html`
  <div class="fireworks">
    ${
      firework
        ? keyed(
            firework,
            html`<svg class="firework ${firework.colour}" viewBox="-50 -50 100 100" aria-hidden="true"
              style="top: ${firework.top / 10}rem; left: ${firework.left / 10}rem">
              ${RINGS.map(
                ([radius, size]) =>
                  svg`<circle r=${radius} stroke-width=${size} pathLength="14" stroke-dasharray="0 1" />`,
              )}
            </svg>`,
          )
        : nothing
    }
  </div>
  <h2 class="newMouseBanner">New mouse!</h2>`;
