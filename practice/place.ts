import type { LocationStats } from "#models/UserRecord";
import type { Call } from "./call";
import type { CatalogueMouse } from "./catalogue/mice";
import type { Activity } from "./hunting";
import type { Player } from "./player";
import type { World } from "./world";

/** A hunt that is over, as the place sees it. */
export interface PlaceHunt {
  player: Player;
  world: World;
  /** Whom the bait drew; undefined when nobody came. */
  mouse: CatalogueMouse | undefined;
  isCaught: boolean;
  /** What the player is told. Loot that the place adds is put in here, too. */
  activity: Activity;
}

/** All that is special about a place. `Stats` is what the client knows as its `location_stats`. */
export interface Place<Stats extends object = LocationStats> {
  /** How a hunter finds it on his first visit. What he changes there is kept in his record. */
  first: Stats;
  /** What a hunt changes. */
  hunted?(stats: Stats, hunt: PlaceHunt): void;
  /** Quest → action → what it does. What it returns is the reply's `result`. */
  quests?: Record<string, Record<string, (stats: Stats, call: Call) => unknown>>;
}

/** Checks a place against the type of its own record. */
export const place = <Stats extends object>(rules: Place<Stats>): Place =>
  rules as unknown as Place;
