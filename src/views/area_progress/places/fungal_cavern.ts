/*
 * Lists the counts of the items that matter for the armed bait, as defined in SETUPS, or asks for
 * bait or a different setup when there is no match.
 */
import { ITEM_FUNGUS, ITEM_NIGHTSHADE, SETUPS } from "#models/locationStats/fungal_cavern";
import {
  baitOf,
  countOf,
  line,
  type MakeFace,
  nameOf,
  RED_PULSE,
  short,
} from "#views/area_progress/face";

export const face: MakeFace = user => {
  const bait = user.getBait();
  if (!bait) return { lines: ["Arm some bait and start hunting!"] };
  const isStandard = bait.hasTag("bait_standard") || bait.hasTag("event");
  // Standard and event baits share one setup, while others are found by their own type.
  const setup = SETUPS[isStandard ? "" : baitOf(user)];
  if (!setup) return { lines: ["Check your setup!"], className: RED_PULSE };
  const labels: Record<string, string> = {
    [ITEM_FUNGUS]: "Fungus",
    [ITEM_NIGHTSHADE]: "Nightshade",
  };
  return {
    lines: [],
    marks: [...setup.items, ...(setup.rare_items ?? [])].map(item => {
      // Items without a fixed label use their name plus "s".
      const label = labels[item] ?? line`${nameOf(item)}s`;
      return { item, text: line`${label}: ${short(countOf(user, item))}` };
    }),
    className: "small",
  };
};
