import { Client } from "#core/Client";
import { Dispatcher } from "#core/Dispatcher";
import { Session } from "#core/Session";
import { isRecipeKey } from "#core/store/storeProduct";
import { readJSON, storeJSON } from "#core/storedJSON";
import { Store, type StoreProduct } from "#plugins/Store";
import { getStringMonth, now } from "#utils/DateUtil";

/**
 * A payment for a product of the phone's store. The device knows it from the order until the player has what
 * was paid for, whatever happens meanwhile: the game closes, the server is down, another player logs in.
 */
export interface Payment extends StoreProduct {
  /**
   * Their `user_id`: only they get the goods. Entries of older versions don't tell, so whoever finds them may
   * ask for the goods.
   */
  buyer?: string;
  /**
   * "ordered": the store is taking the payment, or decides later. "reordered": the same, but the buyer has
   * ordered the product once more since. "unused": the player has got a key, and hasn't unlocked a recipe with
   * it yet. Absent: paid for, and not received.
   */
  state?: "ordered" | "reordered" | "unused";
  /** The game server has been asked for the goods: they may be there, though its answer never came. */
  isAskedFor?: boolean;
  /** It went through while another player was here, so the buyer doesn't know of it yet. */
  isNews?: boolean;
  /** When it was paid for, as the player reads it. */
  date?: string;
}

const KEY = "PurchaseManager::Transactions";

/** What the store has reported since the start of the game, and goes on to report until it is finished there. */
const reported = new Map<string, StoreProduct>();

/** Tells payments apart. A store may renew the rest of a transaction's record. */
function nameOf({ id, transaction }: StoreProduct): string {
  const record = transaction as { id?: unknown } | null | undefined;
  return `${id} ${JSON.stringify(record?.id ?? record)}`;
}

const isSame = (product: StoreProduct) => {
  const name = nameOf(product);
  return (payment: Payment): boolean => nameOf(payment) === name;
};

/** All payments, oldest first. */
function read(): Payment[] {
  const { transactions } = readJSON<{ transactions?: Payment[] }>(KEY, {});
  return Array.isArray(transactions) ? transactions : [];
}

/** Returns whether the device has taken the list. If its storage is full, the list lasts until the game closes. */
function write(transactions: Payment[]): boolean {
  storeJSON(KEY, { transactions });
  Dispatcher.trigger("payments.updated");
  return Client.localStorage.isKept(KEY);
}

/** The game's own number of the player: their `sn_user_id` may change when they connect with Facebook. */
function getPlayerId(): string | undefined {
  const user = Session.getUser();
  return user ? String(user.get("user_id")) : undefined;
}

export const isMine = ({ buyer }: Payment): boolean => !buyer || buyer === getPlayerId();

/** What the present player has ordered or paid for. */
export const getPayments = (): Payment[] => read().filter(isMine);

/** What they have paid for and not received. */
export const getPending = (): Payment[] => getPayments().filter(({ state }) => !state);

export const findPayment = (product: StoreProduct): Payment | undefined =>
  read().find(isSame(product));

/** What the store goes on to report because nobody has finished it there. */
export const getReported = (): StoreProduct[] => [...reported.values()];

/**
 * The order that the store reports on. It names only the product, so the newest order counts: older ones may
 * have been abandoned by closing the game, of which nobody hears.
 */
const findOrder = (payments: Payment[], sku: string): Payment | undefined =>
  payments.findLast(
    ({ id, state }) => id === sku && (state === "ordered" || state === "reordered"),
  );

export function noteOrder(id: string): void {
  const older = read().map(
    (each): Payment =>
      each.id === id && each.state === "ordered" && isMine(each)
        ? { ...each, state: "reordered" }
        : each,
  );
  write([...older, { id, buyer: getPlayerId(), state: "ordered" }]);
}

/** The store won't take the payment. Returns the order. */
export function dropOrder(sku: string): Payment | undefined {
  const payments = read();
  const order = findOrder(payments, sku);
  if (order) write(payments.filter(payment => payment !== order));
  return order;
}

/** Takes in what the store reports as paid for. */
export function takePayment(product: StoreProduct): Payment {
  const payments = read();
  const known = payments.find(isSame(product)) ?? findOrder(payments, product.id);
  const payment: Payment = {
    date: today(),
    ...known,
    ...product,
    buyer: known?.buyer ?? getPlayerId(),
    state: known?.state === "unused" ? "unused" : undefined,
  };
  reported.set(nameOf(product), product);
  write([...payments.filter(each => each !== known), payment]);
  return payment;
}

/** Notes how the payment stands now. Returns whether the device has taken it. */
export const notePayment = (payment: Payment): boolean =>
  write(read().map(each => (isSame(payment)(each) ? payment : each)));

/**
 * Keeps the payment on the list alone, from which the player can ask for the goods again. One that the device
 * doesn't take stays with the store, too, which reports it again at the next start.
 */
export function keepPayment(payment: Payment): void {
  if (notePayment({ ...payment, isNews: !isMine(payment) })) finish(payment);
}

/** The goods are there, or will never come. */
export function endPayment(payment: StoreProduct): void {
  const isEnded = isSame(payment);
  write(read().filter(each => !isEnded(each)));
  finish(payment);
}

/** The goods are there. A key stays on the list until a recipe has been unlocked with it. */
export function receive(payment: Payment): void {
  if (isRecipeKey(payment.id)) keepPayment({ ...payment, state: "unused" });
  else endPayment(payment);
}

/** The store names a product and not a payment, so it is only told of one that it has reported itself. */
function finish(payment: StoreProduct): void {
  if (reported.delete(nameOf(payment))) Store.finish(payment);
}

function today(): string {
  const day = now();
  const minutes = String(day.getMinutes()).padStart(2, "0");
  return `${day.getDate()}/${getStringMonth(day.getMonth())}/${day.getFullYear()} ${day.getHours()}:${minutes}`;
}
