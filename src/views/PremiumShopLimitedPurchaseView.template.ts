/*
 * Draws one limited offer as a button card, and the page that stands in when there are none. An
 * offer that can still be bought shows its price, a used-up one a "done" mark.
 */
import { html, nothing, type TemplateResult } from "lit-html";
import { globals } from "#globals";
import { emptyPage } from "#ui/emptyPage";
import { cornerMark } from "#ui/mark";
import { priceTag } from "#ui/priceTag";
import { markup, plainText } from "#utils/markup";
import type { LimitedOffer } from "#views/PremiumShopLimitedPurchaseView";
import "./PremiumShopLimitedPurchaseView.css";

export const limitedOffer = ({ offer, reward }: LimitedOffer): TemplateResult => {
  const { type, can_purchase, num_purchases, limited_purchase_quantity: limit } = offer;
  // Every store has the same picture.
  const root = type.replace(/_[^_]*$/, "");
  // The last underscore and what follows it are gone from `root`: a type "a_b_c" gives "a_b.jpg",
  // or "a_b_purchased.jpg" once it can't be bought. A type without an underscore stays whole.
  const file = `images/limited_donations/mobile/${root}${can_purchase ? "" : "_purchased"}.jpg`;
  return html`
    <button type="button" class="limitedOffer card ${can_purchase ? "" : "purchased"}" data-type=${type}
      aria-disabled=${can_purchase ? nothing : "true"} aria-label="Promotion Item: ${plainText(reward.name)}">
      <img src=${globals.callbackurl + file} alt="">
      <span class="name">${markup(reward.name)}</span>
      ${can_purchase ? priceTag(reward.price) : cornerMark("done")}
      <span class="caption">${num_purchases} of ${limit} purchased</span>
    </button>`;
};

export const noOffers = emptyPage("Check back later!");
