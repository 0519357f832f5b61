import { html } from "lit-html";
import { aquaButton } from "#templates/snippets/aqua_button";
import { drawing } from "#ui/art";
import gate from "~icons/wood/closed-doors?raw";
import "./ClosedRegionView.css";

/** On a page or in a box: what is to come here is not there yet. */
export const closedGate = html`
  <div class="closedGate">
    ${drawing(gate)}
    <h2>This part of the kingdom isn't open yet.</h2>
  </div>`;

export const closedRegion = (hasCamp: boolean) => html`
  <div class="card">
    ${closedGate}
    ${aquaButton({
      text: hasCamp ? "Back to Camp" : "Back",
      class_name: "gold medium centered",
      href: hasCamp ? "#/camp" : "#/intro",
    })}
  </div>`;
