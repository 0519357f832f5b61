import { RESTClient } from "#core/RESTClient";
import { fetchPlayer } from "#core/server/fetchPlayer";
import { notePayment, type Payment } from "#core/store/payments";
import { REFUSALS, type Refusal } from "#core/store/purchaseRefusals";
import { isRecipeKey } from "#core/store/storeProduct";
import { globals } from "#globals";
import { holdCoupon } from "#utils/IAPPromotionsUtil";

/** Undefined: there is none, and another try can still bring the goods. */
type Verdict = "delivered" | Refusal | undefined;

/** The requests under way, by transaction: who asks meanwhile gets the same verdict. */
const running = new Map<string, Promise<Verdict>>();

/**
 * Asks the game server for what was paid for. Only its own word counts, no change of the player's record. It
 * hands out nothing twice, so another try costs nothing.
 */
export function askForGoods(payment: Payment): Promise<Verdict> {
  const name = JSON.stringify(payment.transaction);
  const verdict = running.get(name) ?? ask(payment).finally(() => running.delete(name));
  running.set(name, verdict);
  return verdict;
}

async function ask(payment: Payment): Promise<Verdict> {
  notePayment({ ...payment, isAskedFor: true });
  const useCoupon = holdCoupon(payment.id);
  const verdict = await new Promise<Verdict>(resolve =>
    RESTClient.post("action/completedonation/", {
      data: { source: globals.purchaseManager.appStore, transaction: payment.transaction },
      success: () => resolve("delivered"),
      error: ({ code }) => resolve(REFUSALS.find(({ codes }) => codes.includes(code))),
    }),
  );
  if (verdict !== "delivered" && !verdict?.isCompleted) return verdict;
  useCoupon();
  if (verdict === "delivered") return verdict;
  const fetched = fetchPlayer();
  // An earlier request may have brought the goods, though its answer was lost. A key may still be unused.
  if (!(payment.isAskedFor || isRecipeKey(payment.id))) return verdict;
  await fetched;
  return "delivered";
}
