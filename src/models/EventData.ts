import type { UserModel } from "#models/UserModel";
import type { CountdownOptions } from "#utils/EventCountdown";

// The server's names of the events. An event is on while the player's `event_data` holds its name.
export const ADVENT_CALENDAR = "advent_calendar";
export const BIG_ZOZ_SPICE_RACK = "big_jack_spice_rack";
export const DOJO_DOUBLE_LOOT = "dojo_double_loot_event";
export const DRAGON_SHARD = "dragon_shard";
export const JET_STREAM = "jet_stream";
export const KINGS_GIVEAWAY_ACTIVE = "kings_giveaway_active";
export const KINGS_GIVEAWAY_SHUTDOWN = "kings_giveaway_is_shutdown";
export const LABYRINTH_LOST_CHEST = "labyrinth_lost_chest";
export const LUNAR_NEW_YEAR = "lunarnewyear";
export const SNOWBALL_SHOWDOWN = "snowball_showdown";
export const SPOOKY_SHUFFLE = "spooky_shuffle";
export const SPRING_EGG_HUNT = "springegghunt";
export const SUNKEN_CITY_LOOT = "sunken_city_loot_event";
export const SUPER_SEPTEMBER = "super_september";
export const ZAVIR_CHROME_BIT = "zavir_chrome_bit";
export const ZOMBIE_INVASION = "zombie_invasion";

/** What the camp reads of each event. */
export interface EventData {
  [ADVENT_CALENDAR]?: { has_claimed_today?: boolean };
  [BIG_ZOZ_SPICE_RACK]?: BigZozSpiceRackEventData;
  [DOJO_DOUBLE_LOOT]?: unknown;
  [DRAGON_SHARD]?: { is_active?: boolean };
  [JET_STREAM]?: JetStreamEventData;
  [KINGS_GIVEAWAY_ACTIVE]?: boolean;
  [KINGS_GIVEAWAY_SHUTDOWN]?: boolean;
  [LABYRINTH_LOST_CHEST]?: LabyrinthLostChestEventData;
  [LUNAR_NEW_YEAR]?: LunarNewYearEventData;
  /** Item type to how many the player has. */
  [SNOWBALL_SHOWDOWN]?: { items?: Record<string, { quantity?: number }> };
  [SPOOKY_SHUFFLE]?: boolean;
  [SPRING_EGG_HUNT]?: SpringEggHuntEventData;
  [SUNKEN_CITY_LOOT]?: unknown;
  /** The week's number to its challenges. */
  [SUPER_SEPTEMBER]?: { weeks?: Record<string, { status?: string }[]> };
  [ZAVIR_CHROME_BIT]?: ZavirChromeBitEventData;
  [ZOMBIE_INVASION]?: unknown;
}

export interface BigZozSpiceRackEventData extends CountdownOptions {
  is_wild_tonic_active?: boolean;
  num_small_kegs?: number;
  num_medium_kegs?: number;
  num_large_kegs?: number;
}

export interface JetStreamEventData {
  is_visible?: boolean;
  /** The bonus is running. */
  is_active?: boolean;
  cell_drop_quantity?: number;
  stream_level?: "low" | "medium" | "high";
  /** From 0 to 100. */
  hunt_percent?: number;
  hunts_remaining?: number;
}

export interface LabyrinthLostChestEventData {
  labyrinth_lost_chest_active?: boolean;
  /** The codes of the pieces that the player has found. */
  collected?: string[];
  /** The server says it by either name. */
  has_all_pieces?: boolean;
  all_pieces_found?: boolean;
  claimed?: boolean;
}

export interface LunarNewYearEventData {
  can_claim?: boolean;
  is_lantern_active?: boolean;
  /** Holds "double" while the white candle burns, and "triple" while the red one does. */
  lantern_status?: string;
}

export interface SpringEggHuntEventData extends CountdownOptions {
  is_easter?: boolean;
  is_chocolate_shop_open?: boolean;
  /** Counts of the event's two charms, by type. */
  items?: Record<string, number>;
  /** For each location: its type and its eggs. */
  eggs?: SpringEggs[] | Record<string, SpringEggs>;
  /** Eggs on the app's own screens, by item type; true: not found yet. */
  can_see_interface_eggs?: Record<string, boolean>;
}

interface SpringEggs {
  type?: string;
  eggs?: Record<string, { is_found?: boolean }>;
}

export interface ZavirChromeBitEventData {
  is_active?: boolean;
  /** "claim": a voucher is waiting. "complete": all are claimed. Any other: bits are still wanted. */
  state?: string;
  num_chrome_bits_found?: number;
  /** So many bits bring the second voucher. */
  num_chrome_bit_second_voucher?: number;
  claimed_first_voucher?: boolean;
  claimed_second_voucher?: boolean;
  is_shutdown?: boolean;
  timer_bar_start_date?: string | null;
  timer_bar_end_date?: string | null;
}

export const eventsOf = (user: UserModel): EventData => user.get("event_data") ?? {};
