/*
 * Shows nachore against the cost of the next pump, or the ember counts when flaming queso is
 * armed.
 */
import { readQuesoCanyon } from "#models/locationStats/queso_canyon";
import { BLUE_PULSE, baitOf, countOf, type MakeFace, thousands } from "#views/area_progress/face";
import { embers } from "#views/area_progress/queso";

export const face: MakeFace = user => {
  const className = BLUE_PULSE;
  if (baitOf(user) === "flaming_queso_cheese") return { ...embers(user, thousands), className };
  const item = "nachore_stat_item";
  const nachore = countOf(user, item);
  const { next_pump_cost: cost } = user.read("location_stats", readQuesoCanyon);
  // No cost means no target, so the bare count is shown. At a cost of 500, 499 still shows a bar.
  if (cost === undefined) return { lines: [`Nachore: ${nachore}`], className, item };
  if (nachore >= cost) return { lines: ["Upgrade"], className, item };
  return {
    lines: [`Nachore: ${thousands(nachore)}/${thousands(cost)}`],
    progress: [nachore, cost],
    className,
    item,
  };
};
