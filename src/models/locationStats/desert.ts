import { type Read, record, yes } from "#utils/read";

/** The record of a place in the desert, as far as all of them have it. */
export const readDesert = record({ is_corrupted: yes });
export type DesertLocationStats = Read<typeof readDesert>;
