import { type Box, getOutline } from "#drawings/outlines";
import { drawOutline, drawThing, INK, type MaterialName } from "#drawings/thing";

export interface Thing {
  drawing: string;
  material: MaterialName;
}

/** The look of a mouse's eyes: through spectacles, from under the brows, upwards, or closed. */
export type Look = "learned" | "fierce" | "up" | "asleep";

/** What a mouse wears and carries. */
export interface Costume {
  hat?: Thing;
  /** A mask over the eyes, which look through. */
  mask?: Thing;
  /** A beard below the face. */
  beard?: Thing;
  /** A thing in one paw. */
  held?: Thing;
  /** A thing before the belly, in both paws. */
  hugged?: Thing;
  /** Something large behind the mouse: a cloak, a flame, a tree. */
  behind?: Thing;
}

const PLACES: Record<keyof Costume, Box> = {
  behind: { left: -20, top: -10, right: 532, bottom: 486 },
  mask: { left: 146, top: 130, right: 366, bottom: 246 },
  beard: { left: 186, top: 262, right: 326, bottom: 390 },
  hat: { left: 126, top: -86, right: 386, bottom: 146 },
  held: { left: -24, top: 196, right: 206, bottom: 488 },
  hugged: { left: 150, top: 300, right: 362, bottom: 476 },
};

export const round = (x: number, y: number, width: number, height = width): string =>
  `M${x - width} ${y}a${width} ${height} 0 0 1 ${2 * width} 0a${width} ${height} 0 0 1 ${-2 * width} 0z`;

const BODY = "M256 250c74 0 112 74 118 146c6 62-38 92-118 92s-124-30-118-92c6-72 44-146 118-146z";
const HEAD = "M256 82c82 0 128 52 132 116c3 62-62 108-132 108s-135-46-132-108c4-64 50-116 132-116z";

export const line = (path: string, colour: string, width: number, more = ""): string =>
  `<path d="${path}" fill="none" stroke="${colour}" stroke-width="${width}" stroke-linecap="round" ${more}/>`;
export const flat = (path: string, colour: string, opacity = 1): string =>
  `<path d="${path}" fill="${colour}" opacity="${opacity}"/>`;

const TAIL_PATH = "M330 452c70 26 140-8 126-66c-10-40 6-62 34-54";
const TAIL =
  line(TAIL_PATH, INK, 44) +
  line(TAIL_PATH, "#d98d80", 24) +
  line(TAIL_PATH, "#fcd9cb", 9, 'transform="translate(-4-4)"');
const BELLY = flat(round(256, 396, 72, 92), "#fff4e2", 0.55);
const EARS =
  flat(round(150, 128, 52) + round(362, 128, 52), "#e9a598") +
  flat(round(156, 136, 42) + round(356, 136, 42), "#f6c3b4");
const MUZZLE = flat(round(256, 254, 66, 46), "#fff4e2", 0.75);
const EYES =
  flat(round(204, 198, 19, 25) + round(308, 198, 19, 25), INK) +
  flat(round(198, 189, 7) + round(302, 189, 7), "#fff");
const CLOSED_EYES = line("M180 202q24 20 48 0M284 202q24 20 48 0", INK, 11);
const MOUTH = [
  line("M256 244v18q-18 24-36 6M256 262q18 24 36 6", INK, 8),
  `<path d="M244 270h24v18q-12 6-24 0z" fill="#fff" stroke="${INK}" stroke-width="6" stroke-linejoin="round"/>`,
  line("M176 240l-76-14M176 256l-74 8M336 240l76-14M336 256l74 8", INK, 5, 'opacity=".7"'),
].join("");

const SPECTACLES = `${round(204, 200, 37)}${round(308, 200, 37)}M241 196q15-10 30 0M167 192l-34-12M345 192l34-12`;
const LOOKS: Partial<Record<Look, string>> = {
  learned:
    flat(round(204, 200, 37) + round(308, 200, 37), "#fff", 0.3) +
    line(SPECTACLES, INK, 17) +
    line(SPECTACLES, "#f0bd4a", 8),
  fierce: line("M166 154l62 24M346 154l-62 24", INK, 15),
};

/** A part of a mouse. Its names are its own, because one picture may hold mice in several poses. */
export const part = (name: string, path: string, material: MaterialName): string =>
  drawOutline(name, { path, holes: "" }, material);

/** A mouse that sits and looks at the viewer, in a square of 512. */
export function drawMouse(fur: MaterialName, costume: Costume = {}, look?: Look): string {
  const worn = (place: keyof Costume): string => wear(costume, place);
  const drawn = [
    worn("behind"),
    TAIL,
    part("body", BODY, fur),
    BELLY,
    part("left-foot", round(190, 484, 50, 22), "skin"),
    part("right-foot", round(322, 484, 50, 22), "skin"),
    drawHead(fur, costume, look),
    worn("held"),
    worn("hugged"),
    part("left-paw", round(costume.held ? 158 : 190, 368, 26, 22), fur),
    part("right-paw", round(322, 368, 26, 22), fur),
  ].join("");
  // A mouse with a hat is smaller, to leave room for it.
  return costume.hat ? `<g transform="translate(31 60) scale(.88)">${drawn}</g>` : drawn;
}

/** A mouse's head from the front, with its costume. Its middle is at (256, 200). */
export function drawHead(fur: MaterialName, costume: Costume = {}, look?: Look): string {
  const ears =
    part("left-ear", round(146, 122, 80), fur) + part("right-ear", round(366, 122, 80), fur) + EARS;
  const face = [
    MUZZLE,
    wear(costume, "mask"),
    look === "asleep" ? CLOSED_EYES : EYES,
    look && LOOKS[look],
    MOUTH,
    part("nose", round(256, 232, 22, 16), "cloth"),
    wear(costume, "beard"),
  ].join("");
  const isUp = look === "up";
  return [
    isUp ? `<g transform="translate(0 34)">${ears}</g>` : ears,
    part("head", HEAD, fur),
    isUp ? `<g transform="translate(0-38)">${face}</g>` : face,
    wear(costume, "hat"),
  ].join("");
}

const wear = (costume: Costume, place: keyof Costume): string => {
  const thing = costume[place];
  return thing ? fit(thing, PLACES[place]) : "";
};

/** Draws a thing as large as the box allows, standing on its ground. Small things have finer lines. */
export function fit({ drawing, material }: Thing, place: Box, line?: number): string {
  const { left, top, right, bottom } = getOutline(drawing).box;
  const scale = Math.min(
    (place.right - place.left) / (right - left),
    (place.bottom - place.top) / (bottom - top),
  );
  const x = (place.left + place.right) / 2 - (scale * (left + right)) / 2;
  const y = place.bottom - scale * bottom;
  return `<g transform="translate(${x.toFixed()} ${y.toFixed()}) scale(${scale.toFixed(2)})">${drawThing(drawing, material, line ?? 18 / Math.sqrt(scale))}</g>`;
}
