import type { Plugin } from "vite";
import { flat, INK, round } from "#drawings/kit";
import { drawMouse } from "#drawings/mouse";
import {
  drawThing,
  MATERIALS,
  type MaterialName,
  picture,
  SHADOW,
  shadowAt,
} from "#drawings/thing";
import { at, mill, wheel } from "#scenes/parts/valley";
import { GROWTH } from "#vars/lands";
import { PLACES } from "#vars/places";
import { drawCharm } from "./charms.ts";
import { drawCheese } from "./cheeses.ts";
import { findOutline } from "./icons.ts";
import { drawJaw } from "./jaw.ts";
import { drawShared, FRAMES, THINGS } from "./things.ts";
import { drawTrap } from "./traps.ts";

/** Width of an icon without a rule of its own: a little more than that of the letters beside it. The height follows. */
const SIZE = 'width="1.2em"';

/** Takes the colour of the text that it stands in. */
const sign = (name: string): string | undefined => {
  const outline = findOutline(name);
  return (
    outline &&
    `<svg ${SIZE} viewBox="0 0 512 512"><path fill="currentColor" d="${outline.path}"/></svg>`
  );
};

/** A picture of its own, so that the names within it can't meet those of another one on the page. */
function packPicture(svg: string, width: number, height: number): string {
  const address = `data:image/svg+xml,${svg}`.replaceAll('"', "'").replaceAll("#", "%23");
  return `<svg ${SIZE} viewBox="0 0 ${width} ${height}"><image width="${width}" height="${height}" href="${address}"/></svg>`;
}

const pack = (content: string): string => packPicture(picture(content), 512, 512);

/** Some drawings leave room below their foot. */
function thing(name: string, material: MaterialName): string | undefined {
  const box = findOutline(name)?.box;
  return (
    box && pack(shadowAt(Math.min(500, Math.round(box.bottom) + 4)) + drawThing(name, material))
  );
}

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
  // The sails turn round a point at a quarter of the mill's height, and are 0.86 times as wide as its
  // picture.
  mill: () => SHADOW + at(36, -72, 2.2, mill),
  sails: () => at(0, 2, 2.56, wheel),
};

const KINDS: Record<string, (name: string) => string | undefined> = {
  "game-icons": sign,
  things: shared,
  cheeses: name => packGoods(drawCheese(name)),
  charms: name => packGoods(drawCharm(name)),
  traps: name => {
    const drawn = drawTrap(name);
    return drawn && packGoods(flat(INK, round(50, 96, 40, 4), 0.25) + drawn);
  },
  own: name => OWN[name] && pack(OWN[name]()),
  ...Object.fromEntries(
    Object.keys(MATERIALS).map(material => [
      material,
      (name: string) => thing(name, material as MaterialName),
    ]),
  ),
};

/** The drawings of what stands out in each land and place. Each loads when asked. */
function packSilhouettes(): string {
  const load = (names: Record<string, string | undefined>) =>
    Object.entries(names).map(([key, name = ""]) => {
      // What stands on the horizon has no room below its foot.
      const room = Math.round(500 - (findOutline(name.split("/")[1] ?? "")?.box.bottom ?? 500));
      return `${key}: () => import("~icons/${name}")${room > 14 ? `.then(lower(${room}))` : ""}`;
    });
  const landmarks = Object.fromEntries(
    Object.entries(PLACES).map(([type, place]) => [type, place?.horizon ?? place?.landmark]),
  );
  const lands = Object.fromEntries(
    Object.entries(PLACES).map(([type, place]) => [type, place?.land]),
  );
  const lower =
    'const lower = room => icon => ({ default: icon.default.replace("0 0 ", "0 -" + room + " ") });';
  return `${lower} export const lands = ${JSON.stringify(lands)}; export const growth = { ${load(GROWTH)} }; export const landmarks = { ${load(landmarks)} };`;
}

/** What the first screen needs of the table of places: the colours of each, and what some turn into. */
function packLands(): string {
  const places = Object.entries(PLACES);
  const colours = Object.fromEntries(
    places.map(([type, place]) => [type, place?.colours ?? place?.land]),
  );
  const changes = places.flatMap(([type, { of, when = {}, name } = {}]) =>
    Object.entries(when).map(([field, value]) => ({ type, of, field, value, name })),
  );
  return `export const colours = ${JSON.stringify(colours)}; export const changes = ${JSON.stringify(changes)};`;
}

/**
 * What is drawn while building:
 *
 *     import book from "~icons/game-icons/open-book";   a sign, in the colour of the text
 *     import trap from "~icons/iron/wolf-trap";         a thing, made of one of the MATERIALS
 *     import mouse from "~icons/own/mouse";             one of OWN
 *     import gift from "~icons/things/gift";            one of THINGS or FRAMES
 *     import brie from "~icons/cheeses/brie";           a cheese by its type, and so for charms and traps
 *     const { lands, landmarks, growth } = await import("~icons/silhouettes");
 *     import { colours, changes } from "~icons/lands";  the colours of the places, and what they turn into
 */
const icons: Plugin = {
  name: "icons",
  enforce: "pre",
  resolveId: {
    filter: { id: /^~icons\// },
    handler: id => `\0${id}`,
  },
  load: {
    filter: { id: /^\0~icons\// },
    handler(id) {
      const [, kind = "", name = ""] = id.split("/");
      if (kind === "silhouettes") return packSilhouettes();
      if (kind === "lands") return packLands();
      const drawn = KINDS[kind]?.(name);
      if (!drawn) throw new Error(`There is no drawing "${kind}/${name}".`);
      return `export default ${JSON.stringify(drawn)}`;
    },
  },
};

/** A scene is drawn on the phone. It brings the outlines of the icons that it names. */
const outlines: Plugin = {
  name: "outlines",
  enforce: "pre",
  transform: {
    filter: { id: /\/src\/scenes\/.*\.ts$/ },
    handler(code) {
      const names = new Set([...code.matchAll(/"([a-z\d-]+)"/g)].map(([, name = ""]) => name));
      const found = [...names].flatMap(name => {
        const outline = findOutline(name);
        return outline ? [[name, outline]] : [];
      });
      if (!found.length) return undefined;
      const table = JSON.stringify(Object.fromEntries(found));
      // On the first line, so that all others keep their numbers.
      return `import { addOutlines } from "#drawings/outlines"; addOutlines(${table}); ${code}`;
    },
  },
};

export const drawings = [icons, outlines];
