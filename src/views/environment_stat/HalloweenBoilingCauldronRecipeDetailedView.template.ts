/*
 * Builds the two pages for a single recipe of the hut: a brew that can be added to a cauldron, or
 * a potion that is bought in a shop. Both lay the name from the offer over the item's own
 * attributes, and share the owned count and the price line. The brew page only marks its buttons
 * with a class and a slot, and leaves the request to the view that draws it, while the potion page
 * links straight to the shop.
 */
import { html, nothing, type TemplateResult } from "lit-html";
import type { ItemRecord } from "#models/ItemModel";
import type { MouseModel } from "#models/MouseModel";
import { NUMERALS, type Offer } from "#models/places/boilingCauldrons";
import { hunts } from "#templates/views/environment_stat/HalloweenBoilingCauldronView";
import { aquaButton } from "#ui/aqua_button";
import { armButton } from "#ui/armButton";
import { costLine } from "#ui/cost";
import { description, itemPage } from "#ui/itemPage";
import { mouseTile } from "#ui/mouse";
import { link } from "#utils/link";
import type { Content } from "#utils/markup";
import "./HalloweenBoilingCauldronRecipeDetailedView.css";

interface Brew {
  offer: Offer;
  item: Partial<ItemRecord> | undefined;
  /** Whether each cauldron has room for the recipe now. */
  fits: boolean[];
  /** The mice that the cheese attracts; undefined for a potion. */
  mice: (MouseModel | undefined)[] | undefined;
}

interface Potion {
  offer: Offer;
  item: Partial<ItemRecord> | undefined;
  canPay: boolean;
  /**
   * An element that the view has rendered already; it is placed below the description as it is.
   */
  uses: HTMLElement | undefined;
}

const price = ({ cost }: Offer): Content =>
  cost
    ? html`<p class="price">Cost ${costLine(cost, { showsOwned: true, format: String })}</p>`
    : nothing;

const owned = ({ made }: Offer): TemplateResult =>
  html`<p>You own <b>${made?.quantity ?? 0}</b></p>`;

/**
 * The index in NUMERALS is the slot, so `fits` must keep the order of the cauldrons. An empty list
 * of mice still shows the card, since an array is truthy; undefined hides it.
 */
export const brewedItem = ({ offer, item, fits, mice }: Brew): TemplateResult => html`
  ${itemPage(
    { ...item, name: offer.name },
    html`
      ${owned(offer)}
      <p>Yields: <b>${offer.quantity ?? "--"}</b> pcs &nbsp; Brew time: ${hunts(offer.hunts)} hunts</p>
      ${price(offer)}
      <div class="addButtons">
        ${NUMERALS.map((numeral, slot) =>
          aquaButton({
            text: `Add to Cauldron\u00a0${numeral}`,
            class_name: `addButton medium fluid ${fits[slot] ? "green" : "disabled"}`,
            data: { slot },
          }),
        )}
      </div>`,
  )}
  ${description(item?.description)}
  ${
    mice && offer.made
      ? html`
        <section class="card attracted">
          <p>Arm this cheese to catch these mice: </p>
          ${armButton(offer.made)}
          <div class="mice">${mice.map(mouse => mouseTile(mouse))}</div>
        </section>`
      : nothing
  }`;

/**
 * The button is gold only if the item is known, too, because the link is built from its
 * classification and id.
 */
export const soldPotion = ({ offer, item, canPay, uses }: Potion): TemplateResult => html`
  ${itemPage(
    { ...item, name: offer.name },
    html`
      ${owned(offer)} ${price(offer)}
      ${aquaButton({
        text: "Buy",
        class_name: `medium fluid ${canPay && item ? "gold" : "disabled"}`,
        href: link`#/shops/${item?.classification}/${item?.item_id}/purchase`,
      })}`,
  )}
  ${description(item?.description)} ${uses}`;
