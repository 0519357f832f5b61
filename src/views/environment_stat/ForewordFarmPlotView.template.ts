import { html, nothing, type TemplateResult } from "lit-html";
import type { ForewordFarmPlot } from "#models/locationStats/foreword_farm";
import { isYes } from "#models/Model";
import { drawing } from "#ui/art";
import { cornerMark } from "#ui/mark";
import type { Content } from "#ui/markup";
import { progressBar } from "#ui/progressBar";
import { toList } from "#utils/ObjectUtil";
import plantPicture from "~scenes/foreword_farm_plant";
import "./ForewordFarmPlotView.css";

const bee = () => import("~icons/gold/bee?raw");

type PlantType = NonNullable<Parameters<typeof plantPicture>[0]>["plant"];

export const plant = (type: string | undefined, stage = 4): Content =>
  drawing(plantPicture({ plant: type as PlantType, stage }));

/** A bed of earth and what grows in it. A tap opens the plots. */
export function farmPlot(plot: ForewordFarmPlot, slot: number): TemplateResult {
  const { can_unlock, is_locked, is_growing, can_plant_anything } = plot;
  const isGrowing = isYes(is_growing);
  const isClosed = isYes(can_unlock) || isYes(is_locked);
  const state = isYes(can_unlock)
    ? "canUnlock"
    : isClosed
      ? "locked"
      : isGrowing
        ? "isGrowing"
        : isYes(can_plant_anything)
          ? "canPlant"
          : "";
  const type = plot.plant?.type;
  return html`
    <button type="button" class="plotPicture ${state} ${isYes(plot.has_enriched_soil) ? "enrichedSoil" : ""}" data-slot=${slot}
      aria-label=${isGrowing ? `${plot.plant?.name} is growing. ${catchesLeft(plot)}` : "No plants growing."}>
      <i class="bed"></i>
      ${
        isGrowing
          ? html`<i class="plant" style="scale: ${Number(plot.image_scale ?? 1) + 0.01}">${plant(type, plot.image_state)}</i>`
          : nothing
      }
      ${isYes(plot.has_pollinator) && !isClosed ? html`<i class="pollinator">${drawing(bee)}</i>` : nothing}
      ${isClosed ? cornerMark("locked") : nothing}
    </button>`;
}

const catchesLeft = ({ num_catches_remaining = 0 }: ForewordFarmPlot): string =>
  `${num_catches_remaining} ${num_catches_remaining === 1 ? "catch" : "catches"}`;

/** How far the plant is, and what comes after it. */
export function plotGrowth(plot: ForewordFarmPlot): Content {
  const { is_growing, growth_percent = 0, has_queue, queue } = plot;
  const [next] = toList(queue);
  if (!isYes(is_growing)) return html`<div class="growth"></div>`;
  return html`
    <div class="growth">
      ${progressBar(growth_percent, 100, { text: catchesLeft(plot) })}
      ${isYes(has_queue) && next ? html`<i class="next">${plant(next.type)}</i>` : nothing}
    </div>`;
}
