/*
 * Lays out the result of a flight: the island, the airship, the enemy, the gains and a few
 * figures. A vault island is put in a plain frame, other islands under the lens of the airship's
 * oculus. The figures come straight from the log, while the gains and the enemy's record arrive
 * already looked up by the view.
 */
import { html, type TemplateResult } from "lit-html";
import type {
  FloatingIslandsAirship,
  FloatingIslandsFlightLog,
} from "#models/locationStats/floating_islands";
import type { MouseRecord } from "#models/MouseModel";
import { dirigible } from "#templates/views/environment_stat/FloatingIslandsDirigibleView";
import { islandPicture } from "#templates/views/environment_stat/FloatingIslandsIslandLayersView";
import { modPicture, oculusLens } from "#templates/views/environment_stat/FloatingIslandsSigns";
import { aquaButton } from "#ui/aqua_button";
import { picture } from "#ui/art";
import { itemTile } from "#ui/item";
import type { ItemReward } from "#ui/itemRewards";
import { popupTitle } from "#ui/popupTitle";
import { markup } from "#utils/markup";
import { propertyCount } from "#utils/ObjectUtil";
import { EXPLORED, enemyTitle } from "#views/environment_stat/FloatingIslandsUtil";
import "./MessageFloatingIslandsLootSummaryView.css";

/**
 * Brings together the log of the flight and what the view has looked up for it.
 */
interface LootSummary {
  log: FloatingIslandsFlightLog;
  airship: FloatingIslandsAirship;
  /** The warden that was caught. */
  enemy: Partial<MouseRecord> | undefined;
  /**
   * Already joins gold, points and loot, so it can be longer than log.loot.
   */
  gains: ItemReward[];
}

/**
 * The shadow class depends on the kinds of loot in the log, not on the number of gains: it is set
 * from three kinds on, and gold and points don't count. An island without a name falls back to
 * "Flight Log" as the title.
 */
export function lootSummary({ log, airship, enemy, gains }: LootSummary): TemplateResult {
  const isVault = log.is_vault_island;
  // The same picture goes into either the vault frame or the lens, so it is built once beforehand.
  const island = islandPicture({
    mods: log.island_mods_and_levels,
    power: log.island_type,
    isHigh: log.is_high_tier_island,
    isVault,
    width: 130,
  });
  // Turns progress into a whole percentage of EXPLORED: half of it gives 50, a third gives 33.
  const explored = Math.round((log.island_progress / EXPLORED) * 100);
  return html`
    ${popupTitle(markup(log.island_name || "Flight Log"))}
    <div class="sight">
      ${isVault ? html`<span class="vaultFrame">${island}</span>` : oculusLens(airship.oculus_level, island)}
      <span class="ship">${dirigible({ airship, width: 92, is_vault_island: isVault })}</span>
      <span class="enemy ${enemy ? "" : "empty"}">
        ${picture(enemy?.image_square, enemy?.name, "night")}
        <b>${enemy ? markup(enemy.name) : "No Enemy Detected"}</b>
      </span>
    </div>
    <div class="gains panel ${propertyCount(log.loot) > 2 ? "showShadow" : ""}" tabindex="0">
      ${gains.map(gain => html`<span class="gain">${itemTile(gain)}<small>${markup(gain.name)}</small></span>`)}
    </div>
    <ul class="mods">${log.island_mod_types.map(type => html`<li class="flightLogModItem">${modPicture(type)}</li>`)}</ul>
    <dl>
      <dt>Mice Caught:</dt><dd>${log.num_mouse_catches}/${log.num_hunts_on_island}</dd>
      <dt>Explored:</dt><dd>${explored}%</dd>
      <dt class="fate">${enemyTitle(log, "Empress")} ${log.enemy_type ? "caught!" : "escaped."}</dt>
    </dl>
    ${aquaButton({ text: "Continue", class_name: "continueButton gold medium fluid" })}`;
}
