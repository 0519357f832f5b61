import { sendGift } from "#actions/gifts";
import { openScreen } from "#controllers/openScreen";
import { Gifts } from "#core/player/Gifts";
import { getHunter } from "#core/player/getHunter";
import { askHere } from "#core/screen/markPlace";
import { globals } from "#globals";
import type { SendableGift, UnclaimedGift } from "#models/GiftRecords";
import { isYes } from "#models/Model";
import type { Order } from "#templates/views/social/GiftsClaimView";
import { type List, toList } from "#utils/ObjectUtil";

const PAGE_LENGTH = 10;

interface ClaimList {
  order?: string;
  page?: number | string;
}

interface Claimed {
  claim_limit: number | string;
  claim_count: number | string;
}

export const GiftsController = {
  showSendGiftsList(): Promise<void> {
    return openScreen({
      title: "Send Gifts",
      back: true,
      navButton: "gifts",
      message: "Checking gifts...",
      view: async () => {
        const [sent, unclaimed, gifts] = await Promise.all([
          Gifts.fetchSent(),
          Gifts.fetchUnclaimed(),
          Gifts.getToday(true),
        ]);
        if (!sent || !unclaimed || !gifts) return undefined;
        const numSent = [...sent.values()].reduce((sum, count) => sum + count, 0);
        const limit = Number(getHunter().get("gift_user_daily_send_limit") ?? 0);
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
    const page = Math.max(1, Math.trunc(Number(at)) || 1);
    return openScreen<Claimed>({
      title: "Claim Gifts",
      back: true,
      navButton: "gifts",
      message: "Checking gifts ...",
      request: { path: "get/giftclaimed/me" },
      view: async ({ claim_limit, claim_count }) => {
        const [unclaimed, gifts] = await Promise.all([
          Gifts.fetchUnclaimed(),
          askHere<List<UnclaimedGift>>("get/unclaimedgifts/me/", {
            data: { order, limit: PAGE_LENGTH, offset: PAGE_LENGTH * (page - 1) },
            is_recoverable: true,
          }),
        ]);
        if (!unclaimed || gifts === undefined) return undefined;
        const { GiftsClaimView } = await import("#views/social/GiftsClaimView");
        return new GiftsClaimView({
          gifts: toList(gifts),
          numGiftsClaimable: Math.max(0, (Number(claim_limit) || 0) - (Number(claim_count) || 0)),
          order,
          page,
          hasNext: PAGE_LENGTH * page < unclaimed.length,
        })
          .on("wantSendback", sendBack)
          .on("wantRefresh", () => GiftsController.showClaimGiftsList({ order, page }));
      },
      options: { showHeader: false },
    });
  },
};

async function sendBack({ item_id, sn_user_id }: UnclaimedGift): Promise<void> {
  const gift = chooseGiftToSendBack((await Gifts.getToday()) ?? [], item_id);
  if (gift) sendGift(String(sn_user_id), gift);
}

/** The gift to send back: the same thing, if it can be sent for nothing, or else the gift of the day. */
export function chooseGiftToSendBack(
  gifts: readonly SendableGift[],
  itemId: number | string,
): SendableGift | undefined {
  const same = gifts.find(
    ({ type }) => String(globals.objectFactory.getItem(type)?.get("item_id")) === String(itemId),
  );
  if (!same) return gifts.find(({ gift_of_the_day }) => isYes(gift_of_the_day));
  return Object.keys(same.cost ?? {}).length === 0 ? same : undefined;
}
