/*
 * Follows the quest from its offer through flour and speed to the repaired mill.
 */
import { globals } from "#globals";
import { readWindmill } from "#models/locationStats/windmill";
import { BLUE_PULSE, countOf, type MakeFace, RED_PULSE, told } from "#views/area_progress/face";

const WINDMILL_FIXED = 61;

export const face: MakeFace = told(readWindmill, ({ has_quest_data, speed }, user) => {
  if (!has_quest_data) return { lines: ["Take on the Windmill Quest!"], className: BLUE_PULSE };
  const item = "flour_stat_item";
  const flour = countOf(user, item);
  // An unknown item or absent maximum leaves no limit, so the maxed warning is skipped.
  const limit = globals.objectFactory.getItem(item)?.get("max_inventory_quantity");
  // Tested before the flour limit: at speed 61 a full stock no longer prompts a purchase.
  if (speed >= WINDMILL_FIXED) return { lines: ["Windmill", "Fixed!", `Flour: ${flour}`], item };
  if (limit && flour >= limit)
    return { lines: ["Flour maxed! Buy some Grilled Cheese!"], className: RED_PULSE, item };
  return { lines: ["Windmill", `Flour: ${flour}`, `Speed: ${speed}`], item };
});
