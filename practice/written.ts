/*
 * Describes, in types alone, the records that the server writes for the client. They are derived
 * from the client's own types, so a change there shows up here when the types are checked.
 * `Written` loosens a whole record to what may be sent, and `Event` does so for what an event's
 * reader returns. `UserRecord` joins the results: the client's record with the fields of `Own` put
 * in place of its own.
 */
import type * as Adventure from "#models/Adventure";
import type * as Name from "#models/EventData";
import type { readAdventCalendar } from "#models/events/adventCalendar";
import type { readDojoDoubleLoot } from "#models/events/dojoDoubleLoot";
import type { readDragonShard } from "#models/events/dragonShard";
import type { readGhostship } from "#models/events/ghostship";
import type { readJetStream } from "#models/events/jetStream";
import type { readLabyrinthLostChest } from "#models/events/labyrinthLostChest";
import type { readLunarNewYear } from "#models/events/lunarNewYear";
import type { readPremiumShopSale } from "#models/events/premiumShopSale";
import type { readSnowballShowdown } from "#models/events/snowballShowdown";
import type { readSpiceRack } from "#models/events/spiceRack";
import type { readSpringEggHunt } from "#models/events/springEggHunt";
import type { readSuperSeptember } from "#models/events/superSeptember";
import type { readWinterTree } from "#models/events/winterTree";
import type { readZavirChromeBit } from "#models/events/zavirChromeBit";
import type { Aura as AuraRecord } from "#models/getActiveAuras";
import type * as Hunt from "#models/HuntOutcome";
import type { WinterHuntEventData } from "#models/locationStats/winter_hunt";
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
          /**
           * Keys whose value can't be undefined stay required. Mapping a key to `never` drops it
           * from this half, and the other half tests the opposite, so each key lands in exactly
           * one of them.
           */
          [Name in keyof Value as undefined extends Value[Name] ? never : Name]: Written<
            Value[Name]
          >;
        } & {
          /**
           * The remaining keys become optional, and their undefined also admits null through the
           * first branch. So `{ a: number; b?: string }` turns into `{ a: number } & { b?: string
           * | null }`.
           */
          [Name in keyof Value as undefined extends Value[Name] ? Name : never]?: Written<
            Value[Name]
          >;
        }
      : Value;

/**
 * The fields differ from place to place, so whoever reads one has to check its type first.
 */
export type LocationStats = Record<string, unknown>;
export type Aura = Written<AuraRecord>;
export type CurrentTournament = Written<User.CurrentTournament>;
/**
 * Taken over as it is, without the null that `Written` would allow for optional fields.
 */
export type UserMouseRecord = User.UserMouseRecord;
export type HuntActivity = Written<Hunt.HuntActivity>;

type Goal = Adventure.AdventureGoal;
/**
 * `category` and `type` must be given. Other fields may be left out, but `Partial` doesn't add
 * null as `Written` does.
 */
export type AdventureGoal = Pick<Goal, "category" | "type"> & Partial<Goal>;

/**
 * The three fields are taken out before they are declared again. Without `Omit`, the intersection
 * would demand the old and the new type of each at once.
 */
export type TrapRecord = Omit<
  Written<User.TrapRecord>,
  "last_activity" | "bait_rating" | "setup_rating"
> & {
  /**
   * May hold just some of its fields, so even `{}` will do.
   */
  last_activity: Partial<HuntActivity>;
  bait_rating: number;
  setup_rating: number;
};

/** Such a record of which any field may be missing, at any depth. */
type Parts<Value> = Value extends readonly (infer Entry)[]
  ? Parts<Entry>[]
  : Value extends object
    ? string extends keyof Value
      ? Record<string, Parts<Value[keyof Value]>>
      : { [Name in keyof Value]?: Parts<Value[Name]> }
    : Value;
/**
 * Takes the type of a reader, not of a record. One that returns `{ days: { open: boolean }[] }`
 * gives `{ days?: { open?: boolean }[] }`.
 */
type Event<Read extends (sent: unknown) => object> = Parts<ReturnType<Read>>;

/** The events that are on, each with its record. */
export interface EventData {
  /**
   * The keys are constants of the client's event module. Their types are enough here, so the
   * import brings in no code.
   */
  [Name.ADVENT_CALENDAR]?: Event<typeof readAdventCalendar>;
  [Name.BIG_ZOZ_SPICE_RACK]?: Event<typeof readSpiceRack>;
  [Name.DOJO_DOUBLE_LOOT]?: Event<typeof readDojoDoubleLoot>;
  [Name.DRAGON_SHARD]?: Event<typeof readDragonShard>;
  [Name.HALLOWEEN]?: Event<typeof readGhostship>;
  [Name.JET_STREAM]?: Event<typeof readJetStream>;
  /**
   * The three entries of this event are bare values, not records with fields.
   */
  [Name.KINGS_GIVEAWAY_ACTIVE]?: boolean;
  [Name.KINGS_GIVEAWAY_END]?: number | null;
  [Name.KINGS_GIVEAWAY_SHUTDOWN]?: boolean;
  [Name.LABYRINTH_LOST_CHEST]?: Event<typeof readLabyrinthLostChest>;
  [Name.LUNAR_NEW_YEAR]?: Event<typeof readLunarNewYear>;
  [Name.PREMIUM_SHOP_SALE]?: Event<typeof readPremiumShopSale>;
  [Name.SNOWBALL_SHOWDOWN]?: Event<typeof readSnowballShowdown>;
  [Name.SPOOKY_SHUFFLE]?: object | boolean;
  [Name.SPRING_EGG_HUNT]?: Event<typeof readSpringEggHunt>;
  [Name.SUNKEN_CITY_LOOT]?: object;
  [Name.SUPER_SEPTEMBER]?: Event<typeof readSuperSeptember>;
  /**
   * Without `Parts` around it, this record must have every field that the client's type requires.
   */
  [Name.WINTER_HUNT]?: WinterHuntEventData;
  [Name.WINTER_TREE]?: Event<typeof readWinterTree>;
  [Name.ZAVIR_CHROME_BIT]?: Event<typeof readZavirChromeBit>;
  [Name.ZOMBIE_INVASION]?: object;
}

/**
 * Fields whose type here replaces the client's. A key added here also leaves the client's part of
 * `UserRecord`, through `keyof Own`.
 */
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
    /**
     * A setup may be null, so a key that is present doesn't prove that a setup is saved under it.
     */
    favourite_traps: Record<string, Written<FavouriteTrapSetup> | null>;
    current_favourite: number | null;
    max_trap_favourite_slots: number;
  };
  /**
   * Either a list or an object with text keys, so a reader has to handle both.
   */
  marketplace_pinned_items: number[] | Record<string, number>;
}
export type UserRecord = Omit<Written<User.UserRecord>, keyof Own> & Own;
