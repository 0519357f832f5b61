/*
 * Builds a popup with a panel for each newly unlocked place, and the title of the box shown on
 * arrival. Each travel button carries the id of its place, which the view reads on a tap.
 */
import { html, type TemplateResult } from "lit-html";
import type { EnvironmentRecord } from "#models/EnvironmentModel";
import type { MouseRecord } from "#models/MouseModel";
import { aquaButton } from "#ui/aqua_button";
import { picture, pictureOf } from "#ui/art";
import { popupTitle } from "#ui/popupTitle";
import { markup, plainText } from "#utils/markup";
import "./HarbourTravelMessageView.css";

/**
 * The attributes of a place, with a text and the mice to picture. Attributes may be missing, so
 * the name falls back to an empty string.
 */
interface Way extends Partial<EnvironmentRecord> {
  text: string;
  mice: Partial<MouseRecord>[];
}

export const harbourTravel = (ways: readonly Way[]): TemplateResult => html`
  ${popupTitle("You've unlocked new areas to travel to!")}
  ${ways.map(
    ({ environment_id, name = "", mobile_header_large, text, mice }) => html`
      <section class="panel">
        <h3>${markup(name)}</h3>
        ${picture(mobile_header_large, name, "header")}
        <p>${text}</p>
        <div class="mice">${mice.map(mouse => pictureOf(mouse, "wood"))}</div>
        ${aquaButton({
          text: "Travel",
          class_name: "travelButton small fluid gold",
          data: { environment_id },
          aria_label: plainText(name),
        })}
      </section>`,
  )}`;

export const arrivalTitle = (name: string | undefined): TemplateResult =>
  html`You've arrived at the <br>${markup(name)}!`;
