import { AWARD } from "#core/PurchaseManager";
import { fetchPlayer } from "#core/server/fetchPlayer";
import { runAction } from "#core/server/runAction";
import { getFailedTransactions, removeFailedTransactions } from "#core/store/failedTransactions";
import { describeProblem, findRefusal } from "#core/store/purchaseRefusals";
import { showResult } from "#core/store/purchaseResults";
import { globals } from "#globals";
import { holdCoupon } from "#utils/IAPPromotionsUtil";

/**
 * Asks the game server once more for a failed transaction. Only the server's own verdict takes it off the
 * list.
 */
export function restorePurchase(position: number, done: () => void): void {
  const kept = getFailedTransactions().transactions[position];
  if (!kept) return;
  const useCoupon = holdCoupon(kept.id);
  const finish = (title: string, message: string) => {
    showResult(title, message);
    done();
  };
  runAction(AWARD, {
    message: "Awarding items...",
    data: { source: globals.purchaseManager.appStore, transaction: kept.transaction },
    success: () => {
      removeFailedTransactions(position);
      useCoupon();
      finish("Purchase Restore successful", "Items have been added to your inventory.");
    },
    failed: record => {
      const refusal = findRefusal(record);
      const isOver = refusal !== undefined && !refusal.isKept;
      if (isOver) {
        removeFailedTransactions(position);
        useCoupon();
        fetchPlayer();
      }
      finish(
        "Could not reward items",
        isOver
          ? "This purchase was already completed. Please check your inventory for your items."
          : (refusal?.message() ?? describeProblem()),
      );
    },
  });
}
