/*
 * Draws the announcement that student mice drop double tokens: a fixed title, scene and text
 * around one tile for each entry of `mice`. An entry may be undefined; it isn't filtered out here
 * but goes to `mouseTile` as it is.
 */
import { html, type TemplateResult } from "lit-html";
import type { MouseModel } from "#models/MouseModel";
import dojo from "#scenes/dojo";
import { drawing } from "#ui/art";
import { mouseTile } from "#ui/mouse";
import { popupTitle } from "#ui/popupTitle";
import { sceneFrame } from "#ui/scene";
import "./MessageDojoDoubleLootView.css";

export const dojoDoubleLoot = (mice: readonly (MouseModel | undefined)[]): TemplateResult => html`
  ${popupTitle("Furoma Double Loot")}
  ${sceneFrame(drawing(dojo()))}
  <p>Student mice within the Dojo and Furoma Rift are dropping double the student tokens!</p>
  <div class="students">${mice.map(mouse => mouseTile(mouse))}</div>
  <p>Climb the Pagoda faster and conquer the Master of the Dojo</p>
  <p>Combat twice as effectively through the Furoma Rift and challenge the Grand Master of the Dojo</p>`;
