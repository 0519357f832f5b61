import { forest } from "#models/locationStats/folklore_forest";
import { lookBy } from "#models/places/lookBy";
import { number, type Read, record, text } from "#utils/read";

export const readProloguePond = record({
  ...forest,
  /** The boat's place: "shore", "shallow_water", "deep_water" or "stormy_water". */
  pond_state: text,
  /** The type of the armed cheese. */
  bait: text,
  /** The loot of a catch. */
  current_loot_range: { type: text, min: number, max: number },
});
export type ProloguePondLocationStats = Read<typeof readProloguePond>;

export const look = lookBy(readProloguePond, ({ pond_state, is_chum_enabled }) => ({
  water: pond_state,
  chum: is_chum_enabled,
}));
