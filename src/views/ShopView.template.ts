/*
 * Draws the page of one shop: counter, title, rows of goods, teaser and a sign to the marketplace,
 * each left out when its data is missing. Without rows, a note that the store is closed here takes
 * their place and offers the way to the map.
 */
import { html, nothing, type TemplateResult } from "lit-html";
import { type CounterOptions, counter } from "#templates/views/shopfronts/shopfront";
import { aquaButton } from "#ui/aqua_button";
import { drawing } from "#ui/art";
import { emptyPage } from "#ui/emptyPage";
import { row } from "#ui/row";
import { markup } from "#utils/markup";
import scales from "~icons/gold/scales";
import "./ShopView.css";

interface Shop {
  /**
   * Takes false as well as undefined because ShopView builds it with a chain of &&, which yields
   * false when there is a shopkeeper but nothing to sell.
   */
  front: CounterOptions | false | undefined;
  title: string | undefined;
  rows: readonly TemplateResult[];
  /** The name of the player's place. */
  place: string | undefined;
  teaser?: TemplateResult | undefined;
  hasMarketSign: boolean;
}

export const shopPage = ({
  front,
  title,
  rows,
  place,
  teaser,
  hasMarketSign,
}: Shop): TemplateResult => html`
  ${front ? counter(front) : nothing}
  ${title ? html`<h2>${title}</h2>` : nothing}
  ${rows.length > 0 ? rows : closed(place)}
  ${teaser}
  ${hasMarketSign ? marketSign() : nothing}
  <div class="scrollBottomDetector"></div>`;

const closed = (place: string | undefined): TemplateResult =>
  emptyPage(html`This store is not available at the ${markup(place)}`, {
    button: aquaButton({
      text: "Travel",
      class_name: "travelButton gold medium fluid",
      href: "#/map",
    }),
  });

const marketSign = (): TemplateResult =>
  row(html`<span class="shopSign marketplace">${drawing(scales)}</span>`, "Marketplace", {
    class_name: "card",
    href: "#/marketplace",
    text: "Need items or gold? Come visit the Marketplace!",
  });
