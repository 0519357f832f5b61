import "#models/locationStats";
import { events } from "#views/area_progress/events";
import type { Faces } from "#views/area_progress/face";
import { floatingIslands } from "#views/area_progress/floatingIslands";
import { folkloreForest } from "#views/area_progress/folkloreForest";
import { kingdom } from "#views/area_progress/kingdom";
import { outlands } from "#views/area_progress/outlands";
import { rifts } from "#views/area_progress/rifts";

/** The faces of all places that have one. */
export const faces: Faces = {
  ...kingdom,
  ...outlands,
  ...rifts,
  ...floatingIslands,
  ...folkloreForest,
  ...events,
};
