import { fit } from "#drawings/mouse";
import { drawOutline, INK } from "#drawings/thing";
import { drawTrap } from "../../tools/drawings/traps.ts";
import { findItem } from "../catalogue";
import { baseMaterial } from "./materials";
import { itemFigure, itemMotif } from "./motifs";
import { svg, thing } from "./tile";

/** The size of the square that all layers share, so that they fit when laid upon one another. */
const SIZE = 700;

function base(type: string): string {
  const material = baseMaterial(type);
  const { emblem } = itemMotif(type);
  const part = (name: string, path: string): string =>
    drawOutline(name, { path, holes: "" }, material);
  return [
    `<ellipse cx="350" cy="668" rx="330" ry="22" fill="${INK}" opacity=".25"/>`,
    part("top", "M124 494h452l82 84H42z"),
    part("front", "M42 578h616v82H42z"),
    `<path d="M52 618h596M214 502l-38 70M350 502v70M486 502l38 70" stroke="${INK}" stroke-width="6" opacity=".4"/>`,
    emblem ? fit(thing(emblem, "gold"), { left: 310, top: 582, right: 390, bottom: 656 }) : "",
  ].join("");
}

function weapon(type: string): string {
  const drawn = drawTrap(type);
  if (drawn) return `<g transform="translate(110 76) scale(4.8)">${drawn}</g>`;
  const { drawing, material } = itemMotif(type);
  return fit(thing(drawing, material), { left: 110, top: 70, right: 590, bottom: 556 });
}

/** The bait, on the side from which the mice come. */
const bait = (type: string): string =>
  `<g transform="translate(482 452) scale(.29)">${itemFigure(type)}</g>`;

const LAYERS: Record<string, (type: string) => string> = { base, weapon, skin: weapon, bait };

/** One layer of the trap picture. */
export const trapLayer = (classification: string, type: string): string =>
  svg(LAYERS[classification]?.(type) ?? "", SIZE);

/** The whole trap by its items' ids; a skin takes the weapon's place. */
export function wholeTrap(baseId: string, weaponId: string, skinId?: string): string {
  const typeOf = (id: string): string => findItem(id)?.type ?? "";
  return svg(base(typeOf(baseId)) + weapon(typeOf(skinId ?? weaponId)), SIZE);
}
