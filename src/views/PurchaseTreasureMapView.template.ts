/*
 * Draws the relic count and, below it, one linked card per cartographer with the scroll cases on
 * sale. `scrollCases` filters the shops, `cartographer` draws a shop and `scrollCase` a single
 * line in it.
 */
import { html, type TemplateResult } from "lit-html";
import { globals } from "#globals";
import { ownedItem } from "#models/ownedItem";
import type { ScrollCase, ScrollCaseShop, TreasureMapInfo } from "#models/TreasureMapInfo";
import type { UserModel } from "#models/UserModel";
import { picture, pictureOf } from "#ui/art";
import { numberFormat } from "#utils/MathUtil";
import { markup } from "#utils/markup";
import { pluralize } from "#utils/StringUtil";
import "./PurchaseTreasureMapView.css";

export function scrollCases(shops: TreasureMapInfo["shops"], user: UserModel): TemplateResult {
  const relics = ownedItem(user, "ancient_relic_collectible");
  // A shop has to pass both tests: the player can travel there, and the object factory knows its
  // type as an environment.
  const open = shops.filter(
    ({ can_travel, type }) => can_travel && globals.objectFactory.getEnvironment(type),
  );
  return html`
    <header class="card acrossColumns">
      <h2>Buy Scroll Cases with Ancient Relics from Cartographers</h2>
      <p class="relics">${pictureOf(relics, "berry")}
        <span>You have <b>${numberFormat(relics.quantity)}</b> ${markup(relics.name)}</span></p>
    </header>
    ${open.map(cartographer)}`;
}

const cartographer = ({ type, name, thumb, items }: ScrollCaseShop) => html`
  <a class="card cartographer leadsOn" href="#/shops/map_piece/${type}">
    ${picture(thumb, name)}
    <div>
      <h3>${markup(name)}</h3>
      <ul>${items.map(scrollCase)}</ul>
    </div>
  </a>`;

const scrollCase = (item: ScrollCase) => {
  // Takes the last cost whose name contains "Ancient Relic". Costs of 500 "Gold" and 20 "Ancient
  // Relic" give 20; without a relic cost it is 0.
  const cost =
    item.item_costs.findLast(({ name }) => name.includes("Ancient Relic"))?.quantity ?? 0;
  return html`
    <li>${picture(item.thumb, item.name)}
      <span><b>${markup(item.name)}</b><br>Costs ${cost} ${pluralize("Relic", cost)}</span></li>`;
};
