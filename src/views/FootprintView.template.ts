import { html, type TemplateResult } from "lit-html";
import { drawing } from "#ui/art";
import paw from "~icons/game-icons/flat-paw-print";
import "./FootprintView.css";

export type Walk = "goLeft" | "goRight";

/** Where each print ends, in pixels of a 320 wide page from the side where the walk begins. */
const PRINTS: Record<Walk, readonly number[]> = {
  goLeft: [21, 55, 94, 131, 174, 213, 250, 275],
  goRight: [27, 64, 104, 138, 173, 200],
};

/** `shown`: how many prints of each walk there are. */
export const footprints = (shown: Record<Walk, number>): TemplateResult => html`
  ${(["goLeft", "goRight"] as const).map(
    walk => html`<div class="${walk} prints">
      ${PRINTS[walk].map(
        (
          end,
          index,
        ) => html`<i class=${index < shown[walk] ? "shown" : ""} style="--end: ${end / 10}rem">
          ${drawing(paw)}</i>`,
      )}
    </div>`,
  )}`;
