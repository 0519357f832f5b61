/*
 * A claimable cache comes before any state. Otherwise the state picks the cheese count or the
 * floor and hunts left, and a missing or unlisted state gives EMPTY_FACE.
 */
import { readRiftValour } from "#models/locationStats/rift_valour";
import {
  countOf,
  EMPTY_FACE,
  type Face,
  line,
  type MakeFace,
  nameOf,
  told,
} from "#views/area_progress/face";

export const face: MakeFace = told(
  readRiftValour,
  ({ can_claim, state, floor, hunts_remaining }, user) => {
    if (can_claim) return { lines: ["Claim Cache!"] };
    const item = "gauntlet_string_cheese";
    const faces: Record<string, Face> = {
      farming: { lines: [line`${nameOf(item)}: ${countOf(user, item)}`], item },
      tower: { lines: [`Floor: ${floor}`, `Hunts Left: ${hunts_remaining}`] },
    };
    return faces[state ?? ""] ?? EMPTY_FACE;
  },
);
