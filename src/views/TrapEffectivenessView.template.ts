/*
 * Lays out how the armed trap fares in the present location: a summary card, then one card per
 * difficulty with its mice. If there are no difficulties, a hint about the bait takes the place of
 * the cards. The class names set here are also what the view's tap handler looks for.
 */
import { html, type TemplateResult } from "lit-html";
import type { MouseModel } from "#models/MouseModel";
import type { PowerTypeRecord } from "#models/PowerTypeModel";
import { picture } from "#ui/art";
import { mouseTile } from "#ui/mouse";
import { markup } from "#utils/markup";
import "./TrapEffectivenessView.css";

interface TrapEffectiveness {
  location: string | undefined;
  powerType: Partial<PowerTypeRecord> | undefined;
  effectiveness: string;
  /**
   * The cards appear in this order. An empty list means that no mouse is attracted, and it brings
   * up the bait hint.
   */
  difficulties: Difficulty[];
}

export interface Difficulty {
  /** The difficulty's name, as the server writes it. */
  name: string;
  /**
   * Crosses out the mice and the power type of the card.
   */
  isImpossible: boolean;
  /**
   * A mouse that was caught before is shown in colour, the others in grey.
   */
  mice: { mouse: MouseModel | undefined; isCaught: boolean }[];
}

export const trapEffectiveness = (trap: TrapEffectiveness): TemplateResult => html`
  <section class="summary card acrossColumns">
    ${picture(trap.powerType?.icon, trap.powerType?.name, "medal")}
    <dl>
      <div><dt>Location:</dt> <dd>${markup(trap.location)}</dd></div>
      <div><dt>Power Type:</dt> <dd>${markup(trap.powerType?.name)}</dd></div>
      <div><dt>Trap Effectiveness:</dt> <dd>${trap.effectiveness}</dd></div>
    </dl>
  </section>
  ${
    trap.difficulties.length > 0
      ? trap.difficulties.map(difficulty => row(difficulty, trap.powerType))
      : html`
        <section class="wrongBait card">
          <h2>Check your bait!</h2>
          <p>The bait that you are currently using does not attract any of the mice in this area!</p>
        </section>`
  }`;

/**
 * The name in lower case becomes a class of the card: "Impossible" gives "impossible", which the
 * view's selector ".impossible .powerType" relies on. The power type is a button only where there
 * is something to explain and a type to name; elsewhere it is a plain span.
 */
const row = (
  { name, isImpossible, mice }: Difficulty,
  powerType: TrapEffectiveness["powerType"],
): TemplateResult => html`
  <section class="difficulty card ${name.toLowerCase()}">
    <header>
      <i class="flag"></i>
      <h2>${name}</h2>
      ${
        isImpossible && powerType
          ? html`<button type="button" class="powerType crossed" aria-label="Why?">${picture(powerType.icon, powerType.name, "medal")}</button>`
          : html`<span class="powerType">${picture(powerType?.icon, powerType?.name, "medal")}</span>`
      }
    </header>
    <div class="mice">
      ${mice.map(({ mouse, isCaught }) =>
        mouseTile(mouse, {
          look: isCaught ? "colour" : "grey",
          class_name: isImpossible ? "crossed" : "",
        }),
      )}
    </div>
  </section>`;
