import { html, nothing, render } from "lit-html";
import { keyed } from "lit-html/directives/keyed.js";
import { findScene } from "#drawings/findScene";
import type { Look } from "#models/places/lookBy";
import { vista } from "#scenes/high/vista";
import "./surroundings.css";

/** What was asked for last. */
let wanted = "";

/** Waits until a picture can be shown at once, so that nothing flickers when one takes another's place. */
async function prepare(address: string): Promise<void> {
  const image = new Image();
  image.src = address;
  await image.decode().catch(() => {});
}

/** Shows the place round the page, as it looks now. Without a place there is nothing. */
export async function showSurroundings(place?: string, look?: Look): Promise<void> {
  const key = JSON.stringify([place, look]);
  const sides = document.querySelector<HTMLElement>(".surroundings");
  if (key === wanted || !sides) return;
  wanted = key;
  if (place === undefined) {
    render(nothing, sides);
    return;
  }
  const scene = await findScene(place, look).catch(() => undefined);
  if (wanted !== key) return;
  if (!scene) {
    // The next reply tries again.
    wanted = "";
    return;
  }
  const { picture, wayside, below, middle, width, above } = vista(place, scene, look);
  await Promise.all([picture, wayside, below].map(prepare));
  if (wanted !== key) return;
  const style = `--middle: ${middle}; --width: ${width}; --above: ${above}`;
  render(
    keyed(
      place,
      html`
        <div style=${style}><img src=${picture} alt=""><i class="ropes"></i></div>
        <div class="wayside" style=${style}><img src=${wayside} alt=""></div>
        <div class="ground"><img src=${below} alt=""></div>`,
    ),
    sides,
  );
}
