/*
 * Draws the popup's title and a button for each given area; the area's type goes into `data-type`,
 * from which a tap handler learns the destination.
 */
import { html, nothing, type TemplateResult } from "lit-html";
import type { EnvironmentRecord } from "#models/EnvironmentModel";
import { picture } from "#ui/art";
import { popupTitle } from "#ui/popupTitle";
import { markup } from "#utils/markup";
import "./WinterHuntTravelView.css";

interface Area extends Partial<EnvironmentRecord> {
  text: string;
  isHere: boolean;
}

/**
 * `isHere || nothing` drops `aria-disabled` from the other places, where a plain `false` would be
 * written out as text.
 */
export const winterTravel = (areas: readonly Area[]): TemplateResult => html`
  ${popupTitle("Explore the Great Winter Taiga")}
  ${areas.map(
    ({ type, name, mobile_header_large, text, isHere }) => html`
      <button type="button" class="panel areaButton" data-type=${type} aria-disabled=${isHere || nothing}>
        ${picture(mobile_header_large, name, "header")}
        <b>${markup(name)}</b>
        <span class="caption">${isHere ? "You are here" : text}</span>
      </button>`,
  )}`;
