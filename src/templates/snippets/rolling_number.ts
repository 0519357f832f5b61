import { html, type TemplateResult } from "lit-html";
import { numberFormat } from "#utils/MathUtil";
import "./rolling_number.css";

/** A number whose digits roll into place when it appears. */
export const rollingNumber = (value: number | string | null | undefined): TemplateResult => html`
  <b class="rollingNumber" role="img" aria-label=${numberFormat(value)}>${[
    ...numberFormat(value),
  ].map((character, place) =>
    character === ","
      ? character
      : html`<span class="digit" style="--digit: ${character}; --place: ${place}">${character}</span>`,
  )}</b>`;
