import { lookBy } from "#models/places/lookBy";
import { byKey, list, number, optional, or, type Read, record, text, yes } from "#utils/read";

/** A part of an airship. Without a type it is the one that every airship has at first. */
const part = { type: text, image: text };
export type AirshipPartName = "balloon" | "hull" | "sail";

export const readAirship = record({
  balloon: part,
  hull: part,
  sail: part,
  oculus_level: number,
  /** Whether the next level can be bought. Undefined: there is none. */
  can_upgrade_oculus: optional(yes),
  /** Whether the rocket boosters are installed. */
  has_sky_vault_upgrade: yes,
});
export type FloatingIslandsAirship = Read<typeof readAirship>;

/** A mod of an island, and how far it is explored. */
const readModPanel = record({
  type: text,
  name: text,
  level: or(number, 1),
  description: text,
  is_complete: yes,
  is_active: yes,
  /** Whether the enemy was quicker. */
  is_failed: yes,
  has_rewards: yes,
  rewards: list({ name: text, thumb: text }),
  /** The sign before the 2 by which the rewards grow. */
  sign: text,
  has_special_effect_description: yes,
  special_effect_description: { short: text, full: text },
  has_high_tier_island_multiplier: yes,
  pips: list({ owner: text, has_changed: yes }),
});
export type FloatingIslandsModPanel = Read<typeof readModPanel>;

/** The player's site: the launch pad, an island, or the vault of the Sky Palace. */
const readSite = record({
  island_type: text,
  /** The island's name. Its first word is the power type that the island needs. */
  island_name: text,
  /** The power type's code. */
  island_power_type: text,
  island_mod_types: list(text),
  /** Types of the mods that the player has reached. */
  activated_island_mod_types: list(text),
  island_mod_panels: list(readModPanel),
  num_hunts_per_mod: number,
  /** The number of hunts on the island, of 40. */
  island_progress: number,
  enemy_progress: number,
  hunts_remaining: number,
  enemy: optional({ type: text, name: text, thumb: text }),
  has_enemy: yes,
  has_encountered_enemy: yes,
  /** Whether the island's enemy is here now. */
  is_enemy_encounter: yes,
  has_defeated_enemy: yes,
  enemy_encounter_hunts_remaining: number,
  /** Loot that the mice can drop. */
  island_loot: list({ name: text, thumb: text, quantity: number }),
  /** The reward for exploring the whole island. */
  one_time_reward: list({ type: text, thumb: text }),
  is_island_fully_explored: yes,
  /** Whether that reward has been found. */
  has_treasure_trove: yes,
  /** Whether bottled wind fills the sails. */
  is_fuel_enabled: yes,
  /** Whether the next islands are those of high altitude; with `is_high_tier_island` this one is. */
  is_high_altitude: yes,
  is_high_tier_island: yes,
  is_vault_island: yes,
  /** The number of wardens, of 4. */
  sky_wardens_caught: number,
});
export type FloatingIslandsHuntingSiteAtts = Read<typeof readSite>;

const savedSetup = {
  has_setup: yes,
  can_arm_setup: yes,
  /** Whether the setup is armed. */
  is_active: yes,
};

const slot = optional({ type: text, name: text, thumb: text, is_empty: yes });
export type SetupSlot = "weapon" | "base" | "bait" | "trinket";

const readSavedSetup = record({
  ...savedSetup,
  /** The name of the place for which it was saved. */
  name: text,
  items: { weapon: slot, base: slot, bait: slot, trinket: slot },
});
export type FloatingIslandsSavedTrapSetup = Read<typeof readSavedSetup>;

const cell = { type: text, name: text };
export type FloatingIslandsBoardCell = Read<typeof cell>;

const cosmetics = {
  /** The numbers of parts, without the one that every airship has at first. */
  owned: number,
  total: number,
  items: list({ type: text, name: text, image: text, can_equip: optional(yes) }),
};

export const readFloatingIslands = record({
  /** The site where the player hunts now. */
  hunting_site_atts: readSite,
  airship: readAirship,
  is_at_sky_palace: yes,
  /** Whether there is a log of a finished expedition. */
  has_flight_log: yes,
  /** The setup for the player's present site. */
  saved_trap_setup: readSavedSetup,
  /** Setups by the code of an island's power type. */
  saved_trap_setups: byKey(savedSetup),
  /** Items in the satchel, in their order. Those of the palace are a secret at first. */
  hud_bag: { item_types: list(text), sky_palace_item_types: list(text) },
  /** Prices for crafting one. */
  shop: { bait: byKey({ cost: number, item_costs: byKey(number) }) },
  /** The five wheels that lead to the Sky Palace. */
  sky_gate_data: {
    can_launch: yes,
    min_num_rocket_fuel: number,
    power_type: {
      value: text,
      /** The power type's code. */
      power_type_value: text,
      possible_values: list(cell),
      is_locked: yes,
    },
    island_mod_wheels: {
      /** Mods by the wheel's number, 1 to 4. */
      values: byKey(text),
      possible_values: list(cell),
      /** Locked wheels. One that turns has no entry. */
      locked: byKey(yes),
    },
    booster: {
      can_purchase: yes,
      costs: list({ type: text, quantity: number, has_item: yes }),
    },
  },
  /** The cells row by row, from the top. */
  board_grid_data: list(list(cell)),
  airship_cosmetic_data: { balloon: cosmetics, hull: cosmetics, sail: cosmetics },
  /** Levels of the oculus: their prices, their effects, and the mods that they find. */
  oculus_costs: byKey(byKey(number)),
  oculus_descriptions: byKey(text),
  oculus_icon_types: byKey(list(text)),
});
export type FloatingIslandsLocationStats = Read<typeof readFloatingIslands>;

export const readFlightLog = record({
  island_name: text,
  island_type: text,
  island_mod_types: list(text),
  island_mods_and_levels: byKey(number),
  island_progress: number,
  num_mouse_catches: number,
  num_hunts_on_island: number,
  /** The enemy's type. Empty when it escaped, or there was none. */
  enemy_type: text,
  is_high_tier_island: yes,
  is_vault_island: yes,
  gold: number,
  points: number,
  loot: byKey(number),
});
export type FloatingIslandsFlightLog = Read<typeof readFlightLog>;

export const look = lookBy(readFloatingIslands, ({ hunting_site_atts: site, airship }) => ({
  site: site.island_type.replace("_vault", ""),
  warden: site.is_enemy_encounter,
  // The scene knows only the first airship.
  ship: !(airship.balloon.type || airship.hull.type || airship.sail.type),
}));
