import { html, type TemplateResult } from "lit-html";
import { numberFormat } from "#utils/MathUtil";
import "./rollingNumber.css";

/** A number whose digits roll into place when it appears, from 0 or from the number `before`. */
export function rollingNumber(
  value: number | string | null | undefined,
  before?: number | string | null,
): TemplateResult {
  const text = numberFormat(value);
  const old = numberFormat(before).padStart(text.length, "0").slice(-text.length);
  const characters = [...text].map((character, place) =>
    character === ","
      ? character
      : html`<span class="digit" style="--digit: ${character}; --place: ${place}; --before: ${old[place]}">${character}</span>`,
  );
  return html`<b class="rollingNumber" role="img" aria-label=${text}>${characters}</b>`;
}
