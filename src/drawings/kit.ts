/**
 * How people and things are drawn: in a square of 100, in whole numbers, with one ink round everything.
 * A colour is six digits: "c8452f".
 */
export const INK = "#2b1a10";

type Rgb = [red: number, green: number, blue: number];

const SUN: Rgb = [255, 250, 226];
const DUSK: Rgb = [58, 16, 34];

const mix = (colour: string, other: Rgb, part: number): string =>
  other
    .map((value, index) => {
      const own = Number.parseInt(colour.slice(index * 2, index * 2 + 2), 16);
      return Math.round(own + (value - own) * part)
        .toString(16)
        .padStart(2, "0");
    })
    .join("");

/** The colour at the top of a thing, where the light falls. */
export const lighter = (colour: string): string => mix(colour, SUN, 0.5);

/** The colour of a thing's holes and gaps. */
export const darker = (colour: string): string => mix(colour, DUSK, 0.42);

/** Fills a part: light from the upper left, a hard shade at the lower right. `lights` must follow. */
export const lit = (colour: string): string => `url(#l${colour})`;

/**
 * The gradients of a picture's `lit` colours. Each is named after its colour, so that drawings can share
 * them.
 */
export const lights = (content: string): string =>
  [...new Set(Array.from(content.matchAll(/url\(#l(\w{6})\)/g), ([, colour = ""]) => colour))]
    .map(
      colour =>
        `<radialGradient id="l${colour}" cx=".36" cy=".3" r=".8"><stop stop-color="#${mix(colour, SUN, 0.38)}"/><stop offset=".8" stop-color="#${colour}"/><stop offset=".8" stop-color="#${mix(colour, DUSK, 0.24)}"/></radialGradient>`,
    )
    .join("");

/** A shape with ink round it. */
export const part = (fill: string, path: string): string => `<path fill="${fill}" d="${path}"/>`;

/** A shape without ink. */
export const flat = (fill: string, path: string, opacity = 1): string =>
  `<path fill="${fill}" stroke="none" d="${path}"${opacity < 1 ? ` opacity="${opacity}"` : ""}/>`;

/** A line of ink, or of another colour. */
export const line = (path: string, colour = "", width = 0): string =>
  `<path fill="none" d="${path}"${colour && ` stroke="${colour}"`}${width ? ` stroke-width="${width}"` : ""}/>`;

export const round = (x: number, y: number, width: number, height = width): string =>
  `M${x - width} ${y}a${width} ${height} 0 1 1 ${2 * width} 0a${width} ${height} 0 1 1-${2 * width} 0z`;

/** Draws the content a second time, as in a mirror. */
export const twice = (content: string): string =>
  `${content}<g transform="matrix(-1 0 0 1 100 0)">${content}</g>`;

export const inked = (content: string, width: number): string =>
  `<g stroke="${INK}" stroke-width="${width}" stroke-linejoin="round" stroke-linecap="round">${content}</g>`;
