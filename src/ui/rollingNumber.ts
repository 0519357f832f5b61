import { html, type TemplateResult } from "lit-html";
import { numberFormat } from "#utils/MathUtil";
import "./rollingNumber.css";

/** The wheel's step that shows a digit. The first step is empty, for a place that the old number didn't have. */
const stepOf = (digit = " "): number => " 1234567890".indexOf(digit);

/** A number whose digits roll into place when it appears, out of nothing or from the number `before`. */
export function rollingNumber(
  value: number | string | null | undefined,
  before?: number | string | null,
): TemplateResult {
  const text = numberFormat(value);
  const from = before == null ? "" : numberFormat(before);
  // A longer one would lose its first digits, and begin with 0.
  const old = (from.length > text.length ? "" : from).padStart(text.length);
  const characters = [...text].map((character, place) =>
    character === ","
      ? html`<span class=${old[place] === "," ? "" : "newComma"}>,</span>`
      : html`<span class="digit" style="--step: ${stepOf(character)}; --place: ${place}; --before: ${stepOf(old[place])}">${character}</span>`,
  );
  return html`<b class="rollingNumber" role="img" aria-label=${text}>${characters}</b>`;
}
