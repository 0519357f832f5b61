/*
 * Draws the result of a hunt as one of three lit-html cards: a mouse caught, a mouse that got
 * away, or a trap that attracted none. The card functions turn plain values into markup and share
 * the `Card` base for title and buttons. The caller decides what applies, and leaves out a section
 * such as loot or prize by passing an empty list or undefined. A separate helper builds the
 * toaster for a crown.
 */
import { html, nothing, type TemplateResult } from "lit-html";
import type { ToasterConfig } from "#core/Dispatcher";
import type { HuntActivity, HuntOutcome } from "#models/HuntOutcome";
import type { Badge } from "#models/UserMouseModel";
import { aquaButton, type ButtonData } from "#ui/aqua_button";
import { drawing, drawnTile, picture } from "#ui/art";
import { CROWNS } from "#ui/crown";
import type { ItemReward } from "#ui/itemRewards";
import { rollingNumber } from "#ui/rollingNumber";
import { numberFormat } from "#utils/MathUtil";
import { type Content, markup } from "#utils/markup";
import { ucfirst } from "#utils/StringUtil";
import cheese from "~icons/cheeses/cheddar";
import star from "~icons/game-icons/round-star";
import coins from "~icons/game-icons/two-coins";
import "./HuntResultCardView.css";

interface Card {
  title: string | undefined;
  buttons: readonly ButtonData[];
}

interface Caught extends Card {
  name: string | undefined;
  image: string | undefined;
  /** The address of the mouse's page. */
  href: string | undefined;
  gold: number | undefined;
  points: number | undefined;
  loot: readonly ItemReward[];
  /** The text of a prize mouse, which may be empty. Undefined: it isn't one. */
  prize: string | undefined;
  /**
   * Undefined until the card's view has made the fireworks for a first catch and renders again.
   */
  newMouse: HTMLElement | undefined;
}

/**
 * The picture and the name lead to the same page, so the picture is hidden from screen readers and
 * skipped by the Tab key, which leaves one link to meet. `newMouse` stands beside the article, not
 * inside it, and undefined draws nothing there.
 */
export const caughtCard = (card: Caught): TemplateResult => html`
  <article class="huntCard caught card" role="dialog">
    <h2 class="title">${card.title} ${linkTo(card.href, "mouseName", markup(card.name))}</h2>
    <div class="catchStand" aria-hidden="true">${linkTo(card.href, "mousePicture", picture(card.image, card.name, "wood"), -1)}</div>
    <h3 class="caption">Reward:</h3>
    <div class="huntRewards">
      <p class="panel">${drawing(coins)} ${rollingNumber(card.gold)} gold</p>
      <p class="panel">${drawing(star)} ${rollingNumber(card.points)} points</p>
    </div>
    ${
      card.loot.length > 0
        ? html`<h3 class="caption">Loot:</h3>
          <ul class="huntLoot">
            ${card.loot.map(
              ({ thumbnail, name = "something unknown", quantity }) => html`
                <li>${picture(thumbnail, name)} <span>${quantity} ${markup(name)}</span></li>`,
            )}
          </ul>`
        : nothing
    }
    ${
      card.prize === undefined
        ? nothing
        : html`<p class="prize"><b>This was a prize mouse! You won:</b> ${markup(card.prize)}</p>`
    }
    ${buttonsRow(card)}
  </article>
  ${card.newMouse}`;

interface Missed extends Card {
  article: string | undefined;
  name: string | undefined;
  silhouette: string | undefined;
  isLandscape: boolean;
  /** The things that the mouse took besides the bait. */
  damage: Partial<HuntActivity> | undefined;
}

export const missedCard = (card: Missed): TemplateResult => html`
  <article class="huntCard missed card" role="dialog">
    <h2 class="title">${card.title}</h2>
    <p>Your bait was stolen by ${card.article} <b class="mouseName">${markup(card.name)}</b></p>
    <div class="escapedMouse ${card.isLandscape ? "landscape" : ""}">
      ${picture(card.silhouette, card.name, "night")}
      <b class="stamped">Got away</b>
    </div>
    ${card.damage ? html`<p class="damageDone">${damageText(card.damage)}</p>` : nothing}
    ${buttonsRow(card)}
  </article>`;

/**
 * Gold and points have their own sentences; a value of another type is told as stolen bait. There,
 * 3 gives "an additional 3 pieces" and 1 gives the sentence without a number.
 */
function damageText({ damage_type, damage_value }: Partial<HuntActivity>): Content {
  const amount = numberFormat(damage_value);
  if (damage_type === "gold")
    return html`Additionally, the fiend pillaged<br>${amount} gold from me!`;
  if (damage_type === "points")
    return `The mouse crippled your courage, setting you back ${amount} points!`;
  // This has to come before the comparison: a missing value is not greater than 1, so it would end
  // in the singular sentence and report a theft.
  if (damage_value == null) return nothing;
  return damage_value > 1
    ? `The crafty mouse managed to steal an additional ${amount} pieces of my bait!`
    : "The crafty mouse managed to steal an additional piece of my bait!";
}

/**
 * The keys must match the spelling in `HuntOutcome`, or `unattractedBox` draws nothing for that
 * outcome.
 */
const UNATTRACTED = {
  attractionfailure: {
    className: "baitDidNotAttract",
    stamp: "No takers",
    message: html`Your cheese failed to <br> attract a mouse!`,
  },
  attractionfailurestale: {
    className: "baitDidNotAttract",
    stamp: "Gone stale",
    message: html`Your cheese failed to attract a mouse!<br>You re-bait your trap with a<br>fresh new piece of cheese.`,
  },
  attractionFailureOutOfBaitShoppe: {
    className: "outOfBaitShoppe",
    stamp: "Out of cheese",
    message: "Your trap has no bait!",
  },
  attractionFailureOutOfBaitInventory: {
    className: "outOfBaitInventory",
    stamp: "Not in the trap",
    message: "Your trap has no bait!",
  },
};

export function unattractedBox({ outcome, ...card }: Card & { outcome: HuntOutcome }): Content {
  // The parameter's type admits outcomes that have no entry here, so the test precedes the lookup:
  // destructuring undefined would throw. It also justifies the cast below.
  if (!(outcome in UNATTRACTED)) return nothing;
  const { className, stamp, message } = UNATTRACTED[outcome as keyof typeof UNATTRACTED];
  return html`
    <article class="huntCard unattracted card ${className}" role="dialog">
      <h2 class="title">${card.title}</h2>
      <p>${message}</p>
      <div class="refusedCheese">${drawnTile(cheese, "night")} <b class="stamped">${stamp}</b></div>
      ${buttonsRow(card)}
    </article>`;
}

const buttonsRow = ({ buttons }: Card): TemplateResult =>
  html`<div class="buttonsRow">${buttons.map(aquaButton)}</div>`;

/**
 * Without an address the content keeps its class but sits in a plain span, so a mouse that has no
 * page is still shown, without a dead link.
 */
const linkTo = (
  href: string | undefined,
  className: string,
  content: Content,
  /** -1: keys pass it over. */
  tabindex = 0,
): TemplateResult =>
  href
    ? html`<a class=${className} href=${href} tabindex=${tabindex}>${content}</a>`
    : html`<span class=${className}>${content}</span>`;

/**
 * The default for `name` keeps the word "undefined" out of the text. The result has no `href`;
 * `showCrown` adds it.
 */
export const crownToaster = (crownName: Badge, catches: number, name = ""): ToasterConfig => ({
  image: drawnTile(CROWNS[crownName]),
  text: markup(`${ucfirst(crownName)} Crown! You caught ${numberFormat(catches)} × ${name}.`),
});
