import { Model } from "#models/Model";
import { number, or, part, text, yes } from "#utils/read";

export const readRecipe = part({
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

const CATEGORY_TITLES = new Map([
  ["crafting_item", "Crafting Item"],
  ["weapon", "Weapon"],
  ["base", "Base"],
  ["trinket", "Charm"],
  ["bait", "Cheese"],
  ["collectible", "Collectible"],
  ["convertible", "Convertible"],
  ["map_piece", "Map Piece"],
  ["skin", "Trap Skin"],
]);

/** A crafting recipe. */
export class RecipeModel extends Model<RecipeRecord> {
  constructor(sent: object) {
    super(readRecipe(sent), readRecipe.defaults);
  }

  static getCategoryTitle(classification: string): string {
    return CATEGORY_TITLES.get(classification) ?? "Other Item";
  }
}
