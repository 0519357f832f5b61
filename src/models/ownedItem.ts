import { globals } from "#globals";
import type { UserModel } from "#models/UserModel";

/** An item of the catalogue, with the number that the player has. The pieces of `#ui/item` show it. */
export interface OwnedItem {
  /** The item's id. Undefined: the catalogue doesn't know it. */
  id: number | undefined;
  type: string;
  name: string | undefined;
  thumbnail: string | undefined;
  quantity: number;
  /** The item is armed. */
  isArmed: boolean;
}

export const GOLD = "gold_stat_item";
export const POINTS = "points";

/**
 * Gold and points, which are in the header and not in the bag. They count as items in lists of prices and
 * rewards.
 */
const COUNTED: Record<string, { name: string; field: "gold" | "points" } | undefined> = {
  [GOLD]: { name: "Gold", field: "gold" },
  [POINTS]: { name: "Points", field: "points" },
};

export function ownedItem(user: UserModel, idOrType: string | number): OwnedItem {
  const item = globals.objectFactory.getItem(idOrType);
  const type = item?.get("type") ?? String(idOrType);
  const id = item?.get("item_id");
  const counted = COUNTED[type];
  return {
    id,
    type,
    name: item?.get("name") ?? counted?.name,
    thumbnail: item?.get("thumbnail"),
    quantity: counted ? user.get(counted.field) : user.getInventory().getNumOfItem(id),
    isArmed: user.getTrap().isArmedItem(id),
  };
}
