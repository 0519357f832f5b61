import type { EventData } from "#models/EventData";
import type { MouseRecord } from "#models/MouseModel";
import type { Call } from "./call";
import type { Opened } from "./contents";
import type { Visit } from "./place";
import type { Player } from "./player";
import { refuse } from "./protocol";

/** What a request does and what it answers; nothing means an empty record. */
export type Action = (call: Call) => unknown;

/** What belongs to no hunter alone, by the name of its shelf. A feature adds its own beside itself. */
// biome-ignore lint/suspicious/noEmptyInterface: features fill it
export interface Shelves {}

/** Event → stage → its record then. `?event=name` begins it with the first stage, `?event=name:stage` with another. */
export type Stages = { [Name in keyof EventData]?: Record<string, EventData[Name]> };

/** All that belongs to a feature. The types of its fields in `Player` and `Shelves` stand beside it. */
export interface Feature {
  /** What a hunter has of it who has the tutorial behind him. Older files get it, too. */
  first?(hunter: Visit): Partial<Player>;
  /** What a guest has instead, who begins with nothing. */
  beginner?(): Partial<Player>;
  /** What lies on its shelves before anybody was there. */
  shelves?: { [Name in keyof Shelves]?: (call: Call) => Shelves[Name] };
  /** What it adds to the player's record in a reply. */
  told?(player: Player, call: Call): object;
  /** The events of its own that a tester can begin. */
  stages?(call: Call): Stages;
  /** The page opens, and the events that its address wants have begun. */
  opened?(call: Call): void;
  /** The events that are on for him, or what the moment changes in the records of others. */
  events?(player: Player, call: Call): EventData;
  /** Item type → what is in so many of them, wherever they are opened. They are out of the bag by then. */
  opens?: Record<string, (call: Call, count: number) => Opened>;
  /** What a hunt of the player's changes. */
  hunted?(call: Call, caught: MouseRecord[]): void;
  /** Path below "api/" → its action. The reply to an "action/" path also carries the changed player. */
  paths: Record<string, Action>;
}

/** Checks a feature against its type. The server finds it by its file. */
export const feature = (rules: Feature): Feature => rules;

/** One path for several actions: the form's field "action" names the one. */
export const byAction =
  (actions: Record<string, Action>): Action =>
  call =>
    (own(actions, call.form.text("action")) ?? refuse("That can't be done."))(call);

/** Only what the record itself holds. */
export const own = <Value>(record: Record<string, Value> = {}, name: string): Value | undefined =>
  Object.hasOwn(record, name) ? record[name] : undefined;
