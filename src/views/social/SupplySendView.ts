/*
 * Runs the form with which the player sends gold or goods, or places a present under a winter
 * tree. What is typed is cleaned and stored, and content works out the amount, the tariff and the
 * warning from it at each render. Sending first asks the player; after success a box with a link
 * to the receiver's profile appears and the amount is reset. The choices of friend and item are
 * only reported as events, for the owner to handle.
 */
import { html } from "lit-html";
import { placePresent, sendSupplies } from "#actions/supplies";
import { showBox } from "#core/screen/showBox";
import { GOLD, type OwnedItem, ownedItem } from "#models/ownedItem";
import type { UserModel } from "#models/UserModel";
import { supplies } from "#templates/views/social/SupplySendView";
import { ask } from "#ui/ask";
import { View } from "#ui/View";
import { profileHref } from "#utils/HunterLinks";
import { numberFormat } from "#utils/MathUtil";
import { markup } from "#utils/markup";

/**
 * Also the amount with which the form begins when gold is chosen.
 */
const LEAST_GOLD = 100;
const MOST_GOLD = 1_000_000;

interface Options {
  model: UserModel;
  item_id?: string | undefined;
  /** The hunter who gets it. */
  recipient?: { snuid: string; name: string } | undefined;
  /** The item is a present for the hunter's winter tree. */
  isPresent: boolean;
}

interface Events {
  selectFriendClicked: [];
  selectItemClicked: [];
}

/** The form for sending gold or goods to another hunter. */
export class SupplySendView extends View<Events> {
  protected override taps = {
    ".friendChoice": () => this.trigger("selectFriendClicked"),
    ".itemChoice": () => this.trigger("selectItemClicked"),
    ".sendButton": () => this.askToSend(),
  };
  protected override inputs = {
    "#supplyQuantity": (input: HTMLElement) => {
      // Keeps digits only, so "1,500" becomes "1500" and neither signs nor fractions can get in.
      this.typed = (input as HTMLInputElement).value.replace(/\D/g, "");
      this.render();
    },
  };

  /** The typed amount. Absent: the player hasn't changed the first one. Only a typed amount can be wrong. */
  private typed: string | undefined;

  constructor(private readonly options: Options) {
    super("supplySendView screen");
    // The stock of the item limits the amount, so the form is redrawn when the gold or the
    // inventory changes.
    this.listenTo(options.model, "change:gold", this.redraw);
    this.listenTo(options.model.getInventory(), "update", this.redraw);
  }

  protected override content() {
    const { recipient, isPresent } = this.options;
    const item = this.getItem();
    const amount = this.getAmount();
    const quantity = Number(amount);
    // A tenth, rounded up to whole gold: of 105 the tariff takes 11, and 94 arrive.
    const tariff = Math.ceil(quantity / 10);
    const warning = item && this.typed !== undefined ? findFault(item, quantity) : undefined;
    return supplies({
      recipient,
      item,
      isPresent,
      amount,
      transfer: item?.type === GOLD ? { received: quantity - tariff, tariff } : undefined,
      warning,
      canSend: recipient !== undefined && item !== undefined && !warning && quantity > 0,
    });
  }

  private getItem(): OwnedItem | undefined {
    const { model, item_id } = this.options;
    const item = item_id === undefined ? undefined : ownedItem(model, item_id);
    // An item without an id counts as not chosen.
    return item?.id === undefined ? undefined : item;
  }

  private getAmount(): string {
    // An emptied field is still typed text and doesn't bring the first amount back.
    return this.typed ?? String(this.getItem()?.type === GOLD ? LEAST_GOLD : 1);
  }

  private askToSend(): void {
    const { recipient, isPresent } = this.options;
    const item = this.getItem();
    const quantity = Number(this.getAmount());
    if (!item || !recipient) return;
    const { snuid, name } = recipient;
    // Takes the focus from the quantity field before the question opens.
    if (document.activeElement instanceof HTMLElement) document.activeElement.blur();
    // The number, the item and the hunter stay those to which the player agrees, whatever changes meanwhile.
    const load = markup(`${numberFormat(quantity)}${item.type === GOLD ? " " : " x "}${item.name}`);
    ask(
      isPresent ? "Wrap and Send Present" : "Send Supplies",
      html`You are about to send ${load} to ${name}. Are you sure?`,
      { yes: "Send" },
      async () => {
        const shipment = { item, quantity, snuid };
        // If the sending gives no success, the form keeps the typed amount and no box appears.
        if (!(await (isPresent ? placePresent(shipment) : sendSupplies(shipment)))) return;
        const home = { buttonHref: profileHref(snuid) };
        if (isPresent)
          showBox(
            "Winter Tree Present Placed",
            `You've successfully placed a present under the tree of ${name}.`,
            home,
          );
        else showBox("Supplies", html`Successfully sent ${load} to ${name}!`, home);
        // Returns to the first amount, 100 for gold and 1 for goods.
        this.typed = undefined;
        this.render();
      },
    );
  }
}

/**
 * Gives the text of the first fault found, or undefined. The limits for gold come before the
 * stock: 2,000,000 gold gets the message about the limits even if the player owns less, while 500
 * with 300 owned gets the one about the stock.
 */
function findFault({ type, quantity: owned }: OwnedItem, quantity: number): string | undefined {
  // Both limits are themselves allowed.
  if (type === GOLD && (quantity < LEAST_GOLD || quantity > MOST_GOLD))
    return "You can only send a minimum of 100 or a maximum of 1,000,000 gold";
  // Sending everything that one owns is allowed.
  return quantity > owned ? "You do not have enough" : undefined;
}
