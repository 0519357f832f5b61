import { html, type TemplateResult } from "lit-html";
import { globals } from "#globals";
import { picture } from "#ui/art";
import { markup } from "#utils/markup";
import "./RelicHunterView.css";

/** `hint`: the server's markup about where she was seen. */
export const relicHunter = (text: string, hint: string | undefined): TemplateResult => html`
  <section class="card relicHunter">
    ${picture(globals.objectFactory.getMouse("relic_hunter")?.get("image"), "", "wood")}
    <h2>Find the Relic Hunter!</h2>
    <p>${text}</p>
    <p class="hint"><b>The Relic Hunter has been spotted...</b><br>${markup(hint)}</p>
  </section>`;
