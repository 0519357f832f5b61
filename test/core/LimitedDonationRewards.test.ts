/*
 * Follows a limited offer from the tap to the order: the server is asked first, and the purchase
 * manager is called only if it allows the offer. The manager is a mock in `globals`, so `purchase`
 * shows whether an order went out. The answer comes later than the tap, and the tests use that gap
 * for second taps and screen changes.
 */
import { beforeEach, expect, test, vi } from "vitest";
import { LimitedDonationRewards } from "#core/LimitedDonationRewards";
import type { PurchaseManager, PurchaseOptions } from "#core/PurchaseManager";
import { RESTClient } from "#core/RESTClient";
import { enterScreen } from "#core/screen/currentScreen";
import { globals } from "#globals";
import { giveCatalogue } from "../catalogue";
import { boxes, settled } from "../screen";
import { answer, loseAnswer, requests } from "../server";

const PATH = "get/limiteddonationrewards/apple";
const purchase = vi.fn<(options: PurchaseOptions) => void>();
const offer = (type: string, can_purchase: boolean) => ({
  [type]: { type, can_purchase, value: 1 },
});

beforeEach(() => {
  purchase.mockClear();
  giveCatalogue({ donation_rewards: [{ type: "once_ios", externalSku: "sku.once" }] });
  globals.purchaseManager = { appStore: "apple", purchase } as unknown as PurchaseManager;
});

// The server may name an offer by its sku or by its type. The catalogue links "once_ios" to
// "sku.once", so both answers must block the same order.
test.each(["sku.once", "once_ios"])(
  "the server says whether %s can still be bought, before anybody pays",
  async once => {
    answer(PATH, { ...offer(once, false), ...offer("sku.twice", true) });
    const updated = vi.fn();
    LimitedDonationRewards.on("updatedLimitedDonationRewards", updated);
    LimitedDonationRewards.purchaseLimitedDonationReward("sku.once");
    await settled();
    expect(boxes[0]?.message).toBe("You are not eligible to buy this offer");
    expect(purchase).not.toHaveBeenCalled();

    // The second tap comes while the first one's question is still open, and only one order may
    // follow.
    LimitedDonationRewards.purchaseLimitedDonationReward("sku.twice");
    LimitedDonationRewards.purchaseLimitedDonationReward("sku.twice");
    await settled();
    expect(purchase).toHaveBeenCalledTimes(1);

    // After the purchase the screens learn how often it is still possible.
    updated.mockClear();
    purchase.mock.calls[0]?.[0].additionalSuccessCallBack?.();
    await settled();
    expect(updated).toHaveBeenCalledTimes(1);
  },
);

test("whoever goes back meanwhile isn't asked to pay", async () => {
  answer(PATH, offer("sku.twice", true));
  LimitedDonationRewards.purchaseLimitedDonationReward("sku.twice");
  // Entering a screen makes the first tap stale before its answer arrives.
  enterScreen({});
  await settled();
  expect(purchase).not.toHaveBeenCalled();

  // Unless they are back by then, and have tapped again.
  LimitedDonationRewards.purchaseLimitedDonationReward("sku.twice");
  enterScreen({});
  LimitedDonationRewards.purchaseLimitedDonationReward("sku.twice");
  await settled();
  // Of the two taps only the one made on the present screen counts.
  expect(purchase).toHaveBeenCalledTimes(1);
});

test("no answer, no order", async () => {
  const failed = vi.fn();
  RESTClient.on("api.timeout", failed);
  answer(PATH, loseAnswer);
  LimitedDonationRewards.purchaseLimitedDonationReward("sku.twice");
  await settled();
  expect(purchase).not.toHaveBeenCalled();
  expect(failed).toHaveBeenCalledTimes(1);
  // The question isn't repeated by itself.
  expect(requests).toHaveLength(1);
});
