import { type Action, runAction } from "#core/runAction";

type Id = string | number;

/** From a shop, for gold or for other things. */
export const buy = (itemId: Id, quantity: number, answers?: Action): Promise<boolean> =>
  runAction(`action/purchase/${itemId}/${quantity}`, {
    message: "Purchasing...",
    refusal: "Oops!",
    ...answers,
  });

export const sell = (itemId: Id, quantity: number, answers?: Action): Promise<boolean> =>
  runAction(`action/sell/${itemId}/${quantity}`, {
    message: "Selling...",
    refusal: "Oops!",
    ...answers,
  });
