/*
 * Opens the screens for sending and claiming gifts, and answers a claimed gift with one in return.
 * Both screens gather their data from the server before they build a view, and give up without a
 * view if an answer is missing. The claim screen first asks for the daily claim numbers, then for
 * one page of gifts. Its view sends events back here: one sends a gift back, the other opens the
 * same page again.
 */
import { sendGift } from "#actions/gifts";
import { openScreen } from "#controllers/openScreen";
import { Gifts } from "#core/player/Gifts";
import { getPlayer } from "#core/player/getPlayer";
import { askHere } from "#core/screen/currentScreen";
import { redirectTo } from "#core/screen/goTo";
import { globals } from "#globals";
import {
  readGiftsClaimed,
  readUnclaimedGifts,
  type SendableGift,
  type UnclaimedGift,
} from "#models/GiftRecords";
import type { Order } from "#templates/views/social/GiftsClaimView";

/**
 * The request's limit and offset and the test for a next page all rest on this number, so they
 * stay in step.
 */
const PAGE_LENGTH = 10;

interface ClaimList {
  order?: string;
  page?: number | string;
}

export const GiftsController = {
  showSendGiftsList(): Promise<void> {
    return openScreen({
      title: "Send Gifts",
      back: true,
      navButton: "gifts",
      message: "Checking gifts...",
      view: async () => {
        // The three answers don't depend on each other, so they are fetched together.
        const [sent, unclaimed, gifts] = await Promise.all([
          Gifts.fetchSent(),
          Gifts.fetchUnclaimed(),
          Gifts.getToday(true),
        ]);
        if (!sent || !unclaimed || !gifts) return undefined;
        // The values are counts per entry: with a limit of 20 and counts of 3 and 2, 15 gifts are
        // left to send.
        const numSent = [...sent.values()].reduce((sum, count) => sum + count, 0);
        const limit = getPlayer().get("gift_user_daily_send_limit");
        const { GiftSelectView } = await import("#views/social/GiftSelectView");
        return new GiftSelectView({
          gifts,
          numUnclaimedGifts: unclaimed.length,
          numGiftsSendable: Math.max(0, limit - numSent),
        });
      },
    });
  },

  showClaimGiftsList({ order: wanted, page: at = 1 }: ClaimList): Promise<void> {
    const order: Order = wanted === "desc" ? "desc" : "asc";
    // Text that is no number, 0 and negative values all become page 1, and "2.7" becomes 2, so the
    // offset below is never negative.
    const page = Math.max(1, Math.trunc(Number(at)) || 1);
    return openScreen({
      title: "Claim Gifts",
      back: true,
      navButton: "gifts",
      message: "Checking gifts ...",
      request: { path: "get/giftclaimed/me", read: readGiftsClaimed },
      view: async ({ claim_limit, claim_count }) => {
        const [unclaimed, gifts] = await Promise.all([
          Gifts.fetchUnclaimed(),
          askHere("get/unclaimedgifts/me/", {
            read: readUnclaimedGifts,
            data: { order, limit: PAGE_LENGTH, offset: PAGE_LENGTH * (page - 1) },
            is_recoverable: true,
          }),
        ]);
        if (!unclaimed || !gifts) return undefined;
        // The gifts of a last page may have been claimed since, while others still wait.
        if (page > 1 && gifts.length === 0 && unclaimed.length > 0)
          return redirectTo(`unclaimed_gifts/${order}/1`);
        const { GiftsClaimView } = await import("#views/social/GiftsClaimView");
        // With 21 unclaimed gifts, page 2 has a next page (20 < 21); with 20 it has none.
        return new GiftsClaimView({
          gifts,
          numGiftsClaimable: Math.max(0, claim_limit - claim_count),
          order,
          page,
          hasNext: PAGE_LENGTH * page < unclaimed.length,
        })
          .on("wantSendback", sendBack)
          .on("wantRefresh", () => GiftsController.showClaimGiftsList({ order, page }));
      },
      showHeader: false,
    });
  },
};

async function sendBack({ item_id, sn_user_id }: UnclaimedGift): Promise<void> {
  // Without a list for today there is nothing to choose from, and nothing is sent.
  const gift = chooseGiftToSendBack((await Gifts.getToday()) ?? [], item_id);
  if (gift) sendGift(sn_user_id, gift);
}

/** The gift to send back: the same thing, if it can be sent for nothing, or else the gift of the day. */
export function chooseGiftToSendBack(
  gifts: readonly SendableGift[],
  itemId: number,
): SendableGift | undefined {
  // Sendable gifts are known by type, the claimed one by item id, so the type is looked up first.
  const same = gifts.find(
    ({ type }) => globals.objectFactory.getItem(type)?.get("item_id") === itemId,
  );
  if (!same) return gifts.find(({ gift_of_the_day }) => gift_of_the_day);
  // An empty cost means free. A match that costs something gives undefined, so sendBack sends
  // nothing.
  return Object.keys(same.cost).length === 0 ? same : undefined;
}
