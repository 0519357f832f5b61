/*
 * Builds the two pages of a market whose shops lie in ruins until they are rebuilt: the list of
 * shops, and a single ruined shop with its materials. `market` links a rebuilt shop to its own
 * page and hands a ruined one to `brokenRow`, whose row carries the shop's key in its data. The
 * view reads that key on a tap and draws `brokenShop` instead of the list. Both pages count
 * materials with `ownedOf` and ask `canPay` whether the shop can be rebuilt.
 */
import { html, nothing, type TemplateResult } from "lit-html";
import { type Cost, canPay, isMissing } from "#models/cost";
import type { look, ShopKey } from "#models/locationStats/desert_city";
import bazaar from "#scenes/desert_city";
import { aquaButton } from "#ui/aqua_button";
import { drawing, drawnTile, type Packed } from "#ui/art";
import { itemRow } from "#ui/item";
import { linkRow } from "#ui/linkRow";
import { row } from "#ui/row";
import { sceneFrame } from "#ui/scene";
import { itemWithName } from "#ui/withName";
import { itemHref } from "#utils/link";
import map from "~icons/bone/treasure-map";
import cheese from "~icons/cheese/cheese-wedge";
import done from "~icons/game-icons/check-mark";
import charm from "~icons/ice/gem-pendant";
import trap from "~icons/iron/wolf-trap";
import jar from "~icons/wood/amphora";
import "./MuridaeMarketView.css";

/**
 * `isRebuilt` chooses between a link and a ruined row in the list. Each of the `materials` holds
 * the needed number along with the number that the player owns.
 */
export interface Shop {
  key: ShopKey;
  name: string;
  isRebuilt: boolean;
  materials: Cost[];
}

/**
 * The `Record` type demands a picture for every shop key, so a new key doesn't compile until it
 * has one here.
 */
const SIGNS: Record<ShopKey, Packed> = {
  bait: cheese,
  general: jar,
  trapsmith: trap,
  trinket: charm,
  map_piece: map,
};

/** The address of a shop. Only the trapsmith has several counters. */
const shopPage = (key: ShopKey): string =>
  key === "trapsmith" ? "#/shops/category/trapsmith" : `#/shops/${key}`;

/**
 * Taken from `look` itself, so the templates follow its result when that changes. The type import
 * is gone at run time.
 */
type Bazaar = ReturnType<typeof look>;

export const market = (seen: Bazaar, shops: readonly Shop[]): TemplateResult => html`
  ${sceneFrame(drawing(bazaar(seen)))}
  <p class="card notice">Rebuild the stores of the Ravoduz Uduzuv! Afterwards, you can buy great items from them!</p>
  ${shops.map(shop =>
    shop.isRebuilt
      ? html`<nav class="card">${linkRow({ href: shopPage(shop.key), text: shop.name, image: drawnTile(SIGNS[shop.key], "gold") })}</nav>`
      : brokenRow(shop),
  )}`;

/**
 * Caps the owned number at the needed one: 12 of 10 gives "10/10", while 3 of 10 gives "3/10".
 */
const ownedOf = ({ quantity, needed }: Cost): string => `${Math.min(quantity, needed)}/${needed}`;

/**
 * The view finds this row by the classes `shopRow destroyed`, so they must change together with
 * its taps. `quantity` has to follow the spread, or the plain number would replace the text from
 * `ownedOf`.
 */
const brokenRow = ({ key, name, materials }: Shop): TemplateResult => {
  const isReady = canPay(materials);
  return row(drawnTile(SIGNS[key], "wood"), name, {
    class_name: `card shopRow destroyed leadsOn ${isReady ? "hasRebuildHint" : ""}`,
    data: { shop: key },
    text: "Destroyed",
    below: html`
      <div class="materials">
        ${materials.map(material =>
          itemWithName(
            { ...material, quantity: ownedOf(material) },
            { mark: isMissing(material) ? undefined : "done" },
          ),
        )}
        ${isReady ? html`<b class="hint">Got all items! Ready to rebuild!</b>` : nothing}
      </div>`,
  });
};

/**
 * The button stays in the page even when materials are missing, and only its class turns from
 * "gold" to "disabled". It carries the shop's key, from which the view finds what to rebuild.
 */
export const brokenShop = (seen: Bazaar, { key, name, materials }: Shop): TemplateResult => html`
  ${sceneFrame(drawing(bazaar(seen)))}
  <section class="card shopHead">
    <button type="button" class="homeButton" aria-label="All shops"></button>
    <h2>${name}</h2>
    <p class="caption">Destroyed</p>
  </section>
  <nav class="card">${linkRow({ href: shopPage(key), text: `Visit the ${name}`, image: drawnTile(SIGNS[key], "wood") })}</nav>
  <section class="card">
    <h3>Items needed to rebuild:</h3>
    ${materials.map(material =>
      itemRow(
        { ...material, name: `${material.name ?? ""} (${ownedOf(material)})` },
        {
          href: itemHref(material.id),
          side: isMissing(material)
            ? nothing
            : html`<span class="check" role="img" aria-label="enough">${drawing(done)}</span>`,
        },
      ),
    )}
    ${aquaButton({
      text: "Rebuild",
      class_name: `rebuildButton medium fluid ${canPay(materials) ? "gold" : "disabled"}`,
      data: { shop: key },
    })}
  </section>`;
