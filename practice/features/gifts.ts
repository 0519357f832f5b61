/*
 * Lets hunters send each other gifts and claim those that wait for them, with daily limits on the
 * free ones. Sending looks up a row of the gift table by its index, checks the friendship, takes
 * gold or counts against the limits, and puts an entry into the friend's waiting list. Claiming
 * finds such entries, hands over their items and drops them from the list. The day's counters live
 * on the player and are reset by `todayOf` once the day has changed, so they must be read through
 * it.
 */
import type { SendableGift, UnclaimedGift } from "#models/GiftRecords";
import { DAY } from "#utils/DateUtil";
import { PRACTICE } from "../account";
import type { Call } from "../call";
import { feature } from "../feature";
import { saysYes } from "../neighbours";
import { give, type Player, pay } from "../player";
import { refuse, toNumber } from "../protocol";

declare module "../player" {
  interface Player {
    gifts: {
      /** Gifts that wait for the player, the oldest first. */
      waiting: WaitingGift[];
      /** The numbers of gifts that the player has sent on a day, by friend. */
      sent: { day: number; counts: Record<string, number>; free: number };
      /** The number of free gifts that the player has claimed on a day. */
      claimed: { day: number; count: number };
    };
  }
}

interface WaitingGift {
  id: number;
  from: string;
  item: string;
  quantity: number;
  /** The gift was paid for. */
  isWrapped: boolean;
}

const GOLD = "gold_stat_item";
/**
 * Free gifts that can be claimed in a day. Wrapped gifts neither count towards it nor are held
 * back by it.
 */
const CLAIM_LIMIT = 10;
const dayOf = (now: number): number => Math.floor(now / DAY);

/** Gifts that can be sent today, and the title from which on. */
interface DailyGift extends Partial<SendableGift> {
  type: string;
  qty: number;
  title: string;
}
/**
 * The index of a row is its public number: the list sends it as `giftIndex`, and sending takes it
 * back as `:index`, so both must see the same order. A row with a `cost` is a paid gift, one
 * without is free.
 */
const GIFTS: DailyGift[] = [
  { type: "cheddar_cheese", qty: 5, title: "novice" },
  { type: "brie_cheese", qty: 3, title: "novice", gift_of_the_day: true },
  { type: "gouda_cheese", qty: 2, title: "recruit" },
  { type: "power_trinket", qty: 1, title: "journeyman" },
  { type: "flour_stat_item", qty: 4, title: "apprentice" },
  { type: "super_brie_cheese", qty: 1, title: "sage" },
  { type: "small_gift", qty: 1, title: "novice", cost: { [GOLD]: 500 } },
  { type: "large_gift", qty: 1, title: "novice", cost: { [GOLD]: 2500 } },
  { type: "super_power_trinket", qty: 3, title: "novice", cost: { [GOLD]: 400_000 } },
];

/** Gifts that friends have sent before the player's first visit. */
const firstGifts: [from: string, item: string, quantity: number][] = [
  ["wx_juniper", "brie_cheese", 3],
  ["wx_otto", "cheddar_cheese", 5],
  ["wx_sabine", "small_gift", 1],
  ["wx_yuki", "gouda_cheese", 2],
  ["wx_amara", "brie_cheese", 3],
  ["wx_bram", "large_gift", 1],
  ["wx_dario", "power_trinket", 1],
  ["wx_elif", "cheddar_cheese", 5],
  ["wx_finn", "flour_stat_item", 4],
  ["wx_gwen", "gouda_cheese", 2],
  ["wx_hugo", "small_gift", 1],
  ["wx_ines", "brie_cheese", 3],
  ["wx_kofi", "cheddar_cheese", 5],
  ["wx_nils", "power_trinket", 1],
];

/**
 * Needed for the first gifts, whose list holds bare item types. `cost` is an object and therefore
 * truthy whatever the price.
 */
const isWrapped = (item: string): boolean => GIFTS.some(({ type, cost }) => type === item && cost);

/** The gifts that the player has sent and claimed today, by the server's clock. */
function todayOf({ gifts }: Player, now: number): Player["gifts"] {
  const day = dayOf(now);
  // The counters are replaced, not cleared, so an object from an earlier call must not be kept
  // over a change of day. Day 0 in a new player's data differs from today and leads to a reset at
  // the first call.
  if (gifts.sent.day !== day) gifts.sent = { day, counts: {}, free: 0 };
  if (gifts.claimed.day !== day) gifts.claimed = { day, count: 0 };
  return gifts;
}

function put(player: Player, from: string, { type, qty, cost }: (typeof GIFTS)[number]): void {
  const { waiting } = player.gifts;
  // One above the highest number still waiting: 2 and 5 give 6, and the added 0 makes the first
  // gift in an empty list number 1. Numbers are unique among the gifts waiting for one player, not
  // over all time.
  const id = Math.max(0, ...waiting.map(gift => gift.id)) + 1;
  waiting.push({ id, from, item: type, quantity: qty, isWrapped: cost !== undefined });
}

/**
 * Compares with the `social_gift_hash` that the list of unclaimed gifts hands out. A claimed gift
 * has left the waiting list, so a second claim is refused.
 */
const findWaiting = ({ player, params }: Call): WaitingGift =>
  player.gifts.waiting.find(({ id }) => `gift${id}` === params.gift) ??
  refuse("That gift has been claimed already.");

/**
 * Counts free gifts but does not check the limit; callers have to ask `countClaimable` first.
 */
function claim({ player, world, now }: Call, gifts: WaitingGift[]): void {
  const { claimed } = todayOf(player, now);
  for (const gift of gifts) {
    if (!gift.isWrapped) claimed.count += 1;
    give(player, world.idOf(gift.item), gift.quantity);
  }
  // Gifts are dropped by identity, so `gifts` must hold the very objects of the waiting list, not
  // copies.
  player.gifts.waiting = player.gifts.waiting.filter(gift => !gifts.includes(gift));
}

/**
 * Kept at 0 or more because a negative end would make `slice` in the claim of all free gifts keep
 * entries instead of none.
 */
const countClaimable = ({ player, now }: Call): number =>
  Math.max(0, CLAIM_LIMIT - todayOf(player, now).claimed.count);

/** A refusal that counts as an answer: the client tells it in a box of its own. */
const no = (message: string) => ({ requests: { success: 0, message } });

export const gifts = feature({
  first({ player, now }) {
    const isPractice = player.user.sn_user_id === PRACTICE.id;
    const waiting = firstGifts.map(([from, item, quantity], index) => ({
      id: index + 1,
      from,
      item,
      quantity,
      isWrapped: isWrapped(item),
    }));
    // The practice player starts with 9 of 10 claims used, so one free gift can be claimed before
    // the limit is reached. The day must be today's for that: with day 0, `todayOf` would set the
    // count back to 0.
    return {
      gifts: {
        waiting: isPractice ? waiting : [],
        sent: { day: 0, counts: {}, free: 0 },
        claimed: { day: dayOf(now), count: isPractice ? CLAIM_LIMIT - 1 : 0 },
      },
    };
  },
  beginner: () => ({
    gifts: {
      waiting: [],
      sent: { day: 0, counts: {}, free: 0 },
      claimed: { day: 0, count: 0 },
    },
  }),

  paths: {
    "get/gift/all": ({ world }): Partial<SendableGift>[] =>
      GIFTS.map(({ title, ...gift }, giftIndex) => ({
        ...gift,
        giftIndex,
        title_id: world.catalogue.titles.find(({ type }) => type === title)?.title_id ?? 0,
      })),

    "get/giftsent/me": ({ player, now }) =>
      Object.entries(todayOf(player, now).sent.counts).map(([key, count]) => ({ key, count })),

    "get/giftclaimed/me": ({ player, now }) => ({
      claim_limit: CLAIM_LIMIT,
      claim_count: todayOf(player, now).claimed.count,
    }),

    "get/unclaimedgifts/me/:facts?"({ player, form, world, players }): Partial<UnclaimedGift>[] {
      const { waiting } = player.gifts;
      const sorted = form.text("order") === "desc" ? waiting.toReversed() : waiting;
      // A limit of 0 falls back to infinity and gives all the rest: of 14 gifts, offset 10 gives
      // the last 4.
      const offset = form.number("offset");
      return sorted
        .slice(offset, offset + (form.number("limit") || Number.POSITIVE_INFINITY))
        .map(({ id, from, item, quantity, isWrapped }) => ({
          social_gift_hash: `gift${id}`,
          claim_unique_hash: `claim${id}`,
          channel: isWrapped ? "paidgift" : "gift",
          sn_user_id: from,
          sender_name: players.get(from)?.user.name ?? "",
          item_id: world.idOf(item),
          item_qty: quantity,
        }));
    },

    "action/sendgift/:friend/:index"({ player, hunter, params, now }) {
      const friend = hunter(params.friend ?? "");
      const gift = GIFTS[toNumber(params.index)] ?? refuse("There is no such gift today.");
      const me = player.user.sn_user_id;
      const id = friend.user.sn_user_id;
      const { sent } = todayOf(player, now);
      if (!player.friends.includes(id)) refuse("You can only send gifts to your friends.");
      // A paid gift skips both limits. A free one is stopped by an earlier gift of either kind to
      // this friend today, since `counts` grows for both kinds, while `free` grows for free gifts
      // alone. Both answers with `no` return before anything is counted or put.
      if (gift.cost) pay(player, gift.cost[GOLD] ?? 0);
      else if (sent.counts[id]) return no(`${friend.user.name} has had a gift from you today.`);
      else if (sent.free >= player.user.gift_user_daily_send_limit)
        return no("You can't send any more free gifts today.");
      else sent.free += 1;
      sent.counts[id] = (sent.counts[id] ?? 0) + 1;
      put(friend, me, gift);
      // A friend who plays along sends a gift back.
      if (saysYes(friend) && !gift.cost) put(player, id, gift);
      return { requests: { success: 1, message: `You sent a gift to ${friend.user.name}.` } };
    },

    "action/claimgift/:me/:gift/:claim"(call) {
      const gift = findWaiting(call);
      if (!gift.isWrapped && countClaimable(call) === 0)
        return no("You can't claim any more free gifts today.");
      claim(call, [gift]);
      return { requests: { success: 1 } };
    },
    "action/claimgift/:me/allfree"(call) {
      const free = call.player.gifts.waiting.filter(gift => !gift.isWrapped);
      // Takes the oldest free gifts up to what is left of the limit: with 9 claimed and 11
      // waiting, just one. With nothing left the slice is empty, and `claimAll` answers with
      // `success` 0.
      return claimAll(call, free.slice(0, countClaimable(call)));
    },
    "action/claimgift/:me/allpaid": call =>
      claimAll(
        call,
        call.player.gifts.waiting.filter(gift => gift.isWrapped),
      ),
  },
});

function claimAll(call: Call, gifts: WaitingGift[]) {
  if (gifts.length === 0) return no("");
  claim(call, gifts);
  return { requests: { success: 1, claimed_gifts: gifts.map(({ id }) => `gift${id}`) } };
}
