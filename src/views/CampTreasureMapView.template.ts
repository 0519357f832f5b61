/*
 * Builds the link card of a treasure map with its picture, the clues left, a progress bar and a
 * row of hunters. The row starts with the profile pictures and ends with an empty tile for each
 * free seat.
 */
import { html, nothing, type TemplateResult } from "lit-html";
import type { TreasureMapSummary } from "#models/TreasureMapSummary";
import { picture } from "#ui/art";
import { progressBar } from "#ui/progressBar";
import { getProfilePicture } from "#utils/ProfilePictureUtil";
import "./CampTreasureMapView.css";

export const treasureMapHud = (map: TreasureMapSummary): TemplateResult => {
  const { id, name, thumbnail, num_found, num_total } = map;
  // With 20 of 25 found, the title says "5 Remaining". At 0 or below it says "Claim Reward!".
  const left = num_total - num_found;
  const isComplete = map.is_complete;
  // A complete map shows no warning, whatever the other two flags say.
  const hasWarning = !isComplete && (map.show_environment_warning || map.is_consolation_mode);
  return html`
    <a class="card treasureMapHud ${isComplete ? "treasureMapComplete" : ""}" href="#/treasuremap/id/${id}">
      ${picture(thumbnail, name, "gold")}
      ${hasWarning ? html`<span class="warning" role="img" aria-label="Warning">!</span>` : nothing}
      <h2>${name} <span class="clues">(${left > 0 ? `${left} Remaining` : "Claim Reward!"})</span></h2>
      ${progressBar(num_found, num_total)}
      ${hunters(map)}
    </a>`;
};

/** A mark for each seat on the map, taken or free. */
const hunters = ({ hunters, max_hunters }: TreasureMapSummary): TemplateResult => {
  // With 6 hunters and a maximum of 5, free is 0 and not -1, so the label reads "6 of 6".
  const free = Math.max(0, max_hunters - hunters.length);
  return html`
    <span class="hunters" role="img" aria-label="${hunters.length} of ${hunters.length + free} hunters">
      ${hunters.map(id => picture(getProfilePicture(id)))}
      ${Array.from({ length: free }, () => html`<span class="tile free"></span>`)}
    </span>`;
};
