import { html, type TemplateResult } from "lit-html";
import "./PanoramaView.css";

const picture = (name: string): TemplateResult =>
  html`<img class=${name} src=${`images/views/intro_v2/${name}.svg`} alt="">`;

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
