/*
 * Draws the chocolate shop with its shelves, the lock on each closed shelf, the page for when the
 * shop is closed and the item shown before a purchase. Everything the shelves show is decided by
 * the caller: which are open, which comes next and which goods are full or too dear. The templates
 * only turn these flags into classes, texts and buttons. A ware's button carries its item type,
 * and an unlock button the position of its shelf in the list, so that order has to match the one
 * used by whoever handles the tap.
 */
import { html, nothing, type TemplateResult } from "lit-html";
import type { ItemModel } from "#models/ItemModel";
import type { OwnedItem } from "#models/ownedItem";
import { counter } from "#templates/views/shopfronts/shopfront";
import { aquaButton } from "#ui/aqua_button";
import { picture, pictureOf } from "#ui/art";
import { emptyPage } from "#ui/emptyPage";
import { itemTile } from "#ui/item";
import { progressBar } from "#ui/progressBar";
import { formatShortHand, numberFormat } from "#utils/MathUtil";
import { markup } from "#utils/markup";
import { chocolatier } from "#views/shopfronts/chocolatier";
import "../../../ui/itemBox.css";
import "./ChocolateShopView.css";

interface Ware extends OwnedItem {
  cost: number;
  /** The player can't carry more of it. */
  isFull: boolean;
  /**
   * Set by the caller; the template doesn't compare the cost with the currency itself.
   */
  isTooDear: boolean;
}

export interface Shelf {
  /** The shelf's state. "": it is open. */
  state: "" | "unlockable" | "locked";
  /**
   * Marks the shelf whose lock shows the progress bar. Other closed shelves show just their price
   * and rewards.
   */
  isNext: boolean;
  /**
   * The price of unlocking the shelf, apart from the costs of its goods.
   */
  cost: number;
  items: Ware[];
  /** Rewards for unlocking the shelf. */
  rewards: OwnedItem[];
}

interface ChocolateShop {
  currency: OwnedItem;
  shelves: Shelf[];
  /** The progress to the next shelf. */
  progress: number;
  /**
   * The progress at which the bar is full. The text beside it is capped here, so a progress of 120
   * with 100 needed reads 100/100.
   */
  needed: number;
}

/**
 * The goods of a closed shelf are drawn as well, with their buttons disabled, and the lock follows
 * below them. An open shelf has no lock.
 */
export const chocolateShop = ({
  currency,
  shelves,
  progress,
  needed,
}: ChocolateShop): TemplateResult => {
  // Made once and used again in the header, in every price and in every lock. A lit-html template
  // result is only a description, so it can be rendered in many places.
  const coin = pictureOf(currency);
  return html`
    ${counter({
      ...chocolatier,
      shop: "chocolate",
      words: html`
        Lady Deraz's Chocolate Shop
        <button type="button" class="currency">${coin} <b>${numberFormat(currency.quantity)}</b> ${markup(currency.name)}</button>`,
    })}
    <ol class="shelves">
      ${shelves.map(
        (shelf, index) => html`
          <li class="chocolateShelf ${shelf.state}">
            <div class="wares">${shelf.items.map(ware => wareButton(ware, coin, shelf.state !== ""))}</div>
            ${shelf.state === "" ? nothing : lock(shelf, index, coin, shelf.isNext ? { progress, needed } : undefined)}
          </li>`,
      )}
    </ol>`;
};

/**
 * Only a closed shelf really disables the button. Goods that are full or too dear just get a
 * class, so a tap on them still arrives and can be answered.
 */
const wareButton = (
  { type, name = "", thumbnail, cost, isFull, isTooDear }: Ware,
  coin: TemplateResult,
  isLocked: boolean,
): TemplateResult => html`
  <button type="button" class="ware ${isFull ? "maxReached" : ""} ${isTooDear ? "tooDear" : ""}" data-type=${type}
    ?disabled=${isLocked}>
    ${picture(thumbnail, name)}
    <span class="name">${markup(name)}</span>
    <span class="price">${coin} ${numberFormat(cost)}</span>
  </button>`;

/** The lock of a closed shelf, below its goods. */
const lock = (
  { state, cost, rewards }: Shelf,
  index: number,
  coin: TemplateResult,
  next: { progress: number; needed: number } | undefined,
): TemplateResult => html`
  <div class="lock">
    <h3>Unlock for ${cost} ${coin}</h3>
    ${
      next
        ? progressBar(next.progress, next.needed, {
            text: `${numberFormat(Math.min(next.progress, next.needed))}/${numberFormat(next.needed)}`,
          })
        : nothing
    }
    <div class="prizes">
      <b>Rewards</b>
      ${rewards.map(reward => itemTile(reward, { format: formatShortHand }))}
      ${aquaButton({
        text: "Unlock",
        class_name: `unlockButton small ${state === "unlockable" ? "gold" : "disabled"}`,
        data: { shelf: index },
      })}
    </div>
  </div>`;

/**
 * A finished page and not a function: it depends on no data and is built once, when the module
 * loads.
 */
export const closedChocolateShop = emptyPage("Closed", {
  text: "Lady Deraz's Chocolate Shop is now closed. Thanks for stopping by!",
});

/** The item that the player is about to buy, with its price. */
export const goods = (item: ItemModel, { cost }: { cost: number }): TemplateResult => html`
  <div class="itemBox">
    ${picture(item.get("large") || item.get("thumbnail"), item.get("name"))}
    ${item.isSkin() ? html`<p>For use with<br><b>${markup(item.get("component_name"))}</b></p>` : nothing}
    <p class="caption">${markup(item.isSkin() ? item.get("marketing_text") : item.get("description"))}</p>
    <p>Costs <b>${numberFormat(cost)}</b> Chocolatonium</p>
  </div>`;
