import type { PurchaseOptions } from "#core/PurchaseManager";
import { type Action, runAction } from "#core/runAction";
import { showBox } from "#core/showBox";
import { globals } from "#globals";
import type { DonationRewardModel } from "#models/DonationRewardModel";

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

interface StoreAnswers extends Omit<PurchaseOptions, "externalSku"> {
  /** "Could not purchase …". Default: the general answer. */
  what?: string;
}

/** From the phone's store, for real money. */
export const buyProduct = (
  product: DonationRewardModel | undefined,
  { what, ...answers }: StoreAnswers = {},
): void =>
  globals.purchaseManager.purchase({
    externalSku: product?.get("externalSku"),
    ...(what && {
      error: () => showBox("Error", `Could not purchase ${what}`, { showCloseButton: true }),
    }),
    ...answers,
  });
