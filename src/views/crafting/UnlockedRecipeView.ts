/*
 * Shows a known recipe with its ingredients, and a button to the page where the number of crafts
 * is chosen. KnownRecipe works out the costs and the maximum from the current inventory, so a
 * redraw on each inventory update is enough to keep the numbers right.
 */
import { html } from "lit-html";
import { isMissing } from "#models/cost";
import { onCounter } from "#templates/views/shopfronts/shopfront";
import { aquaButton } from "#ui/aqua_button";
import { itemRow } from "#ui/item";
import { description, itemPage } from "#ui/itemPage";
import { View } from "#ui/View";
import { itemHref } from "#utils/link";
import { formatShortHand, numberFormat } from "#utils/MathUtil";
import { KnownRecipe, type KnownRecipeOptions } from "#views/crafting/KnownRecipe";
import "./UnlockedRecipeView.css";

/** A recipe that the player knows: what it takes, and how often they can follow it. */
export class UnlockedRecipeView extends View {
  private readonly recipe: KnownRecipe;

  constructor(options: KnownRecipeOptions) {
    super("screen recipeBookView");
    this.recipe = new KnownRecipe(options);
    this.listenTo(options.user.getInventory(), "update", this.redraw);
  }

  protected override content() {
    const { model, type, result, isFull, limit } = this.recipe;
    // Limited by both the ingredients and the room left: with enough for 7, a limit of 10 and 6
    // owned, it is the smaller of 7 and 4, so 4. A full inventory gives 0 even when no ingredient
    // is missing. That is why `isFull` is tested before `max` in the text below, and why it keeps
    // the ingredients heading from turning red.
    const max = this.recipe.computeMaxCraftable();
    return html`
      ${itemPage(
        model.attributes,
        html`${aquaButton({
          text: "Craft",
          class_name: `${max > 0 ? "gold" : "disabled"} fluid`,
          href: `#/crafting/recipe/${type}/use`,
        })}
        <p>${
          isFull
            ? `You can't craft anymore of this item. The maximum inventory quantity of ${numberFormat(limit)} has been reached.`
            : max > 0
              ? `You can make ${numberFormat(max)} of this recipe, each yields ${this.recipe.yield}`
              : "You can't craft any"
        }</p>`,
        onCounter({ ...result?.attributes, ...model.attributes }, "workbench"),
      )}
      <section class="card">
        <h3 class=${max > 0 || isFull ? "" : "red"}>Required ingredients</h3>
        ${this.recipe.getCosts().map(cost =>
          itemRow(cost, {
            class_name: `leadsOn ${isMissing(cost) ? "missing" : ""}`,
            href: itemHref(cost.id),
            text: `Required: ${numberFormat(cost.needed)} (You have ${formatShortHand(cost.quantity)})`,
          }),
        )}
      </section>
      ${description(result?.get("description"))}`;
  }
}
