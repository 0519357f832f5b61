import { Client, WEB_STORE } from "#core/Client";
import { Dispatcher, type MessageBoxOptions } from "#core/Dispatcher";
import { getPlayer } from "#core/player/getPlayer";
import { Session } from "#core/Session";
import { showLoader } from "#core/screen/showLoader";
import {
  claimPayment,
  endOrder,
  endPayment,
  findPayment,
  getPending,
  getReported,
  isMine,
  keepPayment,
  noteOrder,
  type Payment,
  receive,
  takePayment,
} from "#core/store/payments";
import {
  orderOnce,
  showCancelled,
  showFailed,
  showPurchased,
  showRefusal,
  showRestored,
  showUnavailable,
  showUnclaimed,
} from "#core/store/purchaseResults";
import { globals } from "#globals";
import { APPLICATION_DATA, Store, type StoreProduct } from "#plugins/Store";

/** What a purchase may do in place of the usual boxes. */
interface PurchaseCallbacks {
  success: (product: StoreProduct) => void;
  /** Runs after `success`, also after the usual box. */
  additionalSuccessCallBack?: () => void;
  /** The player has paid, and the game couldn't be reached. */
  error: (box: MessageBoxOptions) => void;
  /** Runs after `error`, also after the usual box. */
  additionalErrorCallBack?: () => void;
  cancelled: (box: MessageBoxOptions) => void;
}

export interface PurchaseOptions extends Partial<PurchaseCallbacks> {
  externalSku: string | undefined;
  loadingMessage?: string;
  /** The purchase was started in a popup. The popup stays, and all messages lie over it. */
  isOnTop?: boolean;
}

interface Purchase extends PurchaseCallbacks {
  isOnTop?: boolean;
  /** It was paid for before, and the player asks for the goods once more. */
  isRestored?: boolean;
  /** Absent: the player has gone on, and waits for no loader. */
  endLoader?: () => void;
}

const usualBoxes = { success: showPurchased, error: showFailed, cancelled: showCancelled };

/** The store's codes for a payment that it has refused, and for a player who has changed their mind. */
const ERROR_PAYMENT_REFUSED = 6777003;
const ERROR_PAYMENT_CANCELLED = 6777010;

/** Sells for real money: the phone's store takes the payment, the game server hands out the goods. */
export class PurchaseManager {
  /** The store whose prices and products the game shows. */
  readonly appStore = Client.isNative() ? Client.getAppStore() : WEB_STORE;
  /**
   * Purchases that the player has begun on this screen, by SKU. All others end with the usual boxes: the store
   * may decide a payment much later, even in another run of the game.
   */
  private readonly underWay = new Map<string, Purchase>();
  /** The SKU for which the player waits while the store takes the payment. */
  private ordered: string | undefined;
  /** The SKU that the store has refused last. It may say so more than once, and means no older order. */
  private refused: string | undefined;
  /** Until when the player's golden shield lasted before the goods came. */
  private shieldExpiry = Number.POSITIVE_INFINITY;

  constructor() {
    Dispatcher.on("ui.openHunt", () => this.waitNoLonger());
    Dispatcher.on("ui.leaveScreen", () => this.waitNoLonger());
    Dispatcher.on("ui.leaveLoader", () => this.waitNoLonger());
    Dispatcher.on("session.starting", () => this.waitNoLonger());
    if (!Client.isNative()) return;
    if (!Store.isPresent) console.log("[PurchaseManager] WARNING: Store not present.");
    Store.watch({
      loaded: showStorePrice,
      approved: product => this.onApproved(product),
      validate: product => this.onValidate(product),
      verified: product => this.onVerified(product),
      unverified: product => this.onUnverified(product),
      refunded: Store.finish,
      cancelled: ({ id }) => this.onRefused(id, ERROR_PAYMENT_CANCELLED),
      error: ({ code }) => this.onRefused(this.ordered, code),
    });
    // The boxes wait for the session's first screen, whose loader would close them.
    Dispatcher.on("session.started", () =>
      Dispatcher.once("ui.gameContent", () => setTimeout(() => this.bringLeftOpen())),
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
    const isNative = Client.isNative();
    // On a web page nobody pays: a test server hands out the goods all the same.
    if (!externalSku || (isNative ? !Store.isPresent : Client.isProduction())) {
      showUnavailable({ isOnTop });
      return;
    }
    const begin = () => {
      // The store's own sheet lies over the loader, and some payments are decided days later.
      const endLoader = showLoader(loadingMessage ?? "Purchasing...", { isOnTop, timeout: 5 });
      this.underWay.set(externalSku, { ...usualBoxes, ...purchase, endLoader });
      if (isNative) {
        this.ordered = externalSku;
        this.refused = undefined;
        noteOrder(externalSku);
        Store.order(externalSku);
      } else this.award(takePayment({ id: externalSku, transaction: externalSku }));
    };
    orderOnce(externalSku, begin, { isOnTop });
  }

  /** Asks the game server once more for what the player has paid for. */
  restorePurchase(payment: Payment, success = showRestored): void {
    const error = () => showFailed({ title: "Could not reward items" });
    const purchase = { ...usualBoxes, success, error, isRestored: true };
    this.underWay.set(payment.id, { ...purchase, endLoader: showLoader("Awarding items...") });
    this.award(claimPayment(payment));
  }

  /** Products that the player has paid for and not received, oldest first. */
  getFailedTransactions = (): { transactions: Payment[] } => ({ transactions: getPending() });

  private onApproved(product: StoreProduct): void {
    if (!isApplicationData(product)) {
      const isAwaited = this.ordered === product.id;
      takePayment(product, isAwaited);
      if (isAwaited) this.ordered = undefined;
      // The store reports at the start what the last run left open, before there is a player to reward.
      if (!Session.hasUser()) return;
    }
    Store.verify(product);
  }

  /** Brings what was paid for in an earlier run of the game, or while another player was here. */
  private bringLeftOpen(): void {
    for (const product of getReported()) Store.verify(product);
    for (const payment of getPending()) if (payment.isNews && isMine(payment)) this.award(payment);
    showUnclaimed();
  }

  private onValidate(product: StoreProduct): void {
    const payment = isApplicationData(product) ? undefined : takePayment(product);
    if (!payment || payment.state === "unused") Store.acceptVerification(product);
    else if (isMine(payment)) this.award(payment, true);
    else {
      keepPayment(payment);
      showUnclaimed();
    }
  }

  /** Has the game server hand out what was paid for. `isVerifying`: the phone's store waits for the answer. */
  private async award(payment: Payment, isVerifying = false): Promise<void> {
    this.changeLoader("Awarding items...", payment.id);
    this.shieldExpiry = getPlayer().get("shield_expiry");
    // Where the module can't be loaded, the server can't be asked either.
    const verdict = await import("#core/store/askForGoods")
      .then(({ askForGoods }) => askForGoods(payment))
      .catch(() => undefined);
    if (verdict === "delivered") {
      if (isVerifying) Store.acceptVerification(payment);
      else this.onVerified(payment);
    } else if (!verdict) {
      this.changeLoader("Still awarding items...", payment.id);
      if (isVerifying) Store.refuseVerification(payment, "Could not verify product.");
      else this.onUnverified(payment);
    } else if (findPayment(payment)) {
      if (verdict.isKept) keepPayment(payment);
      else endPayment(payment);
      if (!isMine(payment)) return;
      const { isOnTop, isRestored } = this.end(payment.id);
      showRefusal(verdict, isRestored, { isOnTop });
    }
  }

  private onVerified(product: StoreProduct): void {
    const payment = findPayment(product);
    if (payment) receive(payment);
    else if (isApplicationData(product)) Store.finish(product);
    // The store may report it twice, and the buyer may have left.
    if (!payment || payment.state || !isMine(payment)) return;
    const { success, additionalSuccessCallBack } = this.end(product.id);
    success(product);
    additionalSuccessCallBack?.();
    if (getPlayer().get("shield_expiry") > this.shieldExpiry)
      Dispatcher.trigger("ui.whenUncovered", () => Dispatcher.trigger("purchaseGoldenShield"));
  }

  /** The store gave up because the game server could not be reached. The player has paid all the same. */
  private onUnverified(product: StoreProduct): void {
    const payment = findPayment(product);
    if (!payment) return;
    keepPayment(payment);
    if (!isMine(payment)) return;
    const { error, additionalErrorCallBack, isOnTop } = this.end(product.id);
    error({ isOnTop });
    additionalErrorCallBack?.();
  }

  /**
   * The store won't take the payment. It tells the player why, except when they changed their mind. Any other
   * `code` says nothing about the order.
   */
  private onRefused(sku: string | undefined, code: number): void {
    const isCancelled = code === ERROR_PAYMENT_CANCELLED;
    if (!sku || sku === this.refused || !(isCancelled || code === ERROR_PAYMENT_REFUSED)) return;
    this.refused = sku;
    if (!isMine({ buyer: endOrder(sku, this.ordered === sku) })) return;
    const { cancelled, isOnTop } = this.end(sku);
    if (isCancelled) cancelled({ isOnTop });
  }

  private changeLoader(message: string, sku: string): void {
    const purchase = this.underWay.get(sku);
    if (!purchase?.endLoader) return;
    purchase.endLoader();
    purchase.endLoader = showLoader(message, { isOnTop: purchase.isOnTop, replace: false });
  }

  /** The player has gone on, and reads the result in its turn. */
  private waitNoLonger(): void {
    this.ordered = undefined;
    this.refused = undefined;
    for (const purchase of this.underWay.values()) {
      purchase.endLoader?.();
      Object.assign(purchase, usualBoxes, { isOnTop: false, endLoader: undefined });
    }
  }

  /** Ends the purchase and returns its callbacks. */
  private end(sku: string): Purchase {
    const purchase: Purchase = this.underWay.get(sku) ?? usualBoxes;
    purchase.endLoader?.();
    this.underWay.delete(sku);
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
