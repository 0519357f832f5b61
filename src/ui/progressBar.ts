import { html, nothing, type TemplateResult } from "lit-html";
import { clamp } from "#utils/MathUtil";
import type { Content } from "#utils/markup";
import "./progressBar.css";

interface Bar {
  class_name?: string;
  /** On the bar, which is higher then. */
  text?: Content;
  /** Parts of the same length. */
  steps?: number;
  /** Lines across the bar, in the unit of `value`. */
  marks?: readonly number[];
}

/** Of more steps than that one would see the lines alone. */
const MOST_STEPS = 30;

/** How much of it there is: 3 of 10, or a share of 1. */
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
