/*
 * Draws the offers from values that the view has prepared: the promotion, then a link to the
 * King's sale, then the limited offers. Each part is left out when its value says so, so without
 * offers only blanks remain. The limited offers appear either as full banners or as one card that
 * links to their page.
 */
import { html, nothing, type TemplateResult } from "lit-html";
import { picture } from "#ui/art";
import { diorama } from "#ui/diorama";
import { itemTile } from "#ui/item";
import type { PromotionRecord } from "#utils/IAPPromotionsUtil";
import { markup } from "#utils/markup";
import type { LimitedOffer } from "#views/PremiumShopLimitedPurchaseView";
import wedge from "~icons/cheeses/super_brie";
import coins from "~icons/things/coin-stacks";
import "./ShopOffersView.css";

interface Offers {
  promotion:
    | (PromotionRecord & { thumbnail?: string; countdown: HTMLElement; isOver: boolean })
    | null
    | undefined;
  isKingsSale: boolean;
  isChristmas: boolean;
  limited: readonly LimitedOffer[];
  /** The banners of the limited offers, while they are few. */
  banners: HTMLElement | undefined;
}

/**
 * Given banners take the place of the deals card, so the two never show together. The card also
 * needs at least one limited offer.
 */
export const shopOffers = ({
  promotion,
  isKingsSale,
  isChristmas,
  limited,
  banners,
}: Offers): TemplateResult => html`
  ${promotion ? promoted(promotion) : nothing}
  ${
    isKingsSale
      ? html`<a class="kingsSaleLink" href="#/shops/kingsgiveaway">
          ${diorama([
            [coins, 11, 16, 5],
            [wedge, 89, 16, 5],
          ])}
          <b>VEZEV|orez+ Sale!</b></a>`
      : nothing
  }
  ${banners ?? (limited.length > 0 ? dealsOf(limited, isChristmas) : nothing)}`;

/**
 * The class "over" matters beyond the looks, because the view's tap selector excludes it. The
 * expired card is therefore no button and starts no purchase.
 */
const promoted = ({
  promo_text,
  thumbnail,
  countdown,
  isOver,
}: NonNullable<Offers["promotion"]>): TemplateResult =>
  isOver
    ? html`<div class="promotion over card"><b>This offer has now expired.</b> <span>Check back later!</span></div>`
    : html`<button type="button" class="promotion card">
        ${picture(thumbnail, promo_text, "gold")}
        <b>${markup(promo_text)}</b> <span>(offer expires in ${countdown})</span>
      </button>`;

const dealsOf = (limited: readonly LimitedOffer[], isChristmas: boolean): TemplateResult => {
  // Counts only what can still be bought, while the strip below shows every offer. With 5 offers
  // of which 2 can't be purchased, the card says "(3 Available)" above five tiles, two of them
  // marked as done.
  const left = limited.filter(({ offer }) => offer.can_purchase).length;
  return html`
    <a class="deals card ${isChristmas ? "christmas" : ""}" href="#/shops/premium/limited">
      <b>Limited Time Deals!</b> <span>(${left} Available)</span>
      <span class="strip">${limited.map(({ offer, reward }) =>
        itemTile(reward, offer.can_purchase ? {} : { class_name: "none", mark: "done" }),
      )}</span>
    </a>`;
};
