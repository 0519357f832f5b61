import type { EnvironmentModel } from "#models/EnvironmentModel";
import { clamp } from "#utils/MathUtil";

export interface Point {
  x: number;
  y: number;
}

/** The place of the map's upper left corner on the screen, and the map's scale: 1 is its full size. */
export interface Camera extends Point {
  zoom: number;
}

/** The map's size in pixels. */
const MAP = { width: 1859, height: 1500 };
/**
 * The distances from the screen's edges that the map's own edges keep: one for the left and the top, the
 * others for the far sides.
 */
const MARGIN = { near: 50, right: 209, bottom: 250 };
const ZOOM = { least: 0.3, most: 1 };

/**
 * The origin of the locations' coordinates in pixels of the picture, and the number of pixels in one unit.
 */
const MIDDLE = { x: 956, y: 840 };
const UNIT = 0.45;

/** The spot of the picture at which a location's pointer points. */
export const spotOf = (location: EnvironmentModel): Point => ({
  x: MIDDLE.x + UNIT * (location.get("map_x") ?? 0),
  y: MIDDLE.y - UNIT * (location.get("map_y") ?? 0),
});

/** The nearest place and scale at which enough of the map is in sight. */
export const limit = ({ x, y, zoom }: Camera): Camera => ({
  x: clamp(x, MARGIN.right - MAP.width * zoom, MARGIN.near),
  y: clamp(y, MARGIN.bottom - MAP.height * zoom, MARGIN.near),
  zoom,
});

/** Moves the map so that the spot under `from` comes under `to`, as when fingers move and spread. */
export function drag(camera: Camera, from: Point, to: Point, scale = 1): Camera {
  const zoom = clamp(camera.zoom * scale, ZOOM.least, ZOOM.most);
  const growth = zoom / camera.zoom;
  return limit({
    x: to.x - (from.x - camera.x) * growth,
    y: to.y - (from.y - camera.y) * growth,
    zoom,
  });
}

/** The map at full size, with a spot under a point of the screen. */
export const lookAt = (spot: Point, at: Point): Camera =>
  limit({ x: at.x - spot.x, y: at.y - spot.y, zoom: ZOOM.most });

/** The map at full size, with a spot as near to the window's middle as the map's edges allow. */
export function showAround(spot: Point, middle: Point): Camera {
  const place = (at: number, half: number, size: number) =>
    size > 2 * half ? clamp(half - at, 2 * half - size, 0) : half - size / 2;
  return limit({
    x: place(spot.x, middle.x, MAP.width),
    y: place(spot.y, middle.y, MAP.height),
    zoom: ZOOM.most,
  });
}

/** Milliseconds. */
export const flightTime = (from: Camera, to: Camera): number =>
  Math.hypot(from.x - to.x, from.y - to.y) / 2 + 400;
