/*
 * Loads the scenes by name and shows each as a captioned figure. Without a wanted scene, each gets
 * one figure drawn from an empty state; with one, its figures cover the combinations of its parts.
 * Loading runs side by side, yet `Promise.all` keeps the order of the names.
 */
import "../src/ui/theme.css";
import { html, render } from "lit-html";
import { findScene, sceneNames } from "#drawings/findScene";
import { drawing } from "#ui/art";
import { sceneFrame } from "#ui/scene";

/** The page with the pictures of all places; "?scene=harbour" shows one of them in all its states. */
const wanted = new URLSearchParams(location.search).get("scene");
const names = sceneNames.filter(name => !wanted || name === wanted);

type State = Record<string, string | number | boolean>;

const pictures = await Promise.all(
  names.map(async name => {
    const scene = await findScene(name);
    let states: State[] = [{}];
    // Each part multiplies the states so far: parts with 2 and 3 values turn the one empty state
    // into 2, then 6.
    if (wanted)
      for (const [part, values] of Object.entries(scene?.states ?? {}))
        states = states.flatMap(state => values.map(value => ({ ...state, [part]: value })));
    return states.map(
      state => html`<figure>
        ${sceneFrame(scene && drawing(scene(state)))}
        <figcaption>${
          wanted
            ? Object.entries(state)
                .map(part => part.join(": "))
                .join(", ")
            : name
        }</figcaption>
      </figure>`,
    );
  }),
);

render(
  html`
    <style>
      html, body { height: auto; overflow: auto; }
      main { display: grid; grid-template-columns: repeat(auto-fill, 30.4rem); gap: 0.8rem; padding: 0.8rem; }
      figure { margin: 0; }
      figcaption { padding: 0.3rem; color: #f3e3c0; font-size: 1.3rem; }
    </style>
    <main>${pictures}</main>
  `,
  document.body,
);
