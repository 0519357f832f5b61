/*
 * Draws the inventory list: a search bar, the groups prepared by the view, and a footer with the
 * count and a hint where to get more. Rows are made separately by inventoryRow, which the view
 * calls for each item within its groups. The classifications of the list choose the shop in the
 * footer.
 */
import { html, nothing, type TemplateResult } from "lit-html";
import type { OwnedItem } from "#models/ownedItem";
import { aquaButton } from "#ui/aqua_button";
import { armButton } from "#ui/armButton";
import { itemRow } from "#ui/item";
import { searchInputDummy } from "#ui/searchBar";
import { itemHref } from "#utils/link";
import { numberFormat } from "#utils/MathUtil";
import { type Content, markup, plainText } from "#utils/markup";
import { pluralize } from "#utils/StringUtil";
import "./InventoryView.css";

interface InventoryList {
  searchHref: string;
  groups: Content;
  /**
   * The size of the whole list, which may be more than the rows drawn so far.
   */
  count: number;
  classifications: readonly string[];
}

/**
 * A quantity of 0 leaves out the "You have" text. The view also passes 0 for a single weapon, base
 * or skin.
 */
interface InventoryRow extends OwnedItem {
  isArmable: boolean;
  /** The title that the player needs to arm it. */
  requirement: string | undefined;
}

/** Classification → where to get more: a question, an answer and a button. */
const SHOPS: Record<string, [question: string, advice: string, button: string] | undefined> = {
  bait: ["Need more cheese?", "Purchase some from a Cheese Shoppe.", "Visit Cheese Shoppe"],
  trinket: ["Need more charms?", "Purchase some from a Charm Shoppe.", "Visit Charm Shoppe"],
  weapon: ["Need a new trap?", "Visit a Trapsmith to purchase one.", "Visit Trapsmith"],
  base: ["Need a new base?", "Visit a Trapsmith to purchase one.", "Visit Trapsmith"],
};

/**
 * A list that starts with torn pages gets no shop link, only the count.
 */
export const inventoryList = (list: InventoryList): TemplateResult => html`
  <div class="searchBar">${searchInputDummy("wide", list.searchHref)}</div>
  ${list.groups}
  <div class="scrollBottomDetector"></div>
  <footer>
    <p class="count">${numberFormat(list.count)} ${pluralize("item", list.count)}</p>
    ${list.classifications[0] === "torn_page" ? nothing : shopLink(list.classifications)}
  </footer>`;

/**
 * Only a list of exactly one known classification leads to its own shop: ["weapon"] gives
 * #/shops/weapon. With ["weapon", "base"], an empty list or a classification without an entry, the
 * general words and #/shops are used.
 */
function shopLink([classification = "", ...others]: readonly string[]): TemplateResult {
  const shop = others.length > 0 ? undefined : SHOPS[classification];
  const [question, advice, text] = shop ?? [
    "Need more equipment?",
    "Check the shoppes in your location.",
    "View Shoppes",
  ];
  return html`
    <p><b>${question}</b><br>${advice}</p>
    ${aquaButton({ text, class_name: "gold medium fluid centered", href: shop ? `#/shops/${classification}` : "#/shops" })}`;
}

/**
 * The side of the row has three forms: a grey "Arm" that only opens the item when a title is
 * missing, a real arm button, or "View" for what can't be armed.
 */
export function inventoryRow(item: InventoryRow): TemplateResult {
  const { id, name = "", quantity, requirement, isArmable, isArmed } = item;
  const href = itemHref(id);
  // An item that is already armed keeps its button, whatever its classification.
  const hasButton = isArmable || isArmed;
  // The requirement matters only for arming, so it is hidden for an armed item and for one that
  // can't be armed.
  const isOutOfReach = requirement !== undefined && hasButton && !isArmed;
  /** A button that opens the item, as the row does. */
  const link = (text: string, colour: string) =>
    aquaButton({ text, class_name: `small fluid ${colour}`, href, aria_label: plainText(name) });
  // The arm button is given quantity 1, because the row's own quantity may be 0 merely to hide the
  // number.
  return itemRow(item, {
    href,
    text: html`
      ${quantity > 0 ? html`You have ${numberFormat(quantity)}` : nothing}
      ${isOutOfReach ? html`<span class="requirement">Requires ${markup(requirement)}</span>` : nothing}`,
    side: isOutOfReach
      ? link("Arm", "grey")
      : hasButton
        ? armButton({ ...item, quantity: 1 }, { staysArmed: true })
        : link("View", "viewButton green"),
  });
}
