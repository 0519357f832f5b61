/*
 * Draws a search field and, under it, a button for each location, which carries the location's id.
 * The rows arrive already filtered, so an empty array means that nothing was found, and a message
 * says so.
 */
import { html, nothing, type TemplateResult } from "lit-html";
import { picture } from "#ui/art";
import { searchField } from "#ui/searchBar";
import { markup } from "#utils/markup";
import "./MapLocationListView.css";

export interface LocationRow {
  /**
   * The view gets it back from the button's `data-environment_id`, as a string.
   */
  id: number | undefined;
  /** The icon of the title that the location requires. */
  icon: string | undefined;
  name: string | undefined;
  isCurrent: boolean;
}

export const locationList = (rows: LocationRow[]): TemplateResult => html`
  <div class="listBackground"></div>
  <div class="listPanel">
    <div class="searchBar">${searchField()}</div>
    <div class="locationRows">
      ${rows.map(
        ({ id, icon, name, isCurrent }) => html`
          <button type="button" class="locationRow ${isCurrent ? "active" : ""}" data-environment_id=${id}>
            ${picture(icon, name)}
            <span>${markup(name)} ${isCurrent ? html`<small>You are here</small>` : nothing}</span>
          </button>`,
      )}
      ${rows.length === 0 ? html`<p>No location has this name.</p>` : nothing}
    </div>
  </div>`;
