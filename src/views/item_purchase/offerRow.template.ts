/*
 * Draws the rows of a shop's shelf, for offers that can be bought and for weapons that are merely
 * announced. Both go through the same helpers for the name, the short description and the note
 * about titles, which take an item model; teaserRow therefore builds a model from its teaser
 * first. Some of these pieces are exported, so that an item's own page judges owned maps and
 * missing titles by the same rules.
 */
import { html, nothing, type TemplateResult } from "lit-html";
import { globals } from "#globals";
import type { Cost } from "#models/cost";
import { ItemModel } from "#models/ItemModel";
import type { WeaponTeaser } from "#models/locationStats/queso_geyser";
import { missingTitle } from "#models/missingTitle";
import type { ShopOffer } from "#models/ShopOffer";
import type { UserModel } from "#models/UserModel";
import { aquaButton, type ButtonData } from "#ui/aqua_button";
import { costList } from "#ui/cost";
import { itemPortrait } from "#ui/itemPortrait";
import { row, type TapTarget } from "#ui/row";
import { type Stat, statBar } from "#ui/statBar";
import { numberFormat } from "#utils/MathUtil";
import { type Content, markup, plainText } from "#utils/markup";
import { truncate } from "#utils/StringUtil";
import "./offerRow.css";

/**
 * What the caller decides about a row: where a tap leads and what the button does. The class name
 * is left out because offerRow sets it from the offer's terms.
 */
export interface OfferRow extends Omit<TapTarget, "class_name"> {
  button: ButtonData;
}

/**
 * The values worth showing for each part of the trap. Other classifications have no entry, and
 * figures then draws no stat bar.
 */
const STATS: Record<string, readonly Stat[] | undefined> = {
  weapon: ["power", "power_bonus", "luck"],
  base: ["power", "power_bonus", "luck", "attraction_bonus"],
  trinket: ["power", "power_bonus", "luck", "attraction_bonus"],
};

/** An item on a shop's shelf, with its values, its price, and what the player is still missing for it. */
export function offerRow(offer: ShopOffer, { button, ...place }: OfferRow): TemplateResult {
  const { user, item, owned, limit } = offer;
  // Decides the look and the spoken label of the button. The label is the item's name while it can
  // be bought, and otherwise says that it can't.
  const canBuy = offer.getMaxPurchasable() > 0;
  // The caller's fields are spread first, so the class, text and content given after them win over
  // any of the same name.
  return row(itemPortrait(item.attributes), nameOf(item), {
    ...place,
    class_name: `card offer ${offer.terms.css_tag}`,
    text: isOwnedMap(offer) ? html`${OWNED} ${about(item)}` : about(item),
    below: html`
      ${figures(item)}
      ${titleNote(user, item)}
      <div class="deal panel">
        <div>
          ${terms("Cost", offer.getPrice())}
          ${terms("Requires", offer.getNeeds())}
          <p class="caption">You Own <b>${numberFormat(owned)}</b>${
            Number.isFinite(limit) ? html` · Max Allowed <b>${numberFormat(limit)}</b>` : nothing
          }</p>
        </div>
        ${aquaButton({
          ...button,
          class_name: `${button.class_name ?? ""} ${canBuy ? "gold" : "disabled"} small`,
          aria_label: canBuy ? plainText(item.get("name")) : "Cannot buy",
        })}
      </div>`,
  });
}

const terms = (title: string, costs: readonly Cost[]): Content =>
  costs.length > 0 ? html`<h3>${title}</h3>${costList(costs)}` : nothing;

/** Whether the offer is a map piece that the player owns: one of each is enough. */
export const isOwnedMap = ({ item, owned }: ShopOffer): boolean =>
  item.get("classification") === "map_piece" && owned > 0;

/**
 * One shared template, used on the shelf and on the item's own page.
 */
export const OWNED = html`<span class="state good">You own this</span>`;

/** A weapon that the smith has yet to make. */
export function teaserRow(user: UserModel, teaser: WeaponTeaser): TemplateResult {
  // The power type is looked up because the teaser is completed with its name and icon. If it
  // isn't found, both stay undefined and the row is still drawn.
  const powerType = globals.objectFactory.getPowerType("drcnc");
  // The teaser is spread first, so the fields below replace any of the same name. The
  // classification makes the model a weapon, and min_title gives titleNote something to compare
  // with the user's title.
  const weapon = new ItemModel({
    ...teaser,
    classification: "weapon",
    name: teaser.header_text,
    thumbnail: teaser.help_image,
    power_type_icon: powerType?.get("icon"),
    power_type_name: powerType?.get("name"),
    min_title: "grand_duke",
  });
  // Uses the list of the base, which has attraction_bonus in addition to the three values that
  // offerRow shows for a weapon. There is no button, as there is nothing to buy yet.
  return row(itemPortrait(weapon.attributes), nameOf(weapon), {
    class_name: "card offer",
    text: html`${teaser.subheader_text}<br>${about(weapon)}`,
    below: html`${statBar(weapon.attributes, { stats: STATS.base, isSmall: true })} ${titleNote(user, weapon, "trap")} <p>${markup(teaser.hint_text)}</p>`,
  });
}

function figures(item: ItemModel): Content {
  const stats = STATS[item.get("classification")];
  return stats ? statBar(item.attributes, { stats, isSmall: true }) : nothing;
}

const nameOf = (item: ItemModel): TemplateResult => html`
  ${markup(item.get("name"))}
  ${item.get("is_new") ? html`<span class="state good">NEW</span>` : nothing}
  ${item.isLimitedEdition() ? html`<span class="state">Limited Edition</span>` : nothing}`;

/** The item's description. Parts of the trap have their numbers instead. */
function about(item: ItemModel): Content {
  // The order sorts items into four cases: a weapon gives its power type, a base or trinket
  // nothing, other goods that aren't skins up to 150 characters of description, and what is left
  // is a skin, which names its weapon.
  if (item.isWeapon()) return markup(item.get("power_type_name"));
  if (item.isBase() || item.isTrinket()) return undefined;
  if (!item.isSkin()) return truncate(plainText(item.get("description")), 150);
  const weapon = globals.objectFactory.getItem(item.get("component_type"), "weapon");
  return html`Compatible with: <b>${markup(weapon?.get("name"))}</b>`;
}

/** Tells that the item needs a higher title. It can be bought all the same. */
export function titleNote(user: UserModel, item: ItemModel, noun = "item"): Content {
  // Undefined means that no title is missing. The noun changes the wording alone, as when
  // teaserRow says "trap" for a weapon.
  const title = missingTitle(user, item);
  return title === undefined
    ? nothing
    : html`<p class="titleNote">Only hunters with the title <b>${markup(title)}</b> and above can arm this ${noun}.</p>`;
}
