/*
 * Picks the tonic flag, keg counts and optional dates out of the player's `event_data`.
 */
import { BIG_ZOZ_SPICE_RACK, eventFinder } from "#models/EventData";
import { number, optional, record, text, yes } from "#utils/read";

export const readSpiceRack = record({
  is_wild_tonic_active: yes,
  num_small_kegs: number,
  num_medium_kegs: number,
  num_large_kegs: number,
  start_date: optional(text),
  end_date: optional(text),
});
/**
 * Parses again only once `event_data` holds a different value.
 */
export const spiceRackOf = eventFinder(BIG_ZOZ_SPICE_RACK, readSpiceRack);
