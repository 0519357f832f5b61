import { globals } from "#globals";
import type { ItemModel } from "#models/ItemModel";
import type { UserModel } from "#models/UserModel";
import { ranksAbove } from "#utils/TitleUtil";

/** The title that the player still has to earn before he can arm the item. */
export function missingTitle(user: UserModel, item: ItemModel): string | undefined {
  const type = item.get("min_title");
  if (!type || !(ranksAbove(user, type) < 0)) return undefined;
  return globals.objectFactory.getTitle(type)?.getTitle(user.getGender());
}
