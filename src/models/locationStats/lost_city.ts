import { type Read, record, yes } from "#utils/read";

export const readLostCity = record({
  is_corrupted: yes,
  is_cursed: yes,
  is_cursed_fear: yes,
  is_cursed_mist: yes,
  is_cursed_darkness: yes,
});
export type LostCityLocationStats = Read<typeof readLostCity>;
