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

export const look = lookBy(readLostCity, ({ is_corrupted, is_cursed, ...curses }) => ({
  is_corrupted,
  curses: is_corrupted ? Object.values(curses).filter(Boolean).length : is_cursed ? 3 : 0,
}));
