import { type BagChange, type Snapshot, takeSnapshot } from "#core/player/takeSnapshot";
import { globals } from "#globals";
import type { Found } from "#models/OpenedItem";
import { GOLD } from "#models/ownedItem";
import type { UserAttributes } from "#models/UserModel";
import { readInventoryItem } from "#models/UserRecord";
import { isEqual } from "#utils/ObjectUtil";

/** Every hunt raises one of these: that of the player, of a friend, or of the trap alone. */
const HUNT_COUNTERS = [
  "num_active_turns",
  "num_linked_turns",
  "num_passive_turns",
] as const satisfies (keyof UserAttributes)[];

/** Fields that only the player's own actions and hunts change. */
const OWN_FIELDS = [
  "crystal_library_progress",
  "environment_id",
] as const satisfies (keyof UserAttributes)[];

/**
 * The records of the place and the events. They follow the bag, too: with a thing that a friend has sent,
 * anything in them can change, such as "can_upgrade".
 */
const BAG_FIELDS = ["event_data", "location_stats"] as const satisfies (keyof UserAttributes)[];

const TRAP_FIELDS = [
  "weapon_id",
  "base_id",
  "bait_id",
  "trinket_id",
  "weapon_skin_item_id",
] as const;

/**
 * Names of fields inside those that change by themselves all the same: countdowns, the trains' timetable, and
 * what friends and fellow passengers do, such as presents under the player's winter tree.
 */
const DRIFTING =
  /(^|_)(secs|seconds|time)(_|$)|^(schedule|points|score|friends_in_area|winterhunt_profile_data)$/;

/** Whether there has been a hunt since the snapshot. */
export const hasHunted = (before: Snapshot): boolean =>
  HUNT_COUNTERS.some(name => before?.record[name] !== takeSnapshot()?.record[name]);

/**
 * Whether an action has changed anything since the snapshot. With `bag`, whether it has changed the bag in
 * this way. Undefined: it can't be told, because a hunt or a friend's gift explains the change as well.
 */
export function hasChanged(before: Snapshot, bag?: BagChange): boolean | undefined {
  const now = takeSnapshot();
  if (!before || !now || before.user !== now.user) return undefined;
  const isHunted = hasHunted(before);
  const changes = compareBags(before, now);
  const isSpent = Object.values(changes).some(change => change < 0);
  if (bag) {
    const wanted = Object.entries(bag).map(([item, more]) => {
      const id = globals.objectFactory.getItem(item)?.get("item_id") ?? Number(item);
      // The bag needn't list the player's gold.
      return { id, more, change: changes[item === GOLD ? "gold" : id] ?? 0 };
    });
    const isSo = wanted.every(({ more, change }) => (more < 0 ? change <= more : change >= more));
    // Hunts bring all kinds of things, but take only what is armed.
    const armed = TRAP_FIELDS.flatMap(part => [before.trap[part], now.trap[part]]);
    const isPaid = isHunted
      ? (changes.gold ?? 0) < 0 || wanted.some(({ id, more }) => more < 0 && !armed.includes(id))
      : isSpent;
    if (isSo && isPaid) return true;
    // What was taken a hunt can have brought back, and what was bought and armed it can have eaten.
    const isUnclear = ({ id, more, change }: (typeof wanted)[number]) =>
      change !== 0 || (isHunted && (more < 0 || armed.includes(id)));
    // A friend can have sent what was used: then only the place or the event has changed.
    const isReplaced = Object.keys(changes).length === 0 && hasChanged(before);
    // The server can have opened at once what was bought. A hunt doesn't explain what is gone besides the trap's.
    const isOpened =
      wanted.some(({ more }) => more > 0) &&
      Object.entries(changes).some(
        ([id, change]) => change < 0 && !(isHunted && armed.includes(Number(id))),
      );
    return isReplaced || isOpened || wanted.some(isUnclear) ? undefined : false;
  }
  if (isHunted) return undefined;
  const differs = (name: keyof UserAttributes) =>
    !isEqual(withoutDrift(before.record[name]), withoutDrift(now.record[name]));
  const isRearmed = TRAP_FIELDS.some(part => before.trap[part] !== now.trap[part]);
  if (isSpent || isRearmed || OWN_FIELDS.some(differs)) return true;
  return Object.keys(changes).length > 0 ? undefined : BAG_FIELDS.some(differs);
}

/** Item's id, or "gold" → how many more there are now, or fewer. What hasn't changed isn't there. */
function compareBags(
  before: NonNullable<Snapshot>,
  now: NonNullable<Snapshot>,
): Record<string, number> {
  const changes: Record<string, number> = { ...countItems(now), gold: now.record.gold ?? 0 };
  const had = { ...countItems(before), gold: before.record.gold ?? 0 };
  for (const [id, count] of Object.entries(had)) changes[id] = (changes[id] ?? 0) - count;
  return Object.fromEntries(Object.entries(changes).filter(([, change]) => change !== 0));
}

/** What has come into the bag since the snapshot. Nothing after a hunt, which may have brought it. */
export function listGains(before: Snapshot): Found[] {
  const now = takeSnapshot();
  if (!before || !now || hasHunted(before)) return [];
  return Object.entries(compareBags(before, now)).flatMap(([id, quantity]) => {
    const type = quantity > 0 && globals.objectFactory.getItem(id)?.get("type");
    return type ? [[type, quantity]] : [];
  });
}

/** Item's id → how many. An item of which there is none has no entry, whether the server lists it or not. */
const countItems = ({ items }: NonNullable<Snapshot>): Record<string, number> =>
  Object.fromEntries(
    items
      .map(readInventoryItem)
      .filter(({ quantity }) => quantity > 0)
      .map(({ item_id, quantity }) => [item_id, quantity]),
  );

const withoutDrift = (value: unknown): unknown =>
  value === undefined
    ? value
    : JSON.parse(JSON.stringify(value, (name, part) => (DRIFTING.test(name) ? undefined : part)));
