import { globals } from "#globals";
import type { ItemRecord } from "#models/ItemModel";
import { ownedItem } from "#models/ownedItem";
import type { UserModel } from "#models/UserModel";
import { itemPopup } from "#templates/views/MessageItemPopupView";
import { showPopup } from "#ui/showPopup";
import { View } from "#ui/View";

export type Shown = Partial<Pick<ItemRecord, "name" | "description" | "large" | "thumbnail">>;

interface Options {
  /** An item, or anything else that has a name and a picture. */
  model: { attributes: Shown };
  /** A number on the picture. */
  quantity?: number;
}

/** An item in short, for a tap on its picture. */
export class MessageItemPopupView extends View {
  protected override taps = { ".okButton": () => this.close() };

  constructor(private readonly options: Options) {
    super("messageItemPopupView");
  }

  protected override content() {
    const { model, quantity } = this.options;
    return itemPopup(model.attributes, quantity);
  }
}

/** Shows an item, known by its type, with the number that the player has. */
export function showItemPopup(user: UserModel, type: string): void {
  const model = globals.objectFactory.getItem(type);
  const { quantity } = ownedItem(user, type);
  if (model) showPopup(new MessageItemPopupView({ model, quantity }));
}
