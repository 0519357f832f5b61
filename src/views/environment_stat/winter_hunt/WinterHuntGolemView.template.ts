import { html, type TemplateResult } from "lit-html";
import type { Golem } from "#models/locationStats/winter_hunt";
import part from "#scenes/winter_hunt_golem";
import worn from "#scenes/winter_hunt_golem_wear";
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
  const layers =
    state === "needsParts"
      ? [worn({ thing: "lump" })]
      : [
          ...(["torso", "legs", "arms", "head"] as const).map(name =>
            part({ part: name, piece: paperdoll[name] }),
          ),
          ...(has_scarf ? [worn({ thing: "scarf" })] : []),
          ...(has_hat ? [worn({ thing: "hat" })] : []),
        ];
  return html`<span class="golemFigure slot-${slot} ${state}">${layers.map(layer => drawing(layer))}</span>`;
}
