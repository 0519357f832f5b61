/*
 * Turns a value into formatted text and wraps its characters, except commas, in spans that the
 * stylesheet can animate.
 */
import { html, type TemplateResult } from "lit-html";
import { numberFormat } from "#utils/MathUtil";
import "./rolling_number.css";

/** A number whose digits roll into place when it appears. */
export function rollingNumber(value: number | string | null | undefined): TemplateResult {
  const text = numberFormat(value);
  // Commas count as places too: "1,234" gives its digits the places 0, 2, 3 and 4.
  const characters = [...text].map((character, place) =>
    character === ","
      ? character
      : html`<span class="digit" style="--digit: ${character}; --place: ${place}">${character}</span>`,
  );
  return html`<b class="rollingNumber" role="img" aria-label=${text}>${characters}</b>`;
}
