import { html, type TemplateResult } from "lit-html";
import { type Data, setData } from "#ui/setData";
import "./star.css";

/**
 * A star that marks somebody or something as a favourite. The view handles taps on ".favouriteStar". `name`
 * says to a screen reader who or what it is.
 */
export const favouriteStar = (isOn: boolean, name: string, data: Data = {}): TemplateResult => html`
  <button type="button" class="favouriteStar" aria-pressed=${isOn} aria-label="Favourite: ${name}" ${setData(data)}>
    <svg viewBox="0 0 24 24" aria-hidden="true"><path d="m12 2 3 6.6 7.2.8-5.4 4.9 1.5 7.1-6.3-3.6-6.3 3.6 1.5-7.1-5.4-4.9 7.2-.8z"/></svg>
  </button>`;
