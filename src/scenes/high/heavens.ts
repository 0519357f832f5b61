import {
  box,
  dice,
  fade,
  flat,
  line,
  mirror,
  move,
  ridge,
  round,
  silhouette,
  stars,
} from "#drawings/scene";
import type { LandName } from "#vars/lands";
import { brightness, isWarm, mix } from "./colours";

const short = (value: number): number => Math.round(value * 10) / 10;

/** A cloud that towers up from its foot, in the light from the upper left. */
function tower(roll: () => number, x: number, foot: number, size: number, colours: Air): string {
  const { light, shade } = colours;
  const puffs: [x: number, y: number, size: number][] = [];
  for (let level = 0; level < 5; level += 1) {
    // The top leans to one side.
    const middle = x + level * size * 0.04 * (roll() - 0.3);
    for (let index = 0; index < 5 - level; index += 1) {
      const side = level === 4 ? 0 : (index / (4 - level)) * 2 - 1;
      puffs.push([
        middle + side * size * (0.5 - level * 0.09) + (roll() - 0.5) * size * 0.08,
        foot - level * size * 0.15 - roll() * size * 0.05,
        size * (0.16 + roll() * 0.04 - level * 0.01),
      ]);
    }
  }
  const draw = (part: number) =>
    puffs
      .map(([left, y, radius]) =>
        round(
          short(left - radius * part * 0.18),
          short(y - radius * part * 0.2),
          short(radius * (1 - part * 0.2)),
        ),
      )
      .join("");
  return fade(draw(0), [shade, shade, `${shade}00`]) + fade(draw(1), [light, light, `${light}00`]);
}

/** A long, flat cloud, high up. */
function drift(roll: () => number, x: number, y: number, width: number, colour: string): string {
  let d = "";
  for (let at = 0; at < 5; at += 1) {
    const half = width * (0.16 + roll() * 0.12);
    d += round(
      short(x + (at - 2) * width * 0.17),
      short(y + (roll() - 0.5) * 8),
      short(half),
      short(half * 0.16),
    );
  }
  return flat(d, colour, 0.28);
}

const birds = (x: number, y: number, colour: string): string =>
  line(
    `M${x} ${y}q5-5 9 0q5-5 9 0M${x + 24} ${y - 12}q4-4 7 0q4-4 7 0M${x + 30} ${y + 9}q3-3 6 0q3-3 6 0`,
    colour,
    1.3,
    0.6,
  );

interface Air {
  high: string;
  low: string;
  light: string;
  shade: string;
}

/** What towers up far behind a place, or floats over it. */
const ALOFT: Partial<Record<LandName, (air: Air) => string>> = {
  rock: ({ high, low }) =>
    ridge("peaks", 6, -40, 170, mix(low, high, 0.5), mix(low, high, 0.72)) +
    ridge("peaks", 12, 20, 110, mix(low, high, 0.3), mix(low, high, 0.46)),
  snow: ({ high, low }) =>
    ridge("peaks", 8, -50, 180, mix(low, high, 0.4), mix(low, high, 0.6)) +
    ridge("peaks", 3, 24, 106, mix(low, high, 0.2), mix(low, high, 0.38)),
  forest: ({ high, low }) =>
    [
      [20, 230],
      [330, 260],
      [96, 170],
      [262, 190],
      [180, 130],
    ]
      .map(([x = 0, size = 0], index) =>
        silhouette("pine-tree", mix(low, high, 0.62 - index * 0.1), x, 150, size),
      )
      .join(""),
  canyon: ({ high, low }) =>
    ridge("mesas", 7, -50, 180, mix(low, high, 0.45), mix(low, high, 0.62)),
  clouds: ({ high, low }) =>
    [
      [60, -70, 60],
      [292, -40, 40],
      [120, -190, 26],
    ]
      .map(([x = 0, y = 0, size = 0], index) =>
        move(
          flat(
            "M-50 0q22-12 44-8t56 2q-8 10-20 12l-12 22-10 8-8 24-12-26-14-8-6-16q-12-2-18-10z",
            mix(low, high, 0.5 + index * 0.12),
          ),
          x,
          y,
          size / 100,
        ),
      )
      .join(""),
};

/** The sky above a scene, whose own sky has these colours. Each place has its own clouds. */
export function heavens(
  colours: readonly string[],
  land: LandName,
  top: number,
  seed: number,
): string {
  const roll = dice(seed);
  const high = colours[0] ?? "";
  const low = colours.at(-1) ?? high;
  const isDark = brightness(high) < 0.36;
  const zenith = isDark
    ? mix(high, "#05041a", 0.5)
    : mix(high, isWarm(high) ? "#6a2a5a" : "#1c4f9c", 0.4);
  const air: Air = {
    high,
    low,
    light: isDark ? mix(high, low, 0.32) : mix("#ffffff", low, 0.25),
    shade: isDark ? mix(high, low, 0.18) : mix(mix(high, low, 0.55), "#ffffff", 0.25),
  };
  const clouds = [
    drift(roll, 90 + roll() * 170, -130 - roll() * 30, 150, air.light),
    drift(roll, 90 + roll() * 170, -230 - roll() * 60, 190, air.light),
    tower(roll, 262 + roll() * 40, 104, 170 + roll() * 60, air),
    tower(roll, 60 - roll() * 40, 116, 110 + roll() * 60, air),
  ].join("");
  return [
    fade(box(0, top, 350, 1 - top), [zenith, high]),
    isDark
      ? move(stars(seed, 90, 420), 0, top)
      : birds(90 + roll() * 120, -80 + roll() * 50, mix(high, "#10203a", 0.7)),
    roll() > 0.5 ? mirror(clouds, 175) : clouds,
    ALOFT[land]?.(air) ?? "",
  ].join("");
}
