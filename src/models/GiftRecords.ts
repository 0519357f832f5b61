/** One that may be sent today. */
export interface SendableGift {
  /** Of the item that it is. */
  type: string;
  qty: number;
  giftIndex: number;
  /** Item type to number. Absent or empty: it costs nothing. */
  cost?: Record<string, number> | null;
  /** The lowest title that may send it. */
  title_id: number;
  gift_of_the_day?: boolean;
}

/** One that a friend has sent and that waits for the player. */
export interface UnclaimedGift {
  social_gift_hash: string;
  claim_unique_hash: string;
  /** "paidgift": it is wrapped, and there is no limit to opening such. */
  channel: string;
  sn_user_id: string;
  sender_name: string;
  item_id: number;
  item_qty: number;
}

export const isWrapped = ({ channel }: UnclaimedGift): boolean => channel === "paidgift";
