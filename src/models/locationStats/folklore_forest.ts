import type { Flag } from "#models/Model";
import type { List } from "#utils/ObjectUtil";

/** The record that the four places of the forest share. */
export interface FolkloreForestLocationStats {
  /** The type of the place. */
  environment_type?: string;
  /** Upgrades of all places, in the order in which they are shown. */
  upgrades?: List<FolkloreForestUpgrade>;
  can_upgrade_anything?: Flag;
  /** Whether Condensed Creativity burns. */
  is_fuel_enabled?: boolean;
  /** The items by their types. */
  items?: Record<string, ForestItem>;
  /** The type of the cheese that is offered when no everyday cheese is armed. */
  standard_bait_choice?: string;
  trap_warnings?: {
    /** Codes of the power types that work here. */
    power_type?: { valid_types?: List<string>; message: string } | null;
    bait?: { message: string } | null;
    misc?: List<{ message: string }>;
  } | null;
  /** Whether chum can be used, which only the pond has. */
  can_enable_chum?: boolean;
  is_chum_enabled?: boolean;
  /** Prices of the things that are crafted here, by item type: cheeses and their packs, and others. */
  shop?: { bait?: Record<string, ForestPrice>; crafting_item?: Record<string, ForestPrice> };
}

interface ForestItem {
  /** The number that the player has, with separators. */
  quantity?: string | number;
  quantity_unformatted?: number;
  is_highlighted?: Flag;
  can_purchase?: Flag;
}

export interface ForestPrice {
  /** The price of one in gold. */
  cost?: number;
  item_costs?: Record<string, number>;
}

export interface FolkloreForestUpgrade {
  type: string;
  /** The type of the upgrade's place. */
  environment: string;
  name: string;
  description: string;
  thumbnail: string;
  large: string;
  can_unlock: Flag;
  is_unlocked: Flag;
  has_requirements: Flag;
  requirements: List<{ name: string; meets_requirement: Flag }>;
  costs: List<{ type: string; quantity: number; owned: number }>;
}

/** Tells what happens to the bait when a book is published, or at the end of a visit to the castle. */
export type BaitSetting = "standardBait" | "disarm";
