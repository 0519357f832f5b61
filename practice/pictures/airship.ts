/*
 * Draws the balloon, hull and sail of an airship as separate svg pictures. The sets are put
 * together as strings once, when the module loads, from small helpers that return svg fragments;
 * airshipPart then just looks one up and wraps it. All parts use the same 200 by 140 coordinates,
 * so that they fit when laid over one another, and a shape that moves in one part must still meet
 * its neighbours in the others. Within a part, later fragments cover earlier ones.
 */
import { readFileSync } from "node:fs";
import { join } from "node:path";
import { PROJECT } from "../folder";

/**
 * Holds one complete svg file for each part, named after it, for sets that have no drawing here.
 */
const DRAWINGS = join(PROJECT, "src/views/environment_stat/airship");

/**
 * Serves for the outlines and, with a low opacity, for the shadows on cloth and wood.
 */
const INK = "#2b1b10";
/**
 * Reaches from 14 to 182 across and from 6 to 88 down. The balloon function uses a shape twice: as
 * a clip for cloth, paint and light, and again as an outline on top, outside the clip, which would
 * otherwise cut off the outer half of the stroke. A set may pass a shape of its own, as the royal
 * and harvest ones do.
 */
const BALLOON = "M14 48C14 20 56 6 98 6s84 14 84 42-42 40-84 40-84-12-84-40z";
/**
 * Four seams from y 0 to y 100, longer than the balloon is high, so they belong in the painted
 * part, where the clip trims their ends. Each bends outward from the middle: the first starts and
 * ends at x 44 and swings out to about 24.5 halfway down.
 */
const RIBS =
  "M44 0c-26 30-26 68 0 100M76 0c-16 30-16 68 0 100M120 0c16 30 16 68 0 100M152 0c26 30 26 68 0 100";

/**
 * Returns a closed, filled shape with rounded corners. The width is in units of the 200 by 140
 * picture; small pieces pass a thinner one, so that the line doesn't drown them.
 */
const outline = (d: string, fill: string, width = 5): string =>
  `<path fill="${fill}" stroke="${INK}" stroke-width="${width}" stroke-linejoin="round" d="${d}"/>`;

/** Cloth in the shape of the first balloon, with what is painted on it, and light from the upper left. */
const balloon = (cloth: string, painted: string, shape = BALLOON): string =>
  `<clipPath id="skin"><path d="${shape}"/></clipPath><g clip-path="url(#skin)"><path fill="${cloth}" d="M0 0h200v110H0z"/>${painted}` +
  `<path fill="${INK}" fill-opacity=".26" d="M8 58c14 18 54 22 92 20s76-14 90-38v70H8z"/><path fill="#fff" fill-opacity=".36" d="M30 38c6-16 32-24 62-25-26 6-44 14-52 27-3 5-12 4-10-2z"/></g>` +
  `<path fill="none" stroke="${INK}" stroke-width="5" stroke-linejoin="round" d="${shape}"/>`;

/**
 * These come first in each hull, so that the planks cover their lower ends at y 104. The upper
 * ends, at y 74 to 80, lie above the lowest edge of the first balloon at y 88, so no gap shows
 * between the two parts.
 */
const ropes = `<path fill="none" stroke="${INK}" stroke-width="3.4" d="M62 104 46 74M82 104l-6-24M114 104l6-24M136 104l16-30"/>`;

/**
 * Draws three strokes through one middle, 60 degrees apart, which gives six arms. For the middle
 * 44, 44 and size 10, the first runs from 34.0 44.0 to 54.0 44.0 and the second from 39.0 35.3 to
 * 49.0 52.7. White occurs once in the result, so callers recolour a flake by replacing the first
 * "#fff"; a second white here would stay white.
 */
const flake = (x: number, y: number, size: number): string =>
  `<path fill="none" stroke="#fff" stroke-width="3.4" stroke-linecap="round" d="${[0, 60, 120]
    .map(angle => {
      const [dx, dy] = [
        Math.cos((angle * Math.PI) / 180) * size,
        Math.sin((angle * Math.PI) / 180) * size,
      ];
      return `M${(x - dx).toFixed(1)} ${(y - dy).toFixed(1)}L${(x + dx).toFixed(1)} ${(y + dy).toFixed(1)}`;
    })
    .join("")}"/>`;

/** The pennant at the bow, below the balloon. */
const pennant = (cloth: string): string =>
  `<path stroke="${INK}" stroke-width="3.4" stroke-linecap="round" d="M46 104V78"/>${outline("M45 79q-12 6-18 2t-15 3l8 6-9 6q10-2 16 0t18-2z", cloth, 3.4)}`;

/**
 * The sets that hunters of this server can have. Each has a shape of its own, so that it is known by its
 * shadow.
 */
const SETS: Record<string, Record<string, string>> = {
  pirate: {
    balloon: balloon(
      "#3d3a52",
      `<path fill="none" stroke="#1e1a2c" stroke-width="3" d="${RIBS}"/><g fill="#f4ead2" stroke="${INK}" stroke-width="3"><path d="M70 68l54-26 4 7-54 26zM124 75 70 49l4-7 54 26z"/><path d="M98 20c17 0 26 11 26 23 0 9-5 13-9 16v9H81v-9c-4-3-9-7-9-16 0-12 9-23 26-23z"/></g><g fill="${INK}"><circle cx="88" cy="45" r="6.5"/><circle cx="108" cy="45" r="6.5"/><path d="m98 51 4 7h-8z"/></g>`,
    ),
    hull:
      ropes +
      outline("M44 98h108l16-10c2 28-14 50-40 50H80c-24 0-36-18-36-40z", "#6b4128") +
      `<path fill="${INK}" fill-opacity=".26" d="M52 122c28 4 72 2 104-16-6 16-16 28-32 28H82c-14 0-24-5-30-12z"/>` +
      outline("M40 94h112v9H40z", "#b23a2e", 3.4) +
      `<g fill="#1e1a2c" stroke="#d9a441" stroke-width="2.6"><path d="M66 113h13v11H66zM92 113h13v11H92zM118 113h13v11h-13z"/></g>`,
    sail:
      outline("M160 46 196 8l-6 16 8 10-10 8 8 14-10 4 6 22z", "#3d3a52") +
      `<path fill="none" stroke="${INK}" stroke-width="3.4" d="M158 46h32"/>` +
      pennant("#b23a2e"),
  },
  winter: {
    balloon:
      outline(
        "M38 72l7 19 8-14zM66 80l7 22 9-20zM118 82l7 20 9-22zM144 76l7 17 8-21z",
        "#e9f6ff",
        3.4,
      ) +
      balloon(
        "#9fd0ee",
        `<path fill="#e9f6ff" d="M76 0c-16 30-16 68 0 100h44c16-32 16-70 0-100z"/>${flake(98, 46, 17).replace("#fff", "#6fb0dc")}${flake(44, 44, 10)}${flake(152, 44, 10)}<path fill="none" stroke="#4f86b4" stroke-width="2.4" d="${RIBS}"/>`,
      ),
    hull:
      ropes +
      outline("M50 102h98c8 0 12-8 20-10 4 20-12 36-32 36H80c-18 0-30-10-30-26z", "#c23b34") +
      `<path fill="${INK}" fill-opacity=".22" d="M58 118c26 4 66 2 100-12-5 12-12 18-24 18H82c-12 0-19-2-24-6z"/>` +
      outline("M44 98q6-6 12 0t12 0 12 0 12 0 12 0 12 0 12 0 12 0 12 0v9H44z", "#ffffff", 3.4) +
      `<path fill="none" stroke="${INK}" stroke-width="7" stroke-linecap="round" d="M62 128v6M126 128v6M48 137h104q12 0 12-10"/><path fill="none" stroke="#d9a441" stroke-width="3" stroke-linecap="round" d="M48 137h104q12 0 12-10"/>`,
    sail:
      outline("M160 46 180 8l4 18 14 2-8 16 8 14-14 4-4 20z", "#dff2ff") +
      flake(178, 45, 10).replace("#fff", "#4f86b4") +
      pennant("#c23b34"),
  },
  royal: {
    balloon:
      outline("M76 12 70-2l16 6L98-8l12 12 16-6-6 14z", "#f0c04c", 4) +
      balloon(
        "#6a3f9c",
        `<path fill="#8f62c4" d="M44 0c-26 30-26 68 0 100h32c-16-32-16-70 0-100zM120 0c16 30 16 68 0 100h32c26-32 26-70 0-100z"/><path fill="#f0c04c" stroke="${INK}" stroke-width="3" d="M0 50h200v12H0z"/><path fill="#f0c04c" stroke="${INK}" stroke-width="2.6" d="m98 22 5 10 11 2-8 8 2 11-10-5-10 5 2-11-8-8 11-2z"/>`,
        "M14 50C14 24 56 10 98 10s84 14 84 40-42 38-84 38-84-12-84-38z",
      ),
    hull:
      ropes +
      outline("M46 100h106q14 0 20-12 2 26-16 34-8 16-30 16H78Q54 138 46 100z", "#f4ead2") +
      `<path fill="${INK}" fill-opacity=".2" d="M54 122c26 4 72 2 112-18-4 10-10 14-14 16-6 12-14 16-28 16H80c-12 0-20-6-26-14z"/>` +
      outline("M42 95h112v9H42z", "#f0c04c", 3.4) +
      `<path fill="#6a3f9c" stroke="${INK}" stroke-width="2.8" d="M62 104h18q0 16-9 16t-9-16zM90 104h18q0 16-9 16t-9-16zM118 104h18q0 16-9 16t-9-16z"/>`,
    sail:
      outline("M158 46q6-34 34-40 10 18 6 40 4 22-6 40-28-6-34-40z", "#f0c04c") +
      `<path fill="none" stroke="${INK}" stroke-width="3" d="M160 46h36M162 40l28-24M162 52l28 24"/>` +
      pennant("#6a3f9c"),
  },
  harvest: {
    balloon:
      outline("M90 12q0-16 16-18l4 8q-8 2-8 10z", "#5d7a27", 4) +
      balloon(
        "#e8842c",
        `<path fill="#f4a24a" d="M76 0c-16 30-16 68 0 100h44c16-32 16-70 0-100zM16 0c-26 30-26 68 0 100h14c-10-32-10-70 4-100z"/><path fill="none" stroke="#8a4412" stroke-width="3.4" d="${RIBS}"/>`,
        "M14 50C10 22 34 10 52 14q18-8 46-4 28-4 46 4c18-4 42 8 38 36 0 22-20 38-44 34q-20 6-40 4-20 2-40-4C34 88 14 72 14 50z",
      ),
    hull:
      ropes +
      outline("M52 102h96l-10 30q-2 6-10 6H72q-8 0-10-6z", "#c99a52") +
      `<path fill="none" stroke="#7a5220" stroke-width="2.4" d="M58 114h84M61 125h78M72 104l5 32M90 104l2 34M110 104l-2 34M128 104l-5 32"/><path fill="${INK}" fill-opacity=".2" d="M60 122q40 6 84-8l-6 18q-2 5-10 5H72q-8 0-10-6z"/>` +
      outline("M46 97h108v10H46z", "#8a5a24", 3.4) +
      outline("M60 98q4-12 14-8 8-10 18 0 10-8 16 8z", "#6f8f2f", 3),
    sail:
      outline(
        "M160 46q2-10 12-14l2-18 10 12 12-6-4 16 8 10-8 10 4 16-12-6-10 12-2-18q-10-4-12-14z",
        "#c8463a",
      ) +
      `<path fill="none" stroke="${INK}" stroke-width="3" d="M158 46h36M172 44l10-14M172 48l10 14"/>` +
      pennant("#6f8f2f"),
  },
};

/** A part of a set. One that this server doesn't know looks like that of the first airship. */
export function airshipPart(part: string, set: string): string {
  // "hull" of "winter" is found here and gets the svg element around it. For an unknown set the
  // lookup gives undefined, and the file is returned as it is, since it has its own svg element.
  // The part becomes a file name then, so it should be one of the three words that the route in
  // pictures.ts lets through.
  const drawn = SETS[set]?.[part];
  return drawn
    ? `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 200 140">${drawn}</svg>`
    : readFileSync(join(DRAWINGS, `${part}.svg`), "utf8");
}
