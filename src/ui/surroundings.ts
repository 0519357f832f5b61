import { html, nothing, render } from "lit-html";
import { keyed } from "lit-html/directives/keyed.js";
import { findScene } from "#drawings/findScene";
import { vista } from "#scenes/high/vista";
import { quietMoment } from "#utils/quietMoment";
import "./surroundings.css";

/** The place that was asked for last. */
let wanted: string | undefined;

/** Shows the place round the page. Without a place there is nothing. */
export async function showSurroundings(place?: string): Promise<void> {
  wanted = place;
  const sides = document.querySelector<HTMLElement>(".surroundings");
  if (!sides) return;
  if (place === undefined) {
    render(nothing, sides);
    return;
  }
  // The rest of the page comes first.
  await quietMoment();
  const scene = await findScene(place);
  if (wanted !== place) return;
  const { picture, wayside, middle, width } = vista(place, scene);
  const style = `--middle: ${middle}; --width: ${width}`;
  render(
    keyed(
      picture,
      html`
        <div style=${style}><img src=${picture} alt=""><i class="ropes"></i></div>
        <div class="wayside" style=${style}><img src=${wayside} alt=""></div>`,
    ),
    sides,
  );
}
