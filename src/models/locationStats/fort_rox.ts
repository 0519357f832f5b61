import { lookBy } from "#models/places/lookBy";
import { byKey, either, number, oneOf, or, type Read, record, text } from "#utils/read";
import { hasWord } from "#utils/StringUtil";

/** The parts of the fort: ballista, cannon, moat, tower and wall. */
export type FortPart = "b" | "c" | "m" | "t" | "w";

const readUpgrade = record({
  name: text,
  /** A description with markup. */
  description: text,
  /** The price: item type → number. */
  cost: byKey(number),
});
export type FortUpgrade = Read<typeof readUpgrade>;

const built = { level: number };
const words = byKey(text);
const levels = byKey(readUpgrade);

export const readFortRox = record({
  current_phase: or(oneOf("day", "night", "dawn", "lair"), "day"),
  /** The stage of the night: "stage_one" to "stage_five". */
  current_night_stage: text,
  /** The stages of the night. `next`: the number of hunts at which a stage ends. */
  night_stages: byKey({ name: text, next: number }),
  max_hunts_until_dawn: number,
  hunts_until_dawn: either(oneOf("Dawn"), number),
  /** The progress of the night. */
  progress_percent: number,
  /** The wall's health; without `max_hp` there is no wall. */
  hp: number,
  max_hp: number,
  /** The Meteorite Pieces that a repair would take now. */
  max_possible_repair_cost: number,
  /** Holds "active", "inactive" or "disabled". */
  tower_status: text,
  fort: { b: built, c: built, m: built, t: built, w: built },
  /** "level_1" and so on → words such as "complete", "canUpgrade", "cannotUpgrade" and "nightTime". */
  upgrades: { b: words, c: words, m: words, t: words, w: words },
  /** Upgrades by their levels. */
  upgrade_data: { b: levels, c: levels, m: levels, t: levels, w: levels },
  /** Item type → the number that the player has. */
  items: byKey({ quantity: number }),
  /** "active": the armed trap is of the wrong power type. */
  power_type_warning: text,
  /** A verb for the mice of the dawn. */
  boss_verb: text,
  /** Additional damage of these mice to the wall: 0.25 is a quarter. */
  boss_multiplier: number,
  /** "active": the portal can be opened. */
  can_enter_lair: text,
  /** The rest of the Heart of the Meteor, in percent. */
  lair_width: number,
});
export type FortRoxLocationStats = Read<typeof readFortRox>;

export const look = lookBy(readFortRox, stats => {
  const { current_phase, current_night_stage: stage, hp, max_hp, fort, tower_status } = stats;
  // The night grows darker with its stages.
  const night =
    stage === "stage_three"
      ? "pitch"
      : stage === "stage_four" || stage === "stage_five"
        ? "dark"
        : "night";
  return {
    scene: current_phase === "lair" ? "fort_rox_lair" : "fort_rox",
    time: current_phase === "night" ? night : current_phase === "dawn" ? "dawn" : "day",
    wall: max_hp > 0 ? (100 * hp) / max_hp : "none",
    mage: fort.t.level === 0 ? "none" : hasWord(tower_status, "active") ? "active" : "idle",
    heart: stats.lair_width,
  };
});
