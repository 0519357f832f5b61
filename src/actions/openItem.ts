import { type Deed, runOrFindOut } from "#actions/findOut";
import { watchBag } from "#actions/watchBag";
import type { ItemModel } from "#models/ItemModel";
import { type OpenedItem, readOpenedItem } from "#models/OpenedItem";

interface Opening extends Omit<Deed<OpenedItem>, "success"> {
  success?: (opened: OpenedItem) => void;
}

/** Uses up a number of items that hold other things. */
export function openItem(
  item: ItemModel | undefined,
  quantity: number,
  { success, ...answers }: Opening = {},
): Promise<boolean> {
  const bag = watchBag();
  return runOrFindOut(
    `action/useconvertible/${item?.get("item_id")}/${quantity}`,
    {
      read: readOpenedItem,
      message: "Opening...",
      refusal: "Oops!",
      success: reply => success?.(reply ?? { ...readOpenedItem({}), rewards: bag.listGains() }),
      ...answers,
    },
    { what: "anything", done: "was opened" },
    () => bag.hasSpent({ [item?.get("type") ?? ""]: quantity }),
  );
}
