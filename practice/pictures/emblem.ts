/*
 * Draws the three layers of a team's emblem as separate pictures. Each goes through square, which
 * gives them the same 100 by 100 coordinates, so that the pattern meets the inside of the shield.
 * Colours arrive as numbers in text form and are places in COLOURS, so reordering that list would
 * recolour existing emblems.
 */
import { darker, flat, INK, inked, lights, line, lit, part, round } from "#drawings/kit";
import { findOutline } from "../../tools/drawings/icons.ts";

/*
 * A team's emblem is three pictures of one square over one another: a shield, a pattern that is cut to its
 * inside, and a sign. Each comes in all colours.
 */

/** The client begins a new emblem on number 37, and shows its choices in number 11. */
const COLOURS = `d2402f c9722b e2a52e 5f9a3a 5f69b5 4d86b0 7a52a0 b94a7c 2f7d74 8a5a3a
  f0cf6a 6b3f24 f2a08c f3c48b cfe08a a6cdea c7b3e6 f2b6d0 9fd8cc d9bd97
  ffffff d5d9df 8b93a1 3a3a44 8e2219 8f4a12 a87a14 37661f 343c80 25577c
  4e2f70 7f2450 154f48 54341f f6e6c0 b5c46a 6fc2b0 3f6ea3 e8825a 20283f`.split(/\s+/);

/**
 * The paths may run past the inside of the shield, because pattern clips them. The checks keep the
 * squares whose column and row add up to an even number, 13 of 25.
 */
const PATTERNS: Record<string, string> = {
  half: "M50 0h60v100h-60z",
  fess: "M0 36h100v26H0z",
  pale: "M37 0h26v100H37z",
  bend: "M0 0h26l74 80v26H78L0 24z",
  sinister: "M100 0H74L0 80v26h22l78-82z",
  chevron: "M50 34l50 44v24L50 60 0 102V78z",
  cross: "M38 0h24v34h38v22H62v50H38V56H0V34h38z",
  saltire: "M0 0h18l32 36L82 0h18v14L64 50l36 38v20H86L50 66 14 108H0V88l36-38L0 14z",
  quarters: "M0 0h50v50H0zM50 50h50v56H50z",
  checks: [0, 1, 2, 3, 4]
    .flatMap(y => [0, 1, 2, 3, 4].map(x => ((x + y) % 2 ? "" : `M${x * 20} ${y * 20}h20v20h-20z`)))
    .join(""),
  stripes: [10, 42, 74].map(x => `M${x} 0h16v104H${x}z`).join(""),
  bars: [22, 50, 78].map(y => `M0 ${y}h100v14H0z`).join(""),
  rays: [0, 1, 2, 3, 4, 5]
    .map(turn => {
      // A point 90 units from the middle, far enough to lie outside the shield in each direction.
      const at = (angle: number) =>
        `${Math.round(50 + 90 * Math.cos(angle))} ${Math.round(50 + 90 * Math.sin(angle))}`;
      // Each ray is 30 degrees wide and followed by a gap as wide. Turn 0 gives "M50 50L140 50L128
      // 95z".
      return `M50 50L${at((turn * Math.PI) / 3)}L${at(((turn + 0.5) * Math.PI) / 3)}z`;
    })
    .join(""),
  wave: [26, 52, 78]
    .map(y => `M0 ${y}q12-14 25 0t25 0 25 0 25 0v12q-12 14-25 0t-25 0-25 0-25 0z`)
    .join(""),
  diamonds: [30, 70].flatMap(x => [26, 62].map(y => `M${x} ${y - 16}l11 16-11 16-11-16z`)).join(""),
  dots: [
    [28, 28],
    [50, 28],
    [72, 28],
    [28, 50],
    [72, 50],
    [38, 72],
    [62, 72],
  ]
    .map(([x = 0, y = 0]) => round(x, y, 6))
    .join(""),
  point: "M0 100L50 28l50 72z",
  chief: "M0 0h100v36H0z",
  flames: "M0 100V60l10-16 8 14 14-26 10 22 8-16 8 16 10-22 14 26 8-14 10 16v40z",
};

/** Types of signs; each is a drawing, with "-" in place of "_". */
const SIGILS =
  `wolf_howl fox_head raven rat seated_mouse mouse squid lion boar deer_head owl dragon_head wyvern
  snake cat hound horse_head bull rabbit_head frog beetle_shell scorpion octopus hedgehog turtle swan rooster bee
  eagle_emblem wolf_head elephant_head anchor crown key crossed_swords cheese_wedge ship_wheel snowflake_1
  clover oak_leaf rose moon sun castle cannon flame paw_print crossed_axes feather mushroom pine_tree`.split(
    /\s+/,
  );

/** The emblem's parts from which a team can choose. */
export const EMBLEM_TYPES = {
  sigil_types: ["none", ...SIGILS],
  middleground_types: ["none", ...Object.keys(PATTERNS)],
  color_number: COLOURS.slice(0, 24).map((_, number) => number),
  background_types: COLOURS.map((_, number) => number),
};

const SHIELD = "M50 5Q32 15 10 15v32Q10 79 50 96 90 79 90 47V15Q68 15 50 5z";
/**
 * Lies within SHIELD, and the strip between the two is the golden rim.
 */
const INSIDE = "M50 14Q34 22 17 23v24Q18 73 50 88 82 73 83 47V23Q66 22 50 14z";

/**
 * Gives the digits without "#", which callers add where they need it. Number 37 is "3f6ea3"; a
 * number outside 0 to 39 gives the gold of the rim.
 */
const colourOf = (number: string): string => COLOURS[Number(number)] ?? "d9a441";

const square = (content: string): string =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 100 100" width="200" height="200">${lights(content)}${inked(content, 3.6)}</svg>`;

export const shield = (number: string): string =>
  square(
    part(lit("d9a441"), SHIELD) +
      part(lit(colourOf(number)), INSIDE).replace("<path", '<path stroke-width="2.4"'),
  );

export function pattern(type: string, number: string): string {
  // "none" has no entry either, so like an unknown type it gets just the shade on the right half
  // and the line around the inside.
  const path = PATTERNS[type] ?? "";
  return square(
    `<clipPath id="inside"><path d="${INSIDE}"/></clipPath><g clip-path="url(#inside)">${flat(`#${colourOf(number)}`, path)}${flat(INK, "M50 0h50v100H50z", 0.1)}</g>${line(INSIDE, INK, 2.4)}`,
  );
}

export function sigil(type: string, number: string): string {
  const colour = colourOf(number);
  // The second pair of digits is green, which stands for brightness here: "3a3a44" has 58 and gets
  // a pale outline, "c9722b" has 114.
  const isDark = colour === darker(colour) || Number.parseInt(colour.slice(2, 4), 16) < 70;
  const { path = "" } = findOutline(type.replaceAll("_", "-")) ?? {};
  // The stroke is 52 times .094, about 4.9 units wide. It is painted before the fill, so its outer
  // half shows and the sign keeps its full shape.
  return square(
    `<path transform="translate(26 24) scale(.094)" fill="#${colour}" stroke="${isDark ? "#fff1d6" : INK}" stroke-width="52" paint-order="stroke" d="${path}"/>`,
  );
}
