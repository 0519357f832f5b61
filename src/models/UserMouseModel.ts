import { Model } from "#models/Model";
import type { UserMouseRecord } from "#models/UserRecord";

/** The crowns and the catches that each takes, from the lowest up. */
const BADGE_TYPES = [
  ["bronze", 10],
  ["silver", 100],
  ["gold", 500],
  ["platinum", 1000],
  ["diamond", 2500],
] as const;

export type Badge = (typeof BADGE_TYPES)[number][0];

/** A hunter's results against one breed of mouse. */
export class UserMouseModel extends Model<UserMouseRecord> {
  static readonly BADGE_TYPES = BADGE_TYPES;

  getNumCatches(): number {
    return this.get("num_catches");
  }

  getBadgeType(): Badge | "none" {
    return BADGE_TYPES.findLast(([, catches]) => catches <= this.getNumCatches())?.[0] ?? "none";
  }
}
