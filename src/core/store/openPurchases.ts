import { Session } from "#core/Session";
import { readJSON, storeJSON } from "#utils/StoredJSON";

/** What the device knows of a purchase that hasn't ended. It outlives the game, as the payment does. */
interface OpenPurchase {
  buyer?: string;
  /** The game server has been asked for the goods: they may be there, though its answer never came. */
  isAskedFor?: boolean;
}

const KEY = "PurchaseManager::Open";

const getPlayer = (): string | undefined => Session.getUser()?.get("sn_user_id");
const read = (): Record<string, OpenPurchase | undefined> => readJSON(KEY, {});
const write = (sku: string, purchase: OpenPurchase | undefined): void =>
  storeJSON(KEY, { ...read(), [sku]: purchase });

export const beginPurchase = (sku: string): void => write(sku, { buyer: getPlayer() });
export const endPurchase = (sku: string): void => write(sku, undefined);

/** Another player of this device has paid. */
export function isSomebodyElses(sku: string): boolean {
  const buyer = read()[sku]?.buyer;
  return buyer !== undefined && buyer !== getPlayer();
}

/** Returns whether that is so for the second time. */
export function noteAskedFor(sku: string): boolean {
  const purchase = read()[sku];
  write(sku, { ...purchase, isAskedFor: true });
  return purchase?.isAskedFor === true;
}
