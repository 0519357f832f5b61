/*
 * Plays the part of the store: orders are decided by buttons in the panel, and results reach the
 * page as events, not as answers to its calls. A payment goes from approved through validate to
 * verified or unverified, until finish forgets it. Orders live in localStorage and outlast a
 * reload; products, watchers and tries don't. Events aren't queued, so the page must watch before
 * it registers its products.
 */
import type { StoreProduct } from "#plugins/Store";
import { PRODUCTS } from "../catalogue/products";
import { note } from "./panel";
import { type Service, Watchers } from "./service";

/**
 * Orders that the store remembers when the game is closed, by SKU: payments that are to be decided later, or
 * that are made.
 */
type Orders = Record<string, { transaction?: { id: string; sku: string } } | undefined>;

const KEY = "practice: store";
const ERROR = { unknownProduct: 1, noReceipt: 2, paymentFailed: 6777003, cancelled: 6777010 };
const MAX_TRIES = 3;
const PAUSE = 3000;

const products = new Map<string, StoreProduct>();
const events = new Map<string, Watchers>();
/** The number of times that the game has been asked for the goods of a payment. */
const tries = new Map<string, number>();

const readOrders = (): Orders => JSON.parse(localStorage.getItem(KEY) ?? "{}");
/**
 * JSON leaves out undefined values, so keeping undefined deletes the order, while an empty object
 * stays as one still to be decided.
 */
const keep = (sku: string, order: Orders[string]): void =>
  localStorage.setItem(KEY, JSON.stringify({ ...readOrders(), [sku]: order }));

const fail = (code: number): void => events.get("error")?.tell({ code });

function tell(event: string, sku: string): void {
  const product = products.get(sku);
  // The stored order is read afresh, so callers must change it before they tell. Products that
  // aren't registered are passed over.
  if (product) events.get(event)?.tell({ ...product, ...readOrders()[sku] });
}

function pay(sku: string): void {
  keep(sku, { transaction: { id: `practice-${Date.now()}`, sku } });
}

/** Shows an order in the panel, with buttons that decide it. */
function showOrder(state: string, sku: string, more: Record<string, () => void> = {}): void {
  const product = products.get(sku);
  const choices = {
    Pay() {
      pay(sku);
      tell("approved", sku);
    },
    Cancel() {
      keep(sku, undefined);
      tell("cancelled", sku);
      fail(ERROR.cancelled);
    },
    ...more,
  };
  const remove = note(
    `${state}: ${product?.title}, ${product?.price}`,
    Object.fromEntries(
      Object.entries(choices).map(([label, run]) => [
        label,
        () => {
          // The entry goes before its choice runs, so an order can't be decided twice.
          remove();
          run();
        },
      ]),
    ),
  );
}

/** The phone's store. An order waits in the panel until somebody decides what becomes of it. */
export const Store: Service = {
  watch(answer, _fail, event: string) {
    const watchers = events.get(event) ?? new Watchers();
    events.set(event, watchers);
    watchers.watch(answer);
  },
  registerConsumables(answer, _fail, ...registered: { id: string; alias: string }[]) {
    for (const product of registered) {
      // The last lowercase suffix is cut off to find the price: "abc_small" is looked up as "abc".
      const { price } = PRODUCTS[product.id.replace(/_[a-z]+$/, "")] ?? {};
      products.set(product.id, {
        ...product,
        type: "consumable",
        valid: true,
        title: product.alias,
        price: `CA$${price}`,
        currency: "CAD",
      });
      tell("loaded", product.id);
    }
    // Orders from an earlier session come after all products are registered, since tell needs the
    // product.
    for (const [sku, order] of Object.entries(readOrders())) {
      if (order?.transaction) tell("approved", sku);
      else if (order) showOrder("To be decided", sku);
    }
    answer();
  },
  order(answer, _fail, sku: string) {
    answer();
    if (!products.has(sku)) {
      fail(ERROR.unknownProduct);
      return;
    }
    const decideLater = () => {
      keep(sku, {});
      showOrder("To be decided", sku);
    };
    showOrder("Order", sku, {
      Fail: () => fail(ERROR.paymentFailed),
      "Decide later": decideLater,
      "Decide later, after an error": () => {
        fail(ERROR.noReceipt);
        decideLater();
      },
      "Pay as the game closes": () => {
        // The payment is stored but not told; after the reload, registerConsumables finds it and
        // tells "approved".
        pay(sku);
        location.reload();
      },
    });
  },
  verify(answer, _fail, sku: string) {
    answer();
    tries.set(sku, 1);
    tell("validate", sku);
  },
  acceptVerification(answer, _fail, sku: string) {
    answer();
    tell("verified", sku);
  },
  refuseVerification(answer, _fail, sku: string) {
    answer();
    // With three tries, the counts 1 and 2 lead to another "validate" after the pause, and 3 leads
    // to "unverified" without one.
    const count = tries.get(sku) ?? 1;
    tries.set(sku, count + 1);
    const tryAgain = () => {
      // The game may have finished it meanwhile.
      if (readOrders()[sku]) tell(count < MAX_TRIES ? "validate" : "unverified", sku);
    };
    setTimeout(tryAgain, count < MAX_TRIES ? PAUSE : 0);
  },
  finish(answer, _fail, sku: string) {
    answer();
    keep(sku, undefined);
    note(`Finished: ${products.get(sku)?.title}`);
  },
};
