import { Dispatcher } from "#core/Dispatcher";
import { globals } from "#globals";
import { pendingTransactions } from "#templates/views/PendingTransactionsView";
import { View } from "#ui/View";

/** Purchases that were paid for and never arrived. Each can be tried again. */
export class PendingTransactionsView extends View {
  protected override taps = {
    ".restoreButton": ({ dataset }: HTMLElement) => this.restore(Number(dataset.position)),
  };

  constructor() {
    super("screen");
    this.listenTo(Dispatcher, "payments.updated", this.redraw);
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

  private restore(position: number): void {
    const payment = globals.purchaseManager.getFailedTransactions().transactions[position];
    if (payment) globals.purchaseManager.restorePurchase(payment);
  }
}
