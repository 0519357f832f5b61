import { lookBy, wordOf } from "#models/places/lookBy";
import {
  anything,
  byKey,
  list,
  number,
  oneOf,
  optional,
  or,
  type Read,
  record,
  text,
  yes,
} from "#utils/read";

/** The numbers of the looks of a golem's parts. */
const parts = { head: number, arms: number, torso: number, legs: number };
export type GolemLook = Read<typeof parts>;

/** A place to which a golem can be sent. */
const destination = {
  type: text,
  name: text,
  /** The address of the place's banner. */
  header: text,
};
export type Destination = Read<typeof destination>;

const golem = {
  /**
   * "needsParts": parts are missing; "idle": it can be built; "exploring": it is away; "complete": it is back
   * with its loot.
   */
  state: or(oneOf("needsParts", "idle", "exploring", "complete"), "needsParts"),
  level: or(number, 1),
  /** The golem's words. */
  chat: text,
  paperdoll: parts,
  has_hat: yes,
  has_scarf: yes,
  /** The golem's destination, while it is away and until its loot is claimed. */
  environment: optional(destination),
  last_environment: optional(destination),
  can_build: yes,
  can_upgrade: yes,
  can_return: yes,
  hunts_remaining: number,
  /** The price of the next level in Ice Shards. */
  next_slot_requirement: number,
};
/** `slot`: the golem's index in the list, by which the server knows it. */
export type Golem = Read<typeof golem> & { slot: number };

const forge = {
  is_active: yes,
  has_just_completed_part: yes,
  percent: number,
  num_hunts_remaining: number,
};
export type Forge = Read<typeof forge>;

const cannon = {
  state: or(oneOf("firing", "holding", "noAmmo"), "holding"),
  just_fired: yes,
  is_active: yes,
};
export type Cannon = Read<typeof cannon>;

const bonusItem = { type: text, quantity: number, thumb_transparent: text };
export type BonusItem = Read<typeof bonusItem>;

/** Level → its price in Ice Shards, and the additional loot of such a golem. */
const upgrades = { cost_per_level: byKey(number), bonus_items: byKey(list(bonusItem)) };
export type GolemUpgrades = Read<typeof upgrades>;

/** The server changes the rhythms from hunt to hunt. */
const rhythm = or(oneOf("odd", "even"), "odd");
const workshop = {
  head: forge,
  torso: forge,
  limb: forge,
  is_workshop_active: or(yes, true),
  active_rhythm: rhythm,
  inactive_rhythm: rhythm,
  /** The cinnamon for each hunt. */
  resource_cost: number,
};
const cannons = {
  snow_cannon: cannon,
  cinnamon_cannon: cannon,
  charm_cannon: cannon,
  /** The hailstones for each hunt. */
  resource_cost: number,
};
const shield = {
  percent: number,
  health: number,
  max: number,
  is_broken: yes,
  state: oneOf("perfect", "damaged", "nearly_broken", "broken"),
};

export const readWinterHunt = record({
  golems: list(golem),
  destinations: list({ environments: list(destination) }),
  /** The items by their types. */
  items: byKey({
    quantity: optional(number),
    /** The number as the server writes it. */
    quantity_formatted: text,
    /** "active": armed or in use; "disabled": it can't be used. */
    status: text,
  }),
  /** The greatest number of each part's looks; the first is 0. */
  max_golem_ids: parts,
  /** The type of the cheese on the first button. */
  standard_bait_choice: text,
  /** Whether the Festive Spirit is uncorked. */
  is_fuel_enabled: yes,
  /** Null: the Festive Spirit can't be switched. Anything else: it can. */
  can_enable_fuel: anything,
  has_enough_hailstones: yes,
  is_new_years: yes,
  has_trap_warning: yes,
  trap_warnings: byKey(anything),
  stockpile: { state: text },
  workshop,
  cannons,
  shield,
  upgrades,
  /** A part's type → its price and its yield in Animated Snow. */
  recycle: byKey({ craft_cost: number, smash_yield: number }),
});
export type WinterHuntLocationStats = Read<typeof readWinterHunt>;

/** The three places have one record. Each scene takes what it shows. */
export const look = lookBy(readWinterHunt, ({ stockpile, workshop, shield }) => {
  const { is_workshop_active, active_rhythm, inactive_rhythm, head, torso, limb } = workshop;
  // While the workshop sleeps, all forges are cold.
  const lookOf = ({ is_active }: Forge) =>
    is_workshop_active && is_active
      ? (`hot-${active_rhythm}` as const)
      : (`cold-${inactive_rhythm}` as const);
  return {
    stock: wordOf(stockpile.state),
    head: lookOf(head),
    torso: lookOf(torso),
    limb: lookOf(limb),
    shield: shield.state,
  };
});

/** The same machines, for the camp. Undefined: the record doesn't tell of them. */
export const readWinterMachines = record({
  workshop: optional({ ...workshop, is_workshop_active: yes }),
  cannons: optional(cannons),
  shield: optional(shield),
});

const warning = { message: text };
const readWarning = record(warning);
const readWarnings = list(warning);

/** The warnings about the trap, with markup. Those under "misc" are a list. */
export const warningsOf = ({ trap_warnings }: WinterHuntLocationStats): string[] =>
  Object.entries(trap_warnings)
    .flatMap(([name, sent]) => (name === "misc" ? readWarnings(sent) : readWarning(sent)))
    .flatMap(({ message }) => message || []);

const loot = {
  name: text,
  thumb: text,
  quantity: number,
  /** Whether golems of this level bring it. Most entries don't say. */
  is_unlocked: optional(yes),
};
export type GolemLoot = Read<typeof loot>;

/** The loot of a golem. */
export const readGolemRewards = record({
  items: { area: list(loot), hat: list(loot), scarf: list(loot) },
  bonus_items: list(loot),
  num_hailstones: number,
  /** The number of Ice Shards. */
  num_upgrade_items: number,
  num_gilded_charms: number,
  aura: { num_hours: number },
});
export type GolemRewards = Read<typeof readGolemRewards>;

const event = {
  golems: list({ can_claim: yes, can_build: yes, hunts_remaining: number }),
  items: byKey({ quantity_formatted: text }),
};
export type WinterHuntEventData = Read<typeof event>;

/** The event in the player's `event_data`. Undefined while it is off. */
export const readWinterEvent = record({ winterhunt: optional(event) });
