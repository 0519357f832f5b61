import { Session } from "#core/Session";
import { readJSON, storeJSON } from "#core/storedJSON";

/** A purchase that hasn't ended. The device keeps it, because the payment outlives the game. */
interface OpenPurchase {
  buyer?: string;
  /** The game server has been asked for the goods: they may be there, though its answer never came. */
  isAskedFor?: boolean;
}

const KEY = "PurchaseManager::Open";

const getPlayerId = (): string | undefined => Session.getUser()?.get("sn_user_id");
const read = (): Record<string, OpenPurchase | undefined> => readJSON(KEY, {});
const write = (sku: string, purchase: OpenPurchase | undefined): void =>
  storeJSON(KEY, { ...read(), [sku]: purchase });

export const beginPurchase = (sku: string): void => write(sku, { buyer: getPlayerId() });
export const endPurchase = (sku: string): void => write(sku, undefined);

/** Whether another player of this device has paid for the product. */
export function isSomebodyElses(sku: string): boolean {
  const buyer = read()[sku]?.buyer;
  return buyer !== undefined && buyer !== getPlayerId();
}

/** Notes that the game server is asked for the goods. Returns true from the second time on. */
export function noteAskedFor(sku: string): boolean {
  const purchase = read()[sku];
  write(sku, { ...purchase, isAskedFor: true });
  return purchase?.isAskedFor === true;
}
