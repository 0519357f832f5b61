import { globals } from "#globals";
import { EnvironmentModel } from "#models/EnvironmentModel";
import type { TitleModel } from "#models/TitleModel";
import type { UserModel } from "#models/UserModel";
import { byKey, number, optional, type Read, text } from "#utils/read";

/** The states of locations today, by their ids. */
export const readEnvironmentStats = byKey({
  /** "active", "locked" or "inactive". */
  status: text,
  /** Id of the lowest title that may travel there. */
  title_required: number,
  /** The number of hunters who are there; undefined when it isn't known. */
  num_users: optional(number),
  /** Holds markup. */
  description: text,
});
export type EnvironmentStats = Read<typeof readEnvironmentStats>;
export type EnvironmentStatsRecord = EnvironmentStats[string];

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
  stats[String(place.get("environment_id"))]?.status || EnvironmentModel.STATUS_INACTIVE;

export function findWay(user: UserModel, place: EnvironmentModel, stats: EnvironmentStats): Way {
  const id = String(place.get("environment_id"));
  const isThis = (other: unknown): boolean => String(other) === id;
  const entry = stats[id];
  const discovered = user.get("environments").find(known => isThis(known.environment_id));
  const titleRequired = globals.objectFactory.getTitle(entry?.title_required);
  const status = statusOf(place, stats);
  const isTitleTooLow = (user.getTitle()?.getRank() ?? 0) < (titleRequired?.getRank() ?? 0);
  return {
    ...entry,
    status,
    isCurrent: isThis(user.get("environment_id")),
    isKnown: discovered !== undefined,
    cost: discovered?.travel_cost ?? 0,
    titleRequired,
    isTitleTooLow,
    isLocked: status === EnvironmentModel.STATUS_LOCKED || isTitleTooLow,
    numFriends: user.get("friend_counts")[id] ?? 0,
  };
}
