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
  /** Types of the mice that drop twice as much. */
  [DOJO_DOUBLE_LOOT]?: { mice_type?: List<string> };
  [DRAGON_SHARD]?: { is_active?: boolean };
  [HALLOWEEN]?: HalloweenStockpileEventData;
  [JET_STREAM]?: JetStreamEventData;
  [KINGS_GIVEAWAY_ACTIVE]?: boolean;
  /** The end in whole seconds since 1970; null: it isn't known. */
  [KINGS_GIVEAWAY_END]?: number | null;
  [KINGS_GIVEAWAY_SHUTDOWN]?: boolean;
  [LABYRINTH_LOST_CHEST]?: LabyrinthLostChestEventData;
  [LUNAR_NEW_YEAR]?: LunarNewYearEventData;
  /** The premium shop's own tab for the event. */
  [PREMIUM_SHOP_SALE]?: { is_enabled?: boolean; tab_name?: string };
  /** Item type → the number that the player has. */
  [SNOWBALL_SHOWDOWN]?: { items?: Record<string, { quantity?: number }> };
  /** The board of Zodure Zuzavuv, or only true while the event is on. */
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

/** A ghostship over the kingdom, in past years. */
interface HalloweenStockpileEventData {
  has_reward?: boolean;
  total_user_supplies?: number;
  /** The number of supplies that fills the bar. */
  total_supply_costs?: number;
  reward_data?: List<StockpileReward>;
  /** The haunted places by their ids, or regions by their names. */
  stockpile_locations?: Record<string, StockpileRegion | true>;
}

export interface StockpileReward {
  /** The item's type. Absent: the reward is the Spooky Aura. */
  type?: string;
  name: string;
  /** The number of supplies that the reward takes. */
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
  /** Whether the bonus is running. */
  is_active?: boolean;
  cell_drop_quantity?: number;
  stream_level?: "low" | "medium" | "high";
  /** The stream's progress, from 0 to 100. */
  hunt_percent?: number;
  hunts_remaining?: number;
  /** The number of cells that were looted during the whole event. */
  bonus_cells_looted?: number;
  /** The same day in two forms. */
  end_date?: string;
  js_formatted_date?: string;
}

interface LabyrinthLostChestEventData {
  labyrinth_lost_chest_active?: boolean;
  /** The codes of the pieces that the player has found. */
  collected?: List<string>;
  /** Whether the player has all pieces. The server uses either name. */
  has_all_pieces?: boolean;
  all_pieces_found?: boolean;
  claimed?: boolean;
  end_date?: string;
  /** The seconds that are left of the aura from the box. */
  time_remaining?: number;
}

export interface LunarNewYearEventData {
  can_claim?: boolean;
  is_lantern_active?: boolean;
  /** Contains "double" while the white candle burns, and "triple" while the red one does. */
  lantern_status?: string;
  /** "found": the player is at one of the stockpiles. */
  has_stockpile?: string;
  stockpile_locations?: List<number | string>;
  /** The number of candles that have burned so far. */
  lit_lantern?: number | string;
  /** The height in feet. */
  lantern_height?: number;
  luck?: number;
  /** The number of rows that the lantern climbs, one for each point of luck. */
  max_luck?: number;
  /** The number of candles for a row. */
  candle_per_bonus?: number;
  /** The row's number from the bottom, which is 0. */
  current_row?: number;
  /** The number of candles in that row. */
  row_position?: number;
  last_claimed_height?: number;
  /** Height → the rewards there, each a list that begins with an item's type. */
  rewards?: Record<string, List<List<string | number>>>;
  /** "valentines" or "games": another event runs at the same time. */
  event_status?: string;
  /** Types of the event's mice. */
  mice?: string[];
}

export interface SpringEggHuntEventData extends CountdownOptions {
  is_easter?: boolean;
  is_chocolate_shop_open?: boolean;
  /** Counts of the event's two charms, by type. */
  items?: Record<string, number>;
  /** The eggs of each location, with its type. */
  eggs?: SpringEggs[] | Record<string, SpringEggs>;
  /** Eggs of the mice that roam the kingdom, of rare occasions, and hidden in the screens. */
  recalibration_eggs?: Record<string, SpringEgg>;
  eggs_unique?: Record<string, SpringEgg>;
  eggs_interface?: Record<string, SpringEgg>;
  /** Egg type → true while the egg is hidden on its screen. */
  can_see_interface_eggs?: Record<string, boolean>;
  /** The shelves of the chocolate shop, each unlocked after the one before. */
  shop_shelf_data?: ChocolateShopShelf[];
  /** The index of the highest open shelf. */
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
  /** Tells where to look for the egg. */
  hint?: string;
}

export interface ChocolateShopShelf {
  shelf_unlock_cost: number;
  items_for_sale: { item_type: string; cost: number; qty: number }[];
  rewards: { item_type: string; minQty: number }[];
}

interface SuperSeptemberEventData {
  /** The luck that the player has earned so far. */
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
  /** The day when the challenge unlocks, in words. */
  date: string;
  name: string;
  mouse_type: string;
  catches: number;
  mouse_quantity: number;
  /** The type of the title that the challenge requires. */
  title_type: string;
  /** Types of the places where the mouse lives. */
  environments: List<string>;
  /** Item type → how many. */
  rewards: Record<string, number>;
}

/** The winter tree on a hunter's profile, as far as the player may see it. */
export interface WinterHuntProfileData {
  /** The ceremony has begun: presents can be opened, and no more can be sent. */
  can_open?: boolean;
  /** The number of presents that are still wrapped. */
  num_gifts?: number;
  received_gifts?: List<WrappedPresent>;
  /** Opened presents, from people of the kingdom and from hunters. */
  special_gifts?: List<OpenedPresent>;
  claimed_gifts?: List<OpenedPresent>;
  /** Presents that the player has put under this tree. */
  sent_gifts?: List<{ thumb: string; num_sent: number }>;
  wrapping_gold_cost?: number;
  /** The day of the ceremony, in words. */
  gift_opening_ceremony_date?: string;
  /** Whether three people of the kingdom have brought a present, too. */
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
  /** "claim": a voucher waits. "complete": all are claimed. Any other word: bits are still needed. */
  state?: string;
  num_chrome_bits_found?: number;
  /** The number of bits for the second voucher. */
  num_chrome_bit_second_voucher?: number;
  claimed_first_voucher?: boolean;
  claimed_second_voucher?: boolean;
  is_shutdown?: boolean;
  /** The last days on which bits are found, and on which they are traded. */
  shutdown_date?: string;
  event_end_date?: string;
  timer_bar_start_date?: string | null;
  timer_bar_end_date?: string | null;
}

/**
 * Reads the events like any record of the server, except for the ghostships' places, where null has a meaning
 * and stays.
 */
const readEvents = (events: EventData = {}): EventData => {
  const read = readRecord(events);
  const { stockpile_locations } = events[HALLOWEEN] ?? {};
  if (stockpile_locations) read[HALLOWEEN] = { ...read[HALLOWEEN], stockpile_locations };
  return read;
};

export const eventsOf = (user: UserModel): EventData => user.read("event_data", readEvents);
