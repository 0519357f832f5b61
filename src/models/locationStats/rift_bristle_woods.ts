import type { List } from "#utils/ObjectUtil";

export type ChamberType =
  | "basic_chamber"
  | "guard_chamber"
  | "icebreak_chamber"
  | "icy_chamber"
  | "ingress_chamber"
  | "lucky_chamber"
  | "magic_chamber"
  | "potion_chamber"
  | "silence_chamber"
  | "stalker_chamber"
  | "timewarp_chamber"
  | "treasury_chamber"
  | "acolyte_chamber";

export const STATUS_KEYS = ["ng", "un", "ac", "fr", "ex", "st"] as const;
export type StatusKey = (typeof STATUS_KEYS)[number];

export interface RiftBristleWoodsLocationStats {
  chamber_type?: ChamberType | "entrance_chamber";
  chamber_name?: string;
  chamber_description?: string;
  /** "open": the portals can be taken. */
  chamber_status?: string;
  /** "available", "found" or "hidden". */
  cleaver_status?: string;
  /** The loot that is still to be collected. 0: the chamber is cleared. */
  progress_remaining?: number;
  progress_goal?: number;
  progress_percent?: number;
  loot_boost?: boolean;
  portals?: List<BristleWoodsPortal>;
  /** "active" or "removed". */
  status_effects?: Partial<Record<StatusKey, string>>;
  status_data?: Partial<Record<StatusKey, { name?: string; tooltip?: string }>>;
  minigame?: {
    ingress_chamber?: { status?: string };
    guard_chamber?: { status?: string };
    /** `temperature`: in degrees Celsius. */
    icy_chamber?: { percent?: number; temperature?: number };
    acolyte_chamber?: {
      /** "obelisk_full": the acolyte has come. */
      acolyte_status?: string;
      acolyte_percent?: number;
      obelisk_charge?: number;
      obelisk_max?: number;
    };
  };
  acolyte_sand?: number;
  obelisk_percent?: number;
}

export interface BristleWoodsPortal {
  /** The type of the chamber behind the portal. */
  type: ChamberType;
  /** "disabled": sealed; "frozen"; anything else: open. */
  status: string;
  name: string;
  description?: string | null;
}
