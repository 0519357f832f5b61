import { globals } from "#globals";
import type { ItemModel } from "#models/ItemModel";
import { ranksAbove } from "#models/ranksAbove";
import type { UserModel } from "#models/UserModel";
import { numberFormat } from "#utils/MathUtil";

/** The title that the player still has to earn to arm the item. */
export function missingTitle(user: UserModel, item: ItemModel): string | undefined {
  const type = item.get("min_title");
  if (!type || !(ranksAbove(user, type) < 0)) return undefined;
  return globals.objectFactory.getTitle(type)?.getTitle(user.getGender());
}

/** The points or the title that the player still lacks to arm the item: "48,000 points", "title Hero or higher". */
export function missingRank(user: UserModel, item: ItemModel): string | undefined {
  const points = item.get("min_points") ?? 0;
  if (user.get("points") < points) return `${numberFormat(points)} points`;
  const title = missingTitle(user, item);
  return title && `title ${title} or higher`;
}
