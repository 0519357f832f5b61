import { box, cut, mirror, type Scene } from "#drawings/scene";
import type { Look } from "#models/places/lookBy";
import { paint, WIDTH } from "./frame";

/**
 * A place with more land beside it, for a wide banner: at the left it goes on as in a mirror, and at the right, behind
 * the horn, only in its colours.
 */
export const widened = (place: string): string =>
  [
    `<filter id="blur"><feGaussianBlur stdDeviation="0 6"/></filter>`,
    `<svg filter="url(#blur)" x="${WIDTH - 1}" width="170" height="220" viewBox="${WIDTH - 2} 0 1 220" preserveAspectRatio="none"><use href="#place"/></svg>`,
    `<g id="place">${place}</g>`,
    mirror(`<use href="#place"/>`, 0.5),
  ].join("");

/** An island without a ship as a banner: it stands between the place's name and the horn. */
export const banner = (scene: Scene, state?: Look): string =>
  paint([20, 28, 500, 119], [widened(cut(scene.draw(state), box(0, 0, WIDTH, 220)))]);
