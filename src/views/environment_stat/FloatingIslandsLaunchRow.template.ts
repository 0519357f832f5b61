import { html, type TemplateResult } from "lit-html";
import type { OwnedItem } from "#models/ownedItem";
import { stockTile } from "#templates/views/environment_stat/FloatingIslandsSigns";
import { itemInfo } from "#templates/views/environment_stat/HeadsUpDisplayView";
import { drawing } from "#ui/art";
import type { Content } from "#utils/markup";
import cycle from "~icons/game-icons/cycle?raw";
import "./FloatingIslandsLaunchRow.css";

interface LaunchRow {
  /** What a new board costs. */
  scrambler: OwnedItem;
  /** What the button for it says to a screen reader. */
  cycleLabel: string;
  canCycle: boolean;
  /** Behind that: the button that starts, and what it needs. */
  start: Content;
}

/** Below a board of islands: another board, or off to the chosen one. */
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

/** What the airship has on board. */
export const skyStores = (wind: OwnedItem, stores: readonly OwnedItem[]): TemplateResult => html`
  <section class="card skyStores crowded">
    ${stockTile(wind, { class_name: "windButton", data: { type: wind.type } })}
    ${stores.map(item => stockTile(item, itemInfo(item)))}
  </section>`;
