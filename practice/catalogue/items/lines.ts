import type { ItemRecord } from "#models/ItemModel";

export interface CatalogueItem extends ItemRecord {
  /** The trap's own facts; what an item doesn't have adds nothing. */
  power?: number;
  luck?: number;
  /** A fraction: 0.1 is 10 %. So for the next one. */
  power_bonus?: number;
  attraction_bonus?: number;
  /** The item's layer of the trap picture, drawn for a square of its own. */
  image_transparent?: string;
}

/** What differs from the facts that every item of its kind has. */
type Facts = Partial<Omit<CatalogueItem, "tags" | "skin_list">> & { tags?: string[] };

/**
 * One item: its description alone, when its name can be read from its type; else its name, its
 * description and what else is special about it. Both texts may hold entities and simple tags.
 */
export type ItemLine = string | [name: string, description: string, facts?: Facts];

/** Item type → line. New lines go to the end, because an item's id counts them. */
export type ItemTable = Record<string, ItemLine>;
