/*
 * Draws the box of one product: title, portrait, facts, contents and the buy button. The caller
 * passes finished values, among them a countdown element and the bubble's position, so the
 * templates here keep no state. `premiumItem` lays out the whole and calls `skinOf` and `contents`
 * for the parts that depend on the kind of reward. Optional rows without a value are left out with
 * `nothing`.
 */
import { html, nothing, type TemplateResult } from "lit-html";
import { keyed } from "lit-html/directives/keyed.js";
import { aquaButton } from "#ui/aqua_button";
import { drawing, picture } from "#ui/art";
import { itemTile } from "#ui/item";
import { numberFormat } from "#utils/MathUtil";
import { markup, plainText } from "#utils/markup";
import type { RewardFacts } from "#views/premium_shop/describeReward";
import shield from "~icons/gold/checked-shield";
import "./MessagePremiumItemView.css";

interface Product {
  name: string | undefined;
  price: string | undefined;
  facts: RewardFacts;
  /** `left`: the middle of the bubble, in pixels. */
  bubble: { text: string; left: number } | undefined;
  /** The time that is left of a limited offer. */
  offer: HTMLElement | "over" | undefined;
}

/**
 * An owned count of 0 is shown, because it is compared with undefined, but a limit of 0 hides its
 * row. When the offer is "over", its line stays with another text and the button gets the class
 * `disabled`.
 */
export const premiumItem = ({ facts, offer, ...product }: Product): TemplateResult => html`
  <h2 class="title">${markup(product.name)}</h2>
  <div class="portrait">${picture(facts.picture, product.name, "gold")}</div>
  ${facts.owned === undefined ? nothing : html`<p>You have: <b>${numberFormat(facts.owned)}</b></p>`}
  ${facts.weapon ? skinOf(facts.weapon) : nothing}
  ${facts.limit ? html`<p>Purchase Limit: <b>${numberFormat(facts.limit)}</b></p>` : nothing}
  ${offer ? html`<p class="timeLeft">${offer === "over" ? "This offer has now expired." : html`Limited time offer! Expires in ${offer}`}</p>` : nothing}
  <p class="description">${markup(facts.description)}</p>
  ${
    facts.shieldDays > 0
      ? html`<p class="shieldDays">${drawing(shield)} <span>Golden Shield: <b>${facts.shieldDays} days</b></span></p>`
      : nothing
  }
  ${facts.contents.length > 0 ? contents(facts.contents, product.bubble) : nothing}
  ${aquaButton({
    text: `Buy ${product.price ?? ""}`,
    class_name: `buyButton gold medium fluid ${offer === "over" ? "disabled" : ""}`,
  })}`;

const skinOf = ({ name, isOwned }: NonNullable<RewardFacts["weapon"]>): TemplateResult => html`
  <p class=${isOwned ? "" : "missingParentWeapon"}>For use with: <b>${markup(name)}</b>
    ${isOwned ? nothing : html`<br>You do not own this trap.`}</p>`;

/**
 * `keyed` compares the bubble by identity: a new object gets a new span, even with equal text, and
 * the same object keeps its span over later renders.
 */
const contents = (
  items: RewardFacts["contents"],
  bubble: Product["bubble"],
): TemplateResult => html`
  <div class="contents">
    <div class="strip">${items.map(({ item, quantity }) => {
      const name = plainText(item.get("name"));
      return itemTile({ ...item.attributes, quantity }, { data: { name } });
    })}</div>
    ${bubble ? keyed(bubble, html`<span class="bubble" style="left: ${bubble.left}px">${bubble.text}</span>`) : nothing}
  </div>`;
