import { events } from "#views/areaProgress/events";
import type { Faces } from "#views/areaProgress/face";
import { floatingIslands } from "#views/areaProgress/floatingIslands";
import { folkloreForest } from "#views/areaProgress/folkloreForest";
import { kingdom } from "#views/areaProgress/kingdom";
import { outlands } from "#views/areaProgress/outlands";
import { rifts } from "#views/areaProgress/rifts";

/** Every place that has something to tell. */
export const faces: Faces = {
  ...kingdom,
  ...outlands,
  ...rifts,
  ...floatingIslands,
  ...folkloreForest,
  ...events,
};
