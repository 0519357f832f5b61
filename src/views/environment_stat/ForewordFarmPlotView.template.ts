import { html, nothing, type TemplateResult } from "lit-html";
import type { ForewordFarmPlot } from "#models/locationStats/foreword_farm";
import { isYes } from "#models/Model";
import plantPicture from "#scenes/foreword_farm_plant";
import { drawing } from "#ui/art";
import { cornerMark } from "#ui/mark";
import { progressBar } from "#ui/progressBar";
import type { Content } from "#utils/markup";
import { toList } from "#utils/ObjectUtil";
import "./ForewordFarmPlotView.css";

const bee = () => import("~icons/gold/bee?raw");

type PlantType = NonNullable<Parameters<typeof plantPicture>[0]>["plant"];

export const plant = (type: string | undefined, stage = 4): Content =>
  drawing(plantPicture({ plant: type as PlantType, stage }));

/** A bed of earth and what grows in it. A tap opens the plots. */
export function farmPlot(plot: ForewordFarmPlot, slot: number): TemplateResult {
  const state = stateOf(plot);
  const isGrowing = isYes(plot.is_growing);
  const isClosed = state === "canUnlock" || state === "locked";
  return html`
    <button type="button" class="plotPicture ${state} ${isYes(plot.has_enriched_soil) ? "enrichedSoil" : ""}" data-slot=${slot}
      aria-label=${isGrowing ? `${plot.plant?.name ?? "A plant"} is growing. ${catchesLeft(plot)}` : "No plants growing."}>
      <i class="bed"></i>
      ${
        isGrowing
          ? html`<i class="plant" style="scale: ${Number(plot.image_scale ?? 1) + 0.01}">${plant(plot.plant?.type, plot.image_state)}</i>`
          : nothing
      }
      ${isYes(plot.has_pollinator) && !isClosed ? html`<i class="pollinator">${drawing(bee)}</i>` : nothing}
      ${isClosed ? cornerMark("locked") : nothing}
    </button>`;
}

function stateOf(plot: ForewordFarmPlot): string {
  if (isYes(plot.can_unlock)) return "canUnlock";
  if (isYes(plot.is_locked)) return "locked";
  if (isYes(plot.is_growing)) return "isGrowing";
  return isYes(plot.can_plant_anything) ? "canPlant" : "";
}

const catchesLeft = ({ num_catches_remaining = 0 }: ForewordFarmPlot): string =>
  `${num_catches_remaining} ${num_catches_remaining === 1 ? "catch" : "catches"}`;

/** The plant's progress, and what comes after it. */
export function plotGrowth(plot: ForewordFarmPlot): Content {
  const { is_growing, growth_percent = 0, has_queue, queue } = plot;
  const [next] = toList(queue);
  if (!isYes(is_growing)) return html`<div class="growth"></div>`;
  return html`
    <div class="growth">
      <i class="now">${plant(plot.plant?.type)}</i>
      ${progressBar(growth_percent, 100, { text: catchesLeft(plot) })}
      ${isYes(has_queue) && next ? html`<i class="next">${plant(next.type)}</i>` : nothing}
    </div>`;
}
