/*
 * Draws the windmill's picture, its news line and the cards for flour and cheese from one data
 * object. The speed drives most of the picture: it picks a step in a table of thresholds, and that
 * step sets both the text and how many mice still hold the sails. The flour in hand adds sacks to
 * the scene and decides whether the shop button is lit. A message under the news greets a player
 * at a standstill or congratulates one who has caught the boss.
 */
import { html, type TemplateResult } from "lit-html";
import { ifDefined } from "lit-html/directives/if-defined.js";
import type { MouseRecord } from "#models/MouseModel";
import type { OwnedItem } from "#models/ownedItem";
import place from "#scenes/windmill";
import { aquaButton } from "#ui/aqua_button";
import { armButton } from "#ui/armButton";
import { drawing, picture } from "#ui/art";
import { diorama, type Standing } from "#ui/diorama";
import { gauge } from "#ui/gauge";
import { itemRow } from "#ui/item";
import { helpLink, stockRow, viewButton } from "#ui/placePieces";
import { sceneFrame } from "#ui/scene";
import { itemHref, link } from "#utils/link";
import { type Content, markup } from "#utils/markup";
import sack from "~icons/bone/flour";
import mouse from "~icons/own/mouse";
import sails from "~icons/own/sails";
import "./WindmillView.css";

interface Windmill {
  /** Turns a minute. */
  speed: number;
  flour: OwnedItem;
  /** The most flour that the player can carry; 0: there is no limit. */
  flourLimit: number;
  cheese: OwnedItem;
  /** The id of the pack for which the flour is traded. */
  packId?: number;
  boss?: Partial<MouseRecord>;
  /**
   * Takes precedence over the welcome: with the boss caught, the saved message shows even at speed
   * 0.
   */
  hasCaughtBoss: boolean;
  /** False: only the boss's shape shows. */
  isBossKnown: boolean;
}

/**
 * Caps the shown speed, ends the gauge and is the last threshold in the table of texts, so
 * changing it moves all three.
 */
const MAX_SPEED = 30;
/** The gauge's scale in degrees. */
const SCALE = 210;
/**
 * Used for the sacks, the lit button and the text on the flour card, which keeps the three in
 * agreement about the size of a batch.
 */
const NUM_BREAD_PER_CHEESE = 60;

/** Texts for the speed, each from a number of turns on. */
const SPEEDS: [speed: number, text: Content][] = [
  [0, html`The Windmill is <b>not</b> turning.`],
  [1, "The Windmill creaks into a slow turn! Keep hunting!"],
  [3, html`The Windmill is turning slowly. Mice now drop <i>a bit more</i> flour!`],
  [9, html`The Windmill is turning steadily! Mice now drop <i>even more</i> flour!`],
  [18, html`The Windmill is turning at high speed. <b>There's flour everywhere!</b>`],
  [MAX_SPEED, "The Windmill has been repaired and will remain at top speed!"],
];

const SAILS: Standing = [sails, 35.2, 41, 12.4, "sails"];
/** Mice that hold the sails. With each step of the speed one is gone. */
const MICE: Standing[] = [
  [mouse, 50, 10, 4],
  [mouse, 36, 76, 3.4],
  [mouse, 23, 14, 3.4],
  [mouse, 59, 4, 5],
];
/** Sacks in the picture, one for each batch of flour. */
const SACKS: Standing[] = [
  [sack, 68, 4, 5.4],
  [sack, 81, 3, 5.4],
  [sack, 74, 13, 5.4],
  [sack, 93, 2, 5.4],
];

/**
 * The shown speed is capped for the style, the gauge and its label, while the step is looked up
 * with the raw speed. This gives the same text, because the last threshold equals the cap.
 */
export function windmill(data: Windmill): TemplateResult {
  const { speed, flour, hasCaughtBoss } = data;
  const shown = Math.min(speed, MAX_SPEED);
  // Finds the last threshold that the speed has reached, so the table must stay in rising order. A
  // speed of 10 passes 0, 1, 3 and 9 and gives step 3; a speed below 0 would give -1.
  const step = SPEEDS.findLastIndex(([least]) => least <= speed);
  // Mice are dropped from the front: step 0 leaves four, step 3 leaves one, and from step 4 on
  // none is left. The lower bound matters because slice(-1) would keep just the last mouse. For
  // the sacks, slice cuts off fractions, so 150 flour is 2.5 batches and shows two sacks; more
  // than four are never drawn.
  const things = [
    SAILS,
    ...MICE.slice(Math.max(0, step)),
    ...SACKS.slice(0, flour.quantity / NUM_BREAD_PER_CHEESE),
  ];
  // The gauge is centred on half speed: 0 turns point to -105 degrees, 15 to 0 and 30 to 105.
  return html`
    <div class=${shown > 0 ? "turning" : ""} style="--speed: ${shown}">${sceneFrame([
      drawing(place({ free: true })),
      diorama(things),
      gauge(SCALE * (shown / MAX_SPEED - 0.5), `${shown} RPM`, { from: -SCALE / 2, to: SCALE / 2 }),
      helpLink,
    ])}</div>
    <p class="news">${(SPEEDS[step] ?? SPEEDS[0])?.[1]}</p>
    ${hasCaughtBoss ? SAVED : speed === 0 ? WELCOME : ""}
    ${flourCard(data)} ${cheeseCard(data)}`;
}

const SAVED = html`<p class="card notice highlight">You've saved the Windmill! Stick around and collect more flour if you like, but be sure to head on over to the Harbour as soon as you can!</p>`;
const WELCOME = html`<p class="card notice welcome">Hunt mice to get the Windmill spinning and producing flour again!</p>`;

function flourCard({ flour, flourLimit, cheese, packId }: Windmill): TemplateResult {
  // A limit of 0 means no limit, so it must be ruled out first, or an empty store would count as
  // full.
  const isFull = flourLimit > 0 && flour.quantity >= flourLimit;
  // One full batch is enough: 59 flour leaves the button disabled, 60 lights it.
  const canBuy = flour.quantity >= NUM_BREAD_PER_CHEESE;
  return html`
    <section class="card">
      ${stockRow(flour, {
        limit: flourLimit,
        format: String,
        href: itemHref(flour.id),
        text: isFull
          ? html`<span class="full">You can't carry any more of this item! Convert some into ${markup(cheese.name)}!</span>`
          : html`Hunt mice to loot this item, then trade it in batches of ${NUM_BREAD_PER_CHEESE} to buy ${markup(cheese.name)}`,
      })}
      ${aquaButton({
        text: "Buy Grilled Cheese!",
        class_name: `gold medium fluid ${canBuy ? "" : "disabled"}`,
        href: link`#/shops/convertible/${packId}/purchase`,
      })}
    </section>`;
}

/**
 * Until the boss is known its silhouette replaces the picture and the link gets the class
 * "hidden", though the name stands in the text either way. The cheese can't be armed while there
 * is none.
 */
const cheeseCard = ({ cheese, boss, isBossKnown }: Windmill): TemplateResult => html`
  <section class="card">
    ${itemRow(cheese, {
      href: itemHref(cheese.id),
      side: html`<span class="buttons">${armButton(cheese, { isDisabled: cheese.quantity === 0 })}
        ${viewButton(cheese)}</span>`,
      format: String,
    })}
    <a class="boss ${isBossKnown ? "" : "hidden"}" href=${ifDefined(link`#/mice/${boss?.group}/${boss?.type}`)}>
      ${picture(isBossKnown ? boss?.image : boss?.silhouette, boss?.name, "gold")}
      <span>Arm this gooey delight to lure out the elusive ${markup(boss?.name)}!</span>
    </a>
  </section>`;
