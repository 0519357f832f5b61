import { lookBy } from "#models/places/lookBy";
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

/** Without it a trap can't hold charms, and the player is only told about them. */
const SLOT = "charm_level_1_trinket_slot";

export const look = lookBy(readMountain, ({ state, boulder_percent, boulder_status }, user) => {
  if (!user.getInventory().hasItemByType(SLOT)) return { pass: "shop" };
  if (state === "bait" || state === "boss") return { pass: "lair" };
  if (boulder_status === "can_claim") return { pass: "treasure" };
  return { pass: boulder_percent > 0 ? boulder_percent : "lair" };
});
