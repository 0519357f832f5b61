import type { JournalEntryRecord } from "#models/JournalRecords";
import type { LocationStats, TrapRecord, UserMouseRecord, UserRecord } from "#models/UserRecord";
import type { Listing } from "./market";
import { refuse } from "./protocol";

/** Fields of the client's record that are worked out for each reply. */
type Derived =
  | "title_id"
  | "title_percentage"
  | "location_stats"
  | "trinket_slot_level"
  | "environments"
  | "next_activeturn_seconds"
  | "passiveturn_timeout_seconds"
  | "passiveturn_timeout_timestamp"
  | "last_active_timestamp"
  | "trap"
  | "mice"
  | "inventory"
  | "journals"
  | "has_golden_shield"
  | "golden_shield_seconds"
  | "current_tournament"
  | "news"
  | "bans";

/** A player as his file keeps him. A feature adds its own state here and in `makePlayer`. */
export interface Player {
  /** What proves who he is, none of it readable. */
  secrets: { password: string; facebook: string; apple: string; tokens: string[] };
  /** What the client gets as it stands. */
  user: Omit<UserRecord, Derived>;
  trap: ArmedTrap;
  /** Item id → how many he has. */
  inventory: Record<number, number>;
  /** Mouse id → how he fared with it. */
  mice: Record<number, Omit<UserMouseRecord, "mouse_id">>;
  /** Location type → how things stand there. */
  locations: Record<string, LocationStats>;
  /** The page for which he was made ready: `opened` of the settings. */
  opened: string;
  /** Types of the recipes that he knows, and how many more he has paid to know. */
  recipes: string[];
  recipe_keys: number;
  /** What he has bought for money: the store's own id of the payment, if it has one, and the product. */
  purchases: { id: string; sku: string }[];
  /** His orders on the marketplace, newest first. */
  market: { listings: Listing[]; last_id: number };
  /** Newest first. */
  journal: JournalEntryRecord[];
  journal_theme: string;
  /** What his daily chests give: the type of a cheese, and the slots that he has unlocked. */
  calibrator: { cheese: string; unlocked: string[] };
  /** The newest post he has seen. */
  last_read_news_id: number;
  /** Tournament id and hunter, with a blank between. */
  tournament_invites: string[];
  /** The client's numbers and names of settings → on or off. Those never changed are absent. */
  settings: Record<string, boolean>;
  /** What the client asks for on his settings pages alone. */
  profile: {
    country: string;
    timezone: string;
    timezone_offset: string;
    /** Where his picture comes from. */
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

/** Refuses when he has fewer. The last piece of an armed bait or charm leaves the trap, too. */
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
