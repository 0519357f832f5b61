/*
 * Shows the failed transactions and restores the one whose button is tapped. The list is read
 * afresh from the purchase manager for drawing and for each tap, and it is redrawn on
 * "payments.updated", which keeps the positions on the buttons in step with it.
 */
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
    return pendingTransactions(globals.purchaseManager.getFailedTransactions().transactions);
  }

  private restore(position: number): void {
    // A position past the end, or one that is no number, finds no payment, and the tap does
    // nothing.
    const payment = globals.purchaseManager.getFailedTransactions().transactions[position];
    if (payment) globals.purchaseManager.restorePurchase(payment);
  }
}
