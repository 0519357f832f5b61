import type { Flag } from "#models/Model";
import type { List } from "#utils/ObjectUtil";

/** What the four places of the forest have in common. */
export interface FolkloreForestLocationStats {
  /** The type of the place. */
  environment_type?: string;
  /** Those of all places, in the order in which they are shown. */
  upgrades?: List<FolkloreForestUpgrade>;
  can_upgrade_anything?: Flag;
  /** Condensed Creativity burns. */
  is_fuel_enabled?: boolean;
  /** By item type. */
  items?: Record<string, ForestItem>;
  /** The cheese that is offered when no everyday cheese is armed. */
  standard_bait_choice?: string;
  trap_warnings?: {
    /** The codes of the power types that are of use here. */
    power_type?: { valid_types?: List<string>; message: string } | null;
    bait?: { message: string } | null;
    misc?: List<{ message: string }>;
  } | null;
  /** Chum is for the pond alone. */
  can_enable_chum?: boolean;
  is_chum_enabled?: boolean;
  /** What is crafted here, by item type: cheeses and their packs, and things. */
  shop?: { bait?: Record<string, ForestPrice>; crafting_item?: Record<string, ForestPrice> };
}

interface ForestItem {
  /** What the player has, with separators. */
  quantity?: string | number;
  quantity_unformatted?: number;
  is_highlighted?: Flag;
  can_purchase?: Flag;
}

export interface ForestPrice {
  /** Gold for one. */
  cost?: number;
  item_costs?: Record<string, number>;
}

export interface FolkloreForestUpgrade {
  type: string;
  /** The type of the place to which it belongs. */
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

/** What happens to the bait when a book is published, or at the end of a visit to the castle. */
export type BaitSetting = "standardBait" | "disarm";
