import type * as Adventure from "#models/Adventure";
import type { EventData } from "#models/EventData";
import type { Aura as AuraRecord } from "#models/getActiveAuras";
import type * as Hunt from "#models/HuntOutcome";
import type { CrystalLibraryProgress } from "#models/locationStats/zugzwang_library";
import type { FavouriteTrapSetup } from "#models/TrapFavourites";
import type { TreasureMapSummary } from "#models/TreasureMapSummary";
import type * as User from "#models/UserRecord";

/**
 * A record that the client reads as `Value`, as the server writes it: fields that may be absent are left out,
 * or null.
 */
export type Written<Value> = Value extends undefined
  ? null | undefined
  : Value extends readonly (infer Entry)[]
    ? Written<Entry>[]
    : Value extends object
      ? {
          [Name in keyof Value as undefined extends Value[Name] ? never : Name]: Written<
            Value[Name]
          >;
        } & {
          [Name in keyof Value as undefined extends Value[Name] ? Name : never]?: Written<
            Value[Name]
          >;
        }
      : Value;

export type LocationStats = Record<string, unknown>;
export type Aura = Written<AuraRecord>;
export type CurrentTournament = Written<User.CurrentTournament>;
export type UserMouseRecord = User.UserMouseRecord;
export type HuntActivity = Written<Hunt.HuntActivity>;

type Goal = Adventure.AdventureGoal;
export type AdventureGoal = Pick<Goal, "category" | "type"> & Partial<Goal>;

export type TrapRecord = Omit<
  Written<User.TrapRecord>,
  "last_activity" | "bait_rating" | "setup_rating"
> & {
  last_activity: Partial<HuntActivity>;
  bait_rating: number;
  setup_rating: number;
};

interface Own {
  aura: Record<string, Aura>;
  maps: Record<string, TreasureMapSummary>;
  most_relevant_map: TreasureMapSummary | null;
  user_id: number;
  daily_reward_next_timestamp: number;
  location_stats: LocationStats;
  event_data: EventData;
  crystal_library_progress: CrystalLibraryProgress;
  trap: TrapRecord;
  trap_favourite: {
    favourite_traps: Record<string, Written<FavouriteTrapSetup> | null>;
    current_favourite: number | null;
    max_trap_favourite_slots: number;
  };
  marketplace_pinned_items: number[] | Record<string, number>;
}
export type UserRecord = Omit<Written<User.UserRecord>, keyof Own> & Own;
