import { byKey, number, optional, or, type Read, record, text } from "#utils/read";

/** Ids of the armed items and the name that the player gave them. */
const readSetup = record({
  weapon_id: optional(number),
  base_id: optional(number),
  trinket_id: optional(number),
  skin_id: optional(number),
  bait_id: optional(number),
  name: text,
});
export type FavouriteTrapSetup = Read<typeof readSetup>;

/** The trap setups that the player has saved. */
export const readTrapFavourites = record({
  /** The setups by their slots, counted from 0. The server may write an empty slot as an empty record. */
  favourite_traps: byKey(optional(readSetup)),
  /** The slot of the setup that is armed. */
  current_favourite: optional(number),
  max_trap_favourite_slots: or(number, 3),
});
