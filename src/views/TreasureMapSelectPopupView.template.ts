/*
 * Draws the list of maps to choose from, each with its progress, such as "Name (3/10)", and marks
 * the open one.
 */
import { html, type TemplateResult } from "lit-html";
import type { TreasureMapSummary } from "#models/TreasureMapSummary";
import { picture } from "#ui/art";
import { popupTitle } from "#ui/popupTitle";
import { row } from "#ui/row";
import "./TreasureMapSelectPopupView.css";

export const mapChoice = (
  maps: readonly TreasureMapSummary[],
  current: string | number | undefined,
): TemplateResult => html`
  ${popupTitle("Treasure Maps")}
  <div>
    ${maps.map(({ id, name, thumbnail, num_found, num_total }) => {
      const isCurrent = String(id) === String(current);
      return row(picture(thumbnail, name, "gold"), `${name} (${num_found}/${num_total})`, {
        class_name: `mapRow ${isCurrent ? "current" : ""}`,
        data: { id, name },
        side: isCurrent ? html`<span class="state good">Open</span>` : undefined,
      });
    })}
  </div>`;
