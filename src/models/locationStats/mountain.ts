import { byKey, number, type Read, record, text } from "#utils/read";

export const readMountain = record({
  /** "bait": the three lesser bosses; "boss": the last one; anything else counts as "boulder". */
  state: text,
  /** The rest of the boulder in percent. */
  boulder_percent: number,
  boulder_status: text,
  /** The three lesser bosses by their types, each with a word such as "Tough". */
  mice: byKey({ difficulty: text }),
});
export type MountainLocationStats = Read<typeof readMountain>;
