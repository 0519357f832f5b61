import { readJSON, storeJSON } from "#core/storedJSON";
import type { StoreProduct } from "#plugins/Store";
import { getStringMonth, now } from "#utils/DateUtil";

/** A product that was paid for and not received. */
export interface FailedTransaction extends StoreProduct {
  /** When the transaction was kept, as the player reads it. */
  date: string;
}

/** The list belongs to the device, as the phone's store does, and not to a player. */
const KEY = "PurchaseManager::Transactions";

/** The failed transactions, oldest first. */
export function getFailedTransactions(): { transactions: FailedTransaction[] } {
  const { transactions } = readJSON<{ transactions?: FailedTransaction[] }>(KEY, {});
  return { transactions: Array.isArray(transactions) ? transactions : [] };
}

export function addFailedTransactions(product: StoreProduct): void {
  const day = now();
  const minutes = String(day.getMinutes()).padStart(2, "0");
  const date = `${day.getDate()}/${getStringMonth(day.getMonth())}/${day.getFullYear()} ${day.getHours()}:${minutes}`;
  const { transactions } = getFailedTransactions();
  storeJSON(KEY, { transactions: [...transactions, { ...product, date }] });
}

export function removeFailedTransactions(position: number): void {
  const { transactions } = getFailedTransactions();
  storeJSON(KEY, { transactions: transactions.filter((_, index) => index !== position) });
}
