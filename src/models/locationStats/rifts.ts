export interface RiftBristleWoodsLocationStats {
  chamber_type?: string;
  chamber_name?: string;
  /** 0: the chamber is cleared. */
  progress_remaining?: number;
  progress_goal?: number;
  minigame?: {
    acolyte_chamber?: { acolyte_status?: string; obelisk_charge?: number; obelisk_max?: number };
  };
}

export interface RiftBurroughsLocationStats {
  /** 0 to 20. */
  mist_level?: number;
  mist_on?: boolean;
}

export interface FuromaRiftLocationStats {
  in_pagoda?: boolean;
  /** The batteries. Each number counts the energy of the batteries below, too. */
  droid?: { requiredCombatEnergy?: number }[];
  /** Index in `droid` of the battery in use. */
  charge_level?: number;
  /** Index in `droid` of the best battery built. */
  unlocked_charge_level?: number;
  remaining_energy?: number;
}

export interface RiftValourLocationStats {
  can_claim?: boolean;
  state?: "farming" | "tower";
  floor?: number;
  hunts_remaining?: number;
}

export interface RiftWhiskerWoodsLocationStats {
  /** 0 to 50 each. */
  rage_levels?: { clearing?: number; tree?: number; lagoon?: number };
}
