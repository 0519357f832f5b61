import type { FolkloreForestLocationStats } from "#models/locationStats/folklore_forest";

export interface ProloguePondLocationStats extends FolkloreForestLocationStats {
  /** How far out the boat is. */
  pond_state?: "shore" | "shallow_water" | "deep_water" | "stormy_water";
  /** The type of the armed cheese. */
  bait?: string;
  /** What a catch brings. */
  current_loot_range?: { type: string; min: number; max: number };
}
