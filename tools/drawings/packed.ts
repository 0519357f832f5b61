import icons from "unplugin-icons/vite";
import type { Plugin } from "vite";
import { drawMouse } from "#drawings/mouse";
import { drawThing, MATERIALS, type MaterialName, picture, SHADOW } from "#drawings/thing";
import { mill, wheel } from "#scenes/parts/mill";
import { silhouettes } from "#vars/silhouettes";
import { drawCharm } from "./charms.ts";
import { drawCheese } from "./cheeses.ts";
import { findOutline } from "./icons.ts";
import { drawJaw } from "./jaw.ts";
import { outlines } from "./outlines.ts";
import { drawShared, FRAMES, THINGS } from "./things.ts";
import { at } from "./title.ts";

/** Takes the colour of the text that it stands in. */
const sign = (name: string): string | undefined => {
  const outline = findOutline(name);
  return (
    outline && `<svg viewBox="0 0 512 512"><path fill="currentColor" d="${outline.path}"/></svg>`
  );
};

/** A picture of its own, so that the names within it can't meet those of another one on the page. */
function packPicture(svg: string, width: number, height: number): string {
  const address = `data:image/svg+xml,${svg}`
    .replaceAll('"', "'")
    .replace(/[<>#]/g, encodeURIComponent);
  return `<svg viewBox="0 0 ${width} ${height}"><image width="${width}" height="${height}" href="${address}"/></svg>`;
}

const pack = (content: string): string => packPicture(picture(content), 512, 512);

const thing = (name: string, material: MaterialName): string | undefined =>
  findOutline(name) && pack(SHADOW + drawThing(name, material));

/** A frame stands out round its portrait, and its crown above. */
const shared = (name: string): string | undefined => {
  if (name in THINGS) return packGoods(drawShared(name));
  if (name in FRAMES) return packPicture(picture(drawShared(name), "-10 -30 120 140"), 120, 140);
  return undefined;
};

/** What lies in a shop or in the bag. */
const packGoods = (content: string): string =>
  packPicture(picture(content, "-3 -3 106 106"), 106, 106);

/** Things that no icon shows. */
const OWN: Record<string, () => string> = {
  mouse: () => SHADOW + drawMouse("bone"),
  "ice-mouse": () => SHADOW + drawMouse("ice", {}, "fierce"),
  jaw: drawJaw,
  // The sails turn round a point at a quarter of the mill's height, and are 0.86 times as wide as its picture.
  mill: () => SHADOW + at(36, -72, 2.2, mill),
  sails: () => at(0, 2, 2.56, wheel),
};

/** `import("~silhouettes")`: the table of silhouettes, where each loads its drawing when asked. */
const packedSilhouettes: Plugin = {
  name: "silhouettes",
  resolveId: id => (id === "~silhouettes" ? "\0silhouettes" : undefined),
  load(id) {
    if (id !== "\0silhouettes") return undefined;
    const table = JSON.stringify(silhouettes);
    return `export const silhouettes = ${table.replace(/"(\w+\/[\w-]+)"/g, '() => import("~icons/$1?raw")')}`;
  },
};

/**
 * The drawings that the app packs, made while building:
 *
 *     import book from "~icons/game-icons/open-book?raw";   a sign, in the colour of the text
 *     import trap from "~icons/iron/wolf-trap?raw";         a thing, made of one of the MATERIALS
 *     import mouse from "~icons/own/mouse?raw";             one of OWN
 *     import gift from "~icons/things/gift?raw";            one of THINGS or FRAMES
 *     import brie from "~icons/cheeses/brie?raw";           a cheese by its type, and so for charms
 */
export const packedDrawings = () => [
  icons({
    compiler: "raw",
    customCollections: {
      "game-icons": sign,
      things: shared,
      cheeses: name => packGoods(drawCheese(name)),
      charms: name => packGoods(drawCharm(name)),
      own: name => OWN[name] && pack(OWN[name]()),
      ...Object.fromEntries(
        Object.keys(MATERIALS).map(material => [
          material,
          (name: string) => thing(name, material as MaterialName),
        ]),
      ),
    },
  }),
  packedSilhouettes,
  outlines,
];
