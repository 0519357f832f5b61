/*
 * Checks the map camera's arithmetic: limit keeps the map within reach, and drag moves and zooms
 * around the fingers.
 */
import { expect, test } from "vitest";
import { type Camera, drag, limit, type Point } from "#views/map/camera";

// Both lower x bounds fit 209 - 1859 * zoom: -1650 at zoom 1 and -348.7 at 0.3. The upper bound
// stays 50.
test.each<[string, Camera, Camera]>([
  ["at the upper left", { x: 900, y: 900, zoom: 1 }, { x: 50, y: 50, zoom: 1 }],
  ["at the lower right", { x: -9999, y: -9999, zoom: 1 }, { x: -1650, y: -1250, zoom: 1 }],
  ["of a small map", { x: -9999, y: 900, zoom: 0.3 }, { x: 209 - 557.7, y: 50, zoom: 0.3 }],
])("the map's edge stays in sight %s", (_where, camera, expected) => {
  const { x, y, zoom } = limit(camera);
  expect([x, y, zoom].map(Math.round)).toEqual(
    [expected.x, expected.y, expected.zoom].map(Math.round),
  );
});

/**
 * Undoes the camera: a map spot is drawn at offset plus spot times zoom.
 */
const spotUnder = ({ x, y, zoom }: Camera, point: Point): Point => ({
  x: (point.x - x) / zoom,
  y: (point.y - y) / zoom,
});

test("the spot between the fingers stays there while they spread and move", () => {
  const before = { x: -600, y: -400, zoom: 0.6 };
  const [from, to] = [
    { x: 180, y: 300 },
    { x: 210, y: 340 },
  ];
  // The spot is x (180 + 600) / 0.6 = 1300, so the new offset is 210 - 1300 * 0.84 = -882.
  const after = drag(before, from, to, 1.4);
  expect(after.zoom).toBeCloseTo(0.84);
  expect(spotUnder(after, to).x).toBeCloseTo(spotUnder(before, from).x);
  expect(spotUnder(after, to).y).toBeCloseTo(spotUnder(before, from).y);
  // Zooms of 5.4 and 0.006 are held to 1 and 0.3.
  expect([drag(before, from, to, 9).zoom, drag(before, from, to, 0.01).zoom]).toEqual([1, 0.3]);
});
