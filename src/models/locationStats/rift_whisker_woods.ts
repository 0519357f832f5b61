/*
 * Reads three rage levels and passes them on as the look.
 */
import { lookBy } from "#models/places/lookBy";
import { number, type Read, record } from "#utils/read";

export const readRiftWhiskerWoods = record({
  /** The rage levels, from 0 to 50 each. */
  rage_levels: { clearing: number, tree: number, lagoon: number },
});
export type RiftWhiskerWoodsLocationStats = Read<typeof readRiftWhiskerWoods>;

/**
 * The whole object is returned, so a field added to `rage_levels` also enters the look.
 */
export const look = lookBy(readRiftWhiskerWoods, ({ rage_levels }) => rage_levels);
