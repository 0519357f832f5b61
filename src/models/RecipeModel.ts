import { catalogueModel } from "#models/Model";
import { number, or, part, text, yes } from "#utils/read";

const readRecipe = part({
  type: text,
  name: text,
  thumbnail: text,
  /** The type of the item that the recipe makes, and its number. */
  result_type: text,
  quantity: or(number, 1),
  /** "inactive": the recipe is only for players who know it already. */
  status: text,
  /** The store sells the recipe to players who haven't found it. */
  allow_instant_unlock: yes,
});
export type RecipeRecord = typeof readRecipe.defaults;

/** A crafting recipe. */
export class RecipeModel extends catalogueModel(readRecipe) {}
