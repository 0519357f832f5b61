/*
 * Shows the cheese count, or the potion count when the user has no cheese; with the cheese armed
 * it names the target mouse instead.
 */
import { baitOf, countOf, line, type MakeFace, nameOf } from "#views/area_progress/face";

export const face: MakeFace = user => {
  const cheese = "radioactive_blue_cheese";
  const hasCheese = user.getInventory().hasItemByType(cheese);
  if (hasCheese && baitOf(user) === cheese) return { lines: ["Catch the Monster Mouse!"] };
  const item = hasCheese ? cheese : "radioactive_blue_cheese_potion";
  return { lines: [line`${nameOf(item)}: ${countOf(user, item)}`], item };
};
