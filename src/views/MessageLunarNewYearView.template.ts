import { html, type TemplateResult } from "lit-html";
import type { EnvironmentRecord } from "#models/EnvironmentModel";
import { picture } from "#ui/art";
import { popupTitle } from "#ui/popupTitle";
import { markup } from "#utils/markup";
import "./MessageLunarNewYearView.css";

/** The name of the place to go to. The cheese of the islands is found in the port. */
const placeName = (name = ""): string =>
  name === "Floating Islands" ? `${name} Launch Pad` : name;

export const stockpiles = (
  cheese: string | undefined,
  places: readonly Partial<EnvironmentRecord>[],
): TemplateResult => html`
  ${popupTitle("Lunar New Year Stockpile Locations")}
  <p>Hunt in these locations to gather ${markup(cheese)}.</p>
  <nav class="stockpiles">
    ${places.map(
      ({ environment_id, name, thumbnail }) => html`
        <a href="#/map/${environment_id}">${picture(thumbnail, name)} <span>${markup(placeName(name))}</span></a>`,
    )}
  </nav>`;
