import type { QuesoStats } from "#models/locationStats/queso_canyon";
import type { List } from "#utils/ObjectUtil";
import { number, type Read, record, text } from "#utils/read";

/** A weapon that the smith of the geyser only talks about. */
export const readWeaponTeaser = record({
  header_text: text,
  subheader_text: text,
  hint_text: text,
  help_image: text,
  power: number,
  power_bonus: number,
  luck: number,
  attraction_bonus: number,
});
export type WeaponTeaser = Read<typeof readWeaponTeaser>;

interface GeyserCork {
  type: string;
  name: string;
  can_build: boolean;
  build_requirements: readonly { item_type: string; quantity: number }[];
  /** The number of hunts for which the cork holds. */
  max_hunts: number;
  max_pressure: number;
}

interface GeyserEruption {
  type: string;
  name: string;
  required_pressure: number;
  is_locked: boolean;
}

/** The geyser's record. Pressure is in kilopascals. */
export interface QuesoGeyserLocationStats extends QuesoStats {
  dragon_slayer_teaser?: WeaponTeaser;
  state?: "collecting" | "corked" | "eruption" | "claim";
  /** The type of the present cork, or of the eruption. */
  state_data?: string;
  /** The eruption's name. */
  state_name?: string;
  corks?: Record<string, GeyserCork>;
  pressure?: number;
  max_pressure?: number;
  /** The needle in degrees: 0 points to the left, 90 up. */
  pressure_gauge?: { progress: number };
  hunts_remaining?: number;
  eruptions?: Record<string, GeyserEruption>;
  nest_loot?: number;
  /** The look of the nest, from "loot_1" to "loot_5". */
  nest_loot_class?: string;
  can_claim?: boolean;
  /** The loot that dust adds. */
  dusted_loot_preview?: List<{ slot: string; thumb: string }>;
  is_wild_tonic_enabled?: boolean;
}

interface Loot {
  type: string;
  quantity: number;
}

/** A mouse that was caught while the geyser erupted, with its loot. */
interface GeyserRewardMouse {
  mouse_id: number;
  caught: number;
  items?: readonly Loot[];
  wild_tonic_items?: readonly Loot[];
}

export interface GeyserClaimRewards {
  mice?: readonly GeyserRewardMouse[];
  dusted?: readonly Loot[];
}
