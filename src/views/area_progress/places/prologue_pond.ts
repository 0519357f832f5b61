/*
 * Shows the item counts that fit the current part of the pond. Quantities come from the location
 * stats, not from the user.
 */
import { readProloguePond } from "#models/locationStats/prologue_pond";
import { EMPTY_FACE, line, type MakeFace, type Mark, told } from "#views/area_progress/face";

export const face: MakeFace = told(readProloguePond, ({ pond_state, is_chum_enabled, items }) => {
  if (!pond_state) return undefined;
  const count = (label: string, item: string): Mark => ({
    item,
    text: line`${label}: ${items[item]?.quantity}`,
  });
  const chum = count("Chum", "brainstorm_chum_stat_item");
  // On the water chum is listed first; the second mark is the local catch while chum is enabled,
  // and pennies otherwise.
  const onWater = (catchOfTheDay: Mark) => [
    chum,
    is_chum_enabled ? catchOfTheDay : count("Pennies", "pond_penny_stat_item"),
  ];
  const shallow = onWater(count("Clams", "cleverness_clam_stat_item"));
  const deep = onWater(count("Ink", "inspiration_ink_stat_item"));
  // Stormy water shares the marks of deep water. A state missing here ends in the empty face.
  const marks: Record<string, Mark[]> = {
    shore: [count("Grubs", "ingenuity_grub_stat_item")],
    shallow_water: shallow,
    deep_water: deep,
    stormy_water: deep,
  };
  if (!marks[pond_state]) return EMPTY_FACE;
  const className = `prologuePond ${pond_state} ${is_chum_enabled ? "chumActive" : ""}`;
  return { lines: [], marks: marks[pond_state], className };
});
