import { Client, WEB_STORE } from "#core/Client";
import { Dispatcher } from "#core/Dispatcher";
import { getPlayer } from "#core/player/getPlayer";
import { RESTClient } from "#core/RESTClient";
import { Session } from "#core/Session";
import { showLoader } from "#core/screen/showLoader";
import { fetchPlayer } from "#core/server/fetchPlayer";
import { addFailedTransactions, getFailedTransactions } from "#core/store/failedTransactions";
import {
  beginPurchase,
  endPurchase,
  isSomebodyElses,
  noteAskedFor,
} from "#core/store/openPurchases";
import { findRefusal } from "#core/store/purchaseRefusals";
import {
  showCancelled,
  showFailed,
  showPurchased,
  showResult,
  showUnavailable,
} from "#core/store/purchaseResults";
import { globals } from "#globals";
import { APPLICATION_DATA, Store, type StoreProduct } from "#plugins/Store";
import { holdCoupon } from "#utils/IAPPromotionsUtil";

/** What a purchase may do in place of the usual boxes. */
interface PurchaseCallbacks {
  success: (product: StoreProduct) => void;
  /** Runs after `success`, also after the usual box. */
  additionalSuccessCallBack: () => void;
  error: () => void;
  /** Runs after `error`, also after the usual box. */
  additionalErrorCallBack: () => void;
  cancelled: () => void;
}

export interface PurchaseOptions extends Partial<PurchaseCallbacks> {
  externalSku: string | undefined;
  loadingMessage?: string;
  /** The purchase was started in a popup. The popup stays, and all messages lie over it. */
  isOnTop?: boolean;
}

type Purchase = PurchaseCallbacks & Pick<PurchaseOptions, "isOnTop">;

/** The path on which the game server hands out what was paid for. */
export const AWARD = "action/completedonation/";
/** The store's code for a player who has changed their mind. */
const ERROR_PAYMENT_CANCELLED = 6777010;

const defaultCallbacks: Purchase = {
  success: showPurchased,
  additionalSuccessCallBack: () => {},
  error: showFailed,
  additionalErrorCallBack: () => {},
  cancelled: showCancelled,
};

/**
 * Sells for real money: the phone's store takes the payment, the game server hands out the goods.
 * A transaction ends at the store when the goods are there or when the device has kept its record.
 */
export class PurchaseManager {
  /** The store whose prices and products the game shows. */
  readonly appStore = Client.isNative() ? Client.getAppStore() : WEB_STORE;
  /**
   * Callbacks of each purchase under way, by SKU. A purchase that an earlier run of the game began ends with
   * the usual boxes.
   */
  private readonly underWay = new Map<string, Purchase>();
  /** The SKU for which the store is taking the payment. */
  private ordered: string | undefined;
  /**
   * Products that were paid for before there was a player to reward, by SKU: the store reports at the start
   * what the last run left open.
   */
  private readonly leftOpen = new Map<string, StoreProduct>();
  private endLoader = () => {};

  constructor() {
    if (!Client.isNative()) return;
    if (!Store.isPresent) console.log("[PurchaseManager] WARNING: Store not present.");
    Store.watch({
      loaded: showStorePrice,
      approved: product => this.onApproved(product),
      validate: product =>
        this.award(
          product,
          () => Store.acceptVerification(product),
          () => Store.refuseVerification(product, "Could not verify product."),
        ),
      verified: product => this.onVerified(product),
      unverified: product => this.onUnverified(product),
      refunded: Store.finish,
      cancelled: ({ id }) => this.end(id).cancelled(),
      error: ({ code }) => this.onError(code),
    });
    // The boxes wait for the session's first screen, whose loader would close them.
    Dispatcher.on("session.started", () =>
      Dispatcher.once("ui.gameContent", () => setTimeout(() => this.verifyLeftOpen())),
    );
  }

  /** Tells the phone's store what there is to sell; it answers with its prices. */
  syncProductData(): void {
    if (!Client.isNative()) return;
    const products = globals.objectFactory.donationRewardCollection.models;
    if (products.length === 0)
      console.log(
        "[PurchaseManager] Warning: No donation rewards present in object factory, nothing will be available for purchase.",
      );
    const sold: { id: string; alias: string }[] = [];
    for (const { attributes } of products) {
      const { externalSku, name = "" } = attributes;
      if (externalSku) sold.push({ id: externalSku, alias: name });
      else console.log(`[PurchaseManager] Warning: ${name} is missing external SKU.`);
    }
    Store.registerConsumables(sold);
  }

  purchase({ externalSku, loadingMessage, ...purchase }: PurchaseOptions): void {
    const { isOnTop } = purchase;
    if (!externalSku) {
      showUnavailable({ isOnTop });
      return;
    }
    this.underWay.set(externalSku, { ...defaultCallbacks, ...purchase });
    this.showLoader(loadingMessage ?? "Purchasing...", externalSku);
    beginPurchase(externalSku);
    if (Client.isNative() && Store.isPresent) {
      this.ordered = externalSku;
      Store.order(externalSku);
    } else if (!Client.isNative() && !Client.isProduction()) this.testPurchase(externalSku);
    else {
      this.end(externalSku);
      showUnavailable({ isOnTop });
    }
  }

  /** Products that the player has paid for and not received, oldest first. */
  getFailedTransactions = getFailedTransactions;

  private onApproved(product: StoreProduct): void {
    if (this.ordered === product.id) this.ordered = undefined;
    if (Session.hasUser()) Store.verify(product);
    else this.leftOpen.set(product.id, product);
  }

  private verifyLeftOpen(): void {
    for (const product of this.leftOpen.values()) Store.verify(product);
    this.leftOpen.clear();
  }

  /** A purchase on a web page, where nobody pays: a test server hands out the goods all the same. */
  private testPurchase(sku: string): void {
    const product = { id: sku, transaction: sku };
    this.award(
      product,
      () => this.onVerified(product),
      () => this.onUnverified(product),
    );
  }

  /** Has the game server hand out what was paid for. */
  private award(product: StoreProduct, accept: () => void, refuse: () => void): void {
    if (isApplicationData(product)) {
      accept();
      return;
    }
    if (isSomebodyElses(product.id)) {
      this.keep(product);
      return;
    }
    this.showLoader("Awarding items...", product.id);
    const isAskedAgain = noteAskedFor(product.id);
    const shieldExpiry = () => getPlayer().get("shield_expiry");
    const before = shieldExpiry();
    const useCoupon = holdCoupon(product.id);
    const succeed = () => {
      useCoupon();
      if (shieldExpiry() > before) Dispatcher.trigger("purchaseGoldenShield");
      accept();
    };
    RESTClient.post(AWARD, {
      data: { source: this.appStore, transaction: product.transaction },
      success: succeed,
      error: record => {
        const refusal = findRefusal(record);
        if (!refusal) {
          this.showLoader("Still awarding items...", product.id);
          refuse();
          return;
        }
        const isCompleted = RESTClient.isActionFailure(record);
        if (isCompleted && isAskedAgain) {
          fetchPlayer().then(succeed);
          return;
        }
        if (isCompleted) fetchPlayer();
        if (!refusal.isKept) Store.finish(product);
        const { isOnTop } = refusal.isKept ? this.keep(product) : this.end(product.id);
        showResult(refusal.title ?? "Could not reward items", refusal.message(), {
          isOnTop,
        });
      },
    });
  }

  private onVerified(product: StoreProduct): void {
    Store.finish(product);
    if (isApplicationData(product)) return;
    const { success, additionalSuccessCallBack } = this.end(product.id);
    success(product);
    additionalSuccessCallBack();
  }

  /** The store gave up because the game server could not be reached. The player has paid all the same. */
  private onUnverified(product: StoreProduct): void {
    const { error, additionalErrorCallBack } = this.keep(product);
    error();
    additionalErrorCallBack();
  }

  /** Adds the product to the list of purchases that can be restored. */
  private keep(product: StoreProduct): Purchase {
    addFailedTransactions(product);
    Store.finish(product);
    return this.end(product.id);
  }

  /**
   * The store's report of a failure, which doesn't name the product. The store itself tells the player why,
   * except when they changed their mind.
   */
  private onError(code: number): void {
    if (!this.ordered) return;
    if (code === ERROR_PAYMENT_CANCELLED) this.end(this.ordered).cancelled();
    else this.endLoader();
  }

  private showLoader(message: string, sku: string): void {
    this.endLoader();
    this.endLoader = showLoader(message, { isOnTop: this.underWay.get(sku)?.isOnTop });
  }

  /** Ends the purchase and returns its callbacks. */
  private end(sku: string): Purchase {
    this.endLoader();
    const purchase = this.underWay.get(sku) ?? defaultCallbacks;
    this.underWay.delete(sku);
    endPurchase(sku);
    if (this.ordered === sku) this.ordered = undefined;
    return purchase;
  }
}

const isApplicationData = ({ type, alias }: StoreProduct): boolean =>
  type === APPLICATION_DATA || alias === APPLICATION_DATA;

function showStorePrice(product: StoreProduct): void {
  if (!product.valid) {
    const text = JSON.stringify(product);
    console.log(`[PurchaseManager] Product loaded, but not valid: ${product.id} (${text})`);
    return;
  }
  const reward = globals.objectFactory.getDonationRewardByExternalSKU(product.id);
  if (reward) reward.set({ name: product.alias, price: product.price, currency: product.currency });
  else
    console.log(
      `[PurchaseManager] No donation reward model found with external SKU: ${product.id}`,
    );
}
