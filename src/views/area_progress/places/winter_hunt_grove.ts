/*
 * Uses the shared winter face with cinnamon and no extra news.
 */
import type { MakeFace } from "#views/area_progress/face";
import { winterFace } from "#views/area_progress/winter";

export const face: MakeFace = user =>
  winterFace(user, "winter_hunt_grove", "Cinnamon", "compressed_cinnamon_coal_stat_item");
