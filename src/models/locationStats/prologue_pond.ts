import type { FolkloreForestLocationStats } from "#models/locationStats/folklore_forest";

export interface ProloguePondLocationStats extends FolkloreForestLocationStats {
  pond_state?: "shore" | "shallow_water" | "deep_water" | "stormy_water";
  is_chum_enabled?: boolean;
}
