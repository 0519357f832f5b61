import { type BagChange, type Snapshot, takeSnapshot } from "#core/player/takeSnapshot";
import { globals } from "#globals";
import type { Found } from "#models/OpenedItem";
import type { UserAttributes } from "#models/UserModel";
import { readInventoryItem } from "#models/UserRecord";
import { isEqual } from "#utils/ObjectUtil";

/** Every hunt raises one of these: that of the player, of a friend, or of the trap alone. */
const HUNT_COUNTERS = [
  "num_active_turns",
  "num_linked_turns",
  "num_passive_turns",
] as const satisfies (keyof UserAttributes)[];

/** Fields that change by the player's actions and by hunts, and by nothing else. */
const ACTION_FIELDS = [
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

const TRAP_FIELDS = [
  "weapon_id",
  "base_id",
  "bait_id",
  "trinket_id",
  "weapon_skin_item_id",
] as const;

/**
 * Names of fields inside those that change by themselves all the same: countdowns, the trains' timetable, and
 * what friends and fellow passengers do.
 */
const DRIFTING = /(^|_)(secs|seconds|time)(_|$)|^(schedule|points|score|friends_in_area)$/;

/** Whether there has been a hunt since the snapshot. */
export const hasHunted = (before: Snapshot): boolean =>
  HUNT_COUNTERS.some(name => before?.record[name] !== takeSnapshot()?.record[name]);

/**
 * Whether an action has changed anything since the snapshot. With `bag`, whether it has changed the bag in
 * this way. Undefined: it can't be told, because a hunt has changed things, too.
 */
export function hasChanged(before: Snapshot, bag?: BagChange): boolean | undefined {
  const now = takeSnapshot();
  if (!before || !now || before.user !== now.user) return undefined;
  const isHunted = hasHunted(before);
  if (bag) {
    const [isDone, isPaid] = compareBags(before, now, bag);
    return isHunted ? (isDone && isPaid) || undefined : isDone;
  }
  if (isHunted) return undefined;
  return (
    ACTION_FIELDS.some(
      name => !isEqual(withoutDrift(before.record[name]), withoutDrift(now.record[name])),
    ) ||
    TRAP_FIELDS.some(part => before.trap[part] !== now.trap[part]) ||
    !isEqual(countItems(before), countItems(now))
  );
}

/**
 * Whether the bag has changed in this way, and whether the player has paid for it. After a hunt only the
 * payment is a proof: hunts bring all kinds of things, but take only what is armed.
 */
function compareBags(
  before: NonNullable<Snapshot>,
  now: NonNullable<Snapshot>,
  bag: BagChange,
): [isDone: boolean, isPaid: boolean] {
  const [had, has] = [countItems(before), countItems(now)];
  const changes = Object.entries(bag).map(([item, more]) => {
    const id = globals.objectFactory.getItem(item)?.get("item_id") ?? item;
    const change = (has[id] ?? 0) - (had[id] ?? 0);
    return { id: Number(id), more, isSo: more < 0 ? change <= more : change >= more };
  });
  const armed = TRAP_FIELDS.flatMap(part => [before.trap[part], now.trap[part]]);
  return [
    changes.every(({ isSo }) => isSo),
    (now.record.gold ?? 0) < (before.record.gold ?? 0) ||
      changes.some(({ id, more }) => more < 0 && !armed.includes(id)),
  ];
}

/** What has come into the bag since the snapshot. Nothing after a hunt, which may have brought it. */
export function listGains(before: Snapshot): Found[] {
  if (hasHunted(before)) return [];
  const had = countItems(before);
  return Object.entries(countItems(takeSnapshot())).flatMap(([id, count]) => {
    const quantity = count - (had[id] ?? 0);
    const type = quantity > 0 && globals.objectFactory.getItem(id)?.get("type");
    return type ? [[type, quantity]] : [];
  });
}

/** Item's id → how many. An item of which there is none has no entry, whether the server lists it or not. */
const countItems = (stock: Snapshot): Record<string, number> =>
  Object.fromEntries(
    (stock?.items ?? [])
      .map(readInventoryItem)
      .filter(({ quantity }) => quantity > 0)
      .map(({ item_id, quantity }) => [item_id, quantity]),
  );

const withoutDrift = (value: unknown): unknown =>
  value === undefined
    ? value
    : JSON.parse(JSON.stringify(value, (name, part) => (DRIFTING.test(name) ? undefined : part)));
