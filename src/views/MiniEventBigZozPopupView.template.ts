/*
 * Draws the popup of the event: the kegs, two panels about exchange and plants, and the button to
 * the shop. `between` builds both panels from a pair of items, and the button comes from the
 * banner's template, which needs `isInArea` and `riverId` from the data here.
 */
import { html, type TemplateResult } from "lit-html";
import type { OwnedItem } from "#models/ownedItem";
import { shopButton } from "#templates/views/MiniEventBigZozBannerView";
import { pictureOf } from "#ui/art";
import { itemTile } from "#ui/item";
import { popupTitle } from "#ui/popupTitle";
import { itemHref } from "#utils/link";
import type { Content } from "#utils/markup";
import "./MiniEventBigZozPopupView.css";

interface BigZozPopup {
  countdown: HTMLElement;
  /**
   * Shown without their numbers: the quantity is overwritten after the spread, so the order there
   * matters.
   */
  kegs: OwnedItem[];
  /** The things that Zoz takes: leaf and cork. */
  exchanged: OwnedItem[];
  /**
   * As with `exchanged`, the first is the left picture and the second the right one; further
   * entries are ignored.
   */
  plants: OwnedItem[];
  /**
   * Decides whether the button visits the shop or travels to it.
   */
  isInArea: boolean;
  /** The id of the shop's location. */
  riverId: number | undefined;
}

export const bigZozPopup = (popup: BigZozPopup): TemplateResult => html`
  ${popupTitle("Welcome to Big Zoz's Spice Shack!")}
  ${popup.countdown}
  <div class="kegs">${popup.kegs.map(keg => itemTile({ ...keg, quantity: undefined }, { href: itemHref(keg.type) }))}</div>
  <p>Mice have stolen Big Zoz's Bland Queso Kegs! Catch mice in <b>Zever Ozivez</b> for a chance to get a cheesy reward. Use Wild Tonic to double the kegs when mice drop them!</p>
  ${between(
    popup.exchanged,
    "Leaf and Cork Exchange",
    "Got any unwanted spice leaves? Too much cork and not enough rubber? Big Zoz is more than happy to exchange them for their more powerful counterparts.",
  )}
  ${between(
    popup.plants,
    "Blooming Spice Plants",
    "While Big Zoz's shop is open, you can fertilize Bland Queso with Wild Tonic to grow a crop of Blooming plants for your Zever Ozivez hunting needs!",
  )}
  ${shopButton(popup, "medium fluid")}`;

/** A heading with a picture at each side. */
const between = ([left, right]: OwnedItem[], title: string, text: Content): TemplateResult => html`
  <section class="panel">
    ${pictureOf(left)} <h3>${title}</h3> ${pictureOf(right)}
    <p>${text}</p>
  </section>`;
