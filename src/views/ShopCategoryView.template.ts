import { html, type TemplateResult } from "lit-html";
import { type CounterOptions, counter } from "#templates/views/shopfronts/shopfront";
import { drawing, type Packed } from "#ui/art";
import { row } from "#ui/row";
import charm from "~icons/charms/power?raw";
import cheese from "~icons/cheeses/cheddar?raw";
import marketplace from "~icons/gold/scales?raw";
import smith from "~icons/iron/anvil?raw";
import weapon from "~icons/iron/wolf-trap?raw";
import skin from "~icons/petal/large-paint-brush?raw";
import premium from "~icons/things/crown-gold?raw";
import map from "~icons/things/map?raw";
import barrel from "~icons/wood/barrel?raw";
import base from "~icons/wood/flat-platform?raw";
import cart from "~icons/wood/old-wagon?raw";
import "./ShopCategoryView.css";

/** A shop's door. Without an address the shop is closed. */
export interface Door {
  shop: string;
  name: string;
  description: string;
  href?: string;
}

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
