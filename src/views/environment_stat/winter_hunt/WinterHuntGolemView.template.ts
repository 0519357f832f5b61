import { html, type TemplateResult } from "lit-html";
import type { Golem } from "#models/locationStats/winter_hunt";
import golem from "#scenes/winter_hunt_golem";
import snow from "#scenes/winter_hunt_snow";
import { drawing } from "#ui/art";
import "./WinterHuntGolemView.css";

type Figure = Pick<Golem, "slot" | "state" | "paperdoll" | "has_hat" | "has_scarf">;

/** A golem with its parts, or the snow of which it will be made. */
export function golemFigure({
  slot,
  state,
  paperdoll,
  has_hat,
  has_scarf,
}: Figure): TemplateResult {
  const figure =
    state === "needsParts" ? snow() : golem({ ...paperdoll, hat: has_hat, scarf: has_scarf });
  return html`<span class="golemFigure slot-${slot} ${state}">${drawing(figure)}</span>`;
}
