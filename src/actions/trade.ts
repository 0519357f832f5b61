import { runOrFindOut } from "#actions/findOut";
import type { PurchaseOptions } from "#core/PurchaseManager";
import { getHunter } from "#core/player/getHunter";
import { showBox } from "#core/screen/showBox";
import type { Action } from "#core/server/runAction";
import { showCancelled } from "#core/store/purchaseResults";
import { globals } from "#globals";
import type { DonationRewardModel } from "#models/DonationRewardModel";

type Id = string | number;

/** Buys from a shop, for gold or for other things. */
export function buy(itemId: Id, quantity: number, answers?: Action<void>): Promise<boolean> {
  const before = countOwned(itemId);
  return runOrFindOut(
    `action/purchase/${itemId}/${quantity}`,
    { message: "Purchasing...", refusal: "Oops!", ...answers },
    { what: "your purchase", done: "was made" },
    () => countOwned(itemId) >= before + quantity,
  );
}

export function sell(itemId: Id, quantity: number, answers?: Action<void>): Promise<boolean> {
  const before = countOwned(itemId);
  return runOrFindOut(
    `action/sell/${itemId}/${quantity}`,
    { message: "Selling...", refusal: "Oops!", ...answers },
    { what: "your sale", done: "was made" },
    () => countOwned(itemId) <= before - quantity,
  );
}

const countOwned = (itemId: Id): number => getHunter().getInventory().getNumOfItem(itemId);

interface StoreAnswers extends Omit<PurchaseOptions, "externalSku"> {
  /** The product in "Could not purchase …". Default: a general sentence. */
  what?: string;
}

/** Buys from the phone's store, for real money. */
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
