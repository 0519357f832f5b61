/*
 * Draws the event's page in two forms: one for a player who has the lantern, with track, figures,
 * cheeses and candles, and one that tells where to claim it. Both end with the button for
 * stockpile locations and offer the same tips. News of another event and the text of the tips are
 * separate pieces for the caller to place. The templates only mark their buttons with classes and
 * item numbers; the actions are attached elsewhere.
 */
import { html, nothing, type TemplateResult } from "lit-html";
import { isPremium, type LanternItem } from "#actions/lunarLantern";
import type { LunarNewYear } from "#models/events/lunarNewYear";
import { lanternOf } from "#templates/views/LanternTrackView";
import { rezuv } from "#templates/views/MessageCharacterBoxView";
import { aquaButton } from "#ui/aqua_button";
import { armButton } from "#ui/armButton";
import { drawing } from "#ui/art";
import { itemTile } from "#ui/item";
import { type Content, markup } from "#utils/markup";
import expand from "~icons/game-icons/expand";
import map from "~icons/game-icons/treasure-map";
import redCandle from "~icons/things/candle-red-lit";
import whiteCandle from "~icons/things/candle-white-lit";
import lantern from "~icons/things/lantern";
import "./LunarNewYearView.css";

interface LanternPage {
  event: LunarNewYear;
  /**
   * A finished element, not a template. A DOM node can stand in only one place, so showing it here
   * takes it away from wherever it was before.
   */
  track: HTMLElement;
  /**
   * Chooses the drawing of the player's own lantern and, when set, marks the kit as lit.
   */
  flame: "white" | "red" | undefined;
  /**
   * Each cheese gets a button to arm it, and the one whose state is "armed" has its tile marked as
   * active.
   */
  cheeses: LanternItem[];
  /**
   * The state of a candle decides its button: "lit" gives a red "Snuff", "off" a gold "Light", and
   * any other state a grey "Light" that can still be tapped.
   */
  candles: LanternItem[];
}

/**
 * The keys are statuses of events and also become a class of the card. The type allows undefined
 * so that a status without news has to be dealt with.
 */
const NEWS: Record<string, [title: string, text: string] | undefined> = {
  valentines: [
    "Valentine Event",
    "Mice in stockpile locations have a chance to drop Red Dumpling Cheese!",
  ],
  games: ["Winter Games Event", "Mice in stockpile locations have a chance to drop Torch Charms!"],
};

/** News of another event at the same time. */
export const eventNews = (status = ""): Content => {
  // An unknown or empty status finds no entry, so the title is undefined and nothing is drawn.
  // With "games" the card gets the title "Winter Games Event".
  const [title, text] = NEWS[status] ?? [];
  return title
    ? html`<section class="card news ${status}"><h2>${title}</h2><p>${text}</p></section>`
    : nothing;
};

const stockpileBar = html`
  <button type="button" class="card leadsOn stockpileButton">
    ${drawing(map)} <span>Stockpile Locations</span>
  </button>`;

/**
 * Shared by both forms of the page, so one handler for its class serves either.
 */
const tipsButton = html`
  <button type="button" class="tipsButton" aria-label="Rezuv's tips">${drawing(rezuv)}</button>`;

/**
 * The button to claim a reward appears only while the event allows it. Cheeses come before candles
 * in the kit, and each item goes through the same cell with a different button.
 */
export const lanternPage = ({
  event,
  track,
  flame,
  cheeses,
  candles,
}: LanternPage): TemplateResult => html`
  <section class="sky">
    <button type="button" class="track" aria-label="The whole track">${track}<span class="expand">${drawing(expand)}</span></button>
    <div class="figures">
    <dl>
      <div><dt>Candles Lit:</dt><dd>${event.lit_lantern}</dd></div>
      <div><dt>Lantern Height:</dt><dd>${event.lantern_height}'</dd></div>
      <div><dt>Luck Boost:</dt><dd>+${event.luck}</dd></div>
    </dl>
    ${tipsButton}
    </div>
    ${event.can_claim ? html`<button type="button" class="claimReward inviting">Claim Lantern Reward!</button>` : nothing}
  </section>
  <section class="card kit ${flame ? "lit" : ""}">
    <span class="ownLantern">${drawing(lanternOf(flame))}</span>
    ${cheeses.map(cheese => cell(cheese, armButton(cheese)))}
    ${candles.map(candle => cell(candle, lightButton(candle)))}
  </section>
  ${stockpileBar}`;

/**
 * The item's state is also the cell's class, so the stylesheet can tell the states apart. Only a
 * lit candle gets the small flame on top: red for a premium type, white for the others. The count
 * is formatted by String, which writes the number out plainly: 1500 stays "1500".
 */
const cell = (item: LanternItem, button: Content): TemplateResult => html`
  <div class="cell ${item.state}">
    ${itemTile(item, { class_name: `lanternItem ${item.state === "armed" ? "active" : ""}`, data: { type: item.type }, format: String })}
    ${item.state === "lit" ? html`<span class="burning">${drawing(isPremium(item.type) ? redCandle : whiteCandle)}</span>` : nothing}
    ${button}
  </div>`;

/** The button to light a candle. It also answers when there is none: it then tells where to get some. */
const lightButton = ({ id = 0, name = "", state }: LanternItem): TemplateResult =>
  aquaButton({
    text: state === "lit" ? "Snuff" : "Light",
    class_name: `lightButton small fluid ${state === "lit" ? "red" : state === "off" ? "gold" : "grey"}`,
    data: { itemid: id },
    aria_label: name,
  });

/** Tells a player without a lantern where to claim one. */
export const claimLantern = (isHere: boolean, name = ""): TemplateResult => html`
  <section class="sky claim">
    <span class="floating">${drawing(lantern)}</span>
    ${tipsButton}
    <p>
      ${
        isHere
          ? html`Claim the <b>${markup(name)}</b> which, when lit, will lift into the air and help you gain extra rewards!`
          : "Go to a stockpile location in order to claim the Rabbit Lunar Lantern!"
      }
    </p>
    ${aquaButton({
      text: isHere ? "Claim" : "Travel",
      class_name: `claimLantern medium fluid ${isHere ? "gold" : "blue"}`,
    })}
  </section>
  ${stockpileBar}`;

/**
 * Shown in this order, one list item each. lit-html inserts them as plain text, so tags written
 * here would appear as typed.
 */
const EXCEPTIONS = [
  "Dumpling Cheese, Red Dumpling Cheese and candles",
  "Pieces of maps",
  "Clues of treasure maps",
  "The gold of a mouse",
  "The points of a mouse",
  "Whatever your trap's base makes",
  "Whatever your charm makes",
  "What auras and other effects add",
  "Restricted items",
  "Items of a Library Assignment",
  "Itself, and hunters",
];

/**
 * A constant, as it takes no data from the event. Its dates are therefore fixed text and have to
 * be edited by hand whenever the event's times change, along with what it says about the candles'
 * effect.
 */
export const tips = html`
  <div class="lanternTips">
    <div class="rezuv">${drawing(rezuv)}</div>
    <h2>Rezuv's Lunar New Year Tips</h2>
    <p><b>Happy Lunar New Year, Hunters!</b></p>
    <p class="panel">The event ends on <b>Tuesday, January 31</b>. Lantern rewards can be claimed, and the shops sell their last wares, until <b>Tuesday, February 7</b>.</p>
    <p>While a candle burns in it, your Rabbit Lunar Lantern boosts the loot of each catch: a white candle doubles it, a red one triples it. Candles come from hunting at stockpile locations with Dumpling Cheese, and Dumpling Cheese comes from hunting there with any basic bait.</p>
    <h3>It will <span class="red">not</span> duplicate:</h3>
    <ul>${EXCEPTIONS.map(each => html`<li>${each}</li>`)}</ul>
    <p>Nothing on this list comes twice, however bright it burns.</p>
    <p>Nor does the lantern speed you through the chambers of the Bristle Woods Rift, or any other area where the loot of mice counts as progress.</p>
  </div>`;
