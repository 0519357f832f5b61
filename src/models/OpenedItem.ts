import { list, number, type Read, record, text } from "#utils/read";

/** An item's type or id, and how many of it. `Object.entries` makes a list of them out of a record. */
export type Found = readonly [item: string | number, quantity: number];

/** Things that the server gives for others: the item's type, and how many. */
const readGains = list({ type: text, quantity: number });

/** What was in an item that the player has opened. */
export const readOpenedItem = record({
  rewards: readGains,
  /** Words about an aura that the item has brought. Holds markup. */
  aura_custom_message: text,
  /** The treasure map that a scroll case has begun. */
  treasure_map_id: text,
});
export type OpenedItem = Read<typeof readOpenedItem>;

/** What a potion has made. */
export const readPoured = record({ product: readGains });
