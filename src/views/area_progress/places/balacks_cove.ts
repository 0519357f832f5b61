/*
 * Shows how many of three items the user holds, each as a mark with a short label, and needs no
 * location stats.
 */
import { countOf, type MakeFace } from "#views/area_progress/face";

export const face: MakeFace = user => {
  const count = (item: string, name: string) => ({
    item,
    text: `${name}: ${countOf(user, item)}`,
  });
  return {
    lines: [],
    marks: [
      count("raisins_of_wrath", "Raisins"),
      count("bottled_up_rage_crafting_item", "Bottles"),
      count("pinch_of_annoyance_crafting_item", "Pinches"),
    ],
  };
};
