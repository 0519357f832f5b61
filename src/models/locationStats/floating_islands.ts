import type { List } from "#utils/ObjectUtil";

export interface FloatingIslandsLocationStats {
  /** Where the player hunts now. */
  hunting_site_atts?: FloatingIslandsHuntingSiteAtts;
  airship?: FloatingIslandsAirship;
  is_at_sky_palace?: boolean;
  /** There is one of a finished expedition. */
  has_flight_log?: boolean;
  /** The one for where the player is now. */
  saved_trap_setup?: FloatingIslandsSavedTrapSetup;
  /** By the code of an island's power type. */
  saved_trap_setups?: Record<string, SavedSetup>;
  /** What the satchel shows, in its order. Those of the palace are a secret at first. */
  hud_bag?: { item_types?: List<string>; sky_palace_item_types?: List<string> };
  /** What one costs to craft. */
  shop?: { bait?: Record<string, { cost?: number; item_costs?: Record<string, number> }> };
  sky_gate_data?: FloatingIslandsSkyGateData;
  /** Row by row, from the top. */
  board_grid_data?: List<List<FloatingIslandsBoardCell>>;
  airship_cosmetic_data?: Partial<Record<AirshipPartName, FloatingIslandsCosmeticCategory>>;
  /** By the level of the oculus: what it costs, what it does, and the mods that it finds. */
  oculus_costs?: Record<string, Record<string, number>>;
  oculus_descriptions?: Record<string, string>;
  oculus_icon_types?: Record<string, List<string>>;
}

/** The launch pad, an island, or the vault of the Sky Palace. */
export interface FloatingIslandsHuntingSiteAtts {
  island_type?: string;
  /** Its first word is the power type that the island wants. */
  island_name?: string;
  /** The code of that power type. */
  island_power_type?: string;
  island_mod_types?: List<string>;
  /** Those that the player has reached. */
  activated_island_mod_types?: List<string>;
  island_mod_panels?: List<FloatingIslandsModPanel>;
  num_hunts_per_mod?: number;
  /** In hunts, of 40. */
  island_progress?: number;
  enemy_progress?: number;
  /** The server may write it as text. */
  hunts_remaining?: number | string;
  enemy?: { type?: string; name?: string; thumb?: string } | null;
  has_enemy?: boolean;
  has_encountered_enemy?: boolean;
  /** He is here now. */
  is_enemy_encounter?: boolean;
  has_defeated_enemy?: boolean;
  enemy_encounter_hunts_remaining?: number;
  /** What the mice can drop. */
  island_loot?: List<{ name: string; thumb: string; quantity: number }>;
  /** For whoever explores the whole island. */
  one_time_reward?: List<{ type: string; thumb: string }>;
  is_island_fully_explored?: boolean;
  /** That reward has been found. */
  has_treasure_trove?: boolean;
  /** Bottled wind fills the sails. */
  is_fuel_enabled?: boolean;
  /** The next islands are those of high altitude; with `is_high_tier_island` this one is. */
  is_high_altitude?: boolean;
  is_high_tier_island?: boolean;
  is_vault_island?: boolean;
  /** Of 4. */
  sky_wardens_caught?: number;
}

/** One of the things that an island has, and how far it is explored. */
export interface FloatingIslandsModPanel {
  type: string;
  name: string;
  level?: number;
  description?: string;
  is_complete?: boolean;
  is_active?: boolean;
  /** The enemy was quicker. */
  is_failed?: boolean;
  has_rewards?: boolean;
  rewards?: List<{ name: string; thumb: string }>;
  /** Before the 2 by which the rewards grow. */
  sign?: string;
  has_special_effect_description?: boolean;
  special_effect_description?: { short?: string; full?: string };
  has_high_tier_island_multiplier?: boolean;
  pips?: List<{ owner?: string | null; has_changed?: boolean }>;
}

export type AirshipPartName = "balloon" | "hull" | "sail";

/** Without a type it is the one that every airship has at first. */
interface AirshipPart {
  type?: string | null;
  image?: string | null;
}

export interface FloatingIslandsAirship
  extends Partial<Record<AirshipPartName, AirshipPart | null>> {
  oculus_level?: number;
  can_upgrade_oculus?: boolean | null;
  /** Its rocket boosters are installed. */
  has_sky_vault_upgrade?: boolean;
}

interface SavedSetup {
  has_setup?: boolean;
  can_arm_setup?: boolean;
  /** It is the armed one. */
  is_active?: boolean;
}

export type SetupSlot = "weapon" | "base" | "bait" | "trinket";

export interface FloatingIslandsSavedTrapSetup extends SavedSetup {
  /** Of the place for which it was saved. */
  name?: string;
  items?: Partial<
    Record<SetupSlot, { type?: string; name?: string; thumb?: string; is_empty?: boolean }>
  >;
}

export interface FloatingIslandsBoardCell {
  type: string;
  name: string;
}

interface FloatingIslandsCosmeticCategory {
  /** Neither counts the part that every airship has at first. */
  owned?: number;
  total?: number;
  items?: List<FloatingIslandsCosmeticItem>;
}

interface FloatingIslandsCosmeticItem {
  type: string;
  name: string;
  image: string;
  category: AirshipPartName;
  can_equip?: boolean;
}

/** The five wheels that lead to the Sky Palace. */
interface FloatingIslandsSkyGateData {
  can_launch?: boolean;
  min_num_rocket_fuel?: number;
  power_type?: {
    value?: string;
    /** The code of that power type. */
    power_type_value?: string;
    possible_values?: List<FloatingIslandsBoardCell>;
    is_locked?: boolean;
  };
  island_mod_wheels?: {
    /** By the wheel's number, 1 to 4. */
    values?: Record<string, string>;
    possible_values?: List<FloatingIslandsBoardCell>;
    /** A wheel that turns has no entry. */
    locked?: Record<string, boolean>;
  };
  booster?: {
    can_purchase?: boolean;
    costs?: List<{ type: string; quantity: number; has_item?: boolean }>;
  };
}

export interface FloatingIslandsFlightLog {
  island_name?: string;
  island_type?: string;
  island_mod_types?: List<string>;
  island_mods_and_levels?: Record<string, number>;
  island_progress?: number;
  num_mouse_catches?: number;
  num_hunts_on_island?: number;
  /** Empty when he escaped, or there was none. */
  enemy_type?: string | null;
  is_high_tier_island?: boolean;
  is_vault_island?: boolean;
  gold?: number;
  points?: number;
  loot?: Record<string, number>;
}
