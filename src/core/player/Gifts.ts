import { GiftCollection } from "#collections/GiftCollection";
import { onPlayerLeft } from "#core/player/onPlayerLeft";
import { RESTClient } from "#core/RESTClient";
import { Session } from "#core/Session";
import { askHere, markScreen } from "#core/screen/currentScreen";
import { readJSON, storeJSON } from "#core/storedJSON";
import { readGiftsSent, readUnclaimedGifts, type SendableGift } from "#models/GiftRecords";
import { readFriends, type SearchableFriend } from "#models/HunterRecords";

/** The number of friends that are remembered. */
const MOST_RECENT = 9;

interface Known {
  /** Gifts that may be sent today. */
  today?: readonly SendableGift[];
  /** The gift that the player is about to send. */
  selected?: SendableGift;
  /** How many gifts each hunter has had from the player today. */
  sent?: Map<string, number>;
  /** Friends to whom the player has last sent a gift, the latest first. */
  recent?: readonly SearchableFriend[];
}

let known: Known = {};
onPlayerLeft(() => {
  known = {};
});

const recentKey = (): string =>
  `FriendsController::RSFList:${Session.getUser()?.get("sn_user_id")}`;

const readRecent = (): SearchableFriend[] => readFriends(readJSON<unknown>(recentKey(), []));

type Asked = Omit<NonNullable<Parameters<typeof askHere>[1]>, "read">;

/** What the game knows of the player's gifts. A failed request shows a message and returns nothing. */
export const Gifts = {
  select(gift: SendableGift): void {
    known.selected = gift;
  },
  getSelected: () => known.selected,

  /** The gifts that may be sent today. Once known, they are asked for again only when `isFresh`. */
  async getToday(isFresh = false): Promise<readonly SendableGift[] | undefined> {
    if (!known.today || isFresh) {
      const mine = known;
      mine.today = await fetchToday();
    }
    return known.today;
  },

  async fetchSent(
    options: Asked = { is_recoverable: true },
  ): Promise<Map<string, number> | undefined> {
    const mine = known;
    const sent = await askHere("get/giftsent/me/", { read: readGiftsSent, ...options });
    if (!sent) return undefined;
    mine.sent = new Map(sent.map(({ key, count }) => [key, count]));
    return mine.sent;
  },
  getSent: async () => known.sent ?? (await Gifts.fetchSent()),
  countSentTo: (friend: string): number => known.sent?.get(friend) ?? 0,
  noteSent(friend: string): void {
    known.sent?.set(friend, Gifts.countSentTo(friend) + 1);
  },

  /** Gifts that wait for the player, by their `social_gift_hash`. */
  async fetchUnclaimed(options: Asked = { is_recoverable: true }): Promise<string[] | undefined> {
    const path = "get/unclaimedgifts/me/social_gift_hash";
    const gifts = await askHere(path, { read: readUnclaimedGifts, ...options });
    return gifts?.map(gift => gift.social_gift_hash);
  },

  getRecentFriends: (): readonly SearchableFriend[] => (known.recent ??= readRecent()),
  addRecentFriend(friend: SearchableFriend): void {
    const others = Gifts.getRecentFriends().filter(({ snuid }) => snuid !== friend.snuid);
    known.recent = [friend, ...others].slice(0, MOST_RECENT);
    storeJSON(recentKey(), known.recent);
  },
};

const fetchToday = (): Promise<SendableGift[] | undefined> => {
  const isStillHere = markScreen();
  const gifts = new GiftCollection();
  gifts.setIdents(["all"]);
  return new Promise(resolve =>
    gifts.fetch({
      success: ({ models }) => resolve(models.map(gift => gift.attributes as SendableGift)),
      error: request => {
        resolve(undefined);
        if (isStillHere()) RESTClient.onError(request);
      },
    }),
  );
};
