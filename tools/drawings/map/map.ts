/*
 * Paints the whole map as one SVG string, from the sea upward to the frame. Most layers are
 * strings built once when the module loads, from the roughened lines of nature.ts and the fixed
 * data of geography.ts; drawMap then adds the standing things, the definitions they refer to and
 * the lettering, and joins all in paint order. That order is what hides and reveals: a later layer
 * covers an earlier one. The bare import of icons.ts is needed for its effect, since loading it
 * registers the lookup of icon outlines.
 */
import "../icons.ts";
import { drawThing, INK, MATERIALS, type MaterialName, SHADOW } from "#drawings/thing";
import type { LandName } from "#vars/lands";
import { PLACES as LOOKS } from "#vars/places";
import { PLACES } from "../../../practice/catalogue/places.ts";
import { HEIGHT, LAKES, type Name, PASSAGES, REGIONS, SEAS, SIGHTS, WIDTH } from "./geography.ts";
import {
  BEND,
  coasts,
  grounds,
  nature,
  penStrokes,
  rivers,
  roads,
  type Standing,
} from "./nature.ts";
import { closed, curve, type Line, polygon, roughen } from "./shapes.ts";

/** The ground, seen from above. */
const GROUNDS: Record<LandName, string> = {
  meadow: "#a8cd66",
  forest: "#83b159",
  town: "#c9c47c",
  sea: "#ecd7a0",
  deep: "#ecd7a0",
  rock: "#bdb6a2",
  snow: "#f1f7fa",
  desert: "#f2d48f",
  oasis: "#cbd27a",
  canyon: "#e2975c",
  autumn: "#dfa850",
  spring: "#c4e08a",
  night: "#9a97bf",
  cave: "#ac98a0",
  rift: "#bb9cd6",
  clouds: "#c9dfae",
  blight: "#b39a80",
};

const PARCHMENT = "#f8ecd0";
/** From the open sea to the shore, each with how far it reaches from there. */
const DEPTHS = [
  ["#72adbd", 62],
  ["#83bcc6", 40],
  ["#9acdd0", 22],
  ["#b4ddd8", 9],
] as const;
const SEA = "#639fb2";
/**
 * Rivers without a colour of their own and the lakes take the tint of the shallowest water, so
 * that a river's mouth runs into the sea without a seam. The index counts on the shore being the
 * last of four depths.
 */
const SHORE = DEPTHS[3][0];

/**
 * Shared by the full-size rectangles and by the mask and the relief filter, which use sheet
 * coordinates and so must cover the same area.
 */
const whole = `x="0" y="0" width="${WIDTH}" height="${HEIGHT}"`;
/**
 * All coasts in a single path, used again for the depths, the ink line, the clip and the mask, so
 * these can't drift apart.
 */
const land = coasts.map(polygon).join("");

/**
 * 24 corners, 15 degrees apart. It is closed because roughen works from point to point and would
 * otherwise leave out the last side.
 */
const circle = (x: number, y: number, radius: number): Line =>
  closed(
    Array.from({ length: 24 }, (_, step) => {
      const angle = (step / 12) * Math.PI;
      return [x + Math.cos(angle) * radius, y + Math.sin(angle) * radius] as const;
    }),
  );

/**
 * The widest depth comes first, and each narrower one covers its inner part. A stroke lies half on
 * either side of its line, so a reach of 62 needs a width of 124. The darker stroke beneath is 2
 * wider and shows as a rim of 1 unit.
 */
const sea = [
  `<rect ${whole} fill="${SEA}"/>`,
  ...DEPTHS.map(
    ([colour, reach]) =>
      `<path d="${land}" fill="${colour}" stroke="#2f6f84" stroke-opacity=".5" stroke-width="${reach * 2 + 2}"/><path d="${land}" stroke="${colour}" stroke-width="${reach * 2}"/>`,
  ),
].join("");

const lakes = LAKES.map(
  ([x, y, width, height]) => `<ellipse cx="${x}" cy="${y}" rx="${width}" ry="${height}"/>`,
).join("");
/** It comes out of a pool and grows on its way. */
const REACHES = 24;
/**
 * Lays 24 strokes over one another, each starting further down the course and running on to the
 * mouth, so the line seems to widen. The widths go from 10/33 of the given one to all of it: a
 * river of 16 starts at about 4.8. `edge` widens every stroke equally, which gives the ink border
 * when the river is drawn once more on top.
 */
const river = (width: number, course: Line, colour: string, edge = 0): string => {
  const [[x, y] = [0, 0]] = course;
  // A roughened course has a point about every 5 units. One in five is enough for a smooth curve
  // and keeps the 24 paths short.
  const bends = course.filter((_, index) => index % 5 === 0);
  const reaches = Array.from({ length: REACHES }, (_, reach) => {
    const part = bends.slice(Math.floor((reach * bends.length) / REACHES));
    return `<path d="${curve(part)}" fill="none" stroke-width="${(width * (reach + 10)) / (REACHES + 9) + edge}"/>`;
  });
  return `<g fill="${colour}" stroke="${colour}"><ellipse cx="${x}" cy="${y}" rx="${width}" ry="${width / 2}" stroke-width="${edge}"/>${reaches.join("")}</g>`;
};

/**
 * The ink line of the coast comes first, and the clipped group then covers its inner half. Inside
 * the clip lie the meadow, the blurred patches of other lands, the relief, and the ink borders of
 * rivers and lakes, so no border sticks out into the sea. The rivers' water follows outside the
 * clip, under a mask that reaches 8 units past the shore: this lets the mouths break through the
 * coast's ink, which reaches only 3.
 */
const ground = [
  `<path d="${land}" stroke="${INK}" stroke-width="6"/>`,
  `<g clip-path="url(#land)"><rect ${whole} fill="${GROUNDS.meadow}"/><g filter="url(#soft)">`,
  ...grounds.map(
    ([name, x, y, radius]) =>
      `<path d="${polygon(roughen(circle(x, y, radius), BEND * 1.4))}" fill="${GROUNDS[name]}"/>`,
  ),
  `</g><rect ${whole} filter="url(#relief)" style="mix-blend-mode: soft-light" opacity=".6"/>`,
  `<path d="${land}" fill="none" stroke="#fff4cf" stroke-opacity=".55" stroke-width="12"/>`,
  ...rivers.map(([width, course]) => river(width, course, INK, 5)),
  `<g stroke="${INK}" stroke-width="5">${lakes}</g></g>`,
  `<g mask="url(#shore)">${rivers.map(([width, course, colour = SHORE]) => river(width, course, colour)).join("")}</g>`,
  `<g fill="${SHORE}">${lakes}</g>`,
].join("");

/** How far above a place's point its landmark stands. */
const FOOT = 10;

/** A road ends under a landmark, and not in front of it: not every place has a pin that covers the end. */
const toLandmarks = (road: Line): Line =>
  road.map(([x, y], index) => [x, index % (road.length - 1) === 0 ? y - FOOT : y]);

/**
 * Each road is drawn twice, as a broad pale band and as brown dashes on it, which keeps it visible
 * on dark ground. Passages have dashes 1 long, but the round caps of the enclosing group make them
 * dots.
 */
const ways = [
  ...roads
    .map(toLandmarks)
    .map(
      road =>
        `<path d="${curve(road)}" stroke="${PARCHMENT}" stroke-width="8" opacity=".6"/><path d="${curve(road)}" stroke="#7a4a22" stroke-width="3.6" stroke-dasharray="8 8"/>`,
    ),
  ...PASSAGES.map(
    way =>
      `<path d="${curve(way)}" stroke="${PARCHMENT}" stroke-width="4" stroke-dasharray="1 11"/>`,
  ),
].join("");

const { grass, dune, wave } = penStrokes();
const strokes = `<g fill="none" stroke-width="1.8"><path d="${grass}" stroke="#4c7a24" opacity=".55"/><path d="${dune}" stroke="#a87a34" opacity=".6"/><path d="${wave}" stroke="#d5ecec" opacity=".55"/></g>`;

const lettered = (name: Name, index: number, style: string): string => {
  const { from, to, turn, size, text } = name;
  const id = `${style}-${index}`;
  // A quadratic curve passes its middle at half the height of its control point, hence twice the
  // turn. "Furoma" has its straight middle at y 435 and a turn of 10: the control point is at 415,
  // the top of the bow at 425.
  const middle = [(from[0] + to[0]) / 2, (from[1] + to[1]) / 2 - turn * 2];
  return `<path id="${id}" fill="none" d="M${from}Q${middle} ${to}"/><text class="${style}" font-size="${size}"><textPath href="#${id}" startOffset="50%">${text}</textPath></text>`;
};

/** Eight points, each half light and half dark. */
function compassRose(x: number, y: number, size: number): string {
  // Drawn pointing north and then rotated. The minus sign in the path also separates the two
  // numbers, so the length must be positive.
  const point = (angle: number, length: number) =>
    `<g transform="rotate(${angle})" stroke="${INK}" stroke-width="2.5" stroke-linejoin="round"><path d="M0 0L${length * 0.17}-${length * 0.17}L0-${length}z" fill="#b23a2e"/><path d="M0 0L-${length * 0.17}-${length * 0.17}L0-${length}z" fill="${PARCHMENT}"/></g>`;
  // The short diagonal points come first, so that the four long ones cover their inner ends.
  return `<g transform="translate(${x} ${y})"><circle r="${size * 0.62}" fill="none" stroke="${PARCHMENT}" stroke-width="3"/><circle r="${size * 0.55}" fill="none" stroke="${PARCHMENT}" stroke-width="1.5"/>${[45, 135, 225, 315].map(angle => point(angle, size * 0.7)).join("")}${[0, 90, 180, 270].map(angle => point(angle, size)).join("")}<circle r="6" fill="#e0ac4a" stroke="${INK}" stroke-width="2.5"/><text class="north" y="${-size - 8}">N</text></g>`;
}

/**
 * 16 rays, 22.5 degrees apart, from the centre of the compass rose; the same centre is given again
 * where the rose is drawn, so move both together. The furthest corner is about 2177 units away, so
 * 2400 takes every ray past the edge. The ground is painted later and leaves them visible on the
 * sea only.
 */
const rays = Array.from({ length: 16 }, (_, index) => {
  const angle = (index / 8) * Math.PI;
  return `M1680 1385l${(Math.cos(angle) * 2400).toFixed()} ${(Math.sin(angle) * 2400).toFixed()}`;
}).join("");

/**
 * The banner is moved by its group, but the line for the text is outside it, in sheet coordinates:
 * 52 to 484 is 268 plus or minus 216. Moving the banner means changing both.
 */
const title = `<g transform="translate(268 1428)" stroke="${INK}" stroke-width="4" stroke-linejoin="round">
  <path d="M-238-14l-14 50h60v-40zM238-14l14 50h-60v-40z" fill="#c9a25c"/>
  <path d="M-216-30q216-26 432 0v56q-216-26-432 0z" fill="${PARCHMENT}"/></g>
  <path id="title" fill="none" d="M52 1440Q268 1414 484 1440"/><text class="title"><textPath href="#title" startOffset="50%">The Kingdom of Zanderfell</textPath></text>`;

/**
 * The inset of 9 is half the broadest stroke, so its outer edge meets the edge of the sheet. The
 * two strokes of 12 leave 3 units of ink showing on either side.
 */
const frame = `<g fill="none"><rect x="9" y="9" width="${WIDTH - 18}" height="${HEIGHT - 18}" stroke="${INK}" stroke-width="18"/><rect x="9" y="9" width="${WIDTH - 18}" height="${HEIGHT - 18}" stroke="${PARCHMENT}" stroke-width="12"/><rect x="9" y="9" width="${WIDTH - 18}" height="${HEIGHT - 18}" stroke="#8a5a2b" stroke-width="12" stroke-dasharray="61.1 61.1"/></g>`;

/**
 * Painting the stroke first puts it behind the letters as a halo. The font is only named, not
 * embedded, so whatever renders the map must have it.
 */
const STYLE = `<style>
  text { font: 800 20px Alegreya; text-anchor: middle; paint-order: stroke; stroke-linejoin: round }
  .region { fill: ${INK}; fill-opacity: .75; stroke: ${PARCHMENT}; stroke-opacity: .5; stroke-width: 5px; letter-spacing: .16em }
  .sea { fill: #1d4a5e; font-style: italic; letter-spacing: .1em }
  .title { fill: ${INK}; font-size: 35px }
  .north { fill: ${PARCHMENT}; font-size: 26px }
</style>`;

/**
 * Turns "leaf/oak" into a symbol with the id "leaf-oak". `stand` builds its reference in the same
 * way, so change both together.
 */
const symbol = (thing: string): string => {
  const [material, drawing = ""] = thing.split("/");
  return `<symbol id="${thing.replace("/", "-")}" viewBox="-16-14 544 544">${SHADOW}${drawThing(drawing, material as MaterialName, 30)}</symbol>`;
};
/**
 * Puts the foot at 94% of the height: size 50 with its foot at 100 200 gives a box from 75 153,
 * which ends 3 units below the foot.
 */
const stand = ({ thing, x, y, size }: Standing): string =>
  `<use href="#${thing.replace("/", "-")}" x="${(x - size / 2).toFixed(1)}" y="${(y - size * 0.94).toFixed(1)}" width="${size.toFixed(1)}" height="${size.toFixed(1)}"/>`;

/** The kingdom as it was painted for the King: 1851 wide, 1494 high. */
export function drawMap(): string {
  const landmarks = Object.entries(PLACES).map(
    ([
      type,
      {
        at: [x, y],
      },
    ]): Standing => ({
      thing: LOOKS[type]?.landmark ?? "wood/village",
      x,
      y: y - FOOT,
      size: 46,
    }),
  );
  // Sorted from top to bottom, so that what stands nearer covers what is behind it.
  const things = [
    ...landmarks,
    ...SIGHTS.map(([thing, x, y, size]): Standing => ({ thing, x, y, size })),
    ...nature(),
  ].sort((one, other) => one.y - other.y);
  // The material names become ids beside "light", "land", "shore", "soft" and "relief", so no
  // material may have one of those names.
  const colours = Object.entries(MATERIALS).map(
    ([name, { light, dark }]) =>
      `<linearGradient id="${name}" x2=".6" y2="1"><stop stop-color="${light}"/><stop offset="1" stop-color="${dark}"/></linearGradient>`,
  );
  // The set leaves one symbol for each kind of thing, however many stand on the map; otherwise ids
  // would repeat. The frame comes last, outside the group with round joins, so it covers whatever
  // reaches the edge and keeps sharp corners.
  return [
    `<svg xmlns="http://www.w3.org/2000/svg" width="${WIDTH}" height="${HEIGHT}" viewBox="0 0 ${WIDTH} ${HEIGHT}">${STYLE}<defs>`,
    ...colours,
    `<radialGradient id="light" cx=".3" cy=".15" r=".6"><stop stop-color="#fff" stop-opacity=".55"/><stop offset="1" stop-color="#fff" stop-opacity="0"/></radialGradient>`,
    `<clipPath id="land"><path d="${land}"/></clipPath>`,
    `<mask id="shore" maskUnits="userSpaceOnUse" ${whole}><path d="${land}" fill="#fff" stroke="#fff" stroke-width="16"/></mask>`,
    `<filter id="soft"><feGaussianBlur stdDeviation="3"/></filter>`,
    `<filter id="relief" filterUnits="userSpaceOnUse" ${whole}><feTurbulence type="fractalNoise" baseFrequency=".012" numOctaves="3" seed="9"/><feDiffuseLighting surfaceScale="12" lighting-color="#fff"><feDistantLight azimuth="225" elevation="55"/></feDiffuseLighting></filter>`,
    ...new Set(things.map(({ thing }) => symbol(thing))),
    `</defs><g stroke-linejoin="round" stroke-linecap="round">`,
    sea,
    `<path d="${rays}" stroke="${PARCHMENT}" stroke-width="1.2" opacity=".35"/>`,
    ground,
    strokes,
    `<g fill="none">${ways}</g>`,
    ...SEAS.map((name, index) => lettered(name, index, "sea")),
    ...things.map(stand),
    ...REGIONS.map((name, index) => lettered(name, index, "region")),
    compassRose(1680, 1385, 74),
    title,
    `</g>${frame}</svg>`,
  ].join("");
}
