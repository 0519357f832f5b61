/*
 * Runs the purchase of snack packs from the choice of a quantity to the loot. `show` is the one
 * way to change the part after construction: it stores the new part and renders. The quantity bar
 * calls `purchase`, which shows the waiting note, posts the order and then shows the results or
 * closes.
 */
import { postFactoryAction, TOKEN } from "#actions/superBrieFactory";
import { readOpenedSnacks, type SnackPack } from "#models/locationStats/super_brie_factory";
import { ownedItem } from "#models/ownedItem";
import type { UserModel } from "#models/UserModel";
import {
  foundInside,
  type Shown,
  snackPack,
} from "#templates/views/environment_stat/MessageSuperBrieFactoryVendingMachineSnackPackView";
import { showRewards } from "#ui/rewards";
import { View } from "#ui/View";
import { QuantitySelectorBarView } from "#views/QuantitySelectorBarView";

interface Options {
  user: UserModel;
  pack: SnackPack;
}

/** A pack of snacks: what may be inside, how many the player wants, and what was in them. */
export class MessageSuperBrieFactoryVendingMachineSnackPackView extends View {
  protected override taps = {
    ".peekButton": () => this.show({ part: "preview" }),
    ".returnButton": () => this.show({ part: "choice", bar: this.bar.element }),
    ".doneButton": () => this.close(),
  };
  private readonly bar: View;
  private shown: Shown;

  constructor(private readonly options: Options) {
    super("snackPackView");
    const { pack, user } = options;
    // The bar is built once and its element reused, so "Back" brings the same bar again. Its
    // maximum is fixed here: 10 tokens at a price of 3 allow 3 packs.
    this.bar = this.addChild(
      new QuantitySelectorBarView({
        preSetButtonNumbers: [1, 3, 5, 0],
        showOtherButton: true,
        showMaxButton: true,
        expandable: true,
        maxQuantity: Math.floor(ownedItem(user, TOKEN).quantity / pack.price),
        howManyPromptAction: "buy",
        confirmButtonAction: "Purchase",
        callback: quantity => this.purchase(quantity),
      }),
    ).render();
    // Must follow the bar, whose element it holds.
    this.shown = { part: "choice", bar: this.bar.element };
  }

  protected override content() {
    const { pack, user } = this.options;
    return snackPack(pack, ownedItem(user, TOKEN), this.shown);
  }

  private show(shown: Shown): void {
    this.shown = shown;
    this.render();
  }

  private purchase(quantity: number): void {
    const { type } = this.options.pack;
    this.show({ part: "busy", quantity });
    postFactoryAction("purchase_snack_pack", {
      read: readOpenedSnacks,
      data: { snack_pack_type: type, snack_pack_quantity: quantity },
      message: undefined,
      success: ({ result }) => {
        // A reply without contents still leads to the results, with the ordered quantity and an
        // empty list.
        const opened = result.snack_pack_contents ?? { quantity, items: [] };
        this.show({ part: "results", opened });
      },
      // On this path the gains go to the general rewards display, under the same sentence.
      withoutReply: gains => showRewards(foundInside(quantity), gains),
    }).then(isDone => {
      // A false outcome closes the popup, which would otherwise stay at the waiting note.
      if (!isDone) this.close();
    });
  }
}
