/*
 * Turns the hand-set geography into natural lines and decides what stands where. Coasts and rivers
 * are roughened once at load, and all later tests use these bent lines, so trees and strokes
 * respect the shore as it is painted. `landAt` tells which land a point belongs to, `isTaken` and
 * `isDry` whether it is free, and `nature` combines mountains with the growth that they don't
 * hide. Each scattering has dice with a seed of its own, so repeated calls give the same result
 * and one doesn't disturb another.
 */
import type { LandName } from "#vars/lands";
import { landOf } from "#vars/places";
import { PLACES } from "../../../practice/catalogue/places.ts";
import { COASTS, HEIGHT, LAKES, RANGES, RIVERS, ROADS, SIGHTS, WIDTH, WILDS } from "./geography.ts";
import { closed, dice, distanceTo, isInside, type Line, type Point, roughen } from "./shapes.ts";

/** Something that stands on the map, with its foot at a point. */
export interface Standing {
  /** Its material and drawing: "leaf/oak". */
  thing: string;
  x: number;
  y: number;
  size: number;
}

/** How strongly nature bends what was drawn with a ruler. */
export const BEND = 62;

/**
 * The inner `closed` gives roughen the last side too. Since roughen leaves out the end of its
 * line, the outer one joins the ring again, which isInside needs.
 */
export const coasts = COASTS.map(coast => closed(roughen(closed(coast), BEND)));
export const rivers = RIVERS.map(
  ([width, course, colour]) => [width, roughen(course, BEND), colour] as const,
);

const spots = Object.entries(PLACES).map(([type, { at }]) => ({ at, land: landOf(type) }));
/**
 * Roads keep the exact points of their places and aren't roughened. A key that isn't in the
 * catalogue becomes 0 0, so a misspelt one shows as a road to the top left corner.
 */
export const roads: Line[] = ROADS.map(road =>
  road.split(" ").map(type => PLACES[type]?.at ?? [0, 0]),
);

/** The lands with a middle and a radius. Where there is none, it is meadow. */
export const grounds: readonly [land: LandName, x: number, y: number, radius: number][] = [
  ...spots.map(({ at: [x, y], land }) => [land, x, y, 78] as [LandName, number, number, number]),
  ...WILDS,
];

/** So close to one another things stand, so large they are, and what they are. */
const GROWTH: Record<LandName, [gap: number, size: number, things: string]> = {
  meadow: [52, 28, "leaf/oak leaf/pine-tree leaf/fruit-tree leaf/grass"],
  forest: [23, 36, "leaf/pine-tree leaf/pine-tree leaf/oak"],
  town: [54, 30, "leaf/oak leaf/fruit-tree leaf/grass"],
  sea: [60, 30, "leaf/palm-tree leaf/grass"],
  deep: [60, 30, "leaf/palm-tree"],
  rock: [48, 30, "iron/rock leaf/pine-tree iron/stone-pile"],
  snow: [36, 34, "ice/pine-tree ice/pine-tree ice/rock"],
  desert: [58, 28, "leaf/cactus bone/rock leaf/cactus"],
  oasis: [40, 34, "leaf/palm-tree leaf/palm-tree leaf/grass"],
  canyon: [48, 28, "leaf/cactus ember/rock"],
  autumn: [30, 36, "ember/oak gold/oak ember/pine-tree"],
  spring: [32, 36, "petal/oak cloth/oak leaf/oak"],
  night: [34, 36, "night/dead-wood night/pine-tree night/dead-wood"],
  cave: [42, 32, "ice/crystal-growth wood/mushrooms-cluster iron/rock"],
  rift: [38, 30, "petal/crystal-growth petal/oak"],
  clouds: [40, 34, "leaf/fruit-tree leaf/oak"],
  blight: [40, 34, "ember/dead-wood wood/dead-wood"],
};

/**
 * Distance is measured in radii, so a large land reaches further than a small one: 100 from a
 * middle of radius 110 (0.91) wins over 75 from one of radius 78 (0.96). Beyond 1.15 radii it is
 * meadow. On a tie the earlier entry wins, and places come before wilds.
 */
function landAt([x, y]: Point): LandName {
  let [nearest, found]: [number, LandName] = [1.15, "meadow"];
  for (const [land, middle, height, radius] of grounds) {
    const distance = Math.hypot(x - middle, y - height) / radius;
    if (distance < nearest) [nearest, found] = [distance, land];
  }
  return found;
}

/** Where a pointer and its name stand, or something else of note. */
const isTaken = ([x, y]: Point): boolean =>
  spots.some(({ at }) => Math.abs(x - at[0]) < 56 && y > at[1] - 30 && y < at[1] + 48) ||
  SIGHTS.some(
    ([, left, foot, size]) => Math.abs(x - left) < size && Math.abs(y - foot) < size * 0.8,
  );

/**
 * The margin is kept from the shore, inside it. Rivers are kept clear by their full width plus 6
 * on either side, even near the spring, where they are drawn thinner.
 */
const isDry = (point: Point, margin: number): boolean =>
  coasts.some(coast => isInside(point, coast) && distanceTo(point, coast) > margin) &&
  rivers.every(([width, course]) => distanceTo(point, course) > width + 6) &&
  LAKES.every(
    ([x, y, width, height]) =>
      Math.hypot((point[0] - x) / (width + 14), (point[1] - y) / (height + 16)) > 1,
  );

/**
 * The dice give the same row of numbers, so a higher count keeps all that grew before and can only
 * fill gaps.
 */
const ATTEMPTS = 40_000;

/**
 * Throws points at the sheet and keeps those that are free. Every attempt uses four rolls, even a
 * failed one, so a new obstacle doesn't shift the random points after it.
 */
function grow(): Standing[] {
  const roll = dice(11);
  const found: Standing[] = [];
  for (let attempt = 0; attempt < ATTEMPTS; attempt += 1) {
    const [x, y] = [roll() * WIDTH, roll() * HEIGHT];
    const [gap, size, names] = GROWTH[landAt([x, y])];
    const things = names.split(" ");
    const thing = things[Math.floor(roll() * things.length)] ?? "";
    const height = size * (0.8 + roll() * 0.45);
    const isFree =
      !isTaken([x, y]) &&
      found.every(other => Math.hypot(x - other.x, (y - other.y) * 1.3) > gap) &&
      roads.every(road => distanceTo([x, y], road) > 18) &&
      isDry([x, y], 16);
    if (isFree) found.push({ thing, x, y, size: height });
  }
  return found;
}

function raise(): Standing[] {
  const roll = dice(5);
  const mountains = RANGES.flatMap(([material, size, ridge]) =>
    ridge.slice(1).flatMap((to, index) => {
      const from = ridge[index] as Point;
      // Peaks stand 0.36 of their size apart or closer, so they overlap into a chain. The first
      // iron stretch is 78 long with a size of 92: 78 / 33.1 gives 3 peaks. The end has none, as
      // the next stretch starts there.
      const count = Math.ceil(Math.hypot(to[0] - from[0], to[1] - from[1]) / (size * 0.36));
      return Array.from(
        { length: count },
        (_, step): Standing => ({
          thing: `${material}/peaks`,
          x: from[0] + ((to[0] - from[0]) * step) / count + (roll() - 0.5) * size * 0.5,
          y: from[1] + ((to[1] - from[1]) * step) / count + (roll() - 0.5) * size * 0.6,
          size: size * (0.65 + roll() * 0.55),
        }),
      );
    }),
  );
  return mountains.filter(({ x, y }) => !isTaken([x, y]) && isDry([x, y], 8));
}

/** What the pen adds where nothing stands: blades of grass, dunes, waves. */
const STROKES = {
  grass: "m-5 0l-2-6m5 6l1-9m4 9l3-6",
  dune: "m-14 0q9-9 16 0q6-5 12 0",
  wave: "m-13 0q6-6 12 0q6 6 12 0",
};
const SANDY: LandName[] = ["desert", "sea", "oasis"];
const BARE: LandName[] = ["snow", "rock", "canyon", "cave"];

/** Three paths, one for each kind of stroke. */
export function penStrokes(): Record<keyof typeof STROKES, string> {
  const roll = dice(23);
  const drawn = { grass: "", dune: "", wave: "" };
  for (let attempt = 0; attempt < 3600; attempt += 1) {
    const point: Point = [roll() * WIDTH, roll() * HEIGHT];
    const land = landAt(point);
    // Sea starts 70 from every coast, beyond the tinted shallows, which end at 63. The strip
    // between is neither sea nor dry and stays empty.
    const isSea = coasts.every(coast => !isInside(point, coast) && distanceTo(point, coast) > 70);
    // Three of four waves are dropped. The test for bare lands belongs to the land branch only.
    if (isSea ? roll() < 0.75 : !isDry(point, 12) || BARE.includes(land)) continue;
    const kind = isSea ? "wave" : SANDY.includes(land) ? "dune" : "grass";
    drawn[kind] += `M${point.map(Math.round).join(" ")}${STROKES[kind]}`;
  }
  return drawn;
}

export function nature(): Standing[] {
  const mountains = raise();
  // Drops growth that a peak would hide or that crowds its foot: for size 80 with its foot at y
  // 200, that is 40 to either side, from y 152 to 212.
  const isFree = ({ x, y }: Standing) =>
    mountains.every(
      peak =>
        Math.abs(x - peak.x) > peak.size * 0.5 || y < peak.y - peak.size * 0.6 || y > peak.y + 12,
    );
  return [...mountains, ...grow().filter(isFree)];
}
