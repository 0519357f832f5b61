/*
 * Posts the use of an item; the caller's answers are spread last and so override any default here.
 */
import { type Action, runAction } from "#core/server/runAction";
import type { ItemModel } from "#models/ItemModel";
import { type OpenedItem, readOpenedItem } from "#models/OpenedItem";

/** Uses up a number of items that hold other things. */
export const openItem = (
  item: ItemModel | undefined,
  quantity: number,
  answers: Action<OpenedItem> = {},
): Promise<boolean> =>
  runAction(`action/useconvertible/${item?.get("item_id")}/${quantity}`, {
    read: readOpenedItem,
    message: "Opening...",
    refusal: "Oops!",
    bag: { [item?.get("type") ?? ""]: -quantity },
    // Gains come as pairs and are reshaped into an OpenedItem, so a caller's success handler
    // serves both cases.
    withoutReply: gains =>
      answers.success?.({
        ...readOpenedItem({}),
        rewards: gains.map(([type, quantity]) => ({ type: String(type), quantity })),
      }),
    ...answers,
  });
