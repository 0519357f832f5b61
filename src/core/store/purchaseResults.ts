import type { MessageBoxButton, MessageBoxOptions } from "#core/Dispatcher";
import { showBox } from "#core/screen/showBox";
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
export const showResult = (title: string, message: Content, more?: MessageBoxOptions): void =>
  showBox(title, message, { replace: false, ...more });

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
      extraButtons: first && [
        {
          buttonText: "View",
          buttonClassName: "green medium fluid",
          buttonHref: itemHref(first.item_id),
        },
      ],
    });
}

export const showCancelled = (more?: MessageBoxOptions): void =>
  showResult("Purchase cancelled", "Purchase cancelled. You have not been charged.", more);

/** Leads to the payments that wait for their goods. */
const toPending: MessageBoxButton = {
  buttonText: "Pending Purchases",
  buttonClassName: "green medium fluid",
  buttonHref: "#/settings/pendingtransactions",
};

/** The player has paid all the same. */
export const showFailed = (more?: MessageBoxOptions): void =>
  showResult(
    "Purchase error",
    "You have paid, but the game couldn't be reached. Your purchase waits in Settings, Pending Purchases.",
    { extraButtons: [toPending], ...more },
  );

export const showRefusal = (
  { title = "Could not reward items", message, isKept }: Refusal,
  more?: MessageBoxOptions,
): void => showResult(title, message(), { extraButtons: isKept ? [toPending] : [], ...more });

/** Tells that the product can't be bought here or now. It answers a tap, so the box doesn't wait. */
export const showUnavailable = (more?: MessageBoxOptions): void =>
  showResult("Store Unavailable", "Check back later.", { replace: true, ...more });
