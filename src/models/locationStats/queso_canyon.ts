import { baitOf, lookBy } from "#models/places/lookBy";
import type { UserModel } from "#models/UserModel";
import { byKey, list, number, optional, or, type Read, record, text, yes } from "#utils/read";

/** The part that the canyon and its geyser share. */
export const queso = {
  /** Cheese → the recipes that make it from the milder one: a plain one, and one with magic essence. */
  blend_recipes: byKey(list(text)),
};
export type QuesoStats = Read<typeof queso>;

/** The river, the plains and the quarry share one pump. */
export const readQuesoCanyon = record({
  ...queso,
  pump_level: or(number, 1),
  /** Level → its price in Nachore. The last one is the highest. */
  pump_costs: byKey(number),
  /** Level → the Bland Queso that it brings. */
  pump_rewards: byKey(number),
  /** The next price in Nachore; undefined at the last level. */
  next_pump_cost: optional(number),
  is_wild_tonic_active: yes,
  /** Place → the power type that works there. */
  environment_power_type: byKey(text),
});
export type QuesoCanyonLocationStats = Read<typeof readQuesoCanyon>;

export type Spice = "plain" | "mild" | "medium" | "hot" | "flaming";

const HEAT: Record<string, Spice | undefined> = {
  mild_queso_cheese: "mild",
  medium_queso_cheese: "medium",
  hot_queso_cheese: "hot",
  flaming_queso_cheese: "flaming",
};

/** How spicy the canyon is with the armed cheese. */
export const getHeat = (user: UserModel): Spice => HEAT[baitOf(user)] ?? "plain";

/** The river has the pump, and the mice of the other places like their cheese as hot as they are. */
export const look = lookBy(readQuesoCanyon, ({ pump_level }, user) => ({
  pump: pump_level,
  spice: getHeat(user),
}));
