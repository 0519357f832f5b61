/*
 * Shows how many runes the user holds, straight from the inventory count.
 */
import { countOf, type MakeFace } from "#views/area_progress/face";

export const face: MakeFace = user => ({
  lines: [`Runes Collected: ${countOf(user, "rune_craft_item")}`],
  item: "rune_craft_item",
});
