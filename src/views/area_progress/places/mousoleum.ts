/*
 * Shows the barricade's health while it stands, and the material for a new one once it is down.
 */
import { readMousoleum } from "#models/locationStats/mousoleum";
import { countOf, line, type MakeFace, nameOf, told } from "#views/area_progress/face";

export const face: MakeFace = told(readMousoleum, (stats, user) => {
  const { wall_health, max_wall_health, wall_cost_quantity } = stats;
  if (wall_health > 0)
    return {
      lines: [`Barricade Hp: ${wall_health}/${max_wall_health}`],
      progress: [wall_health, max_wall_health],
    };
  // The loose comparison catches both null and undefined, but lets a cost of 0 through to the
  // build prompt.
  if (wall_cost_quantity == null) return undefined;
  const item = "mousoleum_wall_stat_item";
  const walls = countOf(user, item);
  if (walls >= wall_cost_quantity) return { lines: ["Build Barricade!"], item };
  return { lines: [line`${nameOf(item)}: ${walls}`], item };
});
