/*
 * Draws the card for a region that is closed, with one button whose text and target both depend on
 * hasCamp, so the two must change together.
 */
import { html } from "lit-html";
import { aquaButton } from "#templates/snippets/aqua_button";
import { drawing } from "#ui/art";
import gate from "~icons/game-icons/closed-doors?raw";
import "./ClosedRegionView.css";

export const closedRegion = (hasCamp: boolean) => html`
  <div class="card">
    <div class="gate">${drawing(gate)}</div>
    <h2>This part of the kingdom isn't open yet.</h2>
    ${aquaButton({
      text: hasCamp ? "Back to Camp" : "Back",
      class_name: "gold medium centered",
      href: hasCamp ? "#/camp" : "#/intro",
    })}
  </div>`;
