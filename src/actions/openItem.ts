import { type Deed, runOrFindOut } from "#actions/findOut";
import { watchBag } from "#actions/watchBag";
import type { ItemModel } from "#models/ItemModel";
import type { List } from "#utils/ObjectUtil";

/** A thing that the server gives for an opened item. */
export interface Reward {
  /** The item's type. */
  type: string;
  quantity: number;
}

export interface Opened {
  rewards?: List<Reward>;
  /** Set when the item brought an aura. */
  aura_custom_message?: string;
  treasure_map_id?: number | string;
}

/** Uses up a number of items that hold other things. */
export function openItem(
  item: ItemModel | undefined,
  quantity: number,
  { success, ...answers }: Deed<Opened> = {},
): Promise<boolean> {
  const bag = watchBag();
  return runOrFindOut<Opened>(
    `action/useconvertible/${item?.get("item_id")}/${quantity}`,
    {
      message: "Opening...",
      refusal: "Oops!",
      success: reply => success?.(reply ?? { rewards: bag.listGains() }),
      ...answers,
    },
    { what: "anything", done: "was opened" },
    () => bag.hasSpent({ [item?.get("type") ?? ""]: quantity }),
  );
}
