export interface AncientCityLocationStats {
  /** "n": the minotaur's lair. */
  district_type?: string;
  stealth_remaining?: number;
}

export interface ClawShotCityLocationStats {
  phase?: "need_poster" | "has_poster" | "active_poster" | "lawless" | "has_reward";
  /** Of the gang on the poster. */
  name?: string;
  /** Its accomplices; the ringleader comes after them. */
  wanted?: { type?: string; is_caught?: boolean }[];
}

/** The three desert places each have a dark side. */
interface Corruptible {
  is_corrupted?: boolean;
}

export interface LivingGardenLocationStats extends Corruptible {
  is_pouring?: boolean;
  /** Hunts for which it still pours. */
  turns_remaining?: number;
}

export interface LostCityLocationStats extends Corruptible {
  is_cursed?: boolean;
  is_cursed_fear?: boolean;
  is_cursed_mist?: boolean;
  is_cursed_darkness?: boolean;
}

export interface SandDunesLocationStats extends Corruptible {
  charms_used?: number;
  is_stampede?: boolean;
  stampede_turns_remaining?: number;
}

export interface DesertWarpathLocationStats {
  /** 1 to 4. */
  wave?: number | "portal";
  streak_count?: number;
  /** Mouse id → how many are left in the wave. */
  wave_population?: Record<string, number>;
}

export interface FortRoxLocationStats {
  current_phase?: "day" | "night" | "dawn" | "lair";
  /** Of the wall. */
  hp?: number;
  max_hp?: number;
}

export interface LabyrinthLocationStats {
  /** A number: the tile of the hallway. */
  position?: number | "intersection" | "exit";
  /** 0: no hallway was entered yet. */
  tiles_length?: number;
  hallway_name?: string;
}

export interface MoussuPicchuLocationStats {
  elements?: Partial<Record<"wind" | "rain", { level?: string }>>;
}

/** The river and the quarry share one pump. */
export interface QuesoCanyonLocationStats {
  pump_level?: number;
  /** Nachore; null at the last level. */
  next_pump_cost?: number | null;
}

/** A weapon that the smith of the geyser only speaks of. */
export interface WeaponTeaser {
  header_text: string;
  subheader_text: string;
  hint_text: string;
  help_image: string;
  power: number;
  power_bonus: number;
  luck: number;
  attraction_bonus: number;
}

export interface QuesoGeyserLocationStats {
  dragon_slayer_teaser?: WeaponTeaser;
  state?: "collecting" | "corked" | "eruption" | "claim";
  /** Kilopascals. */
  pressure?: number;
  hunts_remaining?: number;
  nest_loot?: number;
}

export interface VurazeduExpressLocationStats {
  train?: { on_train?: boolean; current_phase?: "supplies" | "boarding" | "bridge_jump" };
}
