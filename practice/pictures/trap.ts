import { findItem } from "../catalogue";
import { itemMotif } from "./motifs";
import { place, svg } from "./tile";

/** The layers share one square of this size, so that they fit when laid upon one another. */
const SIZE = 700;

/** Front and top of a base, by a word of its type. */
const MATERIALS: Record<string, [front: string, top: string]> = {
  stone: ["#7d7b76", "#a5a29a"],
  spiked: ["#5c5450", "#857a73"],
  thief: ["#3f3a4a", "#5f5870"],
  mist: ["#4f7480", "#7fa5ad"],
  cake: ["#a23a35", "#f3d9cd"],
  new_years: ["#36688f", "#8fb9d6"],
};

function base(type: string): string {
  const material = Object.keys(MATERIALS).find(word => type.includes(word)) ?? "";
  const [front, top] = MATERIALS[material] ?? ["#7a4a28", "#a06b3e"];
  const { emblem } = itemMotif(type);
  return [
    `<ellipse cx="350" cy="668" rx="330" ry="22" opacity=".25"/>`,
    `<g stroke="#2b1606" stroke-width="7" stroke-linejoin="round">`,
    `<path fill="${top}" d="M120 490h460l80 82H40z"/><path fill="${front}" d="M40 572h620v88H40z"/></g>`,
    `<path d="M44 600h612M44 630h612M212 492l-40 78M350 492v78M488 492l40 78" stroke="#2b1606" stroke-width="5" opacity=".35"/>`,
    emblem ? place(emblem, 312, 578, 0.148, "#f3d9a0") : "",
  ].join("");
}

function weapon(type: string): string {
  const { drawing } = itemMotif(type);
  const ink = type.endsWith("_skin") ? "#7c4a6a" : "#564840";
  return (
    place(drawing, 110, 86, 0.94, "#1d0f07", 'opacity=".3"') + place(drawing, 110, 74, 0.94, ink)
  );
}

const bait = (type: string): string =>
  place(
    itemMotif(type).drawing,
    70,
    462,
    0.27,
    "#f0bd4a",
    'stroke="#4e310a" stroke-width="26" stroke-linejoin="round" paint-order="stroke"',
  );

const LAYERS: Record<string, (type: string) => string> = { base, weapon, skin: weapon, bait };

/** One layer of the trap picture. */
export const trapLayer = (classification: string, type: string): string =>
  svg(LAYERS[classification]?.(type) ?? "", SIZE);

/** By item ids; a skin takes the weapon's place. */
export function wholeTrap(baseId: string, weaponId: string, skinId?: string): string {
  const typeOf = (id: string): string => findItem(id)?.type ?? "";
  return svg(base(typeOf(baseId)) + weapon(typeOf(skinId ?? weaponId)), SIZE);
}
