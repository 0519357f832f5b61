import { INK, lights } from "#drawings/kit";
import { getOutline, type Outline } from "#drawings/outlines";

interface Material {
  /** The colour where the light falls, at the upper left. */
  light: string;
  /** The colour at the lower right. */
  dark: string;
  /** The colour in holes and gaps. */
  shade: string;
}

/** The materials of which things are made. */
export const MATERIALS = {
  wood: { light: "#e9ba8a", dark: "#8f5730", shade: "#5e3518" },
  iron: { light: "#f2f4f7", dark: "#7f8894", shade: "#4d5560" },
  gold: { light: "#ffeaa2", dark: "#cc8a1d", shade: "#7d4f0c" },
  cheese: { light: "#fff0a0", dark: "#e3a02b", shade: "#a8690f" },
  leaf: { light: "#c5e38a", dark: "#4c8a2c", shade: "#2c5518" },
  bone: { light: "#fffaee", dark: "#c4b08c", shade: "#84714f" },
  fur: { light: "#dcc2a8", dark: "#93704f", shade: "#573d2a" },
  skin: { light: "#fcd9cb", dark: "#d98d80", shade: "#9a5348" },
  cloth: { light: "#f5a99b", dark: "#ae3830", shade: "#6b1d1b" },
  ice: { light: "#e2f4ff", dark: "#5f9dcb", shade: "#2f5c85" },
  petal: { light: "#e4cdf0", dark: "#8857a6", shade: "#4f2d66" },
  night: { light: "#c0c2ea", dark: "#57589b", shade: "#302f5c" },
  snow: { light: "#ffffff", dark: "#9dbbe2", shade: "#4f74ab" },
  ember: { light: "#ffc68a", dark: "#d8581c", shade: "#842a0b" },
} satisfies Record<string, Material>;

export type MaterialName = keyof typeof MATERIALS;

export { INK };

/** The flat shadow on the ground below a thing. */
export const shadowAt = (foot: number): string =>
  `<ellipse cx="256" cy="${foot}" rx="190" ry="17" fill="${INK}" opacity=".25"/>`;
export const SHADOW = shadowAt(500);

/** The square of 512 with room for a thing's line and its shadow, which stand out. */
const FRAME = "-16-14 544 544";

/** A thing of one material, in a square of 512. */
export const drawThing = (name: string, material: MaterialName, line?: number): string =>
  drawOutline(name, getOutline(name), material, line);

/**
 * The layers of a drawing: its closed outline, the shade in its gaps, the thing itself, and on it the light
 * from the upper left and the shade of its own edge. The name tells it from the others in its picture.
 */
export function drawOutline(
  name: string,
  { path, holes }: Pick<Outline, "path" | "holes">,
  material: MaterialName,
  line = 20,
): string {
  const { shade } = MATERIALS[material];
  const shape = `<use href="#${name}"`;
  const closed = holes ? `<use href="#${name}-closed"` : shape;
  return [
    `<defs><path id="${name}" d="${path}"/><clipPath id="${name}-edge">${shape}/></clipPath>`,
    holes && `<g id="${name}-closed">${shape}/><path d="${holes}"/></g>`,
    `</defs>${closed} fill="${INK}" stroke="${INK}" stroke-width="${line}" stroke-linejoin="round"/>`,
    holes && `${closed} fill="${shade}"/>`,
    `${shape} fill="url(#${material})"/>`,
    `<g clip-path="url(#${name}-edge)">${shape} fill="url(#light)"/>`,
    `${shape} transform="translate(-9-11)" fill="none" stroke="${shade}" stroke-opacity=".45" stroke-width="16"/></g>`,
  ].join("");
}

const LIGHT = `<radialGradient id="light" cx=".3" cy=".15" r=".6"><stop stop-color="#fff" stop-opacity=".55"/><stop offset="1" stop-color="#fff" stop-opacity="0"/></radialGradient>`;

/** A whole picture, with the colours of the materials that are in it. */
export function picture(content: string, viewBox = FRAME, size = ""): string {
  // Searched once, because a scene is long.
  const used = new Set(content.match(/url\(#\w+\)/g));
  const colours = Object.entries(MATERIALS)
    .filter(([name]) => used.has(`url(#${name})`))
    .map(
      ([name, { light, dark }]) =>
        `<linearGradient id="${name}" x2=".6" y2="1"><stop stop-color="${light}"/><stop offset="1" stop-color="${dark}"/></linearGradient>`,
    );
  const defs = `${colours.length ? `<defs>${colours.join("")}${LIGHT}</defs>` : ""}${lights([...used].join(""))}`;
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="${viewBox}"${size}>${defs}${content}</svg>`;
}
