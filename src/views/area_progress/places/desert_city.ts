/*
 * Counts the rebuilt market shops by checking the inventory for each shop's stat item, and swaps
 * the count for a completion text once all are there.
 */
import { SHOPS } from "#models/locationStats/desert_city";
import type { MakeFace } from "#views/area_progress/face";

export const face: MakeFace = user => {
  const shops = Object.values(SHOPS);
  const rebuilt = shops.filter(shop => user.getInventory().hasItemByType(shop.stat_item)).length;
  if (rebuilt === shops.length) return { lines: ["Market Rebuild Completed"] };
  return {
    lines: [`${rebuilt}/${shops.length} Shops Rebuilt`],
    progress: [rebuilt, shops.length],
  };
};
