import { html, nothing, type TemplateResult } from "lit-html";
import { keyed } from "lit-html/directives/keyed.js";
import type { WordRange } from "#models/locationStats/table_of_contents";
import { wordOf } from "#models/places/lookBy";
import desktop from "#scenes/table_of_contents";
import binding from "#scenes/table_of_contents_binding";
import feather from "#scenes/table_of_contents_quill";
import { forestScene } from "#templates/views/environment_stat/FolkloreForestView";
import { drawing } from "#ui/art";
import { sceneSign } from "#ui/scene";
import { numberFormat } from "#utils/MathUtil";
import { type Content, markup } from "#utils/markup";
import "./TableOfContentsBookView.css";

export interface Book {
  isOpen: boolean;
  /** The book's type. "none": only the desk is there. */
  type: string;
  name: string;
  /** The volume's number; 0: the book has none. */
  volume: number;
  words: number;
  hunts: number;
  wordsUntilNext: number;
  /** Words per catch. */
  range: WordRange;
  isBurning: boolean;
  /** The written part of each row, in percent. */
  rows: number[];
  /** Whether the book has reached each possible length. */
  pips: boolean[];
  /** Types of the upgrades that the player has built. */
  tools: string[];
  /** The book has the greatest length, and the Mythweaver comes to read it. */
  isLast: boolean;
  /** The time of the last hunt. */
  hunt: number;
  boss: "bossCatch" | "bossFail" | "";
}

interface Pen {
  row: number;
  isWriting: boolean;
  hasGained: boolean;
}

type Part = NonNullable<Parameters<typeof binding>[0]>["part"];

/** The types of books from the thinnest to the thickest. */
const TYPES = [
  "blank_page",
  "rhyming_couplet",
  "nursery_rhyme",
  "short_story",
  "novella",
  "novel",
  "epic",
  "encyclopedia",
];
const PARTS: Part[] = ["leather_cover", "edge_gilding", "gold_foil", "binding_thread"];
/** The number of rows on the left page; the others stand on the right one. */
const LEFT_ROWS = 5;

export function desk(book: Book, pen: Pen): TemplateResult {
  const { isOpen, type, volume, tools, isLast, hunt, boss } = book;
  return html`
    <section class="desk ${isOpen ? "isWriting" : ""} ${isLast ? "bossMode" : ""}">
      ${forestScene(
        keyed(
          isOpen,
          html`<i class="book">${drawing(desktop({ book: wordOf(type), free: isOpen }))}</i>`,
        ),
        isOpen
          ? keyed(
              `${type} ${volume}`,
              html`
              <div class="page" style="--thickness: ${TYPES.indexOf(type) + 1}" aria-hidden="true">
                ${PARTS.map(part => (tools.includes(part ?? "") ? html`<i class="part">${drawing(binding({ part }))}</i>` : nothing))}
                ${book.rows.map((percent, row) => html`<i class="row" style=${placeOf(row)}><i style="width: ${percent}%"></i></i>`)}
                ${quill(book, pen)}
              </div>`,
            )
          : nothing,
        isLast ? keyed(hunt, html`<i class="boss ${boss}"></i>`) : nothing,
        sceneSign(html`<small>Words Per Catch</small> ${wordsPerCatch(book)}`),
      )}
      <div class="card about">
        ${isOpen ? title(book) : html`<h2>No Active Book</h2>`}
        ${isOpen ? counts(book, pen) : nothing}
      </div>
    </section>`;
}

/** The place of the pen in percent of the picture. */
const placeOf = (row: number, written = 0): string => {
  const isLeft = row < LEFT_ROWS;
  const line = isLeft ? row : row - LEFT_ROWS;
  const left = (isLeft ? 31.2 - line * 0.45 : 57.4) + written * WIDTH;
  return `left: ${left}%; top: ${46 + line * 4.6}%`;
};
/** The width of a row as a part of the picture. */
const WIDTH = 0.21;

const quill = ({ rows, tools, isBurning }: Book, { row, isWriting }: Pen): TemplateResult => {
  const kind = ["golden", "silver"].find(each => tools.includes(`${each}_quill`)) ?? "plain";
  return html`
    <i class="quill ${isWriting ? "animating" : ""} ${isBurning ? "fuelActive" : ""}" style=${placeOf(row, rows[row])}>
      ${drawing(feather({ quill: kind }))}
    </i>`;
};

const wordsPerCatch = ({ isOpen, range, isBurning }: Book): Content =>
  isOpen
    ? html`<span class=${isBurning ? "fuelActive" : ""}>${numberFormat(range.min)}-${numberFormat(range.max)}</span>`
    : "--";

const title = ({ name, volume, type, pips }: Book): Content =>
  keyed(
    `${type} ${volume}`,
    html`
      <h2>${markup(name)}${volume > 0 ? ` - Vol. ${volume} -` : nothing}</h2>
      <p class="pips" aria-hidden="true">${pips.map(isActive => html`<i class=${isActive ? "active" : ""}></i>`)}</p>`,
  );

const counts = ({ words, hunts, hunt, wordsUntilNext }: Book, { hasGained }: Pen): Content => html`
  <p>Words written: <b>${numberFormat(words)}</b></p>
  <p>Hunts left: ${keyed(hunt, html`<b class=${hasGained ? "animateIncrease" : ""}>${hunts}</b>`)}</p>
  <p class="caption">${numberFormat(wordsUntilNext)} Words Until Next Book</p>`;
