/*
 * Draws an egg as a string of SVG shapes: a painted shell with a sign in the middle. Eggs with an
 * entry of their own take all five choices from it. The others take their colours from the land
 * that landOf gives for the name, their pattern from the letters of the name, and their sign from
 * the landmark of the place. Both ways end in the same list of five words, which one piece of code
 * then draws.
 */
import { darker, flat, inked, lighter, line, lit, part, round } from "#drawings/kit";
import type { LandName } from "#vars/lands";
import { landOf, PLACES } from "#vars/places";
import { sign } from "./sign.ts";

/**
 * Serves as clip, as filling and as outline, so that the three always match. It reaches from 12 to
 * 88 across.
 */
const SHELL = "M50 3C73 3 88 35 88 60c0 23-15 37-38 37S12 83 12 60C12 35 27 3 50 3z";

/** What is painted above and below the sign. */
const PATTERNS: Record<string, (colour: string) => string> = {
  // Like the other patterns it leaves the middle free for the sign at 50 57: the upper line stays
  // above 34, the lower one below 76. It runs past the shell on the right and relies on the clip.
  zigzag: colour =>
    line(
      "M8 34l9-9 9 9 9-9 9 9 9-9 9 9 9-9 9 9 9-9M4 84l9-8 9 8 9-8 9 8 9-8 9 8 9-8 9 8 9-8",
      colour,
      6,
    ),
  // The zeros only satisfy the type checker, as each pair has both numbers.
  dots: colour =>
    flat(
      colour,
      [
        [34, 27],
        [50, 20],
        [66, 27],
        [22, 80],
        [40, 88],
        [60, 88],
        [78, 80],
      ]
        .map(([x = 0, y = 0]) => round(x, y, 5))
        .join(""),
    ),
  bands: colour =>
    line("M4 24q46 18 92 0M4 33q46 18 92 0M2 76q48 20 96 0M2 85q48 20 96 0", colour, 4),
  // Each t mirrors the curve before it, so the humps go up and down in turn, six of 14 in each
  // row.
  waves: colour =>
    line(
      "M6 29q7-9 14 0t14 0 14 0 14 0 14 0 14 0M4 82q7-9 14 0t14 0 14 0 14 0 14 0 14 0",
      colour,
      6,
    ),
  petals: colour =>
    flat(
      colour,
      "M50 6q7 9 0 18-7-9 0-18zM30 16q10 4 9 15-10-4-9-15zM70 16q-10 4-9 15 10-4 9-15zM50 96q7-8 0-15-7 7 0 15zM28 90q11-2 11-13-11 2-11 13zM72 90q-11-2-11-13 11 2 11 13z",
    ),
};

/** The land where an egg lies has coloured it: the shell, and what is painted on it. */
const LANDS: Record<LandName, [shell: string, paint: string]> = {
  meadow: ["9fd46a", "fff3b0"],
  forest: ["5fae6a", "e9f7b8"],
  town: ["f0b45a", "fff1d0"],
  sea: ["5fbde4", "fffaf0"],
  deep: ["2f86b4", "8ff0e4"],
  rock: ["a9b4c4", "fff3d0"],
  snow: ["cfeaf7", "5fa8dc"],
  desert: ["f5cf74", "d8653a"],
  oasis: ["5fd0b4", "fff0a8"],
  canyon: ["ee8a4a", "ffe27a"],
  autumn: ["d9793a", "ffe0a0"],
  spring: ["f7b2cc", "fffaf0"],
  night: ["6a5cb4", "ffe477"],
  cave: ["9a7a94", "f7d0a8"],
  rift: ["b06ad8", "a8ffe4"],
  clouds: ["e4f2fb", "f7a8c4"],
  blight: ["8fae3a", "5a2f5a"],
};

/** Eggs that belong to no place: shell, paint, pattern and sign. */
const OTHERS: Record<string, string> = {
  century: "4f6a5a c8e0a8 bands hourglass e9b13a",
  explorers: "e8c48a 3f98cc waves compass fff3d0",
  freshly_painted: "f4f0e4 e8503c petals paint-brush 4f9fe0",
  market_mogul: "f2cf4a 8a5a1c dots scales fff3d0",
  workshop: "b4824a f2cf6a zigzag gears d8dfe6",
  hopscotch: "f7c8da fffaf0 dots rabbit fff3e4",
  chocoholic: "7a4a2a f2d4a8 waves chocolate-bar c98f5a",
  paintbrush: "fff3e0 6fc3e2 petals paint-brush e8503c",
  juggler: "f2785a ffe477 zigzag juggler fffaf0",
  hatchling: "ffe08a f7a04a dots footprint fffaf0",
  ribbon_thief: "c87ad0 ffe4f4 bands ribbon-medal f4c23a",
  first_horn: "ffc46a fff3c8 waves sunrise fff59a",
  no_charm: "f4ead4 d8c8a4 bands bird-claw a5835a",
  ten_in_a_row: "6fb4e8 fff3d0 zigzag archery-target f4553a",
  midnight: "3a3f7a ffe477 dots night-sky ffe477",
  friendly: "f79a8a fff0e4 petals hearts e8394a",
  novice_journeyman_zurerirori: "9ac85a 6a4a2a zigzag spade d8dfe6",
};

/**
 * Adds up the letters and takes the remainder: "ab" is 97 + 98 = 195, and 195 % 5 is 0, the
 * zigzag. Names with the same letters in another order share a pattern, and reordering PATTERNS
 * repaints these eggs.
 */
const byName = (name: string, values: readonly string[]): string => {
  let sum = 0;
  for (const letter of name) sum += letter.charCodeAt(0);
  return values[sum % values.length] ?? "";
};

/** In a square of 100: coloured by its land, with the mark of its place. */
export function drawEgg(type: string): string {
  const name = type.replace(/(_egg)?_convertible$/, "");
  const words = Object.hasOwn(OTHERS, name) ? OTHERS[name]?.split(" ") : undefined;
  // The order must be that of the words in OTHERS. The land gives the first two. The sign is what
  // follows the first slash of the landmark, or an Easter egg where the place is unknown.
  const [shell = "", paint = "", pattern = "", mark = "", colour = ""] = words ?? [
    ...LANDS[landOf(name)],
    byName(name, Object.keys(PATTERNS)),
    PLACES[name]?.landmark.split("/")[1] ?? "easter-egg",
    lighter("f6ead0"),
  ];
  const painted = PATTERNS[pattern]?.(`#${paint}`) ?? "";
  // The pattern and the shade at the right both reach beyond the shell, so they are clipped. The
  // outline follows after them to cover their cut ends, and the sign comes last, on top of
  // everything.
  return inked(
    `<clipPath id="shell"><path d="${SHELL}"/></clipPath>` +
      part(lit(shell), SHELL) +
      `<g clip-path="url(#shell)">${painted}${flat(`#${darker(shell)}`, "M88 20q12 90-60 82 52-4 60-82z", 0.28)}</g>` +
      line(SHELL) +
      line("M27 42q4-18 14-27", "#fff", 4) +
      sign(mark, colour, { x: 50, y: 57, size: 40 }, 3.4),
    3.6,
  );
}
