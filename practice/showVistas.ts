/*
 * Draws places as tall pictures, with the query choosing which places, which states and which side
 * of the land. `sightsOf` turns a place into one or more sights, `picture` turns a sight into a
 * figure, and the loop gathers the figures for one render. Practice visits are made just for
 * places that are asked for by name without a given state.
 */
import "../src/ui/theme.css";
import { html, render } from "lit-html";
import { findScene } from "#drawings/findScene";
import { globals } from "#globals";
import { getScenery } from "#models/getScenery";
import { getLook } from "#models/locationStats";
import type { Look } from "#models/places/lookBy";
import { backdrop } from "#scenes/high/backdrop";
import { vista } from "#scenes/high/vista";
import { PLACES } from "#vars/places";
import { givePracticeCatalogue } from "../test/views/area_progress/playerAt";
import { places } from "./places";
import { visit } from "./visit";

/**
 * The page with all places as they stand beside a wide page. "?place=harbour,windmill" shows some of them, in
 * each of the states that their files in `places/` name; "&wayside" the land at the other side, "&camp" what
 * lies behind the camp's trap, and `&state={"ships":"pirates"}` a state of their scenes.
 */
givePracticeCatalogue();
globals.callbackurl = "/";
const query = new URLSearchParams(location.search);
const wanted = query.get("place")?.split(",");
/**
 * "part=20-30" shows the places at positions 20 to 29, counted from 0; "part=20" runs to the end.
 */
const [from, to] = query.get("part")?.split("-").map(Number) ?? [];
const state = query.get("state");

interface Sight {
  title: string;
  place: string;
  look: Look | undefined;
}

async function sightsOf(place: string): Promise<Sight[]> {
  const rules = places[place];
  // A state given in the query goes over the place's own `when` and takes the place of all named
  // states. It must be valid JSON, or the page stops here.
  if (!wanted || state || !rules)
    return [
      { title: place, place, look: { ...PLACES[place]?.when, ...JSON.parse(state ?? "{}") } },
    ];
  const sights: Sight[] = [];
  for (const [name, stats] of Object.entries({ "": {}, ...rules.states })) {
    const user = await visit(place, stats);
    sights.push({ title: `${place} ${name}`, place: getScenery(user), look: getLook(user) });
  }
  return sights;
}

const picture = async ({ title, place, look }: Sight) => {
  const scene = await findScene(place, look);
  if (query.has("camp"))
    return html`<figure>
      <img src=${backdrop(place, scene, look)} alt="">
      <figcaption>${title}</figcaption>
    </figure>`;
  const { picture, wayside, middle, width } = vista(place, scene, look);
  return html`<figure style="--middle: ${middle}; --unit: calc(22.5rem / ${width})">
    <div><img src=${query.has("wayside") ? wayside : picture} alt=""></div>
    <figcaption>${title}</figcaption>
  </figure>`;
};

const pictures = [];
for (const place of (wanted ?? Object.keys(PLACES)).slice(from, to))
  for (const sight of await sightsOf(place)) pictures.push(await picture(sight));

// An image is 350 units wide and is shifted to bring `--middle` to the centre of the frame. The
// clamp keeps its edges from coming inside: at width 150 a unit is 0.15rem, so middle 175 gives
// -15rem, while middle 20 would give 8.25rem and is held at 0.
render(
  html`
    <style>
      html, body { height: auto; overflow: auto; }
      html { font-size: 10px; }
      main { display: flex; flex-wrap: wrap; gap: 0.6rem; padding: 0.6rem; }
      figure { margin: 0; }
      figure div { position: relative; width: 22.5rem; height: 48rem; overflow: hidden; }
      figure > img { width: 22.5rem; }
      div > img {
        position: absolute;
        bottom: calc(-160 * var(--unit));
        left: clamp(22.5rem - 350 * var(--unit), 11.25rem - var(--middle) * var(--unit), 0px);
        width: calc(350 * var(--unit));
      }
      figcaption { color: #f3e3c0; font-size: 1.2rem; }
    </style>
    <main>${pictures}</main>
  `,
  document.body,
);
