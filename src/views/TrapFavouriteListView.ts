/*
 * Manages the player's favourite trap setups. The setups live in FavouriteTrapSetups, and
 * content() reads them from there by slot number at each draw. Creating, renaming and deleting go
 * through a popup or a question first and then back to FavouriteTrapSetups. Arming a setup or
 * changing a part is not done here: the view triggers an event with the slot and leaves the rest
 * to its listener. A change of the favourite or the inventory redraws the list.
 */
import { buyFavouriteSlot } from "#actions/buyFavouriteSlot";
import { Client } from "#core/Client";
import { FavouriteTrapSetups } from "#core/FavouriteTrapSetups";
import { showBox } from "#core/screen/showBox";
import { globals } from "#globals";
import { canPay, costsOf } from "#models/cost";
import type { TrapSlot } from "#models/TrapModel";
import type { UserModel } from "#models/UserModel";
import { type Offer, type Setup, trapFavouriteList } from "#templates/views/TrapFavouriteListView";
import { ask } from "#ui/ask";
import { showPopup } from "#ui/showPopup";
import { parts } from "#ui/trapPart";
import { type Handlers, View } from "#ui/View";
import { MessageRenameFavoriteView } from "#views/MessageRenameFavoriteView";

/** A slot of a saved setup, and a part of the trap in it. */
export interface SetupPart {
  /**
   * Counted from 0, like the positions in the list.
   */
  slot: number;
  part: TrapSlot;
}

interface Options {
  model: UserModel;
  /** The part that the player has just changed. */
  changed?: SetupPart;
}

/**
 * The offer disappears once this number is reached: with 14 slots it is still shown, with 15 it is
 * not.
 */
const MOST_SLOTS = 15;
/**
 * The amount also stands in the question of buy(), so both must be changed together.
 */
const PRICE = { prize_credit_stat_item: 100 };

/** The player's saved trap setups. Each can be armed, renamed, changed and deleted. */
export class TrapFavouriteListView extends View<{
  onArmClicked: [slot: number];
  onItemClicked: [place: SetupPart];
}> {
  /** Counts the taps on setups that can't be armed: with each one the missing parts pulse again. */
  private reminders = 0;

  /**
   * The two selectors for the arm button exclude each other, so a tap either arms the setup or
   * reminds the player of missing parts, never both.
   */
  protected override taps: Handlers = {
    ".createButton": button => this.create(slotOf(button)),
    ".armButton:not(.explains)": button => this.trigger("onArmClicked", slotOf(button)),
    ".armButton.explains": () => this.remind(),
    ".renameButton": button => this.rename(slotOf(button)),
    ".deleteButton": button => this.remove(slotOf(button)),
    ".part": button =>
      this.trigger("onItemClicked", {
        slot: slotOf(button),
        part: button.dataset.part as TrapSlot,
      }),
    ".buyKingCreditButton": () => this.buy(),
    ".buyButton": () => this.buyInStore(),
  };

  constructor(private readonly options: Options) {
    super("screen trapFavouriteListView");
    const { model } = options;
    this.listenTo(model, "change:trap_favourite", this.redraw);
    // Using up or gaining an item can change which parts are missing, and also what the player can
    // pay.
    this.listenTo(model.getInventory(), "update", this.redraw);
  }

  protected override content() {
    // Every slot gets an entry, filled or not, which keeps positions and slot numbers equal.
    const count = FavouriteTrapSetups.getMaxSetups();
    return trapFavouriteList({
      setups: Array.from({ length: count }, (_, slot) => this.getSetup(slot)),
      reminders: this.reminders,
      offer: count < MOST_SLOTS ? this.getOffer() : undefined,
    });
  }

  /**
   * Costs come from the player's own stock, the price from the store's reward for this platform.
   * If no reward or no price is found, a fixed price text stands in.
   */
  private getOffer(): Offer {
    const costs = costsOf(this.options.model, PRICE);
    const sku = getStoreSKU();
    const price = globals.objectFactory.getDonationRewardByExternalSKU(sku)?.get("price");
    return { costs, canPay: canPay(costs), price: price || "$0.99", hasStore: sku !== "" };
  }

  /**
   * Returns undefined for an empty slot, which the template turns into a "Create" card.
   */
  private getSetup(slot: number): Setup | undefined {
    const setup = FavouriteTrapSetups.get(slot);
    if (!setup) return undefined;
    const { model, changed } = this.options;
    return {
      name: setup.name,
      isCurrent: FavouriteTrapSetups.getCurrentFavourite() === slot,
      parts: parts.map(part => {
        // The field is named after the part, so "bait" reads bait_id. A part without an id was
        // left empty in the setup; it does not count as missing and does not block arming.
        const id = setup[`${part}_id`];
        return {
          part,
          item: globals.objectFactory.getItem(id, part),
          isMissing: Boolean(id) && !model.getInventory().hasItem(id),
          isNew: changed?.slot === slot && changed.part === part,
        };
      }),
    };
  }

  /** Shows which parts of the setup are missing. */
  private remind(): void {
    // The count only grows, so each tap gives the missing tiles a new key. It is a plain field
    // that nothing listens to, hence the render call.
    this.reminders += 1;
    this.render();
  }

  /**
   * Saves the armed trap into the very slot whose card was tapped, while the trap's page picks the
   * first slot that findFreeSlot() offers.
   */
  private create(slot: number): void {
    const trap = this.options.model.getTrap();
    showPopup(
      new MessageRenameFavoriteView({
        callback: name =>
          FavouriteTrapSetups.add(slot, trap, name, { message: "Creating...", isOnTop: true }),
      }),
    );
  }

  /**
   * Uses the same popup as create(), with other texts, and changes nothing but the setup's name.
   */
  private rename(slot: number): void {
    showPopup(
      new MessageRenameFavoriteView({
        rename: { title: "Rename your setup", buttonText: "Rename" },
        callback: name =>
          FavouriteTrapSetups.setSetupName(slot, name, { message: "Saving...", isOnTop: true }),
      }),
    );
  }

  private remove(slot: number): void {
    // Read before the question is asked, because the text quotes it.
    const name = FavouriteTrapSetups.get(slot)?.name;
    ask(
      "Delete Setup",
      `Are you sure you want to delete your "${name}" setup?`,
      { yes: "Delete", yesClassName: "confirmButton red medium fluid" },
      () => FavouriteTrapSetups.deleteTrap(slot, { message: "Deleting..." }),
    );
  }

  /**
   * The action runs only if the player confirms.
   */
  private buy(): void {
    ask("Extra", "Purchase extra slot for 100 King's Credit?", { yes: "Buy" }, buyFavouriteSlot);
  }

  private buyInStore(): void {
    // The name of the product depends on the platform, so it is asked for again at the moment of
    // the purchase.
    globals.purchaseManager.purchase({
      externalSku: getStoreSKU(),
      success: () =>
        showBox(
          "Successfully Upgraded!",
          "You've obtained an extra slot for your trap favourite setup!",
        ),
    });
  }
}

/**
 * Data attributes are strings, while setups are looked up and compared by number: "2" becomes 2. A
 * button without data-slot would give NaN, so each button handled with this needs the attribute.
 */
const slotOf = ({ dataset }: HTMLElement): number => Number(dataset.slot);

/** The store's name for one more slot. Empty on a web page, which has no store. */
function getStoreSKU(): string {
  if (Client.isAndroid()) return "favourite_setup_slot_google";
  return Client.isiOS() ? "favourite_setup_slot_ios" : "";
}
