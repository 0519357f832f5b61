import type { Flag } from "#models/Model";
import type { List } from "#utils/ObjectUtil";

export interface FactoryRoomLevel {
  effect_name?: string;
  /** Item type → how many. */
  cost?: Record<string, number>;
  effects?: Record<string, number>;
}

export interface FactoryRoom {
  type: string;
  name: string;
  /** Holds markup. */
  description?: string;
  /** What is found there. */
  factory_item?: string;
  /** From 1. */
  level?: number;
  levels?: List<FactoryRoomLevel>;
  can_upgrade?: Flag;
}

/** Cheese is counted in litres. */
export interface Factory {
  /** "none" before a room is picked. */
  current_room?: string;
  current_progress?: number;
  max_pipe_progress?: number;
  pipe_speed?: number;
  /** None: now the boss has to be caught. */
  hunts_remaining?: number;
  /** Crates so far. */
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
  /** Room → who works there. */
  mice?: Record<string, List<string> | undefined>;
  factory_atts?: Factory;
}

export interface CrateReply {
  result?: { reward?: List<{ item: string; qty: number }> } | null;
}

/** What the vending machine has. */
export interface SnackPack {
  type: string;
  name: string;
  /** Holds markup. */
  description: string;
  large_image: string;
  /** In tokens. */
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
  /** Packs. */
  quantity: number;
  items: List<Snack & { quantity: number }>;
}
