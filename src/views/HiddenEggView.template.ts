import { html, type TemplateResult } from "lit-html";
import "./HiddenEggView.css";

export const hiddenEgg = (picture: string | null | undefined): TemplateResult => html`
  <button type="button" class="egg" aria-label="A hidden egg">
    ${picture ? html`<img src=${picture} alt="">` : ""}
  </button>`;
