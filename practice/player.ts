import type { JournalEntryRecord } from "#models/JournalRecords";
import type { Listing } from "./market";
import { refuse } from "./protocol";
import type { LocationStats, TrapRecord, UserMouseRecord, UserRecord } from "./written";

/**
 * Fields of the record that are stored as the client gets them. Those that a feature works out for each reply
 * aren't kept.
 */
type Kept =
  | "sn_user_id"
  | "user_id"
  | "uh"
  | "name"
  | "account_name"
  | "email"
  | "first_name"
  | "middle_name"
  | "last_name"
  | "gender"
  | "thumbnail"
  | "user_access"
  | "has_connected_facebook"
  | "has_connected_apple"
  | "has_opted_out_profile_hint"
  | "signup_date"
  | "gold"
  | "points"
  | "wisdom"
  | "environment_id"
  | "num_active_turns"
  | "num_linked_turns"
  | "num_passive_turns"
  | "last_activeturn_timestamp"
  | "last_passiveturn_timestamp"
  | "daily_reward_next_timestamp"
  | "daily_reward_next_chest"
  | "can_see_daily"
  | "shield_expiry"
  | "video_reward_stats"
  | "trap_favourite"
  | "friend_invite_ids"
  | "gift_user_daily_send_limit"
  | "num_marketplace_slots"
  | "marketplace_pinned_items"
  | "event_data"
  | "aura"
  | "crystal_library_progress"
  | "banned_features"
  | "golem_trap_power_level_percent";

/** A player as the file keeps them. Each feature adds its own fields in its own file. */
export interface Player extends Core {}

export interface Core {
  /** Proofs of the player's identity, none of them readable. */
  secrets: { password: string; facebook: string; apple: string; tokens: string[] };
  user: Pick<UserRecord, Kept>;
  trap: ArmedTrap;
  /** Item id → the number that the player has. */
  inventory: Record<number, number>;
  /** Mouse id → the player's results against it. */
  mice: Record<number, Omit<UserMouseRecord, "mouse_id">>;
  /** Location type → the player's record of it. */
  locations: Record<string, LocationStats>;
  /** The page for which the settings have been applied: `opened` of the settings. */
  opened: string;
  /** Types of the recipes that the player knows, and the number that they have paid to know. */
  recipes: string[];
  recipe_keys: number;
  /**
   * The player's purchases for real money: the store's own id of the payment, if it has one, and the product.
   */
  purchases: { id: string; sku: string }[];
  /** The player's orders on the marketplace, newest first. */
  market: { listings: Listing[]; last_id: number };
  /** Journal entries, newest first. */
  journal: JournalEntryRecord[];
  journal_theme: string;
  /** The client's numbers and names of settings → on or off. Settings that were never changed are absent. */
  settings: Record<string, boolean>;
  /** Data for the client's settings pages alone. */
  profile: {
    country: string;
    timezone: string;
    timezone_offset: string;
    /** The source of the player's picture. */
    picture: string;
    is_subscribed: boolean;
  };
}

type Slot = "weapon_id" | "base_id" | "trinket_id" | "bait_id" | "weapon_skin_item_id";
export type ArmedTrap = Pick<TrapRecord, Slot> & { last_activity: TrapRecord["last_activity"] };

export const owned = (player: Player, itemId: number): number => player.inventory[itemId] ?? 0;

export function give(player: Player, itemId: number, quantity = 1): void {
  player.inventory[itemId] = owned(player, itemId) + quantity;
}

/**
 * Takes items from the player, or refuses when there are fewer. The last piece of an armed bait or charm
 * leaves the trap, too.
 */
export function take(player: Player, itemId: number, quantity = 1): void {
  const left = owned(player, itemId) - quantity;
  if (left < 0 || quantity < 0) refuse("You don't have enough of that.");
  player.inventory[itemId] = left;
  if (left > 0) return;
  delete player.inventory[itemId];
  const { trap } = player;
  if (trap.bait_id === itemId) trap.bait_id = null;
  if (trap.trinket_id === itemId) trap.trinket_id = null;
}

export function pay(player: Player, gold: number): void {
  if (gold < 0 || player.user.gold < gold) refuse("You don't have enough gold.");
  player.user.gold -= gold;
}

export function lengthenShield({ user }: Player, now: number, seconds: number): void {
  user.shield_expiry = Math.max(now, user.shield_expiry) + seconds;
}
