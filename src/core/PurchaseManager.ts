import { Client } from "#core/Client";
import { Dispatcher } from "#core/Dispatcher";
import { RESTClient } from "#core/RESTClient";
import { Session } from "#core/Session";
import { showBox } from "#core/showBox";
import { showLoader } from "#core/showLoader";
import { globals } from "#globals";
import { APPLICATION_DATA, Store, type StoreProduct } from "#plugins/Store";
import { markup } from "#ui/markup";
import { getStringMonth, now } from "#utils/DateUtil";
import { readJSON, storeJSON } from "#utils/StoredJSON";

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
}

interface Refusal {
  codes: number[];
  title?: string;
  message: () => string;
  /** The player has paid and received nothing: the transaction is kept on the device for another try. */
  isKept?: boolean;
}

const FAILED_KEY = "PurchaseManager::Transactions";
/** How the store says that the player changed his mind. */
const ERROR_PAYMENT_CANCELLED = 6777010;

const contactSupport = (): string =>
  `Please contact ${globals.supportEmail || "us"} for help completing this purchase.`;

/** Answers of the game server that end a payment without the goods. After any other the store tries again. */
const REFUSALS: readonly Refusal[] = [
  {
    codes: [RESTClient.ERROR_CODE_ACTION_FAILURE],
    message: () =>
      "You are a Beta Tester or this purchase was already completed. Please check your inventory for your items.",
  },
  {
    codes: [
      RESTClient.ERROR_CODE_INVALID_IDENTIFIER,
      RESTClient.ERROR_CODE_INVALID_FIELD,
      RESTClient.ERROR_CODE_INVALID_INPUT,
    ],
    message: () => `There was a problem adding items to your inventory. ${contactSupport()}`,
  },
  {
    codes: [
      RESTClient.ERROR_CODE_MAINTENANCE,
      RESTClient.ERROR_CODE_FEATURE_UNAVAILABLE,
      RESTClient.ERROR_CODE_LOCK,
      RESTClient.ERROR_CODE_DATA_LAYER_CONNECTION,
    ],
    message: () => `The game is currently under maintenance. ${contactSupport()}`,
    isKept: true,
  },
  {
    codes: [
      RESTClient.ERROR_CODE_SESSION,
      RESTClient.ERROR_CODE_INVALID_USER,
      RESTClient.ERROR_CODE_USER_ACCESS,
    ],
    message: () => `You were logged out before the purchase could complete. ${contactSupport()}`,
    isKept: true,
  },
  {
    codes: [RESTClient.ERROR_CODE_INVALID_REQUEST],
    title: "Premium Shoppe Disabled",
    message: () =>
      "Purchasing items from the premium shoppe is disabled for iOS Beta Testers. Please use the latest production App Store build to make purchases.",
  },
];

const defaultCallbacks: PurchaseCallbacks = {
  success: showPurchased,
  additionalSuccessCallBack: () => {},
  error: () =>
    showBox("Purchase error", `There was a problem completing your purchase. ${contactSupport()}`),
  additionalErrorCallBack: () => {},
  cancelled: () => showBox("Purchase cancelled", "Purchase cancelled. You have not been charged."),
};

/** Sells for real money: the phone's store takes the payment, the game server hands out the goods. */
export class PurchaseManager {
  /** Whose prices and products the game shows. */
  readonly appStore = Client.isNative() ? Client.getAppStore() : "apple";
  private callbacks = defaultCallbacks;
  private endLoader = () => {};
  /** Paid while there was no player to reward, by SKU: the store reports at the start what the last run left open. */
  private readonly leftOpen = new Map<string, StoreProduct>();

  constructor() {
    if (!Client.isNative()) return;
    if (!Store.isPresent) console.log("[PurchaseManager] WARNING: Store not present.");
    Store.watch({
      loaded: showStorePrice,
      approved: product => {
        if (Session.hasUser()) Store.verify(product);
        else this.leftOpen.set(product.id, product);
      },
      validate: product =>
        this.award(
          product,
          () => Store.acceptVerification(product),
          () => Store.refuseVerification(product, "Could not verify product."),
        ),
      verified: product => this.onVerified(product),
      unverified: product => this.onUnverified(product),
      refunded: Store.finish,
      cancelled: () => this.onCancelled(),
      error: ({ code }) => {
        if (code === ERROR_PAYMENT_CANCELLED) this.onCancelled();
      },
    });
    // After the session's first screen, whose loader would close the boxes.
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

  purchase({ externalSku, loadingMessage, ...callbacks }: PurchaseOptions): void {
    if (!externalSku) return;
    this.showLoader(loadingMessage ?? "Purchasing...");
    this.callbacks = { ...defaultCallbacks, ...callbacks };
    if (Client.isNative()) Store.order(externalSku);
    else if (!Client.isProduction()) this.testPurchase(externalSku);
  }

  /** What the player has paid for and not received, oldest first. */
  getFailedTransactions = readFailedTransactions;

  private verifyLeftOpen(): void {
    for (const product of this.leftOpen.values()) Store.verify(product);
    this.leftOpen.clear();
  }

  /** On a web page nobody pays; a test server hands out the goods all the same. */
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
    this.showLoader("Awarding items...");
    const shieldExpiry = () => Session.getUser()?.get("shield_expiry") ?? 0;
    const before = shieldExpiry();
    RESTClient.post("action/completedonation/", {
      data: { source: this.appStore, transaction: product.transaction },
      success: () => {
        if (shieldExpiry() > before) Dispatcher.trigger("purchaseGoldenShield");
        accept();
      },
      error: ({ code }) => {
        const refusal = REFUSALS.find(({ codes }) => codes.includes(Number(code)));
        if (!refusal) {
          this.showLoader("Still awarding items...");
          refuse();
          return;
        }
        if (refusal.isKept) keepFailedTransaction(product);
        Store.finish(product);
        this.takeCallbacks();
        showBox(refusal.title ?? "Could not reward items", refusal.message());
      },
    });
  }

  private onVerified(product: StoreProduct): void {
    Store.finish(product);
    if (isApplicationData(product)) return;
    const { success, additionalSuccessCallBack } = this.takeCallbacks();
    success(product);
    additionalSuccessCallBack();
  }

  /** The store gave up because the game server could not be reached. The player has paid all the same. */
  private onUnverified(product: StoreProduct): void {
    keepFailedTransaction(product);
    Store.finish(product);
    const { error, additionalErrorCallBack } = this.takeCallbacks();
    error();
    additionalErrorCallBack();
  }

  private onCancelled(): void {
    this.takeCallbacks().cancelled();
  }

  private showLoader(message: string): void {
    this.endLoader();
    this.endLoader = showLoader(message);
  }

  /** Ends the purchase under way. Each has callbacks of its own: the next one begins with the usual boxes again. */
  private takeCallbacks(): PurchaseCallbacks {
    this.endLoader();
    const { callbacks } = this;
    this.callbacks = defaultCallbacks;
    return callbacks;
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
  if (reward) reward.set({ name: product.alias, price: product.price });
  else
    console.log(
      `[PurchaseManager] No donation reward model found with external SKU: ${product.id}`,
    );
}

function showPurchased(product: StoreProduct): void {
  const reward = globals.objectFactory.getDonationRewardByExternalSKU(product.id);
  if (!reward) {
    showBox("Purchase successful", "Items have been added to your inventory.");
    return;
  }
  const item = reward.get("items")?.[0];
  const viewButton = {
    buttonText: "View",
    buttonClassName: "green medium fluid",
    buttonCallback: (close: () => void) => {
      close();
      const address = `#inventory/item/${item?.item_id}`;
      Dispatcher.trigger("route.navigate", address, { trigger: true });
    },
  };
  showBox("Purchase successful", markup(`You purchased: ${reward.get("name")}`), {
    extraButtons: item ? [viewButton] : [],
  });
}

const readFailedTransactions = (): { transactions: object[] } =>
  readJSON(FAILED_KEY, { transactions: [] });

function keepFailedTransaction(product: StoreProduct): void {
  const kept = readFailedTransactions();
  const day = now();
  const minutes = String(day.getMinutes()).padStart(2, "0");
  const date = `${day.getDate()}/${getStringMonth(day.getMonth())}/${day.getFullYear()} ${day.getHours()}:${minutes}`;
  storeJSON(FAILED_KEY, { transactions: [...kept.transactions, { ...product, date }] });
}
