/*
 * Renders the area progress views of the test cases, one section for each place and in it one view
 * for each of its faces. The practice catalogue is given first, then the cases are filtered by the
 * address and drawn straight into the body.
 */
import "../src/ui/theme.css";
import { html, render } from "lit-html";
import { AreaProgressView } from "#views/AreaProgressView";
import { cases } from "../test/views/area_progress/cases";
import { givePracticeCatalogue, playerAt } from "../test/views/area_progress/playerAt";

/** The page with all that the camp can tell of a place; "?location=harbour" shows one place alone. */
givePracticeCatalogue();
const wanted = new URLSearchParams(location.search).get("location");
/**
 * A missing or empty name keeps all places; an unknown one leaves the page without sections.
 */
const places = Object.entries(cases).filter(([place]) => !wanted || place === wanted);

render(
  html`
    <style>
      html, body { height: auto; overflow: auto; }
      main { display: grid; grid-template-columns: repeat(auto-fill, 32rem); }
      section { display: grid; gap: 0.8rem; align-content: start; padding: 0.8rem; }
      h2 { color: #f3e3c0; }
    </style>
    <main>
      ${places.map(
        ([place, faces]) => html`<section id=${place}>
          <h2>${place}</h2>
          ${faces.map(face => new AreaProgressView({ model: playerAt(place, face) }).render().element)}
        </section>`,
      )}
    </main>
  `,
  document.body,
);
