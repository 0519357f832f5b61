import type { MessageBoxButton, MessageBoxOptions } from "#core/Dispatcher";
import { closeThen, showBox } from "#core/screen/showBox";
import { getExpected, getPending, isMine } from "#core/store/payments";
import type { Refusal } from "#core/store/purchaseRefusals";
import { globals } from "#globals";
import type { StoreProduct } from "#plugins/Store";
// biome-ignore lint/plugin: a purchase may end when no screen waits for it
import { showRewards } from "#ui/rewards";
import { itemHref } from "#utils/link";
import { type Content, markup } from "#utils/markup";

/**
 * Shows how a purchase has ended. The box waits its turn: a purchase can end at any time, and even two at
 * once.
 */
const showResult = (title: string, message: Content, more?: MessageBoxOptions): void =>
  showBox(title, message, { replace: false, ...more });

function linkTo(buttonText: string, buttonHref: string): MessageBoxButton {
  return { buttonText, buttonClassName: "green medium fluid", buttonHref };
}

export function showPurchased({ id }: StoreProduct): void {
  const reward = globals.objectFactory.getDonationRewardByExternalSKU(id);
  const { name, limited_purchase_quantity } = reward?.attributes ?? {};
  const items = reward?.getItems() ?? [];
  const [first] = items;
  if (!reward) showResult("Purchase successful", "Items have been added to your inventory.");
  else if (limited_purchase_quantity)
    showRewards(
      markup("Purchase successful!<br><br>You received the following:"),
      items.map(({ item_id, quantity }) => [item_id, quantity]),
      { showCloseButton: true, replace: false },
    );
  else
    showResult("Purchase successful", markup(`You purchased: ${name}`), {
      extraButtons: first && [linkTo("View", itemHref(first.item_id))],
    });
}

export const showCancelled = (more?: MessageBoxOptions): void =>
  showResult("Purchase cancelled", "Purchase cancelled. You have not been charged.", more);

/** Tells of a payment that waits for its goods, and leads to it, unless the player looks at the list already. */
function showPending(title: string, message: string, more?: MessageBoxOptions): void {
  const isThere = location.hash.endsWith("/pendingtransactions");
  showResult(title, message, {
    extraButtons: isThere ? [] : [linkTo("Pending Purchases", "#/settings/pendingtransactions")],
    ...more,
  });
}

/** The player has paid all the same. */
export const showFailed = (more?: MessageBoxOptions): void =>
  showPending(
    "Purchase error",
    "You have paid, but the game couldn't be reached. Your purchase waits in Settings, Pending Purchases.",
    more,
  );

export function showRefusal(refusal: Refusal, isRestored = false, more?: MessageBoxOptions): void {
  const { title = "Could not reward items", message, isKept } = refusal;
  const show = isKept ? showPending : showResult;
  show(title, message(isRestored), more);
}

/** Where several players have ordered the same, only they can tell who has paid for it. */
export function showUnclaimed(): void {
  if (getPending().some(payment => payment.isNews && !isMine(payment)))
    showPending(
      "Was it you?",
      "You or another player of this phone has paid for a purchase. If it was you, restore it.",
    );
}

/** Orders the product. If it may come without that, the player is asked before. */
export function orderOnce(sku: string, order: () => void, more?: MessageBoxOptions): void {
  const expected = getExpected(sku);
  if (expected.length === 0) {
    order();
    return;
  }
  const show = expected.some(({ state }) => !state) ? showPending : showResult;
  show("Order again?", "Your last order may still go through, and you would pay for both.", {
    replace: true,
    showCloseButton: true,
    buttonText: "Order",
    buttonCallback: closeThen(order),
    ...more,
  });
}

export const showRestored = (): void =>
  showResult("Purchase Restore successful", "Items have been added to your inventory.");

/** Tells that the product can't be bought here or now. It answers a tap, so the box doesn't wait. */
export const showUnavailable = (more?: MessageBoxOptions): void =>
  showResult("Store Unavailable", "Check back later.", { replace: true, ...more });
