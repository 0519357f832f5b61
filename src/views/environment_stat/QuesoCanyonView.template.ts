/*
 * Draws the canyon's river, plains and quarry, and the table of the pump's levels. `quesoCanyon`
 * puts the page together from the scene, a warning, the pump and tonic, the bait and the cheeses,
 * and shares the last parts with other places through the base template. `pumpTable` stands apart
 * from that page and needs only the stats and two items. Nothing here keeps state or handles taps.
 */
import { html, nothing, type TemplateResult } from "lit-html";
import type { look, QuesoCanyonLocationStats } from "#models/locationStats/queso_canyon";
import type { OwnedItem } from "#models/ownedItem";
import plains from "#scenes/queso_plains";
import quarry from "#scenes/queso_quarry";
import river from "#scenes/queso_river";
import {
  type Blend,
  quesoCheeses,
  quesoScene,
  tonicRow,
  type Wildfire,
} from "#templates/views/environment_stat/QuesoBaseView";
import { type Advice, advice } from "#ui/advice";
import { aquaButton } from "#ui/aqua_button";
import { armButton } from "#ui/armButton";
import { pictureOf } from "#ui/art";
import { itemRow, itemTile } from "#ui/item";
import { progressBar } from "#ui/progressBar";
import { row } from "#ui/row";
import { formatShortHand, numberFormat } from "#utils/MathUtil";
import "../../ui/table.css";
import "./QuesoCanyonView.css";

interface Canyon {
  type: string;
  stats: QuesoCanyonLocationStats;
  look: ReturnType<typeof look>;
  warning: Advice | undefined;
  nachore: OwnedItem;
  tonic: OwnedItem;
  /** The standard cheese with which the player hunts at the river. */
  standardBait: { armed: OwnedItem | undefined; best: OwnedItem } | undefined;
  blends: readonly Blend[];
  wildfire: Wildfire | undefined;
}

/**
 * The quarry is the fallback: it is drawn for any type besides the river and the plains.
 */
const sceneOf = ({ type, look }: Canyon) =>
  type === "queso_river" ? river(look) : (type === "queso_plains" ? plains : quarry)(look);

export const quesoCanyon = (canyon: Canyon): TemplateResult => html`
  ${quesoScene(sceneOf(canyon))}
  ${advice(canyon.warning)}
  <section class="card">
    ${pumpRow(canyon)} ${tonicRow(canyon.tonic, canyon.stats.is_wild_tonic_active)}
  </section>
  ${canyon.standardBait ? html`<section class="card">${baitRow(canyon.standardBait)}</section>` : nothing}
  ${quesoCheeses(canyon.blends, canyon.wildfire, true)}`;

/**
 * With a cost of 200, a stock of 50 gives "50/200" and a bar of 0.25, while 250 gives "Upgrade"
 * and a full bar. The comparison comes before the division, so a cost of 0 never divides. Without
 * a next cost, the text is the bare stock.
 */
function pumpRow({ nachore, stats: { pump_level, next_pump_cost: cost } }: Canyon) {
  const { quantity } = nachore;
  // The pump's bar is full at the last level.
  const [text, part] =
    cost === undefined
      ? [String(quantity), quantity]
      : quantity >= cost
        ? ["Upgrade", 1]
        : [`${numberFormat(quantity)}/${numberFormat(cost)}`, quantity / cost];
  return row(pictureOf(nachore), `Pump lvl: ${pump_level}`, {
    class_name: "pump",
    data: {},
    text: progressBar(part, 1, { text }),
  });
}

/**
 * An armed cheese gets its own row with an arm button and "Change". Without one, the row shows the
 * picture of `best` and offers "Select".
 */
const baitRow = ({ armed, best }: NonNullable<Canyon["standardBait"]>): TemplateResult => {
  const select = aquaButton({
    text: armed ? "Change" : "Select",
    class_name: "selectButton small fluid blue",
  });
  return armed
    ? itemRow(armed, {
        format: formatShortHand,
        side: html`<span class="buttons">${armButton(armed)} ${select}</span>`,
      })
    : row(pictureOf(best), "(no standard cheese armed)", { side: select });
};

/**
 * Keys of an object are strings, so they become numbers before they are sorted and compared with
 * `pump_level`. At level 3, rows 1 and 2 are marked as reached and row 3 as the current one, also
 * for screen readers. On the other rows `nothing` removes the `aria-current` attribute altogether.
 * A level without a cost or reward shows 0.
 */
export const pumpTable = (
  { pump_level, pump_costs, pump_rewards }: QuesoCanyonLocationStats,
  nachore: OwnedItem,
  queso: OwnedItem,
): TemplateResult => html`
  <div class="pumpTable">
    <p>${itemTile(nachore)}</p>
    <p>Use Nachore to upgrade your Queso Pump! The more you upgrade your pump, the more queso it can generate!</p>
    <table>
      <thead>
        <tr>
          <th scope="col">Level</th>
          <th scope="col">Cost ${pictureOf(nachore)}</th>
          <th scope="col">Produces ${pictureOf(queso)}</th>
        </tr>
      </thead>
      <tbody>
        ${Object.keys(pump_costs)
          .map(Number)
          .sort((one, other) => one - other)
          .map(
            level => html`
              <tr class=${level === pump_level ? "thisLevel" : level < pump_level ? "reachedLevel" : ""}
                aria-current=${level === pump_level || nothing}>
                <th scope="row">Lvl. ${level}</th>
                <td>${numberFormat(pump_costs[level] ?? 0)}</td>
                <td>${numberFormat(pump_rewards[level] ?? 0)}</td>
              </tr>`,
          )}
      </tbody>
    </table>
  </div>`;
