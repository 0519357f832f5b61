/*
 * Draws a group's progress in a card that unfolds to its description, followed by a tile for each
 * mouse. The counts and the list arrive separately, and nothing here checks that they agree.
 */
import { html, type TemplateResult } from "lit-html";
import type { MouseModel } from "#models/MouseModel";
import { mouseTile } from "#ui/mouse";
import { progressBar } from "#ui/progressBar";
import { markup } from "#utils/markup";
import "./MouseGroupView.css";

interface Group {
  headline: string | undefined;
  description: string | undefined;
  numCaught: number;
  total: number;
  /**
   * Keeps the order given. The flag sets both the "caught" class and the tile's look, so a mouse
   * not yet caught appears in grey.
   */
  mice: { mouse: MouseModel; isCaught: boolean }[];
}

export const mouseGroup = (group: Group): TemplateResult => html`
  <details class="card">
    <summary class="leadsOn">
      <q>${markup(group.headline)}</q>
      <p class="caption">You've caught ${group.numCaught} of ${group.total} of these mice.</p>
      ${progressBar(group.numCaught, group.total)}
    </summary>
    <p class="description">${markup(group.description)}</p>
  </details>
  <ul class="mice acrossColumns">
    ${group.mice.map(
      ({ mouse, isCaught }) => html`
        <li class=${isCaught ? "caught" : ""}>
          ${mouseTile(mouse, { look: isCaught ? "colour" : "grey" })}
          <span aria-hidden="true">${markup(mouse.get("name"))}</span>
        </li>`,
    )}
  </ul>`;
