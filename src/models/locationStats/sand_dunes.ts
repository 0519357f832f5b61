import type { Corruptible } from "#models/locationStats/desert";

export interface SandDunesLocationStats extends Corruptible {
  charms_used?: number;
  is_stampede?: boolean;
  stampede_turns_remaining?: number;
}
