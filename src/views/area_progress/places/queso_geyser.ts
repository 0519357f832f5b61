/*
 * Picks a face by geyser state: bark while collecting, then pressure, nest size or a claim prompt,
 * with the hunts left where they apply.
 */
import { readQuesoGeyser } from "#models/locationStats/queso_geyser";
import {
  countOf,
  EMPTY_FACE,
  type Face,
  GREEN_PULSE,
  type MakeFace,
  short,
  told,
} from "#views/area_progress/face";

export const face: MakeFace = told(readQuesoGeyser, (stats, user) => {
  const { state, pressure, hunts_remaining, nest_loot } = stats;
  const bark = "cork_bark_crafting_item";
  const faces: Record<string, Face> = {
    collecting: { lines: [`${short(countOf(user, bark))} Cork Bark`], item: bark },
    corked: {
      lines: [`Pressure: ${short(pressure)} kPA`, `Hunts Left: ${hunts_remaining}`],
    },
    eruption: {
      lines: [`Hunts Left: ${short(hunts_remaining)}`, `Nest Size: ${nest_loot}`],
    },
    claim: { lines: ["Claim Loot!"], className: GREEN_PULSE },
  };
  // An absent or unknown state falls back to the empty face.
  return faces[state ?? ""] ?? EMPTY_FACE;
});
