import "./icons.ts";
import { INK } from "#drawings/kit";
import { getOutline } from "#drawings/outlines";

export interface Spot {
  x: number;
  y: number;
  size: number;
}

/** A game icon in one colour with ink round it, in the middle of a spot of a square of 100. */
export function sign(name: string, colour: string, { x, y, size }: Spot, line = 3): string {
  const { path, box } = getOutline(name);
  const scale = size / Math.max(box.right - box.left, box.bottom - box.top);
  const left = x - ((box.left + box.right) / 2) * scale;
  const top = y - ((box.top + box.bottom) / 2) * scale;
  return `<path transform="translate(${left.toFixed(1)} ${top.toFixed(1)}) scale(${scale.toFixed(3)})" fill="#${colour}" stroke="${INK}" stroke-width="${((2 * line) / scale).toFixed()}" paint-order="stroke" d="${path}"/>`;
}
