import type { PurchaseOptions } from "#core/PurchaseManager";
import { type Action, runAction } from "#core/server/runAction";
import { globals } from "#globals";
import type { DonationRewardModel } from "#models/DonationRewardModel";
import { GOLD } from "#models/ownedItem";

type Id = string | number;

/** Buys from a shop, for gold or for other things. */
export const buy = (itemId: Id, quantity: number, answers?: Action): Promise<boolean> =>
  runAction(`action/purchase/${itemId}/${quantity}`, {
    message: "Purchasing...",
    bag: { [itemId]: quantity },
    refusal: "Oops!",
    ...answers,
  });

export const sell = (itemId: Id, quantity: number, answers?: Action): Promise<boolean> =>
  runAction(`action/sell/${itemId}/${quantity}`, {
    message: "Selling...",
    // A friend may have sent the same thing meanwhile, and then only the gold has changed.
    bag: { [itemId]: -quantity, [GOLD]: 0 },
    refusal: "Oops!",
    ...answers,
  });

/** Buys from the phone's store, for real money. */
export const buyProduct = (
  product: DonationRewardModel | undefined,
  answers?: Omit<PurchaseOptions, "externalSku">,
): void =>
  globals.purchaseManager.purchase({ externalSku: product?.get("externalSku"), ...answers });
