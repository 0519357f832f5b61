import type { Corruptible } from "#models/locationStats/desert";

export interface LivingGardenLocationStats extends Corruptible {
  is_pouring?: boolean;
  /** The number of hunts for which it still pours. */
  turns_remaining?: number;
  /** The effect of the twisted garden's liquid while it pours: orange is red and yellow. */
  effect?: "orange" | "red" | "yellow";
}
