/*
 * Shows the spice that goes with the armed queso, or the ember counts when flaming queso is armed.
 */
import { baitOf, countOf, line, type MakeFace, nameOf, thousands } from "#views/area_progress/face";
import { embers } from "#views/area_progress/queso";

/** The spice with which each queso is cooked into the next one. */
const SPICES: Record<string, string> = {
  bland_queso_cheese: "mild_spice_crafting_item",
  mild_queso_cheese: "medium_spice_crafting_item",
  medium_queso_cheese: "hot_spice_crafting_item",
  hot_queso_cheese: "flaming_spice_crafting_item",
};

export const face: MakeFace = user => {
  const className = "green greenBorder";
  const bait = baitOf(user);
  // Flaming queso has no entry in SPICES, so without this branch it would fall into the "Equip
  // Queso!" case below.
  if (bait === "flaming_queso_cheese") return { ...embers(user, String), className };
  const item = SPICES[bait];
  if (!item) return { lines: ["Equip Queso!"], className };
  return {
    lines: [line`${nameOf(item)}: ${thousands(countOf(user, item))}`],
    className,
    item,
  };
};
