import { html, type TemplateResult } from "lit-html";
import type { PollutionOutbreakLocationStats } from "#models/locationStats/pollution_outbreak";
import type { OwnedItem } from "#models/ownedItem";
import type { TitleRecord } from "#models/TitleModel";
import { aquaButton } from "#templates/snippets/aqua_button";
import { type Advice, advice } from "#ui/advice";
import { picture } from "#ui/art";
import type { Standing } from "#ui/diorama";
import { itemRow } from "#ui/item";
import { markup } from "#ui/markup";
import { scene, water } from "#ui/scene";
import { numberFormat } from "#utils/MathUtil";
import factory from "~icons/iron/factory?raw";
import toxic from "~icons/leaf/barrel-leak?raw";
import fumes from "~icons/leaf/poison-gas?raw";
import deadTree from "~icons/night/dead-wood?raw";
import mouse from "~icons/own/mouse?raw";
import "./PollutionOutbreakView.css";

interface Outbreak {
  stats: PollutionOutbreakLocationStats;
  titles: (Partial<TitleRecord> & { isAdmitted: boolean })[];
  current: Partial<TitleRecord> | undefined;
  countdown: HTMLElement;
  pollutinum: OwnedItem;
  charms: (OwnedItem & { hint: string })[];
  help: Advice | undefined;
}

const LAND: Standing[] = [
  [factory, 30, 26, 12],
  [deadTree, 88, 24, 8],
  [mouse, 64, 30, 4.4],
];
/** One more for each stage. */
const SPILLS: Standing[] = [
  [toxic, 10, 24, 5],
  [fumes, 34, 62, 6],
  [toxic, 76, 22, 5],
  [fumes, 72, 48, 7],
  [toxic, 86, 6, 6],
];

export const pollutionOutbreak = (outbreak: Outbreak): TemplateResult => {
  const { stats, pollutinum, charms, help } = outbreak;
  const stage = stats.image_number ?? 1;
  return html`
    ${scene([...LAND, ...SPILLS.slice(0, stage)], water(0.06 + 0.05 * stage))}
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

function refining({ quantity }: OwnedItem, isOn = false) {
  const [text, colour] =
    quantity === 0 ? ["Refine", "disabled"] : isOn ? ["Stop Refining", "red"] : ["Refine", "gold"];
  return { text, class_name: `refiningButton small ${colour}` };
}

const levelCard = ({ stats, titles, current, countdown }: Outbreak): TemplateResult => html`
  <section class="card notice">
    <h2>Contamination Level</h2>
    <button type="button" class="levelHint" aria-label="Contamination Level">
      <span class="level ${stats.is_rising ? "rising" : "falling"}" style="--part: ${(stats.pollution ?? 0) / 100}">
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
