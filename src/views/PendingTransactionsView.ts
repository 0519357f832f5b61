import { restorePurchase } from "#core/store/restorePurchase";
import { globals } from "#globals";
import { pendingTransactions } from "#templates/views/PendingTransactionsView";
import { View } from "#ui/View";

/** Purchases that were paid for and never arrived. Each can be tried again. */
export class PendingTransactionsView extends View {
  protected override taps = {
    ".restoreButton": ({ dataset }: HTMLElement) =>
      restorePurchase(Number(dataset.position), this.redraw),
  };

  constructor() {
    super("screen");
  }

  protected override content() {
    const { transactions } = globals.purchaseManager.getFailedTransactions();
    return pendingTransactions(
      transactions.map(transaction => ({
        ...transaction,
        reward: globals.objectFactory.getDonationRewardByExternalSKU(transaction.id)?.attributes,
      })),
    );
  }
}
