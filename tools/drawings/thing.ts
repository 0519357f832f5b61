import { icons } from "@iconify-json/game-icons";
import { readOutline } from "./outline.ts";

interface Material {
  /** Where the light falls, at the upper left. */
  light: string;
  /** At the lower right. */
  dark: string;
  /** In its holes and gaps. */
  shade: string;
}

/** All that things are made of. */
export const MATERIALS = {
  wood: { light: "#e9ba8a", dark: "#8f5730", shade: "#5e3518" },
  iron: { light: "#f2f4f7", dark: "#7f8894", shade: "#4d5560" },
  gold: { light: "#ffeaa2", dark: "#cc8a1d", shade: "#7d4f0c" },
  cheese: { light: "#fff0a0", dark: "#e3a02b", shade: "#a8690f" },
  leaf: { light: "#c5e38a", dark: "#4c8a2c", shade: "#2c5518" },
  bone: { light: "#fffaee", dark: "#c4b08c", shade: "#84714f" },
  fur: { light: "#d9bfa5", dark: "#8d6a4e", shade: "#573d2a" },
  cloth: { light: "#f5a99b", dark: "#ae3830", shade: "#6b1d1b" },
  ice: { light: "#e2f4ff", dark: "#5f9dcb", shade: "#2f5c85" },
  petal: { light: "#e4cdf0", dark: "#8857a6", shade: "#4f2d66" },
  night: { light: "#c0c2ea", dark: "#57589b", shade: "#302f5c" },
  ember: { light: "#ffc68a", dark: "#d8581c", shade: "#842a0b" },
} satisfies Record<string, Material>;

export type MaterialName = keyof typeof MATERIALS;

export const INK = "#2b1a10";

export function findOutline(name: string) {
  const icon = icons.icons[name];
  return icon && readOutline(icon.body.replace(/^.* d="([^"]*)".*$/, "$1"));
}

/**
 * A thing of one material, drawn in layers in a square of 512: a closed outline, the shade in its
 * gaps, the thing itself, and on it the light from the upper left and the shade of its own edge.
 * `id` tells it from the others of the same picture.
 */
export function drawThing(name: string, material: MaterialName, id = ""): string {
  const outline = findOutline(name);
  if (!outline) throw new Error(`There is no drawing "${name}".`);
  const { light, dark, shade } = MATERIALS[material];
  const use = `<use href="#p${id}"`;
  return [
    `<defs><path id="p${id}" d="${outline.path}"/><clipPath id="c${id}">${use}/></clipPath>`,
    `<g id="f${id}">${use}/><path d="${outline.holes}"/></g>`,
    `<linearGradient id="m${id}" x2=".6" y2="1"><stop stop-color="${light}"/><stop offset="1" stop-color="${dark}"/></linearGradient>`,
    `<radialGradient id="l${id}" cx=".3" cy=".15" r=".6"><stop stop-color="#fff" stop-opacity=".55"/><stop offset="1" stop-color="#fff" stop-opacity="0"/></radialGradient></defs>`,
    `<use href="#f${id}" fill="${INK}" stroke="${INK}" stroke-width="20" stroke-linejoin="round"/>`,
    `<use href="#f${id}" fill="${shade}"/>`,
    `${use} fill="url(#m${id})"/>`,
    `<g clip-path="url(#c${id})">${use} fill="url(#l${id})"/>`,
    `${use} transform="translate(-9-11)" fill="none" stroke="${shade}" stroke-opacity=".45" stroke-width="16"/></g>`,
  ].join("");
}

/** The flat shadow on the ground below a thing. */
export const SHADOW = `<ellipse cx="256" cy="500" rx="190" ry="17" fill="${INK}" opacity=".25"/>`;

/** A square in which a thing has room for its outline and its shadow. */
export const FRAME = "-16-14 544 544";

export const thingPicture = (name: string, material: MaterialName): string =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="${FRAME}">${SHADOW}${drawThing(name, material)}</svg>`;
