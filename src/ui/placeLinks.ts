import { html, type TemplateResult } from "lit-html";
import type { EnvironmentRecord } from "#models/EnvironmentModel";
import { picture } from "#ui/art";
import { markup } from "#utils/markup";
import "./placeLinks.css";

type Place = Partial<Pick<EnvironmentRecord, "environment_id" | "name" | "thumbnail">>;

/** The number of places that fit side by side. More can be scrolled. */
const ROOM = 4;

/** A row of locations. A tap opens one on the map. */
export const placeLinks = (places: readonly Place[]): TemplateResult => html`
  <nav class="placeLinks ${places.length > ROOM ? "numerousLocations" : ""}" aria-label="Found in">
    ${places.map(
      ({ environment_id, name, thumbnail }) => html`
        <a href="#/map/${environment_id}">${picture(thumbnail, name)} <span>${markup(name)}</span></a>`,
    )}
  </nav>`;
