import "../../tools/drawings/icons.ts";
import { fit, type Thing } from "#drawings/mouse";
import { type MaterialName, picture, SHADOW } from "#drawings/thing";
import { materialOf } from "./materials";

/** The colours of a tile, from its top to its foot, as those of `.tile` in the app. */
const TINTS = {
  gold: ["#fff0bd", "#e9b44a"],
  sky: ["#e3f3fb", "#92c3dc"],
  wood: ["#f1d4b0", "#bf8c5c"],
  moss: ["#e7f0cf", "#a8bd69"],
  berry: ["#fcdcd6", "#db8376"],
  steel: ["#eceff1", "#a8b3bd"],
  parchment: ["#fff5e0", "#ecd29a"],
  night: ["#8681b5", "#443e6e"],
} satisfies Record<string, [top: string, foot: string]>;

export type Tint = keyof typeof TINTS;

/** A picture of a thing, perhaps with a small drawing in front of it. */
export interface Motif {
  tint: Tint;
  drawing: string;
  emblem?: string | undefined;
  /** Default: the drawing's usual material. */
  material?: MaterialName;
}

const SIZE = 640;

export const svg = (
  content: string,
  width = SIZE,
  height = width,
  viewBox = `0 0 ${width} ${height}`,
): string => picture(content, viewBox, ` width="${width}" height="${height}"`);

export const thing = (drawing: string, material = materialOf(drawing)): Thing => ({
  drawing,
  material,
});

/** The content in a square of 512 that fills its tile. */
const onTile = (content: string): string =>
  `<g transform="translate(62 60) scale(1.01)">${SHADOW}${content}</g>`;

/** Materials of which no cheese and no gem is made. */
const DULL: MaterialName[] = ["wood", "fur", "skin"];

/**
 * The body of a thing, in the material of the drawing in front of it: a moon cheese is as blue as the night.
 */
function bodyOf({ drawing, emblem, material: own }: Motif): Thing {
  if (own) return thing(drawing, own);
  const material = emblem && materialOf(emblem);
  return thing(drawing, material && !DULL.includes(material) ? material : undefined);
}

export function figure(motif: Motif): string {
  const { drawing, emblem } = motif;
  if (!emblem)
    return fit(thing(drawing, motif.material), { left: 8, top: 8, right: 504, bottom: 492 });
  return [
    fit(bodyOf(motif), { left: -14, top: 0, right: 430, bottom: 440 }),
    fit(thing(emblem), { left: 270, top: 256, right: 520, bottom: 500 }),
  ].join("");
}

const ground = (tint: Tint, width = SIZE, height = width): string =>
  `<linearGradient id="tile" x2="0" y2="1"><stop stop-color="${TINTS[tint][0]}"/><stop offset="1" stop-color="${TINTS[tint][1]}"/></linearGradient><rect width="${width}" height="${height}" fill="url(#tile)"/>`;

export const tile = (tint: Tint, content: string): string => svg(ground(tint) + onTile(content));

/** The thing without a tile. */
export const cutOut = (content: string): string => svg(onTile(content));

/** Filters for things that the player doesn't have: without colours, or as a shape with faint lines. */
const FILTERS = {
  gray: ".3 .4 .2 0 .08 .3 .4 .2 0 .07 .3 .4 .2 0 .05 0 0 0 1 0",
  shape: ".04 .1 .01 0 .1 .03 .07 .01 0 .065 .02 .06 .01 0 .05 0 0 0 1 0",
};

export const without = (lost: keyof typeof FILTERS, tint: Tint, content: string): string =>
  tile(
    tint,
    `<filter id="lost"><feColorMatrix values="${FILTERS[lost]}"/></filter><g filter="url(#lost)">${content}</g>`,
  );

/** A round tile with a rim of brass. */
export const medal = (tint: Tint, content: string): string =>
  svg(
    [
      `<clipPath id="round"><circle cx="320" cy="320" r="290"/></clipPath>`,
      `<g clip-path="url(#round)">${ground(tint)}<g transform="translate(140 132) scale(.7)">${content}</g></g>`,
      `<circle cx="320" cy="320" r="286" fill="none" stroke="#5b3413" stroke-width="60"/>`,
      `<circle cx="320" cy="320" r="286" fill="none" stroke="#e0ac4a" stroke-width="36"/>`,
      `<path d="M104 200a246 246 0 0 1 150-118" fill="none" stroke="#fff3c8" stroke-width="14" stroke-linecap="round"/>`,
    ].join(""),
  );

/** A band with room for words at its left. */
export const ribbon = (tint: Tint, contents: string[], words = ""): string =>
  svg(
    [
      ground(tint, 640, 150),
      ...contents.map(
        (content, index) =>
          `<g transform="translate(${494 - index * 100} ${8 + index * 14}) scale(${0.27 - index * 0.03})">${SHADOW}${content}</g>`,
      ),
      words &&
        `<text x="28" y="86" font-family="Alegreya, Georgia, serif" font-weight="800" font-size="32" fill="#2b1b10">${words}</text>`,
    ].join(""),
    640,
    150,
  );
