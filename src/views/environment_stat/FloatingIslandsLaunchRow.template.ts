import { html, type TemplateResult } from "lit-html";
import type { OwnedItem } from "#models/ownedItem";
import { stockTile } from "#templates/views/environment_stat/FloatingIslandsSigns";
import { drawing } from "#ui/art";
import { itemInfo } from "#ui/placePieces";
import type { Content } from "#utils/markup";
import cycle from "~icons/game-icons/cycle";
import "./FloatingIslandsLaunchRow.css";

interface LaunchRow {
  /** The item that pays for a new board. */
  scrambler: OwnedItem;
  /** The words of the button for a new board, for a screen reader. */
  cycleLabel: string;
  canCycle: boolean;
  /** The button that starts, with what it needs. */
  start: Content;
}

/** The buttons below a board of islands: one for another board, one to take off. */
export const launchRow = ({
  scrambler,
  cycleLabel,
  canCycle,
  start,
}: LaunchRow): TemplateResult => html`
  <div class="launchRow">
    <span class="cycler">
      ${stockTile(scrambler, itemInfo(scrambler))}
      <button type="button" class="aquaButton blue cycleButton ${canCycle ? "" : "disabled"}" aria-label=${cycleLabel}
        aria-disabled=${!canCycle}>${drawing(cycle)}</button>
    </span>
    ${start}
  </div>`;

/** The airship's supplies. */
export const skyStores = (wind: OwnedItem, stores: readonly OwnedItem[]): TemplateResult => html`
  <section class="card skyStores crowded">
    ${stockTile(wind, { class_name: "windButton", data: { type: wind.type } })}
    ${stores.map(item => stockTile(item, itemInfo(item)))}
  </section>`;
