import { Client } from "#core/Client";
import { Dispatcher } from "#core/Dispatcher";
import { Session } from "#core/Session";
import { isRecipeKey } from "#core/store/storeProduct";
import { readJSON, storeJSON } from "#core/storedJSON";
import { Store, type StoreProduct } from "#plugins/Store";
import { DAY, getStringMonth, now, time } from "#utils/DateUtil";

/**
 * A payment for a product of the phone's store. The device knows it from the order until the player has what
 * was paid for, whatever happens meanwhile: the game closes, the server is down, another player logs in.
 */
export interface Payment extends StoreProduct {
  /**
   * Their `user_id`: only they get the goods. Several: one of them has paid, and whoever says so first gets the
   * goods. Entries of older versions don't tell, so whoever finds them may ask for the goods.
   */
  buyer?: string | string[];
  /**
   * "ordered": the store is taking the payment, or decides later. "unused": the player has got a key, and
   * hasn't unlocked a recipe with it yet. Absent: paid for, and not received.
   */
  state?: "ordered" | "unused";
  /** When it was ordered, in seconds since 1970. Only orders have it. */
  orderedAt?: number;
  /** The game server has been asked for the goods: they may be there, though its answer never came. */
  isAskedFor?: boolean;
  /** It went through while another player was here, or nobody knows whose it is. */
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

/** All payments, oldest first. */
function read(): Payment[] {
  const { transactions } = readJSON<{ transactions?: Payment[] }>(KEY, {});
  return Array.isArray(transactions) ? transactions : [];
}

const readOthers = (payment: StoreProduct): Payment[] =>
  read().filter(each => nameOf(each) !== nameOf(payment));

/** Returns whether the device has taken the list. If its storage is full, the list lasts until the game closes. */
function write(transactions: Payment[]): boolean {
  storeJSON(KEY, { transactions });
  Dispatcher.trigger("payments.updated");
  return Client.localStorage.isKept(KEY);
}

/** The game's own number of the player: their `sn_user_id` may change when they connect with Facebook. */
const getPlayerId = (): string => String(Session.getUser()?.get("user_id") ?? "");

export const isMine = ({ buyer }: Pick<Payment, "buyer">): boolean =>
  !buyer || buyer === getPlayerId();

/** What the present player has ordered or paid for, also if it was perhaps another one. */
export const getPayments = (): Payment[] =>
  read().filter(({ buyer }) => !buyer || [buyer].flat().includes(getPlayerId()));

/** What they have paid for and not received. */
export const getPending = (): Payment[] => getPayments().filter(({ state }) => !state);

export const findPayment = (product: StoreProduct): Payment | undefined =>
  read().find(each => nameOf(each) === nameOf(product));

/** What the store goes on to report because nobody has finished it there. */
export const getReported = (): StoreProduct[] => [...reported.values()];

/**
 * What may bring the player the product without another order. After a week an order counts as decided: the
 * store doesn't always tell.
 */
export const getExpected = (sku: string): Payment[] =>
  getPayments().filter(
    ({ id, state, orderedAt = 0 }) => id === sku && (!state || time() - orderedAt < 7 * DAY),
  );

export const noteOrder = (id: string): void =>
  void write([...read(), { id, buyer: getPlayerId(), state: "ordered", orderedAt: time() }]);

/**
 * Ends the order on which the store reports, and returns whose it was. The store names only the product: so it
 * is the order of the player who waits for it (`isAwaited`), or else of the only one who has ordered it. Where
 * there are several, nobody can know, and all their orders stay.
 */
export function endOrder(sku: string, isAwaited: boolean): Payment["buyer"] {
  const payments = read();
  const orders = payments.filter(
    each => each.id === sku && !each.transaction && (!isAwaited || isMine(each)),
  );
  const buyers = [...new Set(orders.flatMap(({ buyer = [] }) => buyer))];
  if (buyers.length > 1) return buyers;
  write(payments.filter(each => each !== orders.at(-1)));
  return buyers[0] ?? getPlayerId();
}

/** Takes in what the store reports as paid for. */
export function takePayment(product: StoreProduct, isAwaited = false): Payment {
  const known = findPayment(product);
  const buyer = known ? known.buyer : endOrder(product.id, isAwaited);
  const payment = { date: today(), ...known, ...product, buyer };
  reported.set(nameOf(product), product);
  write([...readOthers(product), payment]);
  return payment;
}

/** The player says that they have paid: from now on nobody else can. */
export function claimPayment(payment: Payment): Payment {
  const claimed = isMine(payment) ? payment : { ...payment, buyer: endOrder(payment.id, true) };
  notePayment(claimed);
  return claimed;
}

/** Notes how the payment stands now. Returns whether the device has taken it. */
export const notePayment = (payment: Payment): boolean =>
  write(read().map(each => (nameOf(each) === nameOf(payment) ? payment : each)));

/**
 * Keeps the payment on the list alone, from which the player can ask for the goods again. One that the device
 * doesn't take stays with the store, too, which reports it again at the next start.
 */
export function keepPayment(payment: Payment): void {
  if (notePayment({ ...payment, isNews: !isMine(payment) })) finish(payment);
}

/** The goods are there, or will never come. */
export function endPayment(payment: StoreProduct): void {
  write(readOthers(payment));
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
