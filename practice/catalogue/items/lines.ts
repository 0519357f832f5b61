import type { ItemRecord, PotionRecipe } from "#models/ItemModel";

export interface CatalogueItem extends ItemRecord {
  /** The item's layer of the trap picture, drawn for a square of its own. */
  image_transparent?: string;
  // Lists that another server may write by number.
  tags: { type: string }[];
  skin_list: string[];
  recipe_list?: PotionRecipe[];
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
