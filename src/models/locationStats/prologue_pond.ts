import type { FolkloreForestLocationStats } from "#models/locationStats/folklore_forest";

export interface ProloguePondLocationStats extends FolkloreForestLocationStats {
  /** The boat's place. */
  pond_state?: "shore" | "shallow_water" | "deep_water" | "stormy_water";
  /** The type of the armed cheese. */
  bait?: string;
  /** The loot of a catch. */
  current_loot_range?: { type: string; min: number; max: number };
}
