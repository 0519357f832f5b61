/*
 * Turns the city's flags into its look: whether it is corrupted, and 0 to 3 curses.
 */
import { lookBy } from "#models/places/lookBy";
import { type Read, record, yes } from "#utils/read";

export const readLostCity = record({
  is_corrupted: yes,
  is_cursed: yes,
  is_cursed_fear: yes,
  is_cursed_mist: yes,
  is_cursed_darkness: yes,
});
export type LostCityLocationStats = Read<typeof readLostCity>;

export const look = lookBy(readLostCity, stats => {
  const curses = [stats.is_cursed_fear, stats.is_cursed_mist, stats.is_cursed_darkness];
  const { is_corrupted, is_cursed } = stats;
  // Corrupted, the three flags count singly, so fear and mist give 2; otherwise they are ignored,
  // and `is_cursed` alone gives 3.
  return {
    is_corrupted,
    curses: is_corrupted ? curses.filter(Boolean).length : is_cursed ? curses.length : 0,
  };
});
