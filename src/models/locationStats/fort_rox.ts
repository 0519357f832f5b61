/** Ballista, cannon, moat, tower and wall. */
export type FortPart = "b" | "c" | "m" | "t" | "w";

export type NightStage = "stage_one" | "stage_two" | "stage_three" | "stage_four" | "stage_five";

export interface FortUpgrade {
  name: string;
  /** With markup. */
  description: string;
  category: FortPart;
  /** Item type → how many. */
  cost: Record<string, number>;
}

export interface FortRoxLocationStats {
  current_phase?: "day" | "night" | "dawn" | "lair";
  current_night_stage?: NightStage;
  /** `next`: at so many hunts of the night the stage ends. */
  night_stages?: Partial<Record<NightStage, { name: string; next: number }>>;
  max_hunts_until_dawn?: number;
  hunts_until_dawn?: number | "Dawn";
  /** Of the night. */
  progress_percent?: number;
  /** Of the wall; no `max_hp`: there is none. */
  hp?: number;
  max_hp?: number;
  /** So many Meteorite Pieces a repair would take now. */
  max_possible_repair_cost?: number;
  tower_status?: "active" | "inactive" | "disabled";
  fort?: Partial<Record<FortPart, { level: number }>>;
  /** "level_1" and so on → words such as "complete", "canUpgrade", "cannotUpgrade" and "nightTime". */
  upgrades?: Partial<Record<FortPart, Record<string, string>>>;
  /** By their levels. */
  upgrade_data?: Partial<Record<FortPart, Record<string, FortUpgrade>>>;
  /** Item type → how many the player has. */
  items?: Record<string, { quantity: number }>;
  /** "active": the armed trap is of the wrong power type. */
  power_type_warning?: string;
  /** What the mice of the dawn are doing. */
  boss_verb?: string;
  /** By how much more they damage the wall: 0.25 is a quarter. */
  boss_multiplier?: number;
  /** "active": the portal can be opened. */
  can_enter_lair?: string;
  /** What is left of the Heart of the Meteor, in percent. */
  lair_width?: number;
}
