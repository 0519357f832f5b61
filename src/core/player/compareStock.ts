import { type Bag, type Stock, takeStock } from "#core/player/takeStock";
import { globals } from "#globals";
import type { Found } from "#models/OpenedItem";
import type { UserAttributes } from "#models/UserModel";
import { readInventoryItem } from "#models/UserRecord";
import { isEqual } from "#utils/ObjectUtil";

/** What each hunt counts up: the player's own, a friend's, and the trap's own. */
const HUNTS = [
  "num_active_turns",
  "num_linked_turns",
  "num_passive_turns",
] as const satisfies (keyof UserAttributes)[];

/** What, between two hunts, only the player's own deeds change. */
const OWN = [
  "aura",
  "crystal_library_progress",
  "daily_reward_next_timestamp",
  "environment_id",
  "event_data",
  "gold",
  "halloween2016",
  "location_stats",
  "marketplace_pinned_items",
  "num_marketplace_slots",
  "shield_expiry",
  "tournament_id",
  "trap_favourite",
  "trinket_slot_level",
] as const satisfies (keyof UserAttributes)[];

const TRAP = ["weapon_id", "base_id", "bait_id", "trinket_id", "weapon_skin_item_id"] as const;

/**
 * Fields that change without the player: what tells how many seconds are left, the trains' timetable, and what friends and
 * fellow passengers do.
 */
const NOT_OWN = /(^|_)(secs|seconds|time)(_|$)|^(schedule|points|score|friends_in_area)$/;

/** Whether a hunt has changed things since then. */
export const hasHunted = (before: Stock): boolean =>
  HUNTS.some(name => before?.record[name] !== takeStock()?.record[name]);

/**
 * Whether the player has done anything since then. If `bag` says what it would have changed in the player's bag, whether
 * that was done. Undefined: nobody can tell, because a hunt has changed things, too.
 */
export function hasChanged(before: Stock, bag?: Bag): boolean | undefined {
  const now = takeStock();
  if (!before || !now || before.user !== now.user) return undefined;
  const isHunted = hasHunted(before);
  if (bag) {
    const [isDone, isPaid] = compareBags(before, now, bag);
    return isHunted ? (isDone && isPaid) || undefined : isDone;
  }
  if (isHunted) return undefined;
  return (
    OWN.some(name => !isEqual(ownPart(before.record[name]), ownPart(now.record[name]))) ||
    TRAP.some(part => before.trap[part] !== now.trap[part]) ||
    !isEqual(countItems(before), countItems(now))
  );
}

/**
 * Whether the bag has changed as it should have, and whether something has gone for it. A hunt may have brought the same
 * things, but it takes only of what is armed.
 */
function compareBags(
  before: NonNullable<Stock>,
  now: NonNullable<Stock>,
  bag: Bag,
): [isDone: boolean, isPaid: boolean] {
  const [had, has] = [countItems(before), countItems(now)];
  const changes = Object.entries(bag).map(([item, more]) => {
    const id = globals.objectFactory.getItem(item)?.get("item_id") ?? item;
    const change = (has[id] ?? 0) - (had[id] ?? 0);
    return { id: Number(id), more, isSo: more < 0 ? change <= more : change >= more };
  });
  const armed = TRAP.flatMap(part => [before.trap[part], now.trap[part]]);
  return [
    changes.every(({ isSo }) => isSo),
    (now.record.gold ?? 0) < (before.record.gold ?? 0) ||
      changes.some(({ id, more }) => more < 0 && !armed.includes(id)),
  ];
}

/** What the player has now and hadn't then. Nothing after a hunt, because it may have brought that. */
export function listGains(before: Stock): Found[] {
  if (hasHunted(before)) return [];
  const had = countItems(before);
  return Object.entries(countItems(takeStock())).flatMap(([id, count]) => {
    const quantity = count - (had[id] ?? 0);
    const type = quantity > 0 && globals.objectFactory.getItem(id)?.get("type");
    return type ? [[type, quantity]] : [];
  });
}

/** Item's id → how many. Nothing is the same as none. */
const countItems = (stock: Stock): Record<string, number> =>
  Object.fromEntries(
    (stock?.items ?? [])
      .map(readInventoryItem)
      .filter(({ quantity }) => quantity > 0)
      .map(({ item_id, quantity }) => [item_id, quantity]),
  );

const ownPart = (part: unknown): unknown =>
  part === undefined
    ? part
    : JSON.parse(JSON.stringify(part, (name, value) => (NOT_OWN.test(name) ? undefined : value)));
