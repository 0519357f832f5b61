import type { Flag } from "#models/Model";
import type { List } from "#utils/ObjectUtil";

export interface FactoryRoomLevel {
  effect_name?: string;
  /** The price: item type → number. */
  cost?: Record<string, number>;
  effects?: Record<string, number>;
}

export interface FactoryRoom {
  type: string;
  name: string;
  /** Holds markup. */
  description?: string;
  /** The item that is found in the room. */
  factory_item?: string;
  /** The room's level, from 1. */
  level?: number;
  levels?: List<FactoryRoomLevel>;
  can_upgrade?: Flag;
}

/** The factory, whose cheese is counted in litres. */
export interface Factory {
  /** The type of the present room; "none" before one is chosen. */
  current_room?: string;
  current_progress?: number;
  max_pipe_progress?: number;
  pipe_speed?: number;
  /** The hunts that are left. Undefined: now the boss has to be caught. */
  hunts_remaining?: number;
  /** The number of crates so far. */
  current_claims?: number;
  can_claim?: Flag;
  boss_warning?: Flag;
  room_data?: List<FactoryRoom>;
  /** Room → its level, and whether it can have the next one. */
  level?: Record<string, number>;
  can_upgrade_levels?: Record<string, Flag>;
}

export interface SuperBrieFactoryLocationStats {
  identifier?: string;
  start_date?: string | null;
  end_date?: string | null;
  is_shutdown?: Flag;
  has_speed_boost?: Flag;
  /** Room → the mice that work there. */
  mice?: Record<string, List<string> | undefined>;
  factory_atts?: Factory;
}

export interface CrateReply {
  result?: { reward?: List<{ item: string; qty: number }> } | null;
}

/** A pack of the vending machine. */
export interface SnackPack {
  type: string;
  name: string;
  /** Holds markup. */
  description: string;
  large_image: string;
  /** The price in tokens. */
  price: number;
  num_slots: number;
  contents: List<Snack>;
}

export interface Snack {
  thumb: string;
  name: string;
  is_epic?: Flag;
}

export interface OpenedSnacks {
  /** The number of packs. */
  quantity: number;
  items: List<Snack & { quantity: number }>;
}
