import { lookBy } from "#models/places/lookBy";
import { number, oneOf, type Read, record, yes } from "#utils/read";

export const readLivingGarden = record({
  is_corrupted: yes,
  is_pouring: yes,
  /** The number of hunts for which it still pours. */
  turns_remaining: number,
  /** The effect of the twisted garden's liquid while it pours: orange is red and yellow. */
  effect: oneOf("orange", "red", "yellow"),
});
export type LivingGardenLocationStats = Read<typeof readLivingGarden>;

export const look = lookBy(readLivingGarden, ({ is_corrupted, is_pouring }) => ({
  is_corrupted,
  pouring: is_pouring,
}));
