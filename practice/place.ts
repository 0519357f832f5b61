import type { MouseRecord } from "#models/MouseModel";
import type { Call } from "./call";
import type { Opened } from "./contents";
import type { Player } from "./player";
import type { World } from "./world";
import type { LocationStats } from "./written";

/** Who is there, and when. */
export interface Visit {
  player: Player;
  world: World;
  now: number;
}

/** The same, and what belongs to nobody alone. */
export interface Moment extends Visit {
  shelf: Call["shelf"];
}

/** What decides who comes to the trap. */
interface Lure {
  /** The types of the armed bait and charm; no charm: "". */
  bait: string;
  charm: string;
  /** The types of all who live there. */
  locals: string[];
  now: number;
}

/** A hunt that is nearly over: the place has the last word. */
export interface PlaceHunt extends Visit {
  /** Undefined when nobody came. */
  mouse: MouseRecord | undefined;
  isCaught: boolean;
  /** The types of what was armed; empty without any. */
  bait: string;
  charm: string;
  /** The next number from 0 to 1. */
  chance: () => number;
  /** Adds to the loot, as far as the player can carry it. */
  find(type: string, quantity?: number): void;
}

/**
 * All that is special about a place. `Stats` is what the client knows as its `location_stats`; more
 * may stand in the record for the place's own use.
 */
export interface Place<Stats extends object = LocationStats> {
  /** Places that tell of the same thing share one record: its name. Default: the place's type. */
  record?: string;
  /** How a hunter finds it on his first visit. What changes there is kept in his record. */
  first: Stats;
  /** How else it can look: a name, and what then differs. `/practice/places.html` shows them all. */
  states?: Record<string, Some<Stats>>;
  /** What the practice player has in his bag for it: item type → how many; 0 for what is still to be found. */
  supplies?: Record<string, number>;
  /** A page was opened with `stats` of its own: what stands elsewhere is made to fit them. */
  arranged?(stats: Stats, call: Call): void;
  /** What begins anew whenever he arrives. */
  entered?(stats: Stats, visit: Visit): void;
  /** What the clock, the bag or the trap has changed meanwhile. It runs before the client is told. */
  update?(stats: Stats, moment: Moment): void;
  /** The types of those who may come; one that is named twice comes twice as often. Without it, all who live there. */
  lure?(stats: Stats, lure: Lure): string[];
  /** By how much the trap's power and luck are multiplied. */
  boost?(stats: Stats): number;
  /** What a hunt changes. */
  hunted?(stats: Stats, hunt: PlaceHunt): void;
  /** Item type → what is in so many of them when they are opened there. They are out of the bag by then. */
  opens?: Record<string, (stats: Stats, call: Call, count: number) => Opened>;
  /** Quest → action → what it does. What it returns is the reply's `result`. */
  quests?: Quests<Stats>;
  /** Those that the player can also play when he is elsewhere. */
  questsAnywhere?: Quests<Stats>;
}

/** Part of a record. Records inside may be parts, too; a list is whole. */
type Some<Stats> = {
  [Field in keyof Stats]?: Stats[Field] extends readonly unknown[]
    ? Stats[Field]
    : Some<Stats[Field]>;
};

type Quests<Stats> = Record<string, Record<string, (stats: Stats, call: Call) => unknown>>;

/** Checks a place against the type of its own record, in which the server leaves nothing out. */
export const place = <Stats extends object>(rules: Place<Required<Stats>>): Place =>
  rules as unknown as Place;

/** For `lure`: so many of one kind. */
export const times = (count: number, type: string): string[] => Array(count).fill(type);
