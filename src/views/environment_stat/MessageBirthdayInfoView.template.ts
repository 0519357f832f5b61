/*
 * Renders the birthday title letter by letter, above a countdown and the hunting tips for a place.
 */
import { html, type TemplateResult } from "lit-html";
import type { EnvironmentRecord } from "#models/EnvironmentModel";
import { huntingTips } from "#templates/views/environment_help/VezazaTipsHelpView";
import "./MessageBirthdayInfoView.css";

const TITLE = "15th Birthday!";

/**
 * The single letters are hidden from screen readers, which get the whole title from the label
 * instead.
 */
export const birthdayInfo = (
  place: Partial<EnvironmentRecord> | undefined,
  countdown: HTMLElement,
): TemplateResult => html`
  <h2 class="letters" aria-label=${TITLE}>${[...TITLE].map(letter => html`<span aria-hidden="true">${letter}</span>`)}</h2>
  ${countdown} ${huntingTips(place)}`;
