import type { SpookyShuffleBoard } from "#models/BoardGames";
import type { WinterHuntEventData } from "#models/locationStats/winter_hunt";
import type { UserModel } from "#models/UserModel";
import type { CountdownOptions } from "#utils/EventCountdown";
import { type List, readRecord } from "#utils/ObjectUtil";

// The server's names of the events. An event is on while the player's `event_data` holds its name.
export const ADVENT_CALENDAR = "advent_calendar";
export const BIG_ZOZ_SPICE_RACK = "big_jack_spice_rack";
export const DOJO_DOUBLE_LOOT = "dojo_double_loot_event";
export const DRAGON_SHARD = "dragon_shard";
export const HALLOWEEN = "halloween";
export const JET_STREAM = "jet_stream";
export const KINGS_GIVEAWAY_ACTIVE = "kings_giveaway_active";
export const KINGS_GIVEAWAY_END = "kings_giveaway_end_date";
export const KINGS_GIVEAWAY_SHUTDOWN = "kings_giveaway_is_shutdown";
export const LABYRINTH_LOST_CHEST = "labyrinth_lost_chest";
export const LUNAR_NEW_YEAR = "lunarnewyear";
export const PREMIUM_SHOP_SALE = "premium_shop_featured_splash";
export const SNOWBALL_SHOWDOWN = "snowball_showdown";
export const SPOOKY_SHUFFLE = "spooky_shuffle";
export const SPRING_EGG_HUNT = "springegghunt";
export const SUNKEN_CITY_LOOT = "sunken_city_loot_event";
export const SUPER_SEPTEMBER = "super_september";
const WINTER_HUNT = "winterhunt";
export const WINTER_TREE = "winterhunt_profile_data";
export const ZAVIR_CHROME_BIT = "zavir_chrome_bit";
export const ZOMBIE_INVASION = "zombie_invasion";

/** Each event with its record, of which any field may be missing. */
export interface EventData {
  [ADVENT_CALENDAR]?: { has_claimed_today?: boolean };
  [BIG_ZOZ_SPICE_RACK]?: BigZozSpiceRackEventData;
  /** The mice that drop twice as much. */
  [DOJO_DOUBLE_LOOT]?: { mice_type?: List<string> };
  [DRAGON_SHARD]?: { is_active?: boolean };
  [HALLOWEEN]?: HalloweenStockpileEventData;
  [JET_STREAM]?: JetStreamEventData;
  [KINGS_GIVEAWAY_ACTIVE]?: boolean;
  /** Whole seconds since 1970; null: no end is told. */
  [KINGS_GIVEAWAY_END]?: number | null;
  [KINGS_GIVEAWAY_SHUTDOWN]?: boolean;
  [LABYRINTH_LOST_CHEST]?: LabyrinthLostChestEventData;
  [LUNAR_NEW_YEAR]?: LunarNewYearEventData;
  /** The premium shop has a tab of its own for it. */
  [PREMIUM_SHOP_SALE]?: { is_enabled?: boolean; tab_name?: string };
  /** Item type to how many the player has. */
  [SNOWBALL_SHOWDOWN]?: { items?: Record<string, { quantity?: number }> };
  /** The board of Zodure Zuzavuv, or only that it is on. */
  [SPOOKY_SHUFFLE]?: SpookyShuffleBoard | boolean;
  [SPRING_EGG_HUNT]?: SpringEggHuntEventData;
  [SUNKEN_CITY_LOOT]?: unknown;
  [SUPER_SEPTEMBER]?: SuperSeptemberEventData;
  [WINTER_HUNT]?: WinterHuntEventData;
  [WINTER_TREE]?: WinterHuntProfileData;
  [ZAVIR_CHROME_BIT]?: ZavirChromeBitEventData;
  [ZOMBIE_INVASION]?: unknown;
}

interface BigZozSpiceRackEventData extends CountdownOptions {
  is_wild_tonic_active?: boolean;
  num_small_kegs?: number;
  num_medium_kegs?: number;
  num_large_kegs?: number;
}

/** Of past years: a ghostship over the kingdom. */
interface HalloweenStockpileEventData {
  has_reward?: boolean;
  total_user_supplies?: number;
  /** So many fill the bar. */
  total_supply_costs?: number;
  reward_data?: List<StockpileReward>;
  /** The haunted places by their ids, or regions by their names. */
  stockpile_locations?: Record<string, StockpileRegion | true>;
}

export interface StockpileReward {
  /** The item's type. Absent: it's the Spooky Aura. */
  type?: string;
  name: string;
  /** Supplies that it takes. */
  cost: number;
  /** "claimed", "active" or "locked". */
  status: string;
}

export interface StockpileRegion {
  name: string;
  description: string;
  /** A place's id → null for a ghostship's location, anything else for a haunted one. */
  environments: Record<string, unknown>;
  /** Seconds of the Spooky Aura. */
  aura_extension: number;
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
  /** During the whole event. */
  bonus_cells_looted?: number;
  /** The same day in two forms. */
  end_date?: string;
  js_formatted_date?: string;
}

interface LabyrinthLostChestEventData {
  labyrinth_lost_chest_active?: boolean;
  /** The codes of the pieces that the player has found. */
  collected?: List<string>;
  /** The server says it by either name. */
  has_all_pieces?: boolean;
  all_pieces_found?: boolean;
  claimed?: boolean;
  end_date?: string;
  /** Seconds of the aura that the box gave. */
  time_remaining?: number;
}

export interface LunarNewYearEventData {
  can_claim?: boolean;
  is_lantern_active?: boolean;
  /** Holds "double" while the white candle burns, and "triple" while the red one does. */
  lantern_status?: string;
  /** "found": the player is at one of the stockpiles. */
  has_stockpile?: string;
  stockpile_locations?: List<number | string>;
  /** Candles so far. */
  lit_lantern?: number | string;
  /** Feet. */
  lantern_height?: number;
  luck?: number;
  /** The rows that the lantern climbs, one for each point of luck. */
  max_luck?: number;
  /** Candles that a row takes. */
  candle_per_bonus?: number;
  /** From the bottom, which is 0. */
  current_row?: number;
  /** Candles into that row. */
  row_position?: number;
  last_claimed_height?: number;
  /** Height → what is there, each entry with an item's type before all else. */
  rewards?: Record<string, List<List<string | number>>>;
  /** "valentines" or "games": another event is on beside it. */
  event_status?: string;
  /** Types of those who come for the event. */
  mice?: string[];
}

export interface SpringEggHuntEventData extends CountdownOptions {
  is_easter?: boolean;
  is_chocolate_shop_open?: boolean;
  /** Counts of the event's two charms, by type. */
  items?: Record<string, number>;
  /** For each location: its type and its eggs. */
  eggs?: SpringEggs[] | Record<string, SpringEggs>;
  /** Eggs of the mice that roam the kingdom, of rare occasions, and hidden in the screens. */
  recalibration_eggs?: Record<string, SpringEgg>;
  eggs_unique?: Record<string, SpringEgg>;
  eggs_interface?: Record<string, SpringEgg>;
  /** Egg type → true while that egg is to be seen on its screen. */
  can_see_interface_eggs?: Record<string, boolean>;
  /** Of the chocolate shop, each unlocked after the one before. */
  shop_shelf_data?: ChocolateShopShelf[];
  /** Index of the highest that is open. */
  current_shelf?: number;
  next_shelf_progress?: number;
  next_shelf_cost?: number;
  can_unlock_next_shelf?: boolean;
}

interface SpringEggs {
  type?: string;
  eggs?: Record<string, SpringEgg>;
}

export interface SpringEgg {
  is_found?: boolean;
  /** Where to look for it. */
  hint?: string;
}

export interface ChocolateShopShelf {
  shelf_unlock_cost: number;
  items_for_sale: { item_type: string; cost: number; qty: number }[];
  rewards: { item_type: string; minQty: number }[];
}

interface SuperSeptemberEventData {
  /** Earned so far. */
  luck?: number;
  /** Week 1 to 4 → its challenges, once they are known. */
  weeks?: Record<string, Partial<SuperSeptemberChallenge>[]>;
  /** Types of the week's product in each store. */
  donation_reward_ios?: string;
  donation_reward_google?: string;
}

export interface SuperSeptemberChallenge {
  /** "locked", "active", "complete" or "claimed". */
  status: string;
  /** When it unlocks, in words. */
  date: string;
  name: string;
  mouse_type: string;
  catches: number;
  mouse_quantity: number;
  /** The title that it takes. */
  title_type: string;
  /** Types of the places where that mouse lives. */
  environments: List<string>;
  /** Item type → how many. */
  rewards: Record<string, number>;
}

/** The winter tree on a hunter's profile, as the player may see it. */
export interface WinterHuntProfileData {
  /** The ceremony has begun: presents are opened, and no more are sent. */
  can_open?: boolean;
  /** Those that are still wrapped. */
  num_gifts?: number;
  received_gifts?: List<WrappedPresent>;
  /** Opened ones, from people of the kingdom and from hunters. */
  special_gifts?: List<OpenedPresent>;
  claimed_gifts?: List<OpenedPresent>;
  /** What the player has put under this tree. */
  sent_gifts?: List<{ thumb: string; num_sent: number }>;
  wrapping_gold_cost?: number;
  /** In words. */
  gift_opening_ceremony_date?: string;
  /** Three people of the kingdom have brought something, too. */
  can_see_npc_gifts?: boolean;
}

export interface WrappedPresent {
  social_gift_id: number | string;
  from: string;
  snuid?: string;
  sender_thumb?: string;
}

export interface OpenedPresent {
  thumb: string;
  item: string;
  total: number;
  senders?: List<{ name: string; quantity?: number }>;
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
  /** The last days of the bits and of their exchange. */
  shutdown_date?: string;
  event_end_date?: string;
  timer_bar_start_date?: string | null;
  timer_bar_end_date?: string | null;
}

/** As any record of the server. Only where the ghostships lie null says something, and stays. */
const readEvents = (events: EventData = {}): EventData => {
  const read = readRecord(events);
  const { stockpile_locations } = events[HALLOWEEN] ?? {};
  if (stockpile_locations) read[HALLOWEEN] = { ...read[HALLOWEEN], stockpile_locations };
  return read;
};

export const eventsOf = (user: UserModel): EventData => user.read("event_data", readEvents);
