/*
 * Draws one card for each training trap in TRAPS. The name comes from the caller's nameOf, the
 * rest from the table, and the Select button carries the trap's type in its data, where the view's
 * tap handler reads it.
 */
import { html, nothing, type TemplateResult } from "lit-html";
import { aquaButton } from "#ui/aqua_button";
import { drawing } from "#ui/art";
import { markup } from "#utils/markup";
import spring from "~icons/iron/bouncing-spring";
import tub from "~icons/traps/hot_tub_weapon";
import "../../ui/diorama.css";
import "./IntroTrapChoiceView.css";

/**
 * Derived from TRAPS, whose as const keeps each type a literal; without it this would be plain
 * string.
 */
export type TrainingTrap = (typeof TRAPS)[number]["type"];

/**
 * Stands before TRAPS, which reads it while the module loads. The view compares the choice with it
 * to pick the instructor's answer.
 */
export const HUMANE = "hot_tub_weapon";

const TRAPS = [
  {
    type: "high_tension_spring_weapon",
    class_name: "lethalTrap",
    picture: spring,
    kind: "",
    description: "Razor sharp barbs adorn a crushing bar held under high tension.",
  },
  {
    type: HUMANE,
    class_name: "nonLethalTrap",
    picture: tub,
    kind: "NON-LETHAL",
    description:
      "Instead of harming a mouse, give it a place to relax before relocating it out of the Kingdom.",
  },
] as const;

export const trapChoice = (
  nameOf: (type: TrainingTrap) => string | undefined,
): TemplateResult => html`
  <h2>Rezuv's Training Traps</h2>
  ${TRAPS.map(
    ({ type, class_name, picture, kind, description }) => html`
      <section class="card ${class_name}">
        <div class="picture clearing panel">${drawing(picture)}</div>
        <h3>${markup(nameOf(type))}</h3>
        ${kind ? html`<span class="state good">${kind}</span>` : nothing}
        <p>${description}</p>
        ${aquaButton({ text: "Select", class_name: "selectButton green medium fluid", data: { type } })}
      </section>`,
  )}`;
