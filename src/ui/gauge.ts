import { html, nothing, type TemplateResult } from "lit-html";
import type { Content } from "#utils/markup";
import "./gauge.css";

/** The needle's angles in degrees: 0 points up, 90 to the right. */
interface Gauge {
  from: number;
  to: number;
  /** Words at both ends of the scale. */
  ends?: readonly [from: Content, to: Content];
}

/** A scale with a needle and a value in words, in the upper right corner of a scene. */
export const gauge = (
  angle: number,
  words: Content,
  { from, to, ends }: Gauge,
): TemplateResult => html`
  <div class="gauge ${ends ? "withEnds" : ""}" style="--needle: ${angle}deg; --low: ${Math.min(from, to)}deg; --scale: ${Math.abs(to - from)}deg;
    --first: ${Math.min(from, angle)}deg; --part: ${Math.abs(angle - from)}deg">
    <i class="needle"></i> <b>${words}</b>
    ${ends ? html`<small>${ends[0]}</small><small>${ends[1]}</small>` : nothing}
  </div>`;
