import "../src/ui/theme.css";
import { html, render } from "lit-html";
import { findScene } from "#drawings/findScene";
import { backdrop } from "#scenes/high/backdrop";
import { vista } from "#scenes/high/vista";
import { PLACES } from "#vars/places";

/**
 * The page with all places as they stand beside a wide page; "?place=harbour,windmill" shows some of them,
 * "&wayside" the land at the other side, "&camp" what lies behind the camp's trap, and
 * `&state={"ships":"pirates"}` a state of their scenes.
 */
const query = new URLSearchParams(location.search);
const wanted = query.get("place")?.split(",");
const [from, to] = query.get("part")?.split("-").map(Number) ?? [];
const names = Object.keys(PLACES)
  .filter(name => !wanted || wanted.includes(name))
  .slice(from, to);

const state = JSON.parse(query.get("state") ?? "{}");

const pictures = await Promise.all(
  names.map(async name => {
    const scene = await findScene(name);
    if (query.has("camp"))
      return html`<figure>
        <img src=${backdrop(name, scene, state)} alt="">
        <figcaption>${name}</figcaption>
      </figure>`;
    const { picture, wayside, middle, width } = vista(name, scene, state);
    const shown = query.has("wayside") ? wayside : picture;
    return html`<figure style="--middle: ${middle}; --unit: calc(22.5rem / ${width})">
      <div><img src=${shown} alt=""></div>
      <figcaption>${name}</figcaption>
    </figure>`;
  }),
);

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
