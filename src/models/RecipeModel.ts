import { type Flag, Model } from "#models/Model";

export interface RecipeRecord {
  type: string;
  name: string;
  thumbnail: string;
  /** The type of the item that the recipe makes, and its number. */
  result_type: string;
  quantity: number;
  /** "inactive": the recipe is only for players who know it already. */
  status: string;
  /** The store sells the recipe to players who haven't found it. */
  allow_instant_unlock: Flag;
}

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
export class RecipeModel extends Model<Partial<RecipeRecord>> {
  static getCategoryTitle(classification: string): string {
    return CATEGORY_TITLES.get(classification) ?? "Other Item";
  }
}
