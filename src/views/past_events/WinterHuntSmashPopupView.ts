/*
 * Asks how many of an owned item to smash and passes the number to the smash action. The view
 * makes a quantity bar as its child in begin and places the bar's element inside its own content.
 * The bar keeps the chosen number and hands it back through its callback.
 */
import { smash } from "#actions/smash";
import { getPlayer } from "#core/player/getPlayer";
import { globals } from "#globals";
import { ownedItem } from "#models/ownedItem";
import { howManyOf } from "#templates/views/past_events/WinterHuntTradePopupView";
import { View } from "#ui/View";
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
    // The owned quantity is the bar's limit; with none owned the button reads "Not enough to
    // smash". Because the id is passed too, the button counts parts: an item of 2 and 3 parts,
    // smashed 4 times, gives 8 + 12 = 20.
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
    // Smashing has no price, and the empty cost list leaves out the cost panel.
    return howManyOf(ownedItem(this.user, this.options.type), [], this.bar?.render().element);
  }

  protected override onClose(): void {
    this.options.callback?.();
  }

  private smash(count: number): void {
    // The action takes the item itself, so an unknown type ends here. The bare name smash is the
    // imported action, not this method.
    const item = globals.objectFactory.getItem(this.options.type);
    if (item) smash(item, count, this.options.callback);
  }
}
