import { html, type TemplateResult } from "lit-html";
import valley from "#scenes/panorama";
import "./PanoramaView.css";

/** The layers are drawn when this module loads, so that the tap on "New Game" doesn't wait for them. */
for (const layer of valley.states.layer) new Image().src = valley({ layer }).address;

type Layer = (typeof valley.states.layer)[number];

const picture = (layer: Layer): TemplateResult =>
  html`<img class=${layer} src=${valley({ layer }).address} alt="">`;

/** Four layers, from the sky to the grass, and before the grass the board with the poster. */
export const panorama = (phases: string): TemplateResult => html`
  <div class="panningContent ${phases}">
    ${picture("layerOne")} ${picture("layerTwo")} ${picture("layerThree")}
    <section class="huntersWanted">
      <div class="poster">
        <h2>Hunters Wanted</h2>
        ${picture("wanted")}
        <a class="joinHuntButton finishButton" href="#/intro/login">Join the Hunt!</a>
      </div>
    </section>
    ${picture("layerFour")}
  </div>
  <button type="button" class="skipButton">Skip</button>`;
