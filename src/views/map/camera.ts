import type { EnvironmentModel } from "#models/EnvironmentModel";
import { clamp } from "#utils/MathUtil";

export interface Point {
  x: number;
  y: number;
}

/** Where the map's upper left corner stands on the screen, and how large the map is: 1 is its full size. */
export interface Camera extends Point {
  zoom: number;
}

/** In pixels, like all of the map. */
const MAP = { width: 1859, height: 1500 };
/** So far from the screen's edge the map's own edge may come: the first two at the left and top, the others at the far sides. */
const MARGIN = { near: 50, right: 209, bottom: 250 };
const ZOOM = { least: 0.3, most: 1 };

/** The middle of the map's own units, and the pixels in one of them. */
const MIDDLE = { x: 956, y: 840 };
const UNIT = 0.45;

/** The place on the picture that a location's pointer points at. */
export const spotOf = (location: EnvironmentModel): Point => ({
  x: MIDDLE.x + UNIT * (location.get("map_x") ?? 0),
  y: MIDDLE.y - UNIT * (location.get("map_y") ?? 0),
});

/** The nearest at which enough of the map is still to be seen. */
export const limit = ({ x, y, zoom }: Camera): Camera => ({
  x: clamp(x, MARGIN.right - MAP.width * zoom, MARGIN.near),
  y: clamp(y, MARGIN.bottom - MAP.height * zoom, MARGIN.near),
  zoom,
});

/** What lay under `from` lies under `to`, as when fingers move and spread. */
export function drag(camera: Camera, from: Point, to: Point, scale = 1): Camera {
  const zoom = clamp(camera.zoom * scale, ZOOM.least, ZOOM.most);
  const growth = zoom / camera.zoom;
  return limit({
    x: to.x - (from.x - camera.x) * growth,
    y: to.y - (from.y - camera.y) * growth,
    zoom,
  });
}

/** At full size, with a spot of the map under a point of the screen. */
export const lookAt = (spot: Point, at: Point): Camera =>
  limit({ x: at.x - spot.x, y: at.y - spot.y, zoom: ZOOM.most });

/** Milliseconds. */
export const flightTime = (from: Camera, to: Camera): number =>
  Math.hypot(from.x - to.x, from.y - to.y) / 2 + 400;
