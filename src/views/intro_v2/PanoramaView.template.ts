import { html, type TemplateResult } from "lit-html";
import "./PanoramaView.css";

const addressOf = (name: string): string => `images/views/intro_v2/${name}.svg`;

/** The pictures load with this module, so that the walk never waits for the next one. */
for (const name of ["layerOne", "layerTwo", "layerThree", "layerFour", "wanted"])
  new Image().src = addressOf(name);

const picture = (name: string): TemplateResult =>
  html`<img class=${name} src=${addressOf(name)} alt="">`;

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
  <button type="button" class="fauxButton skipButton">Skip</button>`;
