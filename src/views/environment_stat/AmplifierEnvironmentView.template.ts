import { html, type TemplateResult } from "lit-html";
import type { Amplifier } from "#models/locationStats/amplifier";
import "./AmplifierEnvironmentView.css";

/** Percent between two labels. */
const STEP = 25;

/** A glass tube that stands in the scene. It glows when it is full; `state` tells when it is nearly empty. */
export function amplifierGauge(
  { amplifier, max_amplifier }: Amplifier,
  state: "low" | "empty" | "" = "",
): TemplateResult {
  const part = (value: number) => Math.min(1, value / max_amplifier || 0);
  const labels = Array.from(
    { length: Math.floor(max_amplifier / STEP) + 1 },
    (_, index) => max_amplifier - index * STEP,
  );
  return html`
    <div class="amplifier ${amplifier >= max_amplifier ? "charged" : state}" style="--part: ${part(amplifier)}">
      <b class="charge">${amplifier}%</b>
      <div class="amplifierBar"><i></i></div>
      <div class="amplifierLabels" aria-hidden="true">
        ${labels.map(label => html`<span style="--at: ${part(label)}">${label}%</span>`)}
      </div>
    </div>`;
}
