import type { Corruptible } from "#models/locationStats/desert";

export interface LivingGardenLocationStats extends Corruptible {
  is_pouring?: boolean;
  /** Hunts for which it still pours. */
  turns_remaining?: number;
  /** What the twisted garden's liquid does while it pours: orange is red and yellow. */
  effect?: "orange" | "red" | "yellow";
}
