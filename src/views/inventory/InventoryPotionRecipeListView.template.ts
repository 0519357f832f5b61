/*
 * Draws each recipe as one wide button, with what it uses on the left and what it yields on the
 * right.
 */
import { html, type TemplateResult } from "lit-html";
import type { OwnedItem } from "#models/ownedItem";
import type { ShownRecipe } from "#models/potionRecipes";
import { itemTile } from "#ui/item";
import { markup } from "#utils/markup";
import "./InventoryPotionRecipeListView.css";

/**
 * Both items come with the quantity the player owns, which is needed to tell whether there is
 * enough.
 */
interface Recipe extends ShownRecipe {
  consumed: OwnedItem;
  produced: OwnedItem;
}

/**
 * Owning exactly the cost is enough: with a cost of 3, owning 2 disables the recipe and owning 3
 * doesn't.
 */
export const potionRecipes = (recipes: readonly Recipe[]): TemplateResult => html`
  <h3>Select an item to use the potion with:</h3>
  ${recipes.map(recipe => {
    const { consumed, produced, consumed_item_cost, produced_item_yield, recipe_index } = recipe;
    const isShort = consumed.quantity < consumed_item_cost;
    return html`
      <button type="button" class="recipe panel ${isShort ? "disabled" : ""}" data-index=${recipe_index}>
        ${side(consumed, consumed_item_cost)}
        <span class="leadsOn"></span>
        ${side(produced, produced_item_yield)}
      </button>`;
  })}`;

/**
 * The quantity comes after the spread, so the tile shows the recipe's amount instead of what the
 * player owns.
 */
const side = (item: OwnedItem, quantity: number): TemplateResult => html`
  <span class="side">${itemTile({ ...item, quantity })} <span>${markup(item.name)}</span></span>`;
