import { baitOf, lookBy } from "#models/places/lookBy";
import { number, optional, type Read, record, yes } from "#utils/read";

export const readMousoleum = record({
  /** Above 0: a barricade stands. */
  wall_health: number,
  max_wall_health: number,
  /** The number of slats that a barricade takes. */
  wall_cost_quantity: optional(number),
  /** Whether the armed weapon has the wrong power type. */
  power_type_warning: yes,
  /** Whether the armed bait attracts no mice. */
  bait_warning: yes,
});
export type MousoleumLocationStats = Read<typeof readMousoleum>;

export const look = lookBy(readMousoleum, ({ wall_health, max_wall_health }, user) => {
  const bait = baitOf(user);
  return {
    visitors:
      bait === "moon_cheese" || bait === "crescent_cheese"
        ? "wolves"
        : wall_health > 0 && bait === "crimson_cheese"
          ? "vampire"
          : "zombie",
    wall: (100 * wall_health) / max_wall_health || 0,
  };
});
