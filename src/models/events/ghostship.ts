import { eventFinder, HALLOWEEN } from "#models/EventData";
import { anything, byKey, list, number, type Read, record, text, yes } from "#utils/read";

const reward = {
  /** The item's type; "": the reward is the Spooky Aura. */
  type: text,
  name: text,
  /** The number of supplies that the reward takes. */
  cost: number,
  /** "claimed", "active" or "locked". */
  status: text,
};
export type StockpileReward = Read<typeof reward>;

/** A ghostship over the kingdom, in past years. */
export const readGhostship = record({
  has_reward: yes,
  total_user_supplies: number,
  /** The number of supplies that fills the bar. */
  total_supply_costs: number,
  reward_data: list(reward),
  /** The haunted places by their ids, or regions by their names: see `regionsOf`. */
  stockpile_locations: byKey(anything),
});
export type Ghostship = Read<typeof readGhostship>;
export const ghostshipOf = eventFinder(HALLOWEEN, readGhostship);

const readRegions = byKey({
  name: text,
  description: text,
  /** A place's id → null for a ghostship's location, anything else for a haunted one. */
  environments: byKey(anything),
  /** Seconds of the Spooky Aura. */
  aura_extension: number,
});
export const regionsOf = ({ stockpile_locations }: Ghostship): Read<typeof readRegions> =>
  readRegions(stockpile_locations);
