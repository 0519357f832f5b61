import type { FolkloreForestLocationStats } from "#models/locationStats/folklore_forest";

export interface ForewordFarmLocationStats extends FolkloreForestLocationStats {
  /** How many pests the plants draw, as a word. */
  mice_state?: string;
  plots?: {
    is_growing?: boolean;
    plant?: { type?: string };
    num_catches_remaining?: number;
  }[];
  harvest_bin?: { can_claim?: boolean };
}
