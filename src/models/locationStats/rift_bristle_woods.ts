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
