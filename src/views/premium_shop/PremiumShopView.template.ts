import { html, type TemplateResult } from "lit-html";
import type { EnvironmentRecord } from "#models/EnvironmentModel";
import { counter, type Shopfront } from "#templates/views/shopfronts/shopfront";
import { aquaButton } from "#ui/aqua_button";
import { drawing, type Packed } from "#ui/art";
import { searchField } from "#ui/searchBar";
import { markup } from "#utils/markup";
import "./PremiumShopView.css";

/** `term`: what has been typed when the shop opens. */
export const premiumShop = (term: string | undefined, tabs: HTMLElement): TemplateResult => html`
  <div class="searchBar">${searchField("Search", term)}</div>
  ${tabs}`;

const SHOP = "premium";

export const saleCounter = (front: Shopfront, sale?: string): TemplateResult =>
  counter({ ...front, shop: SHOP, words: sale || "Empower your hunt with these special items." });

/** The counter of a tab with the goods for a place, in front of that place. */
export const placeCounter = (
  front: Shopfront,
  { name, mobile_header_large: place }: Partial<EnvironmentRecord>,
): TemplateResult =>
  counter({
    ...front,
    shop: SHOP,
    place,
    words: html`
      <div class="placeSign">
        <h2>${markup(name)}</h2>
        ${aquaButton({ text: "Change", class_name: "changeEnvironmentButton small blue" })}
      </div>`,
  });

/** The banner of some goods. `item`: the item's type, about which a tap tells. */
export const goodsBanner = (title: string, item: string, picture: Packed): TemplateResult => html`
  <header class="shopBanner">
    ${drawing(picture)}
    <h2>${title}</h2>
    <button type="button" class="infoButton helpButton" data-item=${item} aria-label="About ${title}"></button>
  </header>`;
