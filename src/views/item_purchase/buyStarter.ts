import { arm } from "#actions/arm";
import { buy } from "#actions/trade";
import { WexholtEventTracker } from "#core/WexholtEventTracker";
import type { ItemModel } from "#models/ItemModel";
import type { ShopOffer } from "#models/ShopOffer";
import {
  hasArmedTrap,
  hasCompletedIntro,
  hasPurchasedBait,
  hasPurchasedTrap,
  setHasArmedTrap,
  setHasPurchasedBait,
  setHasPurchasedTrap,
} from "#utils/IntroV2Util";
import { lessons } from "#views/intro_v2/lessons";
import { leadToCamp } from "#views/intro_v2/playLesson";

const FIRST_CHEESE = 10;

/**
 * The number of cheeses in the first purchase. It is lower when the gold is short, because a hunter without
 * cheese can't earn any.
 */
export const countStarters = (offer: ShopOffer): number =>
  offer.item.isBait() ? Math.min(FIRST_CHEESE, offer.getMaxPurchasable()) || FIRST_CHEESE : 1;

/** Buys a new player's first cheese with one tap, or their first real trap. */
export function buyStarter(offer: ShopOffer): void {
  const { item, id } = offer;
  buy(id, countStarters(offer), {
    refusesAll: true,
    is_recoverable: true,
    success: () => {
      if (hasCompletedIntro()) return;
      if (item.isBait()) praiseBait();
      else if (item.isWeapon()) {
        if (!hasPurchasedTrap()) {
          setHasPurchasedTrap(true);
          armFirstTrap(item);
        }
        leadToCamp(lessons.trapBought);
      }
    },
  });
}

/** Praises the first purchase of cheese. `data`: fields for its log entry. */
export function praiseBait(data?: object): void {
  if (!hasPurchasedBait()) {
    WexholtEventTracker.logEvent("first_purchase_bait", data !== undefined, data);
    setHasPurchasedBait(true);
  }
  leadToCamp(lessons.baitBought);
}

function armFirstTrap(item: ItemModel): void {
  arm(item.get("item_id"), {
    message: undefined,
    refusal: "Oops!",
    refusesAll: true,
    is_recoverable: true,
    success: () => {
      if (!hasArmedTrap()) setHasArmedTrap(true);
    },
  });
}
