import type { Flag } from "#models/Model";
import type { List } from "#utils/ObjectUtil";

/** The numbers of the looks of a golem's parts. */
export interface GolemLook {
  head: number;
  arms: number;
  torso: number;
  legs: number;
}

/** A place to which a golem can be sent. */
export interface Destination {
  type: string;
  name: string;
  /** The address of the place's banner. */
  header: string;
}

export interface Golem {
  /** The golem's slot, which is also its index in the list. */
  slot: number;
  /**
   * "needsParts": parts are missing; "idle": it can be built; "exploring": it is away; "complete": it is back
   * with its loot.
   */
  state: "needsParts" | "idle" | "exploring" | "complete";
  level: number;
  /** The golem's words. */
  chat: string;
  paperdoll: GolemLook;
  has_hat?: boolean | null;
  has_scarf?: boolean | null;
  /** The golem's destination, while it is away and until its loot is claimed. */
  environment: Destination | null;
  last_environment: Destination | null;
  can_build: boolean;
  can_upgrade: boolean;
  can_return: boolean;
  hunts_remaining: number;
  /** The price of the next level in Ice Shards. */
  next_slot_requirement: number;
}

interface WinterItem {
  type?: string;
  name?: string;
  quantity: number;
  /** The number as the server writes it. */
  quantity_formatted: string;
  /** "active": armed or in use; "disabled": it can't be used. */
  status?: string;
}

export interface Forge {
  is_active: Flag;
  has_just_completed_part: boolean;
  percent: number;
  num_hunts_remaining: number;
}

export interface Cannon {
  state: "firing" | "holding" | "noAmmo";
  just_fired: boolean;
  is_active: boolean;
}

type Rhythm = "odd" | "even";

/** Level → its price in Ice Shards, and the additional loot of such a golem. */
export interface GolemUpgrades {
  cost_per_level?: Record<string, number>;
  bonus_items?: Record<string, BonusItem[]>;
}

export interface BonusItem {
  type: string;
  quantity: number;
  thumb_transparent: string;
}

export interface WinterHuntLocationStats {
  golems?: Golem[];
  destinations?: List<{ environments: List<Destination> }>;
  /** The items by their types. */
  items?: Record<string, WinterItem>;
  /** The greatest number of each part's looks; the first is 0. */
  max_golem_ids?: GolemLook;
  /** The type of the cheese on the first button. */
  standard_bait_choice?: string;
  /** Whether the Festive Spirit is uncorked. */
  is_fuel_enabled?: Flag | null;
  /** Whether the Festive Spirit can be switched. Null: it can't. */
  can_enable_fuel?: Flag | null;
  has_enough_hailstones?: boolean;
  is_new_years?: boolean;
  has_trap_warning?: Flag;
  /** The warnings about the trap, with markup. "misc" is a list. */
  trap_warnings?: Record<string, { message: string } | List<{ message: string }>>;
  stockpile?: { state: string };
  workshop?: {
    head?: Forge;
    torso?: Forge;
    limb?: Forge;
    active_rhythm?: Rhythm;
    inactive_rhythm?: Rhythm;
    is_workshop_active?: Flag;
    /** The cinnamon for each hunt. */
    resource_cost?: number;
  };
  cannons?: {
    snow_cannon?: Cannon;
    cinnamon_cannon?: Cannon;
    charm_cannon?: Cannon;
    /** The hailstones for each hunt. */
    resource_cost?: number;
  };
  shield?: {
    percent?: number;
    health?: number;
    max?: number;
    is_broken?: boolean;
    state?: "perfect" | "damaged" | "nearly_broken" | "broken";
  };
  upgrades?: GolemUpgrades;
  /** A part's type → its price and its yield in Animated Snow. */
  recycle?: Record<string, { craft_cost: number; smash_yield: number }>;
}

export interface GolemLoot {
  name: string;
  thumb: string;
  quantity: number;
  /** Whether golems of this level bring it. */
  is_unlocked?: Flag | null;
}

/** The loot of a golem. */
export interface GolemRewards {
  items?: { area?: List<GolemLoot>; hat?: List<GolemLoot>; scarf?: List<GolemLoot> };
  bonus_items?: List<GolemLoot>;
  num_hailstones?: number;
  /** The number of Ice Shards. */
  num_upgrade_items?: number;
  num_gilded_charms?: number;
  aura?: { num_hours: number };
}

/** "winterhunt" in the player's `event_data`, while the event is on. */
export interface WinterHuntEventData {
  golems?: List<{ can_claim?: Flag; can_build?: Flag; hunts_remaining?: number }>;
  items?: Record<string, { quantity_formatted?: string }>;
}
