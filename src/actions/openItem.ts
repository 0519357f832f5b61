import { type Action, runAction } from "#core/server/runAction";
import type { ItemModel } from "#models/ItemModel";
import type { List } from "#utils/ObjectUtil";

/** What the server gives for something that is used up. */
export interface Reward {
  /** Of an item. */
  type: string;
  quantity: number;
}

export interface Opened {
  rewards?: List<Reward>;
  /** It brought an aura. */
  aura_custom_message?: string;
  treasure_map_id?: number | string;
}

/** Uses up so many of what holds other things. */
export const openItem = (
  item: ItemModel | undefined,
  quantity: number,
  answers?: Action<Opened | undefined>,
): Promise<boolean> =>
  runAction(`action/useconvertible/${item?.get("item_id")}/${quantity}`, {
    message: "Opening...",
    refusal: "Oops!",
    ...answers,
  });
