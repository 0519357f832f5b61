import type { MouseRecord } from "#models/MouseModel";
import type { Call } from "./call";
import type { Opened } from "./contents";
import type { Visit } from "./place";
import type { Player } from "./player";
import { refuse } from "./protocol";
import type { EventData } from "./written";

/** Does what a request asks, and returns the reply; undefined stands for an empty record. */
export type Action = (call: Call) => unknown;

/**
 * Data that belong to no hunter alone, by the names of their shelves. A feature adds its own beside itself.
 */
// biome-ignore lint/suspicious/noEmptyInterface: features fill it
export interface Shelves {}

/** Event → stage → its record then. `?event=name` begins it with the first stage, `?event=name:stage` with another. */
export type Stages = { [Name in keyof EventData]?: Record<string, EventData[Name]> };

/** A part of the server. The types of its fields in `Player` and `Shelves` stand beside it. */
export interface Feature {
  /** The feature's fields for a hunter who has finished the tutorial. Older files get them, too. */
  first?(hunter: Visit): Partial<Player>;
  /** The fields for a new guest, who begins with nothing. */
  beginner?(): Partial<Player>;
  /** The feature's shelves before anybody was there. */
  shelves?: { [Name in keyof Shelves]?: (call: Call) => Shelves[Name] };
  /** Fields that the feature adds to the player's record in a reply. */
  told?(player: Player, call: Call): object;
  /** Events of the feature that a tester can begin. */
  stages?(call: Call): Stages;
  /** Runs when a page opens, after the events that its address wants have begun. */
  opened?(call: Call): void;
  /** The player's events of this moment. It may also change the records of others. */
  events?(player: Player, call: Call): EventData;
  /**
   * Item type → the contents of a number of them, wherever they are opened. They are out of the bag by then.
   */
  opens?: Record<string, (call: Call, count: number) => Opened>;
  /** Changes what a hunt of the player changes. */
  hunted?(call: Call, caught: MouseRecord[]): void;
  /** Path below "api/" → its action. The reply to an "action/" path also carries the changed player. */
  paths: Record<string, Action>;
}

/** Checks a feature against its type. The server finds it by its file. */
export const feature = (rules: Feature): Feature => rules;

/** Makes one path of several actions: the form's field "action" names the one. */
export const byAction =
  (actions: Record<string, Action>): Action =>
  call =>
    (own(actions, call.form.text("action")) ?? refuse("That can't be done."))(call);

/** A value that the record itself has, and not every object. */
export const own = <Value>(record: Record<string, Value> = {}, name: string): Value | undefined =>
  Object.hasOwn(record, name) ? record[name] : undefined;
