/*
 * Draws the farm's page from its stats: a scene with the upgrades built so far, then a card with
 * the plots' buttons and the meter of pests. `farm` is the way in and hands pieces of the stats to
 * the helpers below it. No state is kept and no tap is handled here; buttons carry class names,
 * and those of the plots a `slot`, for the view to act on.
 */
import { html, nothing, type TemplateResult } from "lit-html";
import {
  type ForewordFarmLocationStats,
  type ForewordFarmPlot,
  look,
} from "#models/locationStats/foreword_farm";
import type { OwnedItem } from "#models/ownedItem";
import place from "#scenes/foreword_farm";
import { forestScene } from "#templates/views/environment_stat/FolkloreForestView";
import { farmPlot, plotGrowth } from "#templates/views/environment_stat/ForewordFarmPlotView";
import { aquaButton } from "#ui/aqua_button";
import { drawing } from "#ui/art";
import { diorama, type Standing } from "#ui/diorama";
import { sceneSign } from "#ui/scene";
import { type Content, markup } from "#utils/markup";
import "./ForewordFarmView.css";

const barrow = () => import("~icons/wood/wheelbarrow");

/**
 * The order of the keys matters, because STAGES takes it over. A state that has no key here gets
 * no meter.
 */
const PESTS: Record<string, string> = {
  no_plants: "Seed Stowers are foraging the field.",
  one_plant: "A Petulant Pest has noticed your crop!",
  two_plants: "More pests are craving your crops!",
  three_plants: "Many pests are hunting your crops!",
  three_papyrus: "Hungry locusts are gorging themselves!",
  boss: "Beware the wrath of the Monstrous Midge!",
};
/**
 * String keys like these keep the order they were written in, so `two_plants` has index 2 and
 * pestMeter marks the stages 0, 1 and 2 as reached.
 */
const STAGES = Object.keys(PESTS);

/** The places of the upgrades in the picture. */
const BUILDINGS: Record<string, Standing> = {
  well_water: [() => import("~icons/bone/well"), 8, 26, 3.6],
  hire_farmhands: [() => import("~icons/wood/farmer"), 50, 33, 2.6],
  pruning: [() => import("~icons/iron/gardening-shears"), 50, 4, 2.4],
};

/** `built`: types of the upgrades that the player has built. */
export const farm = (stats: ForewordFarmLocationStats, built: string[]): TemplateResult => html`
  <div class="farm">
    ${forestScene(
      drawing(place({ ...look(stats), free: true })),
      diorama(
        Object.entries(BUILDINGS).flatMap(([type, building]) =>
          built.includes(type) ? [building] : [],
        ),
      ),
      bin(stats.harvest_bin),
      html`<div class="beds">${stats.plots.map(farmPlot)}</div>`,
      sceneSign(
        html`<small>Growth Per Catch</small> <span class=${stats.is_fuel_enabled ? "fuelActive" : ""}>${stats.growth_amount}cm</span>`,
      ),
    )}
    <div class="card plots">
      ${stats.plots.map(
        (plot, slot) => html`<div>${plotGrowth(plot)} ${plotButton(plot, slot)}</div>`,
      )}
      ${pestMeter(stats.mice_state)}
    </div>
  </div>`;

/** The stage of the pests, out of six. */
const pestMeter = (pests: string): Content =>
  PESTS[pests]
    ? html`
      <p class="pestMeter ${pests}">
        <span class="stages" aria-hidden="true">${STAGES.map(
          (_, stage) => html`<i class=${stage <= STAGES.indexOf(pests) ? "reached" : ""}></i>`,
        )}</span>
        ${PESTS[pests]}
      </p>`
    : nothing;

/**
 * The first flag that holds wins: a plot with both can_unlock and is_locked offers "Unlock". The
 * second string holds the button's classes.
 */
function getPlotAction(plot: ForewordFarmPlot): [text: string, look: string] {
  if (plot.can_unlock) return ["Unlock", "gold canUnlock"];
  if (plot.is_locked) return ["Locked", "disabled"];
  if (plot.can_plant_anything) return ["Plant", "green canPlant"];
  return ["Plant", plot.is_growing ? "brown plantGrowing" : "grey locked"];
}

function plotButton(plot: ForewordFarmPlot, slot: number): TemplateResult {
  // Here `look` is a string of classes and hides the imported function of that name.
  const [text, look] = getPlotAction(plot);
  // `data.slot` counts from 0, as the view's index into `plots` does, while the spoken label
  // counts from 1: slot 0 is "plot 1".
  return aquaButton({
    text,
    class_name: `plotButton small fluid ${look}`,
    data: { slot },
    aria_label: `plot ${slot + 1}`,
  });
}

/**
 * Unlike the disabled attribute, aria-disabled lets the button still receive clicks. A count of
 * zero is left out.
 */
const bin = ({ can_claim, num_plants }: ForewordFarmLocationStats["harvest_bin"]): Content => html`
  <button type="button" class="harvestBin ${can_claim ? "active inviting" : ""}" aria-disabled=${!can_claim}
    aria-label="Harvest Bin: ${can_claim ? "Claim" : ""}">
    ${drawing(barrow)} ${num_plants > 0 ? html`<span class="numPlants">${num_plants}</span>` : nothing}
    ${can_claim ? "Claim" : nothing}
  </button>`;

/**
 * The amounts are fixed in the text; the items give just their names.
 */
export const lackOfSeeds = (seed: OwnedItem, mulch: OwnedItem): Content =>
  html`Gather at least 10 ${markup(seed.name)} or 20 ${markup(mulch.name)} to start planting.`;
