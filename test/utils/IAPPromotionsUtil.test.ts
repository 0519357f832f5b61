/*
 * Checks which coupons hold, which one is featured, and how a purchase uses one up. Coupons belong
 * to the player who is signed in when configure is called, and their expiry is compared with the
 * faked clock.
 */
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { Dispatcher } from "#core/Dispatcher";
import { Session } from "#core/Session";
import { UserModel } from "#models/UserModel";
import {
  configure,
  getFeaturedPromotion,
  getPromotionFor,
  hasCouponFor,
  holdCoupon,
} from "#utils/IAPPromotionsUtil";
import { giveCatalogue } from "../catalogue";

const play = (sn_user_id: string) => Session.setUser(new UserModel({ sn_user_id }));
const coupon = (promo_type: string, expire_time_secs = 1100) => ({ promo_type, expire_time_secs });

beforeEach(() => {
  // This is second 1000, so a coupon with the default expiry of 1100 has 100 seconds left.
  vi.useFakeTimers({ now: 1_000_000, toFake: ["Date"] });
  giveCatalogue({
    donation_rewards: [{ type: "brie", externalSku: "sku.brie" }, { type: "colby" }],
  });
  play("a");
});
afterEach(() => Session.clearUser());

test("the first coupon that still holds is the featured one", () => {
  expect(getFeaturedPromotion()).toBeNull();
  // The server may write a list by number.
  configure({ 0: coupon("brie", 1010), 1: coupon("unknown"), 2: coupon("colby") });
  expect(getFeaturedPromotion()?.promo_type).toBe("brie");
  vi.setSystemTime(1_010_000);
  // The brie coupon ends at second 1010 exactly, and the unknown one is passed over because the
  // catalogue has no such reward.
  expect(getFeaturedPromotion()?.promo_type).toBe("colby");
  expect(getPromotionFor("brie")).toBeUndefined();
  configure("nodata");
  expect(getFeaturedPromotion()).toBeNull();
});

test("only the buyer's coupon is used up, and only when the goods are there", () => {
  // Both players get a coupon, and a comes last to stay signed in as the buyer.
  for (const player of ["b", "a"]) {
    play(player);
    configure([coupon("brie")]);
  }
  const updated = vi.fn();
  Dispatcher.on("promotions.updated", updated);
  const useCoupon = holdCoupon("sku.brie");
  expect(hasCouponFor("brie")).toBe(true);

  play("b");
  // The coupon was held for a, so it is a's that goes, although b is playing by now.
  useCoupon();
  expect(updated).toHaveBeenCalledTimes(1);
  expect(hasCouponFor("brie")).toBe(true);
  play("a");
  expect(hasCouponFor("brie")).toBe(false);
});
