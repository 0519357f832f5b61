import { globals } from "#globals";
import type { UserModel } from "#models/UserModel";

/** An item of the catalogue, and how the player stands with it. The pieces of `#ui/item` show it. */
export interface OwnedItem {
  /** Absent: the catalogue doesn't know the item. */
  id: number | undefined;
  type: string;
  name: string | undefined;
  thumbnail: string | undefined;
  quantity: number;
  /** It is part of the trap now. */
  isArmed: boolean;
}

export const GOLD = "gold_stat_item";

/** Gold counts as an item, as it does in lists of prices and rewards. */
export function ownedItem(user: UserModel, type: string): OwnedItem {
  const item = globals.objectFactory.getItem(type);
  const id = item?.get("item_id");
  return {
    id,
    type,
    name: item?.get("name") ?? (type === GOLD ? "Gold" : undefined),
    thumbnail: item?.get("thumbnail"),
    quantity: type === GOLD ? (user.get("gold") ?? 0) : user.getInventory().getNumOfItem(id),
    isArmed: user.getTrap().isArmedItem(id),
  };
}
