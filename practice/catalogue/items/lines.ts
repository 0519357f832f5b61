import type { ItemRecord } from "#models/ItemModel";
import type { PotionRecipe } from "#models/potionRecipes";

/** The fields that every item has. */
type Common =
  | "item_id"
  | "type"
  | "name"
  | "classification"
  | "description"
  | "is_tradable"
  | "min_points"
  | "parts"
  | "skin_list"
  | "tags"
  | "thumbnail";

export interface CatalogueItem extends Pick<ItemRecord, Common>, Partial<Omit<ItemRecord, Common>> {
  /** The item's layer of the trap picture, drawn for a square of its own. */
  image_transparent?: string;
  recipe_list?: PotionRecipe[];
  power?: number;
  power_bonus?: number;
  luck?: number;
  attraction_bonus?: number;
}

/** Fields that differ from those of all items of the kind. */
export type Facts = Partial<Omit<CatalogueItem, "tags" | "skin_list">> & { tags?: string[] };

/**
 * One item: its description alone, when its name can be read from its type; else its name, its
 * description and what else is special about it. Both texts may hold entities and simple tags.
 */
type ItemLine = string | [name: string, description: string, facts?: Facts];

/** Item type → line. New lines go to the end, because an item's id counts them. */
export type ItemTable = Record<string, ItemLine>;
