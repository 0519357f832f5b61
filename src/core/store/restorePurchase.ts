import { showLoader } from "#core/screen/showLoader";
import { askForGoods } from "#core/store/askForGoods";
import { endPayment, findPayment, type Payment, receive } from "#core/store/payments";
import { showResult } from "#core/store/purchaseResults";

const showRestored = (): void =>
  showResult("Purchase Restore successful", "Items have been added to your inventory.");

/**
 * Asks the game server once more for what the player has paid for. Only its own verdict takes the payment off
 * the list.
 */
export async function restorePurchase(payment: Payment, success = showRestored): Promise<void> {
  const endLoader = showLoader("Awarding items...");
  const verdict = await askForGoods(payment);
  endLoader();
  // The purchase itself may have ended meanwhile, and has told so.
  if (!findPayment(payment)) return;
  if (verdict === "delivered") {
    receive(payment);
    success();
    return;
  }
  if (verdict && !verdict.isKept) endPayment(payment);
  showResult(
    "Could not reward items",
    verdict?.isCompleted
      ? "This purchase was already completed. Please check your inventory for your items."
      : (verdict?.message() ??
          "The game couldn't be reached. Your purchase stays in Pending Purchases, so you can try again."),
  );
}
