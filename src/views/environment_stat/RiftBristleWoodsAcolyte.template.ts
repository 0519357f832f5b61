/*
 * Draws the tower of the acolyte: the door outside, and the chamber with its three gauges, the
 * loot boost, the runic cheese and the way to retreat. The rows for boost and brew are borrowed
 * from the Bristle Woods template, so a change there shows here too.
 */
import { html, nothing, type TemplateResult } from "lit-html";
import { look, type RiftBristleWoodsLocationStats } from "#models/locationStats/rift_bristle_woods";
import type { OwnedItem } from "#models/ownedItem";
import chamber from "#scenes/rift_bristle_woods";
import {
  type Brew,
  boostRow,
  brewRow,
} from "#templates/views/environment_stat/RiftBristleWoodsView";
import { aquaButton } from "#ui/aqua_button";
import { drawing } from "#ui/art";
import { sceneFrame, sceneSign } from "#ui/scene";
import { clamp, numberFormat } from "#utils/MathUtil";
import { markup } from "#utils/markup";
import "./RiftBristleWoodsAcolyte.css";

interface Duel {
  stats: RiftBristleWoodsLocationStats;
  quartz: OwnedItem;
  sand: OwnedItem;
  runic: Brew;
}

/**
 * The chamber of the acolyte: the player's sand runs into the acolyte's hourglass until the obelisk is
 * charged.
 */
export function acolyteChamber({ stats, quartz, sand, runic }: Duel): TemplateResult {
  const { minigame, obelisk_percent, acolyte_sand, loot_boost } = stats;
  // Read without a check, so the function may be called only when the stats hold the data of the
  // acolyte's chamber.
  const { acolyte_percent } = minigame.acolyte_chamber;
  const seen = look(stats);
  // Taken from the same look that draws the scene, which keeps the class and the drawing in step.
  const isSummoned = seen.chamber === "summoned";
  return html`
    <div class="duel ${isSummoned ? "summoned" : ""}">
      ${sceneFrame([
        drawing(chamber(seen)),
        stats.chamber_name ? sceneSign(markup(stats.chamber_name)) : nothing,
      ])}
    </div>
    <section class="card gauges">
      ${glass("playerSand", "Time Sand", sand.quantity, numberFormat(sand.quantity))}
      ${glass("obelisk", "Timesplit Obelisk", obelisk_percent, `${obelisk_percent}%`)}
      ${glass("acolyteSand", "Acolyte Sand", acolyte_percent, acolyte_sand)}
    </section>
    <section class="card">${boostRow(quartz, loot_boost, true)}</section>
    <section class="card">${brewRow(runic)}</section>
    ${aquaButton({ text: "Retreat", class_name: "retreatButton red medium fluid" })}`;
}

/**
 * The column takes a fraction from 0 to 1, so the percentage is clamped and divided: 40 gives 0.4
 * and 250 gives 1. The clamp matters for the player's sand, whose plain count is passed as the
 * percentage: the glass is full from 100 sand on, while the words below show the real count.
 */
const glass = (
  class_name: string,
  name: string,
  percent: number,
  words: string | number,
): TemplateResult => html`
  <button type="button" class="glass ${class_name}">
    <span class="column"><i style="--part: ${clamp(percent, 0, 100) / 100}"></i></span>
    <b>${words}</b>
    <span>${name}</span>
  </button>`;

/**
 * A constant, since the entrance looks the same whatever the stats say.
 */
export const towerDoor: TemplateResult = html`
  <div class="towerDoor">
    ${sceneFrame([
      drawing(chamber({ chamber: "entrance_chamber" })),
      html`<button type="button" class="entrancePortal" aria-label="Enter"></button>`,
    ])}
    <p class="card notice">You stand at the entrance of the Rift Acolyte Tower. Tap the portal above to enter!</p>
  </div>`;
