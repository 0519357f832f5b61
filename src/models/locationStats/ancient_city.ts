import { lookBy } from "#models/places/lookBy";
import { number, oneOf, or, type Read, record, text, yes } from "#utils/read";

export const readAncientCity = record({
  /**
   * The district's code: "y" Fealty, "h" Tech, "s" Scholar, "f" Farming, "t" Treasure; "n": the minotaur's
   * lair.
   */
  district_type: text,
  /** The alert level, from 1 to 3. */
  district_tier: or(number, 1),
  district_name: text,
  stealth_remaining: number,
  stealth_initial: number,
  /** The number of catches that call the district's boss, or weaken the minotaur. */
  progress: number,
  catches_required: number,
  has_caught_boss: yes,
  /** The minotaur's mood. */
  boss_status: oneOf("reckless", "enraged", "awake", "napping"),
  is_thief_base_armed: yes,
  is_stealth_mode: yes,
  is_heist_mode: yes,
});
export type AncientCityLocationStats = Read<typeof readAncientCity>;

const DISTRICTS: Record<string, "fealty" | "tech" | "scholar" | "farming" | "treasure"> = {
  y: "fealty",
  h: "tech",
  s: "scholar",
  f: "farming",
  t: "treasure",
};
/** The minotaur's district. */
export const LAIR = "n";

export const look = lookBy(readAncientCity, ({ district_type, district_tier, boss_status }) => ({
  // In the minotaur's own district his mood counts.
  district:
    district_type === LAIR
      ? boss_status === "napping"
        ? "napping"
        : "awake"
      : (DISTRICTS[district_type] ?? "fealty"),
  alert: district_tier,
}));
