/*
 * Chooses the face by the user's bait: string cheeses share one potion count, and other baits have
 * their own entry. A bait outside the table falls through to the setup hint.
 */
import { baitOf, countOf, type Face, type MakeFace, thousands } from "#views/area_progress/face";

export const face: MakeFace = user => {
  const count = (label: string, item: string): Face => ({
    lines: [`${label}: ${thousands(countOf(user, item))}`],
    item,
  });
  const potions = count("Riftiago Potions", "riftiago_potion");
  const faces: Record<string, Face> = {
    marble_string_cheese: potions,
    swiss_string_cheese: potions,
    brie_string_cheese: potions,
    magical_string_cheese: potions,
    riftiago_cheese: { lines: ["Collecting items..."] },
    duvidaz_boss_cheese: count("Raw Rift Crystals", "raw_rift_crystal_stat_item"),
  };
  return faces[baitOf(user)] ?? { lines: ["Check your setup!"] };
};
