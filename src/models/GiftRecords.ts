/** A gift that may be sent today. */
export interface SendableGift {
  /** The type of the item. */
  type: string;
  qty: number;
  giftIndex: number;
  /** The price: item type → number. Absent or empty: it costs nothing. */
  cost?: Record<string, number> | null;
  /** The id of the lowest title that may send it. */
  title_id: number;
  gift_of_the_day?: boolean;
}

/** A gift of a friend that waits for the player. */
export interface UnclaimedGift {
  social_gift_hash: string;
  claim_unique_hash: string;
  /** "paidgift": a wrapped gift, of which the player can open any number. */
  channel: string;
  sn_user_id: string;
  sender_name: string;
  item_id: number;
  item_qty: number;
}

export const isWrapped = ({ channel }: UnclaimedGift): boolean => channel === "paidgift";
