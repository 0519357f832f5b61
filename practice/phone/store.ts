import type { StoreProduct } from "#plugins/Store";
import { note } from "./panel";
import { type Answer, type Service, Watchers } from "./service";

const products = new Map<string, StoreProduct>();
const events = new Map<string, Watchers>();
let numOrders = 0;

function tell(event: string, sku: string): void {
  events.get(event)?.tell(products.get(sku));
}

/** The phone's store. An order waits in the panel until somebody pays or cancels it. */
export const Store: Service = {
  watch(answer, _fail, event: string) {
    const watchers = events.get(event) ?? new Watchers();
    events.set(event, watchers);
    watchers.watch(answer);
  },
  registerConsumables(answer, _fail, ...registered: { id: string; alias: string }[]) {
    for (const product of registered) {
      products.set(product.id, {
        ...product,
        type: "consumable",
        valid: true,
        title: product.alias,
        price: "$4.99",
        currency: "USD",
      });
      tell("loaded", product.id);
    }
    answer();
  },
  order(answer, _fail, sku: string) {
    answer();
    const product = products.get(sku);
    if (!product) {
      events.get("error")?.tell({ code: 1 });
      return;
    }
    const end = (event: string) => () => {
      remove();
      tell(event, sku);
    };
    const pay = () => {
      numOrders += 1;
      product.transaction = { id: `practice-${Date.now()}-${numOrders}`, sku };
      end("approved")();
    };
    const remove = note(`Order: ${product.title}, ${product.price}`, {
      Pay: pay,
      Cancel: end("cancelled"),
    });
  },
  verify: (answer, _fail, sku: string) => step(answer, "validate", sku),
  acceptVerification: (answer, _fail, sku: string) => step(answer, "verified", sku),
  refuseVerification: (answer, _fail, sku: string) => step(answer, "unverified", sku),
  finish(answer, _fail, sku: string) {
    delete products.get(sku)?.transaction;
    note(`Bought: ${sku}`);
    answer();
  },
};

function step(answer: Answer, event: string, sku: string): void {
  answer();
  tell(event, sku);
}
