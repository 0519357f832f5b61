/*
 * Lays out one mouse as a popup: name, groups, picture, places, power types by strength, and two
 * buttons. The view prepares the values beforehand, so nothing is looked up here. The parts that
 * may be missing are left out with their headings.
 */
import { html, nothing, type TemplateResult } from "lit-html";
import type { EnvironmentRecord } from "#models/EnvironmentModel";
import type { PowerTypeRecord } from "#models/PowerTypeModel";
import { aquaButton } from "#ui/aqua_button";
import { picture } from "#ui/art";
import { placeLinks } from "#ui/placeLinks";
import { popupTitle } from "#ui/popupTitle";
import { markup } from "#utils/markup";
import "./MousePopupView.css";

interface Popup {
  name?: string;
  group: string | undefined;
  subgroup_name?: string;
  picture: string | undefined;
  /**
   * The level picks the line on which the power type is listed, so it has to be one of those in
   * EFFECTS.
   */
  effects: (Partial<PowerTypeRecord> & { level: number })[];
  places: Partial<EnvironmentRecord>[] | undefined;
  /** The address of the mouse's page. */
  href: string;
}

/**
 * Strongest first, as the lines appear. With effects of levels 3 and 1 the popup has two lines and
 * no "Effective" between them. A level that isn't named here isn't shown.
 */
const EFFECTS = [
  [3, "Very Effective"],
  [2, "Effective"],
  [1, "Least Effective"],
] as const;

export const mousePopup = (popup: Popup): TemplateResult => html`
  <header>
    ${popupTitle(markup(popup.name))}
    <p class="caption">${markup(popup.group)} ${popup.subgroup_name ? html`(${markup(popup.subgroup_name)})` : nothing}</p>
  </header>
  <div class="portrait">${picture(popup.picture, popup.name)}</div>
  ${popup.places ? html`<h3>Found in:</h3> ${placeLinks(popup.places)}` : nothing}
  <dl>
    ${EFFECTS.map(([level, text]) => {
      const powerTypes = popup.effects.filter(effect => effect.level === level);
      return powerTypes.length > 0
        ? html`<div><dt>${text}</dt> <dd>${powerTypes.map(icon)}</dd></div>`
        : nothing;
    })}
  </dl>
  <div class="buttons">
    ${aquaButton({ text: "More", class_name: "moreButton blue medium fluid", href: popup.href })}
    ${aquaButton({ text: "Ok", class_name: "okButton gold medium fluid" })}
  </div>`;

/**
 * The name stands beside no picture as text, so the label and the tooltip carry it.
 */
const icon = ({ name, icon }: Partial<PowerTypeRecord>): TemplateResult =>
  html`<span role="img" aria-label=${name ?? ""} title=${name ?? ""}>${picture(icon, name, "medal")}</span>`;
