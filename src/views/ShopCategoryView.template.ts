/*
 * Draws a street of shops: an optional shopkeeper's counter, then one row for each door in the
 * order given. A door with an href leads to its shop; one without gets the disabled class, and its
 * description is the place for the reason.
 */
import { html, type TemplateResult } from "lit-html";
import { type CounterOptions, counter } from "#templates/views/shopfronts/shopfront";
import { drawing, type Packed } from "#ui/art";
import { row } from "#ui/row";
import charm from "~icons/charms/power";
import cheese from "~icons/cheeses/cheddar";
import marketplace from "~icons/gold/scales";
import smith from "~icons/iron/anvil";
import weapon from "~icons/iron/wolf-trap";
import skin from "~icons/petal/large-paint-brush";
import premium from "~icons/things/crown-gold";
import map from "~icons/things/map";
import barrel from "~icons/wood/barrel";
import base from "~icons/wood/flat-platform";
import cart from "~icons/wood/old-wagon";
import "./ShopCategoryView.css";

/** A shop's door. Without an address the shop is closed. */
export interface Door {
  shop: string;
  name: string;
  description: string;
  href?: string;
}

/**
 * Keyed by Door.shop. A key that isn't listed gets the barrel, so a door for "premiummobiletest"
 * would show the same sign as "general".
 */
const SIGNS: Record<string, Packed | undefined> = {
  premium,
  bait: cheese,
  trapsmith: smith,
  weapon,
  base,
  skin,
  trinket: charm,
  marketplace,
  general: barrel,
  map_piece: map,
  kingsCart: cart,
};

interface Street {
  front?: CounterOptions | undefined;
  doors: readonly Door[];
}

export const shopCategory = ({ front, doors }: Street): TemplateResult => html`
  ${front && counter(front)}
  ${doors.map(({ shop, name, description, href }) =>
    row(html`<span class="shopSign ${shop}">${drawing(SIGNS[shop] ?? barrel)}</span>`, name, {
      class_name: `card shopDoor ${shop} ${href ? "" : "disabled"}`,
      href,
      text: description,
    }),
  )}`;
