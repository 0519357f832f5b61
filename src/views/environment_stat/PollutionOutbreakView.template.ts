/*
 * Draws a polluted place: its scene, the contamination level, the refining of pollutinum and the
 * charms that help there. `pollutionOutbreak` gets everything ready-made from the view and keeps
 * no state. Taps come back to the view through class names such as `itemHelp` and the item type in
 * the data of a row.
 */
import { html, type TemplateResult } from "lit-html";
import {
  look,
  type PollutionOutbreakLocationStats,
} from "#models/locationStats/pollution_outbreak";
import type { OwnedItem } from "#models/ownedItem";
import type { TitleRecord } from "#models/TitleModel";
import place from "#scenes/pollution_outbreak";
import { type Advice, advice } from "#ui/advice";
import { aquaButton } from "#ui/aqua_button";
import { drawing, picture } from "#ui/art";
import { itemRow } from "#ui/item";
import { sceneFrame } from "#ui/scene";
import { numberFormat } from "#utils/MathUtil";
import { markup } from "#utils/markup";
import "./PollutionOutbreakView.css";

interface Outbreak {
  stats: PollutionOutbreakLocationStats;
  /**
   * The order counts: `levelCard` draws the last title first.
   */
  titles: (Partial<TitleRecord> & { isAdmitted: boolean })[];
  current: Partial<TitleRecord> | undefined;
  /**
   * A live element and not a text, so it can go on counting between two renderings.
   */
  countdown: HTMLElement;
  pollutinum: OwnedItem;
  charms: (OwnedItem & { hint: string })[];
  help: Advice | undefined;
}

export const pollutionOutbreak = (outbreak: Outbreak): TemplateResult => {
  // While there is advice, the cards below it are inert and take no taps. The advice lies outside
  // of them, so its own button still works.
  const { stats, pollutinum, charms, help } = outbreak;
  return html`
    ${sceneFrame(drawing(place(look(stats))))}
    ${advice(help)}
    <div class="works" ?inert=${help !== undefined}>
      ${levelCard(outbreak)}
      <section class="card">
        ${itemRow(pollutinum, {
          class_name: "itemHelp",
          data: { type: pollutinum.type },
          text: html`${numberFormat(pollutinum.quantity)}/${numberFormat(stats.max_pollutinum)} collected<br>
            ${numberFormat(stats.refined_pollutinum)} total refined`,
          side: aquaButton(refining(pollutinum, stats.is_refining)),
        })}
      </section>
      <section class="card">
        ${charms.map(({ hint, ...charm }) =>
          itemRow(charm, {
            class_name: "itemHelp",
            data: { type: charm.type },
            text: html`${hint}.<br>You have ${numberFormat(charm.quantity)}`,
          }),
        )}
      </section>
    </div>`;
};

/**
 * An empty stock is checked first: quantity 0 gives a disabled "Refine" even if `isOn` is true.
 * With 5 in stock, `isOn` decides between a red "Stop Refining" and a golden "Refine".
 */
function refining({ quantity }: OwnedItem, isOn = false) {
  const [text, colour] =
    quantity === 0 ? ["Refine", "disabled"] : isOn ? ["Stop Refining", "red"] : ["Refine", "gold"];
  return { text, class_name: `refiningButton small ${colour}` };
}

/**
 * The style wants a fraction, so a pollution of 45 becomes 0.45. The titles are copied before
 * `reverse`, which would otherwise turn round the caller's own array.
 */
const levelCard = ({ stats, titles, current, countdown }: Outbreak): TemplateResult => html`
  <section class="card notice">
    <h2>Contamination Level</h2>
    <button type="button" class="levelHint" aria-label="Contamination Level">
      <span class="level ${stats.is_rising ? "rising" : "falling"}" style="--part: ${stats.pollution / 100}">
        ${[...titles]
          .reverse()
          .map(
            ({ name, icon, isAdmitted }) =>
              html`<i class=${isAdmitted ? "admitted" : ""}>${picture(icon, name)}</i>`,
          )}
      </span>
      <span>${countdown} remaining until ${markup(stats.next_title_name)}</span>
    </button>
    <p class="withPictures">Hunters Currently Granted Access: <b>${picture(current?.icon, current?.name)}
      ${markup(current?.name)} and higher</b></p>
    <p class="caption">Hunters from Archduke to Hero will slowly be granted access to hunt here as pollution decreases.</p>
  </section>`;
