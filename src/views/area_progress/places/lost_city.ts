/*
 * Shows whether the city's curse holds. The plain city relies on one flag, the corrupted one on
 * three.
 */
import { readLostCity } from "#models/locationStats/lost_city";
import { type MakeFace, told } from "#views/area_progress/face";

export const face: MakeFace = told(readLostCity, stats => {
  const { is_corrupted, is_cursed, is_cursed_fear, is_cursed_mist, is_cursed_darkness } = stats;
  if (!is_corrupted) {
    if (is_cursed) return { lines: ["Cursed!"], className: "purple deep" };
    return { lines: ["Curse Lifted"], className: "purple" };
  }
  // Unset flags are filtered out, so the join has no gaps: fear and mist give "Fear, Mist".
  const curses = [
    is_cursed_fear && "Fear",
    is_cursed_mist && "Mist",
    is_cursed_darkness && "Darkness",
  ].filter(Boolean);
  if (curses.length === 0) return { lines: ["Curses Lifted"], className: "purple" };
  return { lines: ["Curses:", curses.join(", ")], className: "purple deep" };
});
