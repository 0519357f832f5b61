import type { PurchaseOptions } from "#core/PurchaseManager";
import { showCancelled } from "#core/purchaseResults";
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
export function buyProduct(
  product: DonationRewardModel | undefined,
  { what, ...answers }: StoreAnswers = {},
): void {
  const box = { isOnTop: answers.isFromPopup };
  const tellFailure = () =>
    showBox("Error", `Could not purchase ${what}`, { showCloseButton: true, ...box });
  globals.purchaseManager.purchase({
    externalSku: product?.get("externalSku"),
    cancelled: () => showCancelled(box),
    ...(what && { error: tellFailure }),
    ...answers,
  });
}
