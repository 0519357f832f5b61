import { runOrFindOut } from "#actions/findOut";
import { FACTORY, TOKEN } from "#actions/superBrieFactory";
import { watchBag } from "#actions/watchBag";
import { boxFor } from "#core/server/runAction";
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
    const { type, price } = this.options.pack;
    const bag = watchBag();
    const tellWhatCame = () =>
      showRewards(
        foundInside(quantity),
        bag.listGains().map(({ type, quantity }) => [type, quantity]),
      );
    this.show({ part: "busy", quantity });
    runOrFindOut(
      `action/quest/${FACTORY}`,
      {
        read: readOpenedSnacks,
        data: {
          snack_pack_type: type,
          snack_pack_quantity: quantity,
          action: "purchase_snack_pack",
        },
        failed: boxFor("Error"),
        success: reply => {
          if (!reply) return tellWhatCame();
          const opened = reply.result.snack_pack_contents ?? { quantity, items: [] };
          this.show({ part: "results", opened });
        },
      },
      { what: "anything", done: "was bought" },
      () => bag.hasSpent({ [TOKEN]: quantity * price }),
    ).then(isDone => {
      if (!isDone) this.close();
    });
  }
}
