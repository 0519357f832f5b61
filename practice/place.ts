import type { MouseRecord } from "#models/MouseModel";
import type { Call } from "./call";
import type { Opened } from "./contents";
import type { Player } from "./player";
import type { World } from "./world";
import type { LocationStats } from "./written";

/** A player in a place, at a moment. */
export interface Visit {
  player: Player;
  world: World;
  now: number;
}

/** A visit, and the data that all players share. */
export interface Moment extends Visit {
  shelf: Call["shelf"];
}

/** The facts that decide which mice come to the trap. */
interface Lure {
  /** The types of the armed bait and of the charm; "" without a charm. */
  bait: string;
  charm: string;
  /** The types of all mice that live there. */
  locals: string[];
  now: number;
}

/** A hunt that is nearly over: the place can still change its result. */
export interface PlaceHunt extends Visit {
  /** The mouse. Undefined when nobody came. */
  mouse: MouseRecord | undefined;
  isCaught: boolean;
  /** The types of the items that were armed; empty without any. */
  bait: string;
  charm: string;
  /** Returns the next random number from 0 to 1. */
  chance: () => number;
  /** Adds to the loot, as far as the player can carry it. */
  find(type: string, quantity?: number): void;
}

/**
 * The rules of a place. `Stats` is what the client knows as its `location_stats`; the record may have more
 * fields for the place's own use.
 */
export interface Place<Stats extends object = LocationStats> {
  /** The name of the record, which several places can share. Default: the place's type. */
  record?: string;
  /** The record on a player's first visit. Later changes are kept with the player. */
  first: Stats;
  /**
   * Other states of the place: a name, and the fields that differ. `/practice/places.html` shows them all.
   */
  states?: Record<string, Some<Stats>>;
  /**
   * Items that the practice player has for this place: item type → number; 0 for those that are still to be
   * found.
   */
  supplies?: Record<string, number>;
  /** Runs when a page was opened with `stats` of its own, to change other records accordingly. */
  arranged?(stats: Stats, call: Call): void;
  /** Changes the record whenever the player arrives. */
  entered?(stats: Stats, visit: Visit): void;
  /** Brings the record up to date with the clock, the bag and the trap, before the client gets it. */
  update?(stats: Stats, moment: Moment): void;
  /**
   * The types of the mice that may come; one that is named twice comes twice as often. Without it, all that
   * live there.
   */
  lure?(stats: Stats, lure: Lure): string[];
  /** A factor for the trap's power and luck. */
  boost?(stats: Stats): number;
  /** Changes what a hunt changes here. */
  hunted?(stats: Stats, hunt: PlaceHunt): void;
  /**
   * Item type → the contents of a number of them when they are opened there. They are out of the bag by then.
   */
  opens?: Record<string, (stats: Stats, call: Call, count: number) => Opened>;
  /** Quest → action → what it does. Its return value is the reply's `result`. */
  quests?: Quests<Stats>;
  /** Quests that the player can also play in other places. */
  questsAnywhere?: Quests<Stats>;
}

/** A part of a record. Records inside may be parts, too; a list is whole. */
type Some<Stats> = {
  [Field in keyof Stats]?: Stats[Field] extends readonly unknown[]
    ? Stats[Field]
    : Some<Stats[Field]>;
};

type Quests<Stats> = Record<string, Record<string, (stats: Stats, call: Call) => unknown>>;

/** Checks a place against the type of its own record, in which the server leaves nothing out. */
export const place = <Stats extends object>(rules: Place<Required<Stats>>): Place =>
  rules as unknown as Place;

/** Repeats a type, for `lure`. */
export const times = (count: number, type: string): string[] => Array(count).fill(type);
