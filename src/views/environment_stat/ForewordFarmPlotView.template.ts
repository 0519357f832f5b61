/*
 * Draws a single farm plot and the progress of its plant, for use by other views. `farmPlot` gives
 * the bed as a button whose `data-slot` tells the tap handler which plot was meant. `plotGrowth`
 * is separate, so a caller can show the bed alone.
 */
import { html, nothing, type TemplateResult } from "lit-html";
import type { ForewordFarmPlot } from "#models/locationStats/foreword_farm";
import plantPicture from "#scenes/foreword_farm_plant";
import { drawing } from "#ui/art";
import { cornerMark } from "#ui/mark";
import { progressBar } from "#ui/progressBar";
import type { Content } from "#utils/markup";
import "./ForewordFarmPlotView.css";

const bee = () => import("~icons/gold/bee");

type PlantType = NonNullable<Parameters<typeof plantPicture>[0]>["plant"];

/**
 * Stage 4 is the default for places that show a kind of plant, such as the queue and the recipes.
 * A growing plot passes its own `image_state`.
 */
export const plant = (type: string, stage = 4): Content =>
  drawing(plantPicture({ plant: type as PlantType, stage }));

/** A bed of earth and what grows in it. A tap opens the plots. */
export function farmPlot(plot: ForewordFarmPlot, slot: number): TemplateResult {
  const state = stateOf(plot);
  const { is_growing: isGrowing, plant: grown } = plot;
  // A plot that could be unlocked is still closed: it shows the lock, and its pollinator is
  // hidden.
  const isClosed = state === "canUnlock" || state === "locked";
  return html`
    <button type="button" class="plotPicture ${state} ${plot.has_enriched_soil ? "enrichedSoil" : ""}" data-slot=${slot}
      aria-label=${isGrowing ? `${grown.name || "A plant"} is growing. ${catchesLeft(plot)}` : "No plants growing."}>
      <i class="bed"></i>
      ${
        isGrowing
          ? html`<i class="plant" style="scale: ${plot.image_scale + 0.01}">${plant(grown.type, plot.image_state)}</i>`
          : nothing
      }
      ${plot.has_pollinator && !isClosed ? html`<i class="pollinator">${drawing(bee)}</i>` : nothing}
      ${isClosed ? cornerMark("locked") : nothing}
    </button>`;
}

/**
 * The order decides when several flags are set. A locked plot that can be unlocked is "canUnlock",
 * and a growing plot with room in its queue is "isGrowing", not "canPlant".
 */
function stateOf(plot: ForewordFarmPlot): string {
  if (plot.can_unlock) return "canUnlock";
  if (plot.is_locked) return "locked";
  if (plot.is_growing) return "isGrowing";
  return plot.can_plant_anything ? "canPlant" : "";
}

const catchesLeft = ({ num_catches_remaining }: ForewordFarmPlot): string =>
  `${num_catches_remaining} ${num_catches_remaining === 1 ? "catch" : "catches"}`;

/** The plant's progress, and what comes after it. */
export function plotGrowth(plot: ForewordFarmPlot): Content {
  const {
    is_growing,
    growth_percent,
    has_queue,
    queue: [next],
  } = plot;
  // An empty box instead of nothing, so the plot's column has this element whether or not
  // something grows.
  if (!is_growing) return html`<div class="growth"></div>`;
  return html`
    <div class="growth">
      <i class="now">${plant(plot.plant.type)}</i>
      ${progressBar(growth_percent, 100, { text: catchesLeft(plot) })}
      ${has_queue && next ? html`<i class="next">${plant(next.type)}</i>` : nothing}
    </div>`;
}
