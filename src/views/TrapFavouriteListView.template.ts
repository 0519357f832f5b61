/*
 * Lays out the saved trap setups, one card per slot, and below them the offer of a further slot. A
 * slot's number is its position in the list, and the buttons carry it as data so that the view
 * knows which setup is meant. Whether a setup can be armed is decided here from its missing parts,
 * and the class of the arm button passes that decision on to the view's tap handlers.
 */
import { html, nothing, type TemplateResult } from "lit-html";
import { keyed } from "lit-html/directives/keyed.js";
import type { Cost } from "#models/cost";
import type { ItemModel } from "#models/ItemModel";
import type { TrapSlot } from "#models/TrapModel";
import { aquaButton } from "#ui/aqua_button";
import { drawing } from "#ui/art";
import { costLine } from "#ui/cost";
import { tappable } from "#ui/tile";
import { partNames, trapPart } from "#ui/trapPart";
import { numberFormat } from "#utils/MathUtil";
import { plainText } from "#utils/markup";
import pencil from "~icons/game-icons/pencil";
import bin from "~icons/game-icons/trash-can";
import "./TrapFavouriteListView.css";

/**
 * What the view works out anew for each draw.
 */
interface TrapFavouriteList {
  /** The setups by their slots; undefined for an empty slot. */
  setups: (Setup | undefined)[];
  /** The number of taps on a setup that can't be armed: with each one the missing parts pulse again. */
  reminders: number;
  /** The offer of one more slot. */
  offer: Offer | undefined;
}

export interface Setup {
  name: string;
  /**
   * Marks the card of the setup that is the current favourite.
   */
  isCurrent: boolean;
  parts: Part[];
}

interface Part {
  part: TrapSlot;
  item: ItemModel | undefined;
  /** The player has none of it any more. */
  isMissing: boolean;
  /**
   * The player has just put this part in, so its tile pulses without any reminder.
   */
  isNew: boolean;
}

export interface Offer {
  costs: Cost[];
  /**
   * Concerns the payment with the costs above. The purchase in the store depends on hasStore
   * instead.
   */
  canPay: boolean;
  /** The price in the phone's store. */
  price: string;
  hasStore: boolean;
}

/**
 * Empty slots must stay in the list as undefined. If they were filtered out, later setups would
 * move up and their buttons would name the wrong slot.
 */
export const trapFavouriteList = (list: TrapFavouriteList): TemplateResult => html`
  ${list.setups.map((setup, slot) => (setup ? setupCard(setup, slot, list.reminders) : emptySlot(slot)))}
  ${list.offer ? moreSlots(list.offer) : nothing}`;

/**
 * The slot travels in the button's data, where the view reads it back as a number.
 */
const emptySlot = (slot: number): TemplateResult => html`
  <section class="emptySlot">
    <p>Available slot!</p>
    ${aquaButton({ text: "Create", class_name: "createButton green medium fluid", data: { slot } })}
  </section>`;

/**
 * The reminders are passed down to the tiles. When they go from 0 to 1, the key of a missing part
 * changes from 0 to 1 and its tile is built anew, which starts the pulse again. A part that the
 * player owns keeps the key false and its tile stays.
 */
const setupCard = (
  { name, isCurrent, parts }: Setup,
  slot: number,
  reminders: number,
): TemplateResult => {
  // One missing part is enough to block arming. The button then gets "explains" and remains
  // tappable, so that the tap can point out the missing parts.
  const canArm = !parts.some(({ isMissing }) => isMissing);
  return html`
    <section class="setup card ${isCurrent ? "current" : ""}">
      <h2>
        <button type="button" class="renameButton" data-slot=${slot}>
          ${name} <span role="img" aria-label="Rename">${drawing(pencil)}</span>
        </button>
      </h2>
      <button type="button" class="deleteButton" data-slot=${slot} aria-label="Delete ${name}">${drawing(bin)}</button>
      <div class="parts">${parts.map(part => partTile(part, slot, reminders))}</div>
      ${aquaButton({
        text: "Arm",
        class_name: `armButton ${canArm ? "green" : "disabled explains"} medium fluid`,
        data: { slot },
        aria_label: name,
      })}
    </section>`;
};

/** A part of a setup. It is drawn anew at each reminder, so that it pulses again. */
const partTile = ({ part, item, isMissing, isNew }: Part, slot: number, reminders: number) =>
  keyed(
    isMissing && reminders,
    tappable(
      trapPart(part, item),
      `${partNames[part]}: ${item ? plainText(item.get("name")) : "none"}`,
      {
        class_name: `part ${isMissing ? "disabled" : ""} ${isNew || (isMissing && reminders > 0) ? "pulse" : ""}`,
        data: { slot, part },
      },
    ),
  );

/**
 * Offers the same slot for two kinds of payment. The two buy buttons have different classes,
 * because the view handles them in different ways: one asks and then pays with credit, the other
 * opens the store purchase.
 */
const moreSlots = ({ costs, canPay, price, hasStore }: Offer): TemplateResult => html`
  <section class="moreSlots card">
    <h2>Extra favourite trap slot</h2>
    <div class="price">
      <p class="caption">Cost</p>
      ${costs.map(
        cost => html`
          <div>${costLine(cost)}<p class="caption">(own: ${numberFormat(cost.quantity)})</p></div>`,
      )}
      ${aquaButton({ text: "Buy", class_name: `buyKingCreditButton ${canPay ? "gold" : "disabled"} small fluid` })}
    </div>
    <span class="or">or</span>
    <div class="price">
      <p class="caption">Cost</p>
      <b>${price}</b>
      ${aquaButton({ text: "Buy", class_name: `buyButton ${hasStore ? "gold" : "disabled"} small fluid` })}
    </div>
  </section>`;
