import { html, nothing, type TemplateResult } from "lit-html";
import { clamp } from "#utils/MathUtil";
import type { Content } from "#utils/markup";
import "./progressBar.css";

interface Bar {
  class_name?: string;
  /** Words on the bar, which is higher then. */
  text?: Content;
  /** The number of equal parts into which the bar is divided. */
  steps?: number;
  /** Lines across the bar, in the unit of `value`. */
  marks?: readonly number[];
}

/** A bar with more steps than this would be nothing but lines. */
const MOST_STEPS = 30;

/** A bar that is filled in part: 3 of 10, or a share of 1. */
export function progressBar(
  value: number,
  top = 1,
  { class_name = "", text, steps = 1, marks = [] }: Bar = {},
): TemplateResult {
  const part = (number: number): number => (top > 0 ? clamp(number / top || 0, 0, 1) : 0);
  const ends = Array.from(
    { length: steps > MOST_STEPS ? 0 : steps - 1 },
    (_, index) => (top * (index + 1)) / steps,
  );
  return html`
    <span class="bar ${class_name} ${text ? "withText" : ""}" style="--part: ${part(value)}">
      ${[...ends, ...marks].map(mark => html`<i style="--at: ${part(mark)}"></i>`)}
      ${text ? html`<b>${text}</b>` : nothing}
    </span>`;
}
