import { baitOf, lookBy } from "#models/places/lookBy";
import { number, type Read, record, yes } from "#utils/read";

export const readRiftBurroughs = record({
  /** 0 to 20. */
  mist_level: number,
  mist_on: yes,
});
export type RiftBurroughsLocationStats = Read<typeof readRiftBurroughs>;

/** The levels at which the green zone of the mist and the red one begin. */
export const GREEN_MIST = 6;
export const RED_MIST = 19;

/** The zone in which the mist stands. */
export const getMistZone = (level: number): "none" | "yellow" | "green" | "red" =>
  level >= RED_MIST ? "red" : level >= GREEN_MIST ? "green" : level > 0 ? "yellow" : "none";

export const look = lookBy(readRiftBurroughs, ({ mist_level }, user) => {
  const bait = user.hasBait() ? baitOf(user) : "";
  return {
    mist: bait ? getMistZone(mist_level) : "none",
    lured:
      bait === "terre_ricotta_cheese"
        ? "digby"
        : bait === "polluted_parmesan_cheese"
          ? "spill"
          : "mousoleum",
  };
});
