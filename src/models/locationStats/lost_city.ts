import type { Corruptible } from "#models/locationStats/desert";

export interface LostCityLocationStats extends Corruptible {
  is_cursed?: boolean;
  is_cursed_fear?: boolean;
  is_cursed_mist?: boolean;
  is_cursed_darkness?: boolean;
}
