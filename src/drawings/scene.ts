/**
 * What pictures of places are made of: somebody is in a place and does something. A scene is 350 × 220; its
 * frame cuts 10 off each side. Draw from the back to the front:
 *
 *   1. sky: `sky`, `glow`, `cloud`, `stars`. The horizon is at 134, where the sky is warmest.
 *   2. distance: `ridge`, then `air`, in which its foot grows pale. No ink.
 *   3. subject: one thing, a third to a half of the picture, made of `piece`, `tower`, `roof`. Its state shows here.
 *   4. ground: `ground` once more before the subject's foot; on it `cast`, `stand`, and a `mouse` in some pose.
 *   5. light: at night or indoors `light`, then what shines itself: `lit`, a moon, a fire.
 *   6. front: something dark that the frame cuts: `flat`, `silhouette`. The upper right is left to the gauge.
 *
 * A thing stands by its middle and its foot. The materials are those of thing.ts, the icons Game-icons.net's. A
 * scene is one file of scenes/, named after its place: read scenes/harbour.ts. Its states are those that `look`
 * tells in the file of the place's record. `free` is another one: a screen lays things of its own over the picture.
 */

import { type Costume, drawMouse, type Look, type Thing } from "#drawings/mouse";
import { getOutline } from "#drawings/outlines";
import { climbingMouse, sleepingMouse, walkingMouse } from "#drawings/poses";
import { drawThing, INK, MATERIALS, type MaterialName, picture } from "#drawings/thing";
import { clamp } from "#utils/MathUtil";

export { INK };

const WIDTH = 350;
const HEIGHT = 220;

type Point = readonly [x: number, y: number];
type Lists = Record<string, readonly (string | number | boolean)[]>;
type Loose<Value> = Value extends number ? number : Value;
type State<Of extends Lists> = { [Name in keyof Of]: Loose<Of[Name][number]> };

/** A drawing that the phone itself makes, for `drawing` of `#ui/art`. */
export interface Painting {
  address: string;
  width: number;
  height: number;
  /** The drawing keeps clear of the edges of its tile, instead of filling it. */
  isWhole: boolean;
}

/**
 * What "#scenes/…" gives: the picture of a state. A list of numbers gives examples: whatever whole number lies
 * between its least and its most is shown as it is. What else isn't in a list, or isn't told, is the first one.
 */
export interface Scene<Of extends Lists = Lists> {
  (state?: Partial<State<Of>>): Painting;
  states: Of;
  /** The picture's content, for whoever puts it into a frame of another shape. */
  draw(state?: Partial<State<Of>>): string;
}

/** The last pictures, because a view that is redrawn asks for the same ones. */
const recent = new Map<string, Painting>();
const NUM_RECENT = 40;

function keep(key: string, draw: () => Painting): Painting {
  const painting = recent.get(key) ?? draw();
  recent.delete(key);
  recent.set(key, painting);
  const [oldest = ""] = recent.keys();
  if (recent.size > NUM_RECENT) recent.delete(oldest);
  return painting;
}

let numScenes = 0;

/**
 * A scene with all that can differ in it. The picture of a state is drawn when it is asked for.
 * `size`: for a small thing that a screen lays over a scene. If it depends on the state, the thing is always
 * whole, whatever room it gets.
 */
export function states<const Of extends Lists>(
  lists: Of,
  draw: (state: State<Of>) => string,
  size: Size | ((state: State<Of>) => Size) = [WIDTH, HEIGHT],
): Scene<Of> {
  const id = numScenes++;
  const isWhole = typeof size === "function";
  const read = (told: Record<string, unknown> = {}): State<Of> =>
    Object.fromEntries(
      Object.entries(lists).map(([name, list]) => [name, choose(list, told[name])]),
    ) as State<Of>;
  const show = (told?: Record<string, unknown>): Painting => {
    const state = read(told);
    return keep(`${id} ${Object.entries(state)}`, () =>
      paint(draw(state), isWhole ? size(state) : size, isWhole),
    );
  };
  return Object.assign(show, { states: lists, draw: (told?: object) => draw(read({ ...told })) });
}

type Value = Lists[string][number];

function choose(list: readonly Value[], value: unknown): Value | undefined {
  if (list.includes(value as Value)) return value as Value;
  // A record may answer yes or no with a number.
  if (list.includes(true) && typeof value === "number") return value !== 0;
  const numbers = list.filter(each => typeof each === "number");
  if (!numbers.length || !Number.isFinite(value)) return list[0];
  return clamp(Math.round(Number(value)), Math.min(...numbers), Math.max(...numbers));
}

type Size = readonly [width: number, height: number];

/** A picture of its own, so that the names within it can't meet those of another one on the page. */
function paint(content: string, [width, height]: Size, isWhole: boolean): Painting {
  const svg = picture(content, `0 0 ${width} ${height}`);
  return {
    address: `data:image/svg+xml,${svg.split("#").join("%23")}`,
    width,
    height,
    isWhole,
  };
}

export const scene = (...planes: string[]): string => planes.join("");

const short = (value: number): string => String(Math.round(value * 10) / 10);

/** The same drawing has the same name, so it may stand twice in a picture. */
function nameOf(text: string): string {
  let hash = 7;
  for (let i = 0; i < text.length; i += 1) hash = (hash * 31 + text.charCodeAt(i)) >>> 0;
  return `s${hash.toString(36)}`;
}

/** Marks a plane and its colours, for a higher picture that adds its own sky and foreground. */
const mark = (plane: string, ...colours: (string | number)[]): string =>
  `<g data-${plane}="${colours.join(" ")}"/>`;

/** Where the landmark of a higher picture stands, if the hills behind this don't hide its foot. */
export const LANDMARK = mark("landmark");

/** Random numbers from 0 to 1, which are the same for the same seed. */
export function dice(seed: number): () => number {
  let state = seed * 7919 + 17;
  return () => {
    state = (state * 48271) % 2147483647;
    return state / 2147483647;
  };
}

// Shapes without ink.

export const flat = (d: string, fill: string, opacity = 1): string =>
  `<path d="${d}" fill="${fill}"${opacity < 1 ? ` opacity="${opacity}"` : ""}/>`;

export const line = (d: string, colour: string, width: number, opacity = 1): string =>
  `<path d="${d}" fill="none" stroke="${colour}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"${opacity < 1 ? ` opacity="${opacity}"` : ""}/>`;

/** Colours from the top of a shape to its foot. "#ffffff00" is clear. */
export function fade(d: string, colours: readonly string[]): string {
  const id = nameOf(colours.join());
  return `<linearGradient id="${id}" x2="0" y2="1">${stops(colours)}</linearGradient><path d="${d}" fill="url(#${id})"/>`;
}

const stops = (colours: readonly string[]): string =>
  colours
    .map(
      (colour, index) =>
        `<stop offset="${short(index / Math.max(1, colours.length - 1))}" stop-color="${colour}"/>`,
    )
    .join("");

export const move = (content: string, x: number, y: number, scale = 1, turn = 0): string =>
  `<g transform="translate(${short(x)} ${short(y)})${turn ? `rotate(${turn})` : ""}${scale === 1 ? "" : `scale(${scale.toFixed(3)})`}">${content}</g>`;

/** Mirrors the content at x: a mouse that looked to the right, then looks to the left. */
export const mirror = (content: string, x: number): string =>
  `<g transform="matrix(-1 0 0 1 ${2 * x} 0)">${content}</g>`;

/** Cuts the content at a shape. */
export function cut(content: string, d: string): string {
  const id = nameOf(`cut${d}`);
  return `<clipPath id="${id}"><path d="${d}"/></clipPath><g clip-path="url(#${id})">${content}</g>`;
}

export const box = (x: number, y: number, width: number, height: number): string =>
  `M${short(x)} ${short(y)}h${short(width)}v${short(height)}h${short(-width)}z`;

export const round = (x: number, y: number, width: number, height = width): string =>
  `M${short(x - width)} ${short(y)}a${short(width)} ${short(height)} 0 0 1 ${short(2 * width)} 0a${short(width)} ${short(height)} 0 0 1 ${short(-2 * width)} 0z`;

// 1 Sky

/** The sky, with its colours from above to the horizon. */
export const sky = (...colours: string[]): string =>
  fade(box(0, 0, WIDTH, 140), colours) +
  flat(box(0, 139, WIDTH, 81), colours.at(-1) ?? "") +
  mark("sky", ...colours);

export function glow(x: number, y: number, radius: number, colour: string, strength = 0.6): string {
  const id = nameOf(`glow${colour}${strength}`);
  return `<radialGradient id="${id}"><stop stop-color="${colour}" stop-opacity="${strength}"/><stop offset="1" stop-color="${colour}" stop-opacity="0"/></radialGradient>${flat(round(x, y, radius), `url(#${id})`)}`;
}

export const moon = (x: number, y: number, radius: number, colour = "#fff3c8"): string =>
  glow(x, y, radius * 2.6, colour, 0.45) + flat(round(x, y, radius), colour);

export function stars(seed: number, count = 34, foot = 110): string {
  const roll = dice(seed);
  const d = Array.from({ length: count }, () => {
    const radius = 0.4 + roll() * 0.6;
    return round(roll() * WIDTH, roll() ** 1.4 * foot, radius);
  });
  return flat(d.join(""), "#fff6dd", 0.85);
}

/** A cloud, by its left end and its foot. */
export const cloud = (x: number, y: number, width: number): string =>
  move(
    fade("M6 26a10 10 0 0 1 4-19a17 17 0 0 1 30-4a22 22 0 0 1 38 8a9 9 0 0 1 12 15q-40 3-84 0z", [
      "#ffffff",
      "#ffffff",
      "#c7e2f0",
    ]),
    x,
    y - (28 * width) / 100,
    width / 100,
  );

/** A sea of clouds, or of smoke, down to the foot of the picture. */
export function bank(
  seed: number,
  top: number,
  size: number,
  colour: string,
  shade: string,
): string {
  const roll = dice(seed);
  const puffs: string[] = [];
  for (let x = -size; x < WIDTH + size; x += size * (0.8 + roll() * 0.5))
    puffs.push(round(x, top + size * (0.7 + roll() * 0.6), size * (0.7 + roll() * 0.5)));
  // One shape, so that no edge shows where the puffs end.
  const sea = box(0, top + size, WIDTH, HEIGHT - top - size);
  return fade(`${puffs.join("")}${sea}`, [colour, shade]);
}

// 2 Distance

/** Land far away. With `shade` its sides are darker than its light ones. */
export function ridge(
  kind: "hills" | "peaks" | "mesas",
  seed: number,
  top: number,
  height: number,
  colour: string,
  shade?: string,
): string {
  const roll = dice(seed);
  const foot = top + height;
  let light = `M-20 ${HEIGHT}V${foot}`;
  let dark = "";
  for (let x = -20; x < WIDTH + 20; ) {
    const width = height * (1.1 + roll() * 1.2) * (kind === "hills" ? 2 : 1);
    const rise = height * (0.5 + roll() * 0.5);
    const [left, right] = [short(x), short(x + width)];
    const y0 = foot - rise;
    const y = short(y0);
    if (kind === "hills")
      light += `Q${short(x + width / 2)} ${short(foot - 2 * rise)} ${right} ${foot}`;
    else if (kind === "peaks") {
      const tip = short(x + width * (0.4 + roll() * 0.2));
      light += `L${tip} ${y}L${right} ${foot}`;
      dark += `M${tip} ${y}l${short(width * 0.04)} ${short(rise * 0.4)}l${short(-width * 0.08)} ${short(rise * 0.25)}l${short(width * 0.06)} ${short(rise * 0.35)}H${right}z`;
    } else {
      // A steep wall on a slope of its own rubble.
      const [from, to] = [x + width * 0.2, x + width * (0.62 + roll() * 0.2)];
      const waist = short(y0 + rise * 0.55);
      light += `H${left}L${short(from - width * 0.05)} ${waist}L${short(from)} ${y}H${short(to)}L${short(to + width * 0.05)} ${waist}L${short(to + width * 0.2)} ${foot}`;
      dark += `M${short(to - width * 0.16)} ${y}H${short(to)}L${short(to + width * 0.05)} ${waist}L${short(to + width * 0.2)} ${foot}h${short(-width * 0.3)}L${short(to - width * 0.13)} ${waist}z`;
    }
    x += width * (kind === "mesas" ? 1.1 + roll() * 0.8 : 0.86);
    if (kind !== "mesas") light += `L${short(x)} ${foot}`;
  }
  // The shaded sides grow as pale as the rest towards their foot, so that no edge is seen there.
  return (
    flat(`${light}H${WIDTH + 90}V${HEIGHT}z`, colour) +
    (shade ? fade(dark, [shade, shade, colour]) : "")
  );
}

/** Mist that is thicker towards the ground. */
export const air = (colour: string, top: number, strength: number): string =>
  `<g opacity="${strength}">${fade(box(0, top, WIDTH, 150 - top), [`${colour}00`, colour])}${flat(box(0, 149, WIDTH, 71), colour)}</g>`;

// 3 Subject

interface Piece {
  /** The width of the ink. */
  line?: number;
  /** A pattern on the piece: bricks, planks, stripes. */
  inside?: string;
}

/** Any shape of one material, in the style of the icons. */
export function piece(d: string, material: MaterialName, { line = 1.7, inside = "" }: Piece = {}) {
  const id = nameOf(d);
  return [
    `<path d="${d}" fill="${INK}" stroke="${INK}" stroke-width="${line * 2}" stroke-linejoin="round"/>`,
    `<clipPath id="${id}"><path d="${d}"/></clipPath><g clip-path="url(#${id})">`,
    `<path d="${d}" fill="url(#${material})"/>${inside}<path d="${d}" fill="url(#light)"/>`,
    `<path d="${d}" transform="translate(-1.8-1.8)" fill="none" stroke="${MATERIALS[material].shade}" stroke-opacity=".42" stroke-width="3.4"/></g>`,
  ].join("");
}

/** The joints of a wall, here and there. */
export function stones(x: number, y: number, width: number, height: number, seed = 3): string {
  const roll = dice(seed + width);
  let d = "";
  for (let row = y + 5; row < y + height - 3; row += 7)
    for (let at = x + roll() * 16; at < x + width; at += 16 + roll() * 22)
      d += `M${short(at)} ${short(row)}h${short(5 + roll() * 6)}${roll() > 0.5 ? "v4h4" : "v-4"}`;
  return line(d, "#2b1a10", 0.9, 0.3);
}

/** The gaps between boards: upright, or with a height of `step` lying on each other. */
export function planks(
  x: number,
  y: number,
  width: number,
  height: number,
  step = 7,
  isLying = false,
): string {
  let d = "";
  if (isLying)
    for (let at = y + step; at < y + height; at += step) d += `M${short(x)} ${short(at)}h${width}`;
  else
    for (let at = x + step; at < x + width; at += step) d += `M${short(at)} ${short(y)}v${height}`;
  return line(d, "#2b1a10", 0.9, 0.38);
}

/** A round tower up to the ledge on which its roof sits. */
export function tower(
  x: number,
  top: number,
  width: number,
  foot: number,
  material: MaterialName,
): string {
  const [left, half] = [x - width / 2, width / 2];
  return (
    piece(`M${left} ${top}h${width}l2 ${foot - top}H${left - 2}z`, material, {
      inside: stones(left, top + 8, width, foot - top - 8),
    }) + piece(`M${x - half - 4} ${top - 7}h${width + 8}v9h${-width - 8}z`, material)
  );
}

/** A pointed roof with wide eaves. */
export const roof = (
  x: number,
  top: number,
  width: number,
  foot: number,
  material: MaterialName,
): string => {
  const [half, height] = [width / 2, foot - top];
  return piece(
    `M${x} ${top}q${short(half * 0.3)} ${short(height * 0.6)} ${half} ${height}q${-half} ${short(height * 0.14)} ${-width} 0q${short(half * 0.7)} ${short(-height * 0.4)} ${half} ${-height}z`,
    material,
    {
      inside: line(
        `M${x - half} ${short(top + height * 0.78)}q${half} ${short(height * 0.14)} ${width} 0M${x - half} ${short(top + height * 0.52)}q${half} ${short(height * 0.1)} ${width} 0`,
        INK,
        0.9,
        0.25,
      ),
    },
  );
};

/** A wall, or a squat tower, with a notched top. */
export function battlement(
  x: number,
  top: number,
  width: number,
  foot: number,
  material: MaterialName,
): string {
  const count = Math.max(2, Math.round(width / 14));
  const step = width / (count * 2 - 1);
  const notches = Array.from(
    { length: count },
    (_, index) => `h${short(step)}${index < count - 1 ? `v5h${short(step)}v-5` : ""}`,
  );
  const left = x - width / 2;
  return piece(`M${short(left)} ${foot}V${top}${notches.join("")}V${foot}z`, material, {
    inside: stones(left, top + 6, width, foot - top - 6),
  });
}

/** A window with someone at home. Draw it after `light`. */
export const lit = (x: number, foot: number, size = 8): string =>
  glow(x, foot - size * 0.7, size * 2, "#ffb84a", 0.5) +
  `<path d="M${short(x - size / 2)} ${foot}v${short(-size * 0.8)}a${short(size / 2)} ${short(size / 2)} 0 0 1 ${size} 0v${short(size * 0.8)}z" fill="#ffe07a" stroke="${INK}" stroke-width="1.6" stroke-linejoin="round"/>`;

// 4 Ground

/** A soft crest through the points, and all that lies below it. */
export function ground(
  points: readonly Point[],
  colours: readonly string[],
  crest?: string,
): string {
  const [first, ...rest] = points as [Point, ...Point[]];
  let [x, y] = first;
  let d = `M${x} ${y}`;
  for (const [nextX, nextY] of rest) {
    const middle = short((x + nextX) / 2);
    d += `C${middle} ${y} ${middle} ${nextY} ${nextX} ${nextY}`;
    [x, y] = [nextX, nextY];
  }
  return (
    fade(`${d}V${HEIGHT + 4}H${first[0]}z`, colours) +
    (crest ? line(d, crest, 1.4, 0.8) : "") +
    mark("ground", ...colours)
  );
}

/** The floor of a room, from its far edge to us. */
export const floor = (top: number, colours: readonly string[]): string =>
  fade(box(0, top, WIDTH, HEIGHT - top), colours) + mark("ground", ...colours);

export const shadow = (x: number, foot: number, width: number): string =>
  `<ellipse cx="${short(x)}" cy="${short(foot)}" rx="${short(width / 2)}" ry="${short(Math.max(1.2, width / 16))}" fill="${INK}" opacity=".28"/>`;

/** The long shadow to the right of something high. */
export const cast = (x: number, foot: number, width: number, length: number): string =>
  flat(
    `M${short(x - width / 2)} ${foot}h${width}l${length} ${short(length * 0.22)}h${short(-width * 0.9)}z`,
    INK,
    0.2,
  );

/** An icon with its shadow, `size` high or wide, standing on the ground. */
export const stand = (
  icon: string,
  material: MaterialName,
  x: number,
  foot: number,
  size: number,
): string => shadow(x, foot, size * 0.8) + hang(icon, material, x, foot, size);

/** An icon without a shadow. */
export function hang(
  icon: string,
  material: MaterialName,
  x: number,
  foot: number,
  size: number,
): string {
  const [scale, left, top] = fitted(icon, x, foot, size);
  return move(drawThing(icon, material, Math.round(2.4 / scale)), left, top, scale);
}

/** An icon in one colour. */
export function silhouette(
  icon: string,
  colour: string,
  x: number,
  foot: number,
  size: number,
): string {
  const [scale, left, top] = fitted(icon, x, foot, size);
  const { path, holes } = getOutline(icon);
  return move(flat(path + holes, colour), left, top, scale);
}

function fitted(icon: string, x: number, foot: number, size: number) {
  const { left, top, right, bottom } = getOutline(icon).box;
  const scale = size / Math.max(right - left, bottom - top);
  return [scale, x - (scale * (left + right)) / 2, foot - scale * bottom] as const;
}

/** A far fir in one colour. */
export const fir = (colour: string, x: number, foot: number, size: number): string =>
  move(
    flat("M0-100L14-74H11L21-48H17L34 6H-34L-17-48H-21L-11-74H-14z", colour),
    x,
    foot,
    size / 100,
  );

/** Firs of a far wood: where each stands, and how high it is, as parts of the wood's width. */
const FIRS = [
  [-0.48, 0.72],
  [-0.28, 0.96],
  [-0.06, 0.76],
  [0.16, 1],
  [0.34, 0.68],
  [0.5, 0.84],
] as const;

/** A far wood in one colour. */
export const wood = (colour: string, x: number, foot: number, width: number): string =>
  FIRS.map(([from, height]) => fir(colour, x + from * width, foot, height * width)).join("");

/** A pipe, a rope, a branch, a beam. */
export const rod = (d: string, width: number, colour: string, bright: string): string =>
  line(d, INK, width + 3) +
  line(d, colour, width) +
  `<g transform="translate(${short(-width * 0.18)} ${short(-width * 0.18)})">${line(d, bright, Math.max(0.7, width * 0.3), 0.8)}</g>`;

export const thing = (drawing: string, material: MaterialName): Thing => ({ drawing, material });

const SQUARE = 512;

/** Somebody, and what is theirs, between two marks: a picture of the land alone leaves them out. */
export const somebody = (...drawn: string[]): string =>
  [mark("somebody"), ...drawn, mark("end")].join("");

export const withoutAnybody = (content: string): string =>
  content.replace(/<g data-somebody.*?<g data-end=""\/>/g, "");

const posed =
  (draw: (fur: MaterialName, costume?: Costume) => string) =>
  (fur: MaterialName, x: number, foot: number, size: number, costume: Costume = {}): string =>
    somebody(
      shadow(x, foot - size * 0.02, size * 0.66),
      move(draw(fur, costume), x - size / 2, foot - size, size / SQUARE),
    );

/** A mouse that sits and looks at us. Fur: "fur", "iron" or "bone". */
export const mouse = (
  fur: MaterialName,
  x: number,
  foot: number,
  size: number,
  costume: Costume = {},
  look?: Look,
): string => posed((of, worn) => drawMouse(of, worn, look))(fur, x, foot, size, costume);

/** A mouse that walks to the right. */
export const walking = posed(walkingMouse);
/** A mouse that sleeps curled up, its head to the left. */
export const sleeping = posed(sleepingMouse);

/** A mouse that climbs a rope, a ladder or a stalk, which runs up at x. */
export const climbing = (
  fur: MaterialName,
  x: number,
  foot: number,
  size: number,
  costume: Costume = {},
): string =>
  somebody(move(climbingMouse(fur, costume), x - size * 0.82, foot - size, size / SQUARE));

/** A paw round what it holds. `size`: that of its mouse. */
export const paw = (fur: MaterialName, x: number, y: number, size: number): string =>
  move(piece(round(0, 0, 28, 24), fur, { line: 10 }), x, y, size / SQUARE);

/** A head whose eyes are at y. Draw what hides the rest of the mouse afterwards. */
export const peep = (x: number, y: number, size: number, fur: MaterialName): string => {
  const ink = `stroke="${INK}" stroke-width="4" stroke-linejoin="round"`;
  return move(
    `<path d="${round(-36, -24, 22)}${round(36, -24, 22)}" fill="url(#${fur})" ${ink}/><path d="${round(-35, -22, 12)}${round(35, -22, 12)}" fill="#f6c3b4"/><path d="M0-34c28 0 44 16 46 38c1 20-20 34-46 34s-47-14-46-34c2-22 18-38 46-38z" fill="url(#${fur})" ${ink}/><path d="${round(0, 22, 22, 14)}" fill="#fff4e2" opacity=".8"/><path d="${round(-17, 0, 7, 9)}${round(17, 0, 7, 9)}" fill="${INK}"/><path d="${round(-19, -3, 2.6)}${round(15, -3, 2.6)}" fill="#fff"/><path d="${round(0, 14, 7, 5)}" fill="#d96a5c" stroke="${INK}" stroke-width="2"/>`,
    x,
    y,
    size / 120,
  );
};

/** Cuts off the part of a thing that is under water. */
export const sunk = (content: string, x: number, surface: number, width: number): string =>
  cut(content, box(-20, -40, WIDTH + 40, surface + 40)) +
  line(
    `M${short(x - width / 2)} ${surface}q${short(width / 4)} 2.4 ${short(width / 2)} 0t${short(width / 2)} 0M${short(x - width * 0.36)} ${surface + 4}h${short(width * 0.5)}`,
    "#ffffff",
    1.3,
    0.75,
  );

/** Smoke or steam: puffs by their middle and their size. */
export const steam = (points: readonly (readonly [x: number, y: number, size: number])[]): string =>
  fade(
    points
      .map(
        ([x, y, size]) =>
          round(x, y, size) +
          round(x - size * 0.8, y + size * 0.35, size * 0.6) +
          round(x + size * 0.75, y + size * 0.25, size * 0.7),
      )
      .join(""),
    ["#ffffff", "#f4ead9"],
  );

/** Light on water or ice. */
export function glints(
  seed: number,
  x: number,
  y: number,
  width: number,
  height: number,
  colour = "#ffffff",
  count = 14,
): string {
  const roll = dice(seed);
  const d = Array.from({ length: count }, () => {
    const down = roll();
    const length = 5 + down * 14;
    return `M${short(x + roll() * (width - length))} ${short(y + down * height)}h${short(length)}`;
  });
  return line(d.join(""), colour, 1.1, 0.6);
}

// 5 Light

/** Makes the picture cool and dark, except round one lamp. Draw what shines itself after it. */
export function light(
  x: number,
  y: number,
  radius: number,
  cool: string,
  strength: number,
  warm?: string,
): string {
  const id = nameOf(`light${x}${y}${radius}${cool}`);
  return [
    `<radialGradient id="${id}" gradientUnits="userSpaceOnUse" cx="${x}" cy="${y}" r="${radius}"><stop stop-color="${cool}" stop-opacity="0"/><stop offset=".25" stop-color="${cool}" stop-opacity="${short(strength * 0.25)}"/><stop offset="1" stop-color="${cool}" stop-opacity="${strength}"/></radialGradient>`,
    // A higher picture is as dark above and below.
    flat(box(0, -HEIGHT * 5, WIDTH, HEIGHT * 7), `url(#${id})`),
    warm ? glow(x, y, radius * 0.42, warm, 0.34) : "",
    mark("light", cool, strength),
  ].join("");
}
