/*
 * Draws the page where recipes are added to two or more cauldrons and potions or ingredients are
 * bought. The cauldrons stand on top, with the current one open for removal of its brew and queue;
 * below come the tabs and one row per offer. The category of an offer decides between a recipe
 * row, whose button depends on the current cauldron's queue, and a shop row, which links to a
 * purchase. Nothing is stored here: buttons carry the slot, place or type in data attributes.
 */
import { html, nothing, type TemplateResult } from "lit-html";
import { globals } from "#globals";
import { type Cauldron, isPayable, NUMERALS, type Offer } from "#models/places/boilingCauldrons";
import {
  cauldronPicture,
  describe,
  hunts,
  nameOf,
  queuedBrew,
} from "#templates/views/environment_stat/HalloweenBoilingCauldronView";
import { aquaButton } from "#ui/aqua_button";
import { drawing } from "#ui/art";
import { costLine } from "#ui/cost";
import { itemTile } from "#ui/item";
import { row } from "#ui/row";
import { tabRow } from "#ui/tabRow";
import { link } from "#utils/link";
import { type Content, markup, plainText } from "#utils/markup";
import cheese from "~icons/game-icons/cheese-wedge";
import potion from "~icons/game-icons/standing-potion";
import "./HalloweenBoilingCauldronBrewView.css";

interface Page {
  cauldrons: Cauldron[];
  /**
   * Compared with each cauldron's own slot and also used as an index into cauldrons and NUMERALS,
   * so the list must be in the order of the slots.
   */
  slot: number;
  tab: string;
  /**
   * Drawn as given, without a check against the tab, so the caller has to pass the offers that
   * belong to it.
   */
  offers: Offer[];
}

const tabs = [
  { name: "cheese", title: html`${drawing(cheese)} Brew` },
  { name: "potion", title: html`${drawing(potion)} Shop` },
];

/**
 * If no cauldron has the given slot, its queue does not count as full and the numeral is empty.
 */
export const brewPage = ({ cauldrons, slot, tab, offers }: Page): TemplateResult => html`
  <div class="halves acrossColumns">${cauldrons.map(cauldron => half(cauldron, cauldron.slot === slot))}</div>
  ${tabRow(tabs, tab)}
  ${offers.map(offer =>
    offer.category === "cheese"
      ? recipeRow(offer, cauldrons[slot]?.isQueueFull === true, NUMERALS[slot] ?? "")
      : shopRow(offer),
  )}`;

/**
 * One of the cauldrons. The one that the player looks at can be emptied; a tap on the other one turns to it.
 */
function half(cauldron: Cauldron, isActive: boolean): TemplateResult {
  const { slot, isBrewing, look, name } = cauldron;
  // The place that the next recipe will take. A queue with one brew and two free places gives 1; a
  // full queue gives -1, which matches no place. While nothing is brewing it is -1 as well, and
  // the cauldron itself is marked as next instead.
  const next = isBrewing ? cauldron.queue.indexOf(undefined) : -1;
  // Only the active half has buttons to remove things. In the other half the name is the button,
  // and queued brews are plain pictures.
  return html`
    <section class="half card ${isActive ? "active" : ""}" data-slot=${slot}>
      ${
        isActive
          ? html`<h2>${nameOf(cauldron)}</h2>`
          : html`<button type="button" class="wide">${nameOf(cauldron)}</button>`
      }
      <div class="cauldron ${look} ${isActive && !isBrewing ? "next" : ""}" role="img" aria-label=${describe(cauldron)}>
        ${cauldronPicture(cauldron)}
      </div>
      ${
        isActive && isBrewing
          ? html`<button type="button" class="cancelButton" aria-label="Remove ${plainText(name)} from the cauldron"></button>`
          : nothing
      }
      <ol class="queue" aria-label="Next in ${nameOf(cauldron)}">
        ${cauldron.queue.map((brew, place) => {
          if (!brew)
            return html`
              <li class="empty ${isActive && place === next ? "next" : ""}"><span role="img" aria-label="free"></span></li>`;
          return html`
            <li>${
              isActive
                ? html`
                  <button type="button" class="removeButton" data-place=${place}
                    aria-label="Remove ${plainText(brew.name)} from the queue">${queuedBrew(brew)}</button>`
                : queuedBrew(brew)
            }</li>`;
        })}
      </ol>
    </section>`;
}

/**
 * An offer without a cost is shown as unknown rather than as free. A known cost is shown beside
 * what the player owns.
 */
const priceOf = ({ cost }: Offer): Content =>
  cost ? html`<p class="price">Cost ${costLine(cost, { showsOwned: true })}</p>` : "Cost: Unknown";

/**
 * Without a known product, a placeholder tile keeps the row in the same form as the others.
 */
const pictureOf = ({ made }: Offer): TemplateResult =>
  made ? itemTile(made) : itemTile({ name: "Unknown", quantity: "--" });

/**
 * The button is green only if the offer can be paid and the current cauldron has a free place;
 * either failing gives it the disabled class. Its label names the cauldron, as the visible text is
 * just "Add".
 */
const recipeRow = (offer: Offer, isFull: boolean, numeral: string): TemplateResult =>
  row(pictureOf(offer), offer.made ? markup(offer.made.name) : "Unknown", {
    class_name: "card offer",
    href: `#/tasks/boilingcauldron/recipe/cheese/${offer.type}`,
    text: html`Yields: <b>${offer.quantity ?? "--"}</b> pcs<br>Brew time: ${hunts(offer.hunts)} hunts`,
    side: aquaButton({
      text: "Add",
      class_name: `addButton small ${isPayable(offer) && !isFull ? "green" : "disabled"}`,
      data: { type: offer.type },
      aria_label: `${plainText(offer.name)} to Cauldron ${numeral}`,
    }),
    below: priceOf(offer),
  });

/**
 * The row leads to the item's shop page, except for potions and items that are not found, which
 * lead to the recipe page of the potion. Buying needs a payable offer as well as a known item.
 */
function shopRow(offer: Offer): TemplateResult {
  const item = globals.objectFactory.getItem(offer.type);
  const { classification = "", item_id } = item?.attributes ?? {};
  const page = link`#/shops/${classification}/${item_id}`;
  return row(pictureOf(offer), offer.made ? markup(offer.made.name) : "Unknown", {
    class_name: "card offer",
    href:
      item && classification !== "potion"
        ? page
        : `#/tasks/boilingcauldron/recipe/potion/${offer.type}`,
    side: aquaButton({
      text: "Buy",
      class_name: `small ${isPayable(offer) && item ? "gold" : "disabled"}`,
      href: `${page}/purchase`,
      aria_label: plainText(offer.name),
    }),
    below: priceOf(offer),
  });
}

/**
 * The question before a brew is removed. It is a function because it names the recipe, the
 * cauldron and the hunts left; the recipe name goes through markup() before it is inserted.
 */
export const texts = {
  cancel: (recipe: string, numeral: string, left: number): Content =>
    html`Remove the ${markup(recipe)} recipe from Cauldron ${numeral}? You still have ${left} hunts left.`,
};
