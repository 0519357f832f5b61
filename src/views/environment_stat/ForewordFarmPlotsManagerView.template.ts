/*
 * Renders the planting page: a column for each plot, then a card for each recipe. `slot` picks the
 * active column, and the recipes arrive with costs, button text and `canPlant` already worked out
 * for that plot. Columns and buttons carry the slot, queue index or plant type as data attributes,
 * from which the view builds its requests.
 */
import { html, nothing, type TemplateResult } from "lit-html";
import type { Cost } from "#models/cost";
import type { ForewordFarmPlot, ForewordFarmRecipe } from "#models/locationStats/foreword_farm";
import type { OwnedItem } from "#models/ownedItem";
import {
  farmPlot,
  plant,
  plotGrowth,
} from "#templates/views/environment_stat/ForewordFarmPlotView";
import { aquaButton } from "#ui/aqua_button";
import { picture } from "#ui/art";
import { costList } from "#ui/cost";
import { numberFormat } from "#utils/MathUtil";
import { type Content, markup, plainText } from "#utils/markup";
import "./ForewordFarmPlotsManagerView.css";

interface Recipe extends ForewordFarmRecipe {
  costs: Cost[];
  canPlant: boolean;
  /** The text of the recipe's button. */
  button: string;
  /**
   * What the plant yields; here `quantity` is the amount of the harvest, not what the player owns.
   */
  harvest: OwnedItem[];
}

interface Manager {
  plots: ForewordFarmPlot[];
  /** The index of the chosen plot. */
  slot: number;
  recipes: Recipe[];
}

/**
 * `--slot` and `--plots` give the style sheet the chosen index and the number of plots. The
 * maximum height is read from the first recipe and stands for all of them; without recipes the
 * heading is left out.
 */
export const plotsManager = ({ plots, slot, recipes }: Manager): TemplateResult => html`
  <section class="plotColumns" style="--slot: ${slot}; --plots: ${plots.length}">
    ${plots.map((plot, index) => column(plot, index, index === slot))}
    <i class="arrow"></i>
  </section>
  ${recipes[0] ? html`<h2 class="maxHeight">Max Height: ${recipes[0].max_growth}cm</h2>` : nothing}
  ${recipes.map(recipeCard)}`;

/**
 * Slots count from 0 and the headings from 1, so slot 0 is "Plot 1". The uproot button exists only
 * while something grows.
 */
const column = (plot: ForewordFarmPlot, slot: number, isActive: boolean): TemplateResult => html`
  <div class="plotColumn ${isActive ? "active" : ""}" data-slot=${slot}>
    <h3>Plot ${slot + 1}</h3>
    ${farmPlot(plot, slot)} ${plotGrowth(plot)}
    ${plot.is_growing ? crossButton("uprootButton", `Uproot the ${plainText(plot.plant.name)}`) : nothing}
    ${queue(plot)}
  </div>`;

/**
 * `??` keeps index 0, which `||` would lose. Without an index, `nothing` removes the attribute
 * altogether.
 */
const crossButton = (class_name: string, label: string, index?: number): TemplateResult =>
  html`<button type="button" class="crossButton ${class_name}" aria-label=${label} data-index=${index ?? nothing}>✕</button>`;

/**
 * The remove button uses the `index` stored in the queue's entry, not its position in the array,
 * and the request sends that value back.
 */
function queue({ has_queue, queue: waiting, is_locked }: ForewordFarmPlot): Content {
  if (!has_queue)
    return html`<p class="panel queued empty">${is_locked ? "Locked" : "Queue empty"}</p>`;
  return waiting.map(
    ({ type, index }) => html`
      <p class="panel queued ${type}">
        <i>${plant(type)}</i> Queued ${crossButton("removeButton", "Remove from the queue", index)}
      </p>`,
  );
}

/**
 * The heading drops a final " Plant", so "Example Plant" becomes "Example"; the button's label
 * keeps the full name. `canPlant` dims both the card and its button.
 */
const recipeCard = (recipe: Recipe): TemplateResult => html`
  <section class="card plantRecipe ${recipe.type} ${recipe.canPlant ? "" : "disabled"}">
    <i class="plant">${plant(recipe.type)}</i>
    <h3>${markup(recipe.name.replace(/ Plant$/, ""))}</h3>
    ${costList(recipe.costs, { showsOwned: true })}
    <div class="yield">Yield upon harvest:
      ${recipe.harvest.map(
        ({ thumbnail, quantity, name }) =>
          html`<span>${picture(thumbnail, name)} ${numberFormat(quantity)} ${markup(name)}</span>`,
      )}
    </div>
    ${aquaButton({
      text: recipe.button,
      class_name: `plantButton small fluid ${recipe.canPlant ? "green" : "disabled"}`,
      data: { type: recipe.type },
      aria_label: plainText(recipe.name),
    })}
  </section>`;

/**
 * Turns the slot, which counts from 0, into the number shown above the column: slot 2 is asked
 * about as "Plot #3".
 */
export const uprootQuestion = (name: string, slot: number): Content =>
  markup(
    `Uproot the ${name} out of Plot #${slot + 1}? You will be refunded a portion of your ingredients relative to this plant's growth progress.`,
  );
