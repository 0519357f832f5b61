import type { PurchaseOptions } from "#core/PurchaseManager";
import { showBox } from "#core/screen/showBox";
import { type Action, runAction } from "#core/server/runAction";
import { showCancelled, toPending } from "#core/store/purchaseResults";
import { globals } from "#globals";
import type { DonationRewardModel } from "#models/DonationRewardModel";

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
    bag: { [itemId]: -quantity },
    refusal: "Oops!",
    ...answers,
  });

interface StoreAnswers extends Omit<PurchaseOptions, "externalSku"> {
  /** The product in "Could not purchase …". Default: a general sentence. */
  what?: string;
}

/** Buys from the phone's store, for real money. */
export function buyProduct(
  product: DonationRewardModel | undefined,
  { what, ...answers }: StoreAnswers = {},
): void {
  const box = { isOnTop: answers.isOnTop };
  const showFailure = () =>
    showBox("Error", `Could not purchase ${what}`, {
      showCloseButton: true,
      extraButtons: [toPending],
      ...box,
    });
  globals.purchaseManager.purchase({
    externalSku: product?.get("externalSku"),
    cancelled: () => showCancelled(box),
    ...(what && { error: showFailure }),
    ...answers,
  });
}
