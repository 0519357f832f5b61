import { callNative, hasService } from "#plugins/NativeRuntime";

const SERVICE = "Store";

/** The type and alias of the app's own receipt, which the store reports like a product. */
export const APPLICATION_DATA = "application data";

/** A product of the phone's store, with the payment under way. */
export interface StoreProduct {
  /** The store's name for the product (SKU). */
  id: string;
  alias?: string;
  type?: string;
  valid?: boolean;
  /** The price as the store writes it, currency sign included. */
  price?: string;
  currency?: string;
  title?: string;
  transaction?: unknown;
}

interface StoreEvents {
  /** The store knows the product, or reports it as not valid. */
  loaded: (product: StoreProduct) => void;
  /** The player has paid: the product waits for `verify`. */
  approved: (product: StoreProduct) => void;
  /**
   * The store's answer to `verify`, repeated as often as the store tries again. It waits for
   * `acceptVerification` or `refuseVerification`.
   */
  validate: (product: StoreProduct) => void;
  verified: (product: StoreProduct) => void;
  /** The store has given up verifying. */
  unverified: (product: StoreProduct) => void;
  cancelled: (product: StoreProduct) => void;
  refunded: (product: StoreProduct) => void;
  error: (error: { code: number }) => void;
}

/** The phone's store, which takes the player's payments. */
export const Store = {
  isPresent: hasService(SERVICE),

  watch(handlers: StoreEvents): void {
    for (const [event, run] of Object.entries(handlers)) callNative(SERVICE, "watch", [event], run);
  },
  /** Registers products that can be bought again and again. Each is answered with "loaded". */
  registerConsumables(products: { id: string; alias: string }[]): void {
    callNative(SERVICE, "registerConsumables", products);
  },
  order(sku: string): void {
    callNative(SERVICE, "order", [sku]);
  },
  verify(product: StoreProduct): void {
    callNative(SERVICE, "verify", [product.id]);
  },
  acceptVerification(product: StoreProduct): void {
    callNative(SERVICE, "acceptVerification", [product.id]);
  },
  refuseVerification(product: StoreProduct, message: string): void {
    callNative(SERVICE, "refuseVerification", [product.id, message]);
  },
  /** Ends the transaction: the store no longer reports it. */
  finish(product: StoreProduct): void {
    callNative(SERVICE, "finish", [product.id]);
  },
};
