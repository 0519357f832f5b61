import { globals } from "#globals";
import { pendingTransactions } from "#templates/views/PendingTransactionsView";
import { View } from "#ui/View";

/** What was paid for and never came, with another try for each. */
export class PendingTransactionsView extends View {
  protected override taps = {
    ".restoreButton": ({ dataset }: HTMLElement) =>
      globals.purchaseManager.restorePurchase(Number(dataset.position), this.redraw),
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
