import { fit, type Thing } from "#drawings/mouse";
import { drawOutline, INK, type MaterialName } from "#drawings/thing";

/** What stands in the valley of the title, through which a new player walks. */

export const at = (x: number, y: number, scale: number, content: string, opacity = 1): string =>
  `<g transform="translate(${x} ${y}) scale(${scale})" opacity="${opacity}">${content}</g>`;

export const shadow = (x: number, y: number, width: number): string =>
  `<ellipse cx="${x}" cy="${y}" rx="${width}" ry="${width / 9}" fill="${INK}" opacity=".25"/>`;

/** A thing with its foot at a place of the picture. */
export const stand = (
  drawing: string,
  material: MaterialName,
  x: number,
  foot: number,
  size: number,
) => {
  const thing: Thing = { drawing, material };
  const box = { left: x - size / 2, top: foot - size, right: x + size / 2, bottom: foot };
  return shadow(x, foot, size * 0.42) + fit(thing, box, 20);
};

const part = (name: string, path: string, material: MaterialName, line = 12): string =>
  drawOutline(name, { path, holes: "" }, material, line);

/** The mill. Its sails turn at (100, 86). */
export const mill = [
  part("tower", "M66 96h68l26 164H40z", "bone"),
  part("cap", "M58 100q6-52 42-58q36 6 42 58z", "cloth"),
  part("door", "M84 260v-36q16-22 32 0v36z", "wood", 8),
  part("window", "M90 138h20v26H90z", "night", 8),
  `<path d="M60 188l8 2M128 176l12-1M62 214l14 1M126 210l16-1M76 122l10 1" stroke="${INK}" stroke-width="4" stroke-linecap="round" opacity=".35"/>`,
].join("");

const blade = (turn: number): string =>
  `<g transform="rotate(${turn} 100 100)">${part("beam", "M97 4h6v96h-6z", "wood", 7)}${part("cloth-of-sail", "M104 8h24v62h-24z", "bone", 7)}<path d="M104 24h24M104 39h24M104 54h24M116 8v62" stroke="${INK}" stroke-width="2.5" opacity=".5"/></g>`;

/** The sails, in a square of 200 that turns round its middle. */
export const wheel =
  [45, 135, 225, 315].map(blade).join("") +
  part("hub", "M88 100a12 12 0 0 1 24 0a12 12 0 0 1-24 0z", "gold", 7);
