export interface BoilingCauldronLocationStats {
  /** `brew_time` in hunts. */
  cauldrons?: { is_brewing?: boolean; brew_time?: number; can_brew_anything?: boolean }[];
  is_final_shutdown?: boolean;
  reward_track?: { can_claim?: boolean };
}
