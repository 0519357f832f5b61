import { globals } from "#globals";
import type { UserModel } from "#models/UserModel";

/**
 * How far the hunter's title stands above the title of this type: 0 when it is that title,
 * negative below it, NaN (which fails every comparison) when either title is unknown.
 */
export function ranksAbove(user: UserModel | null, titleType: string): number {
  const rank = user?.getTitle()?.getRank() ?? Number.NaN;
  return rank - (globals.objectFactory.getTitle(titleType)?.getRank() ?? Number.NaN);
}
