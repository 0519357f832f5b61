/*
 * Builds a gallery of places in the browser, one section for each drawn state. The loop picks the
 * places and their states, has `draw` make a visit and open its view, and collects the results in
 * `columns`. One render at the end puts them all on the page, so nothing shows until the last draw
 * is done.
 */
import "../src/ui/theme.css";
import { html, render } from "lit-html";
import { globals } from "#globals";
import { PHONE, PICTURE } from "#ui/Columns";
import type { Content } from "#utils/markup";
import { LANDS } from "#vars/lands";
import { landOf } from "#vars/places";
import { HeadsUpDisplayView } from "#views/environment_stat/HeadsUpDisplayView";
import { openPlace } from "#views/environment_stat/openPlace";
import { givePracticeCatalogue } from "../test/views/area_progress/playerAt";
import { places } from "./places";
import { visit } from "./visit";
import type { LocationStats } from "./written";

/**
 * The page with what there is to do in each place, on a first visit and in each of the states that its file
 * in `places/` names; "?location=harbour" shows one place alone.
 */
givePracticeCatalogue();
globals.callbackurl = "/";
const asked = new URLSearchParams(location.search);
async function draw(place: string, stats: LocationStats): Promise<HTMLElement | undefined> {
  const user = await visit(place, stats);
  const view = await openPlace(user);
  // In a place without tasks the instructor has tips.
  return view instanceof HeadsUpDisplayView ? view.render().element : undefined;
}

const colours = (place: string): string => {
  const { skyHigh, skyLow, far, near, ground } = LANDS[landOf(place)];
  return `--sky-high: ${skyHigh}; --sky-low: ${skyLow}; --hill-far: ${far}; --hill-near: ${near}; --ground: ${ground}`;
};

const columns: Content[] = [];
for (const [place, rules] of Object.entries(places)) {
  // Without "location" the place is compared with itself and stays; an empty value matches no
  // name.
  if (place !== (asked.get("location") ?? place)) continue;
  // The unnamed first visit comes from empty stats, so places without rules or states still get
  // one section.
  for (const [name, stats] of Object.entries({ "": {}, ...rules?.states })) {
    const element = await draw(place, stats);
    if (element)
      columns.push(html`
        <section id=${`${place} ${name}`.trim()} style=${colours(place)}>
          <h2>${place} ${name}</h2> ${element}
        </section>`);
  }
}

// The width in the address sets both the columns and the zoom of the pictures; without it the two
// widths are equal and the zoom is 1.
render(
  html`
    <style>
      html, body { height: auto; overflow: auto; }
      main { display: grid; grid-template-columns: repeat(auto-fill, calc(1rem * var(--width) + 1.8rem)); }
      main > section { padding: 0.8rem; }
      main > section > h2 { color: #f3e3c0; font-size: 1.4rem; }
      .place > :is(${PICTURE}) { zoom: calc(var(--width) / ${PHONE}); }
    </style>
    <main style=${`--width: ${asked.get("width") ?? PHONE}`}>${columns}</main>
  `,
  document.body,
);
