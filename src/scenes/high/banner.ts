import { box, cut, mirror, type Scene } from "#drawings/scene";
import { paint, type State, WIDTH } from "./frame";

/**
 * A place as a wide banner, whose landmark stands between the place's name and the horn. At both ends the land goes
 * on as in a mirror.
 */
export function banner(scene: Scene, state?: State): string {
  const ends = [0.5, WIDTH - 0.5].map(edge => mirror(`<use href="#place"/>`, edge));
  const place = cut(scene.draw(state), box(0, 0, WIDTH, 220));
  return paint([-45, 28, 500, 119], [`<g id="place">${place}</g>`, ...ends]);
}
