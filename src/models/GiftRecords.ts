import { anything, byKey, list, number, optional, type Read, record, text, yes } from "#utils/read";

const gift = {
  /** The type of the item. */
  type: text,
  qty: number,
  giftIndex: number,
  /** The price: item type → number. Empty: it costs nothing. */
  cost: byKey(number),
  /** The id of the lowest title that may send it. */
  title_id: number,
  gift_of_the_day: yes,
};
export const readGifts = list(gift);
/** A gift that may be sent today. */
export type SendableGift = Read<typeof gift>;

/** How many gifts each hunter has had from the player today. The key is the hunter's `sn_user_id`. */
export const readGiftsSent = list({ key: text, count: number });

const unclaimed = {
  social_gift_hash: text,
  claim_unique_hash: text,
  /** "paidgift": a wrapped gift, of which the player can open any number. */
  channel: text,
  sn_user_id: text,
  sender_name: text,
  item_id: number,
  item_qty: number,
};
export const readUnclaimedGifts = list(unclaimed);
/** A gift of a friend that waits for the player. */
export type UnclaimedGift = Read<typeof unclaimed>;

export const isWrapped = ({ channel }: UnclaimedGift): boolean => channel === "paidgift";

/** The number of free gifts that the player may claim today, and of those that they have claimed. */
export const readGiftsClaimed = record({ claim_limit: number, claim_count: number });

const answer = { success: yes, message: text, claimed_gifts: list(anything) };
export type GiftAnswer = Read<typeof answer>;

const readAnswer = record({ requests: optional(answer) });
/** What comes of sending or claiming gifts. Undefined: the server doesn't tell. */
export const readGiftAnswer = (sent: object): GiftAnswer | undefined => readAnswer(sent).requests;
