import { html, type TemplateResult } from "lit-html";
import type { OwnedItem } from "#models/ownedItem";
import { stockCell, stockTile } from "#templates/views/environment_stat/FloatingIslandsSigns";
import { aquaButton } from "#ui/aqua_button";
import { drawing } from "#ui/art";
import { itemInfo } from "#ui/placePieces";
import type { Content } from "#utils/markup";
import { ITEMS } from "#views/environment_stat/FloatingIslandsUtil";
import cycle from "~icons/game-icons/cycle";
import "./FloatingIslandsLaunchRow.css";

type Owned = (type: string) => OwnedItem;

interface LaunchRow {
  owned: Owned;
  /** The words of the button for a new board, for a screen reader. */
  cycleLabel: string;
  canCycle: boolean;
  /** The button that starts, with what it needs. */
  start: Content;
}

/** The buttons below a board of islands: one for another board, one to take off. */
export const launchRow = ({ owned, cycleLabel, canCycle, start }: LaunchRow): TemplateResult => {
  const scrambler = owned(ITEMS.scrambler);
  return html`
    <div class="launchRow">
      <span class="cycler">
        ${stockTile(scrambler, itemInfo(scrambler))}
        ${aquaButton({
          text: drawing(cycle),
          class_name: `cycleButton blue ${canCycle ? "" : "disabled"}`,
          aria_label: cycleLabel,
        })}
      </span>
      ${start}
    </div>`;
};

/** The button to take off. A screen reader says the label in place of the text. */
export const readyButton = (look: string, label: string): TemplateResult =>
  aquaButton({ text: html`Ready!`, class_name: `readyButton ${look}`, aria_label: label });

/** The airship's supplies. */
export const skyStores = (owned: Owned, ...types: string[]): TemplateResult => html`
  <section class="card tileRow">
    ${stockCell(owned(ITEMS.wind), { class_name: "windButton", data: { type: ITEMS.wind } })}
    ${[ITEMS.ore, ITEMS.glass, ...types].map(owned).map(item => stockCell(item, itemInfo(item)))}
  </section>`;
