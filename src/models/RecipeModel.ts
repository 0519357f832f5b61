import { Model } from "#models/Model";

export interface RecipeRecord {
  type: string;
  name: string;
  thumbnail: string;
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
export class RecipeModel extends Model<RecipeRecord> {
  static getCategoryTitle(classification: string): string {
    return CATEGORY_TITLES.get(classification) ?? "Other Item";
  }
}
