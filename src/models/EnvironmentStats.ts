import { globals } from "#globals";
import { EnvironmentModel } from "#models/EnvironmentModel";
import type { TitleModel } from "#models/TitleModel";
import type { UserModel } from "#models/UserModel";
import { toList } from "#utils/ObjectUtil";

/** The state of a location today. */
export interface EnvironmentStatsRecord {
  /** "active", "locked" or "inactive". */
  status: string;
  /** Id of the lowest title that may travel there. */
  title_required: number | string;
  /** The number of hunters who are there; null when it isn't known. */
  num_users: number | null;
  /** Holds markup. */
  description: string;
}

/** The states of locations by their ids. */
export type EnvironmentStats = Record<string, EnvironmentStatsRecord | undefined>;

/** The way to a location, as it is for the player. */
export interface Way extends Partial<EnvironmentStatsRecord> {
  status: string;
  isCurrent: boolean;
  /** The player has discovered the location, and knows the price of the journey. */
  isKnown: boolean;
  cost: number;
  titleRequired: TitleModel | undefined;
  isTitleTooLow: boolean;
  /** The location is closed, today or to this player. */
  isLocked: boolean;
  numFriends: number;
}

/** The state of a location. One without a record isn't there today. */
export const statusOf = (place: EnvironmentModel, stats: EnvironmentStats): string =>
  stats[String(place.get("environment_id"))]?.status ?? EnvironmentModel.STATUS_INACTIVE;

export function findWay(user: UserModel, place: EnvironmentModel, stats: EnvironmentStats): Way {
  const id = String(place.get("environment_id"));
  const isThis = (other: unknown): boolean => String(other) === id;
  const entry = stats[id];
  const discovered = toList(user.get("environments")).find(known => isThis(known.environment_id));
  const titleRequired = globals.objectFactory.getTitle(entry?.title_required);
  const status = statusOf(place, stats);
  const isTitleTooLow = (user.getTitle()?.getRank() ?? 0) < (titleRequired?.getRank() ?? 0);
  return {
    ...entry,
    status,
    isCurrent: isThis(user.get("environment_id")),
    isKnown: discovered !== undefined,
    cost: Number(discovered?.travel_cost ?? 0),
    titleRequired,
    isTitleTooLow,
    isLocked: status === EnvironmentModel.STATUS_LOCKED || isTitleTooLow,
    numFriends: user.get("friend_counts")?.[id] ?? 0,
  };
}
