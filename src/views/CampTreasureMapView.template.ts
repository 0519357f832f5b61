import { html, nothing, type TemplateResult } from "lit-html";
import { isYes } from "#models/Model";
import type { TreasureMapSummary } from "#models/TreasureMapSummary";
import { picture } from "#ui/art";
import { progressBar } from "#ui/progressBar";
import { toList } from "#utils/ObjectUtil";
import { getProfilePicture } from "#utils/ProfilePictureUtil";
import "./CampTreasureMapView.css";

export const treasureMapHud = (map: TreasureMapSummary): TemplateResult => {
  const { id, name, thumbnail, num_found = 0, num_total = 0 } = map;
  const left = num_total - num_found;
  const isComplete = isYes(map.is_complete);
  const hasWarning =
    !isComplete && (isYes(map.show_environment_warning) || isYes(map.is_consolation_mode));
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
  const ids = toList(hunters);
  const free = Math.max(0, Number(max_hunters) - ids.length || 0);
  return html`
    <span class="hunters" role="img" aria-label="${ids.length} of ${ids.length + free} hunters">
      ${ids.map(id => picture(getProfilePicture(id)))}
      ${Array.from({ length: free }, () => html`<span class="tile free"></span>`)}
    </span>`;
};
