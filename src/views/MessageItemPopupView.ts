import type { ItemRecord } from "#models/ItemModel";
import { itemPopup } from "#templates/views/MessageItemPopupView";
import { View } from "#ui/View";

interface Options {
  /** An item of the catalogue, or whatever else has these. */
  model: {
    readonly attributes: Partial<Pick<ItemRecord, "name" | "description" | "large" | "thumbnail">>;
  };
  /** On its picture. A text shows as it is. */
  quantity?: number | string;
}

/** What an item is, for a tap on its picture. It stands in a box: `showPopup`. */
export class MessageItemPopupView extends View {
  protected override taps = { ".okButton": () => this.close() };

  constructor(private readonly options: Options) {
    super("itemPopupView");
  }

  protected override content() {
    const { model, quantity } = this.options;
    const { name, description, large, thumbnail } = model.attributes;
    return itemPopup({ name, description, picture: large ?? thumbnail, quantity });
  }
}
