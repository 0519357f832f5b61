import { armOrDisarm } from "#actions/arm";
import { ownedItem } from "#models/ownedItem";
import type { UserModel } from "#models/UserModel";
import { armItemPopup } from "#templates/views/MessageArmItemPopup";
import { View } from "#ui/View";

interface Options {
  model: UserModel;
  title?: string;
  /** The items' types, from top to bottom. */
  items: readonly string[];
  /** Item type → the text below the item. */
  extraData?: Record<string, { description: string }>;
  /** The types that can't be armed now, although the player may have some. */
  shut?: readonly string[];
  /** Runs when the trap has changed. */
  callback?: () => void;
}

/** Lets the player arm one of a few items that belong to the place, without leaving it. */
export class MessageArmItemPopup extends View {
  protected override taps = {
    ".armButton": (button: HTMLElement, tap: Event) => {
      armOrDisarm(button, tap, { success: this.options.callback });
      this.close();
    },
  };

  constructor(private readonly options: Options) {
    super("armItemPopupView");
  }

  protected override content() {
    const { model, title = "Arm Item", items, extraData, shut = [] } = this.options;
    return armItemPopup(
      title,
      items.map(type => ({
        ...ownedItem(model, type),
        description: extraData?.[type]?.description,
        isShut: shut.includes(type),
      })),
    );
  }
}
