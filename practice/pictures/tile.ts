import { shapesOf } from "./drawings";

interface Colours {
  /** Of the tile, at its top and at its edge. */
  light: string;
  dark: string;
  ink: string;
  /** The small drawing in front. */
  emblem: string;
  /** The ink of a drawing without a tile, which may stand on anything. */
  alone: string;
}

const PALE = "#fff6e0";
const BRASS = "#ffd982";

const TINTS = {
  gold: { light: "#f4cf72", dark: "#d39a2f", ink: "#5a380a", emblem: PALE, alone: "#b97f1c" },
  sky: { light: "#9cc4e4", dark: "#4d86b0", ink: "#f8f3e4", emblem: BRASS, alone: "#36688f" },
  wood: { light: "#c9a57c", dark: "#9a6f45", ink: "#2f1a0b", emblem: PALE, alone: "#6a4526" },
  moss: { light: "#b5c978", dark: "#6f8f2f", ink: "#26330c", emblem: PALE, alone: "#56702a" },
  berry: { light: "#e0897a", dark: "#b23a2e", ink: "#fff0dc", emblem: BRASS, alone: "#9c3226" },
  steel: { light: "#dfe6ea", dark: "#a3b4bf", ink: "#2f4250", emblem: PALE, alone: "#4b6270" },
  parchment: { light: "#f3e3c0", dark: "#d6bd8c", ink: "#5b3d22", emblem: PALE, alone: "#7a5530" },
  night: { light: "#5a4a6a", dark: "#2c2238", ink: "#e9dcc4", emblem: BRASS, alone: "#4a3a5e" },
  gray: { light: "#d9d6d0", dark: "#a8a49c", ink: "#66625b", emblem: "#e9e6df", alone: "#8b877f" },
  shadow: {
    light: "#a99a80",
    dark: "#7d6d54",
    ink: "#20140a",
    emblem: "#20140a",
    alone: "#20140a",
  },
} satisfies Record<string, Colours>;

export type Tint = keyof typeof TINTS;

/** One drawing, or one with a small drawing in front of it. */
export interface Motif {
  tint: Tint;
  drawing: string;
  emblem?: string;
}

const SIZE = 640;

export const svg = (
  content: string,
  width = SIZE,
  height = width,
  viewBox = `0 0 ${width} ${height}`,
): string =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="${viewBox}">${content}</svg>`;

/** A drawing, which is 512 wide and high, at a place and a size of its own. */
export const place = (
  drawing: string,
  x: number,
  y: number,
  scale: number,
  colour: string,
  look = "",
): string =>
  `<g transform="translate(${x} ${y}) scale(${scale})" color="${colour}" ${look}>${shapesOf(drawing)}</g>`;

const OUTLINE = 'stroke="#2b1606" stroke-width="44" stroke-linejoin="round" paint-order="stroke"';

/** With the shade that lifts it off the ground. */
function draw({ drawing, emblem }: Motif, ink: string, emblemInk: string): string {
  const [x, y] = emblem ? [40, 36] : [77, 72];
  return [
    place(drawing, x, y + 10, 0.95, "#1d0f07", 'opacity=".28"'),
    place(drawing, x, y, 0.95, ink),
    emblem ? place(emblem, 318, 322, 0.54, emblemInk, OUTLINE) : "",
  ].join("");
}

function ground(tint: Tint, width = SIZE, height = width): string {
  const { light, dark } = TINTS[tint];
  return `<radialGradient id="t" cx=".5" cy=".25" r=".85"><stop stop-color="${light}"/><stop offset="1" stop-color="${dark}"/></radialGradient><rect width="${width}" height="${height}" fill="url(#t)"/>`;
}

export function tile(motif: Motif): string {
  const { ink, emblem } = TINTS[motif.tint];
  return svg(ground(motif.tint) + draw(motif, ink, emblem));
}

/** Without a tile. */
export function cutOut(motif: Motif): string {
  const { alone, emblem } = TINTS[motif.tint];
  return svg(draw(motif, alone, emblem));
}

/** Round, with a rim of brass. */
export function medal({ tint, drawing }: Motif): string {
  const { light, dark, ink } = TINTS[tint];
  return svg(
    `<radialGradient id="t" cx=".5" cy=".3" r=".75"><stop stop-color="${light}"/><stop offset="1" stop-color="${dark}"/></radialGradient><circle cx="320" cy="320" r="290" fill="url(#t)" stroke="#7c4d14" stroke-width="56"/><circle cx="320" cy="320" r="290" fill="none" stroke="#e0ac4a" stroke-width="34"/>${place(drawing, 136, 132, 0.72, ink)}`,
  );
}

/** A band with room for words at its left. */
export function ribbon({ tint, drawing, emblem }: Motif, words = ""): string {
  const colours = TINTS[tint];
  return svg(
    [
      ground(tint, 640, 150),
      words ? "" : place(drawing, 290, 48, 0.18, colours.ink, 'opacity=".3"'),
      words ? "" : place(drawing, 372, 32, 0.22, colours.ink, 'opacity=".55"'),
      place(drawing, 470, 12, 0.26, colours.ink),
      emblem ? place(emblem, 556, 70, 0.14, colours.emblem, OUTLINE) : "",
      `<text x="28" y="86" font-family="Alegreya, Georgia, serif" font-weight="800" font-size="32" fill="${colours.ink}">${words}</text>`,
    ].join(""),
    640,
    150,
  );
}
