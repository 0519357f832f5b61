import {
  box,
  dice,
  fade,
  fir,
  flat,
  hang,
  line,
  mirror,
  move,
  ridge,
  round,
  stars,
} from "#drawings/scene";
import type { MaterialName } from "#drawings/thing";
import type { LandName } from "#vars/lands";
import { brightness, isWarm, mix } from "./colours";
import { TOP } from "./frame";

/** How high the sky still changes its colour. */
const ZENITH = 440;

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
        middle + side * size * (0.5 - level * 0.12) + (roll() - 0.5) * size * 0.08,
        foot - level * size * 0.14 - roll() * size * 0.04,
        size * (0.18 + roll() * 0.04 - level * 0.01),
      ]);
    }
  }
  // What is within the outer puffs, so that nothing looks through between them.
  const inside = (part: number) => {
    const at = (side: number, height: number) =>
      `${short(x + size * (side - part * 0.03))} ${short(foot - size * height)}`;
    return `M${at(-0.42, 0)}L${at(-0.14, 0.4)}L${at(0, 0.56)}L${at(0.14, 0.4)}L${at(0.42, 0)}z`;
  };
  const draw = (part: number) =>
    inside(part) +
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
  return fade(d, [`${colour}b0`, `${colour}30`, `${colour}00`]);
}

/** What flies over some lands. Over the others there are birds by day. */
const FLYERS: Partial<Record<LandName, readonly [icon: string, material: MaterialName]>> = {
  meadow: ["air-balloon", "cloth"],
  town: ["air-balloon", "petal"],
  oasis: ["air-balloon", "gold"],
  autumn: ["air-balloon", "leaf"],
  spring: ["kite", "cloth"],
};

const birds = (x: number, y: number, colour: string): string =>
  line(
    `M${x} ${y}q5-5 9 0q5-5 9 0M${x + 24} ${y - 12}q4-4 7 0q4-4 7 0M${x + 30} ${y + 9}q3-3 6 0q3-3 6 0`,
    colour,
    1.3,
    0.6,
  );

const isNight = (high: string): boolean => brightness(high) < 0.36;

/** Who is on the way through the sky of these colours. */
export function flyers([high = ""]: readonly string[], land: LandName, seed: number): string {
  if (isNight(high)) return "";
  const [x, y] = [155 + dice(seed)() * 40, -60];
  const flyer = FLYERS[land];
  return flyer ? hang(...flyer, x, y, 48) : birds(x, y, mix(high, "#10203a", 0.7));
}

interface Air {
  /** A colour between the sky's height, 1, and its horizon, 0. */
  tone: (height: number) => string;
  light: string;
  shade: string;
}

/** What towers up far behind a place, or floats over it. */
const ALOFT: Partial<Record<LandName, (air: Air) => string>> = {
  rock: ({ tone }) =>
    ridge("peaks", 6, -40, 170, tone(0.5), tone(0.72)) +
    ridge("peaks", 12, 20, 110, tone(0.3), tone(0.46)),
  snow: ({ tone }) =>
    ridge("peaks", 8, -50, 180, tone(0.4), tone(0.6)) +
    ridge("peaks", 3, 24, 106, tone(0.2), tone(0.38)),
  forest: ({ tone }) =>
    [
      [20, 230],
      [330, 260],
      [96, 170],
      [262, 190],
      [180, 130],
    ]
      .map(([x = 0, size = 0], index) => fir(tone(0.62 - index * 0.1), x, 150, size))
      .join(""),
  canyon: ({ tone }) => ridge("mesas", 7, -50, 180, tone(0.45), tone(0.62)),
  // A moon that the rift has torn in two.
  rift: ({ tone }) =>
    [
      [flat("M0-58A58 58 0 0 0 0 58l-12-22 15-18-17-19 13-21-11-17z", tone(-0.75)), 280, -104],
      [flat("M0-58A58 58 0 0 1 0 58l-12-22 15-18-17-19 13-21-11-17z", tone(-0.45)), 288, -101],
      [flat("M0 0l12-7 8 9-9 12zM20 30l9 2-3 10-10-4zM4 58l8-6 7 9-11 5z", tone(-0.45)), 328, -76],
    ]
      .map(([half = "", x = 0, y = 0]) => move(String(half), Number(x), Number(y), 0.68, 14))
      .join(""),
  clouds: ({ tone }) =>
    [
      [60, -70, 60],
      [292, -40, 40],
      [120, -190, 26],
    ]
      .map(([x = 0, y = 0, size = 0], index) => {
        const colour = tone(0.5 + index * 0.12);
        const island =
          flat(
            "M-50 0q22-12 44-8t56 2q-8 10-20 12l-12 22-10 8-8 24-12-26-14-8-6-16q-12-2-18-10z",
            colour,
          ) +
          fir(colour, -16, -3, 46) +
          fir(colour, 14, -3, 32);
        return move(island, x, y, size / 100);
      })
      .join(""),
};

/**
 * The sky above a scene, whose own sky has these colours. Each place has its own clouds. `height`: how far those
 * tower up that stand on the horizon.
 */
export function heavens(
  colours: readonly string[],
  land: LandName,
  seed: number,
  height = 1,
): string {
  const roll = dice(seed);
  const high = colours[0] ?? "";
  const low = colours.at(-1) ?? high;
  const isDark = isNight(high);
  const zenith = isDark
    ? mix(high, "#05041a", 0.5)
    : mix(high, isWarm(high) ? "#6a2a5a" : "#1c4f9c", 0.4);
  const air: Air = {
    tone: height => mix(low, high, isDark ? 0.55 + height * 0.4 : height),
    light: isDark ? mix(high, low, 0.32) : mix("#ffffff", low, 0.25),
    shade: isDark ? mix(high, low, 0.18) : mix(mix(high, low, 0.55), "#ffffff", 0.25),
  };
  const clouds = [
    drift(roll, 90 + roll() * 170, -130 - roll() * 30, 150, air.light),
    drift(roll, 90 + roll() * 170, -230 - roll() * 60, 190, air.light),
    tower(roll, 272 + roll() * 40, 108, (210 + roll() * 90) * height, air),
    tower(roll, 70 - roll() * 50, 116, (110 + roll() * 80) * height, air),
  ].join("");
  return [
    fade(box(0, -ZENITH, 350, ZENITH + 1), [zenith, high]),
    flat(box(0, TOP, 350, 1 - ZENITH - TOP), zenith),
    isDark ? move(stars(seed, 110, ZENITH), 0, -ZENITH) : "",
    roll() > 0.5 ? mirror(clouds, 175) : clouds,
    ALOFT[land]?.(air) ?? "",
  ].join("");
}
