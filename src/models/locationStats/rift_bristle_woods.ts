import { lookBy } from "#models/places/lookBy";
import { list, number, oneOf, optional, or, type Read, record, text, yes } from "#utils/read";

export const STATUS_KEYS = ["ng", "un", "ac", "fr", "ex", "st"] as const;
export type StatusKey = (typeof STATUS_KEYS)[number];

const CHAMBERS = [
  "basic_chamber",
  "guard_chamber",
  "icebreak_chamber",
  "icy_chamber",
  "ingress_chamber",
  "lucky_chamber",
  "magic_chamber",
  "potion_chamber",
  "silence_chamber",
  "stalker_chamber",
  "timewarp_chamber",
  "treasury_chamber",
  "acolyte_chamber",
] as const;
export type ChamberType = (typeof CHAMBERS)[number];

const status = { name: text, tooltip: text };

export const readRiftBristleWoods = record({
  /** "entrance_chamber": the player stands before the tower. */
  chamber_type: or(oneOf("entrance_chamber", ...CHAMBERS), "basic_chamber"),
  chamber_name: text,
  chamber_description: text,
  /** "open": the portals can be taken. */
  chamber_status: text,
  /** "available", "found" or "hidden". */
  cleaver_status: text,
  /** The loot that is still to be collected. 0: the chamber is cleared. */
  progress_remaining: number,
  progress_goal: number,
  progress_percent: number,
  loot_boost: yes,
  portals: list({
    /** The type of the chamber behind the portal. */
    type: text,
    /** "disabled": sealed; "frozen"; anything else: open. */
    status: text,
    name: text,
    description: text,
  }),
  /** "active" or "removed". */
  status_effects: { ng: text, un: text, ac: text, fr: text, ex: text, st: text },
  status_data: { ng: status, un: status, ac: status, fr: status, ex: status, st: status },
  minigame: {
    ingress_chamber: optional({ status: text }),
    guard_chamber: optional({ status: text }),
    /** `temperature`: in degrees Celsius. */
    icy_chamber: optional({ percent: number, temperature: number }),
    acolyte_chamber: {
      /** "obelisk_full": the acolyte has come. */
      acolyte_status: text,
      acolyte_percent: number,
      obelisk_charge: number,
      obelisk_max: number,
    },
  },
  acolyte_sand: number,
  obelisk_percent: number,
});
export type RiftBristleWoodsLocationStats = Read<typeof readRiftBristleWoods>;
export type BristleWoodsPortal = RiftBristleWoodsLocationStats["portals"][number];

export const look = lookBy(readRiftBristleWoods, ({ chamber_type, minigame }) => ({
  chamber:
    chamber_type === "acolyte_chamber" && minigame.acolyte_chamber.acolyte_status === "obelisk_full"
      ? "summoned"
      : chamber_type,
}));
