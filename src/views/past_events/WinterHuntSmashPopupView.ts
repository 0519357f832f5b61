import { getPlayer } from "#core/player/getPlayer";
import { showBox } from "#core/screen/showBox";
import { runAction } from "#core/server/runAction";
import { globals } from "#globals";
import { ownedItem } from "#models/ownedItem";
import { howManyOf } from "#templates/views/past_events/WinterHuntTradePopupView";
import { showRewards } from "#ui/rewards";
import { View } from "#ui/View";
import { markup } from "#utils/markup";
import { SingleQuantitySelectorBarView } from "#views/past_events/SingleQuantitySelectorBarView";

interface Options {
  /** The type of the item that falls into its parts. */
  type: string;
  callback?: () => void;
}

export class WinterHuntSmashPopupView extends View {
  private readonly user = getPlayer();
  private bar: SingleQuantitySelectorBarView | undefined;

  constructor(private readonly options: Options) {
    super("winterHuntSmashPopup");
  }

  protected override begin(): void {
    const { id, quantity } = ownedItem(this.user, this.options.type);
    this.bar = this.addChild(
      new SingleQuantitySelectorBarView({
        howManyPromptAction: "smash",
        confirmButtonAction: "Collect",
        maxQuantity: quantity,
        showResultQuantity: true,
        item_id: id,
        callback: count => this.smash(count),
      }),
    );
  }

  protected override content() {
    return howManyOf(ownedItem(this.user, this.options.type), [], this.bar?.render().element);
  }

  protected override onClose(): void {
    this.options.callback?.();
  }

  private smash(count: number): void {
    const item = globals.objectFactory.getItem(this.options.type);
    if (!item) return;
    runAction(`action/smash/${item.get("item_id")}/${count}`, {
      message: "Smashing...",
      success: () => {
        showRewards(
          [`You've smashed ${count} `, markup(item.get("name")), ", and received:"],
          item.getParts().map(([type, each]) => [type, each * count]),
        );
        this.options.callback?.();
      },
      refused: () =>
        showBox(
          "Couldn't smash items",
          "Please ensure that you don't have this item armed, and that you have enough of this item to smash",
          { showCloseButton: true },
        ),
    });
  }
}
