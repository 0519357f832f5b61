import { Session } from "#core/Session";
import { readJSON, storeJSON } from "#utils/StoredJSON";

/** By SKU who has ordered it. It outlives the game, as the payment does. */
const KEY = "PurchaseManager::Buyers";

const readBuyers = (): Record<string, string | undefined> => readJSON(KEY, {});
const setBuyer = (sku: string, buyer: string | undefined): void =>
  storeJSON(KEY, { ...readBuyers(), [sku]: buyer });

export const keepBuyer = (sku: string): void => setBuyer(sku, Session.getUser()?.get("sn_user_id"));
export const forgetBuyer = (sku: string): void => setBuyer(sku, undefined);

/** Another player of this device has paid. */
export function isSomebodyElses(sku: string): boolean {
  const buyer = readBuyers()[sku];
  return buyer !== undefined && buyer !== Session.getUser()?.get("sn_user_id");
}
