import { playing } from "#core/player/playing";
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

/** Fields that tell how many seconds are left: time changes them. */
const CLOCK = /(^|_)(secs|seconds|time)(_|$)/;

/** An item's id or type → how many more of it, or fewer if the number is negative. */
export type Bag = Readonly<Record<string, number>>;

/**
 * Remembers what the player has, and how things stand with them. It costs nothing until somebody asks what has become of
 * it: the records are never changed, only replaced.
 */
export function takeStock() {
  const before = look();
  return {
    /**
     * Whether the player has done anything since or, if `bag` says how many more or fewer they would have of an item,
     * whether that was done. Undefined: a hunt has changed things, too.
     */
    hasChanged(bag?: Bag): boolean | undefined {
      const now = look();
      if (!before || !now || before.user !== now.user) return undefined;
      if (HUNTS.some(name => before.record[name] !== now.record[name])) return undefined;
      const [had, has] = [before, now].map(({ items }) => countItems(items));
      if (bag)
        return Object.entries(bag).every(([item, more]) => {
          const id = globals.objectFactory.getItem(item)?.get("item_id") ?? item;
          const change = (has?.[id] ?? 0) - (had?.[id] ?? 0);
          return more < 0 ? change <= more : change >= more;
        });
      return (
        OWN.some(
          name => !isEqual(withoutClocks(before.record[name]), withoutClocks(now.record[name])),
        ) ||
        TRAP.some(part => before.trap[part] !== now.trap[part]) ||
        !isEqual(had, has)
      );
    },
    /** What the player has now and hadn't then. */
    listGains(): Found[] {
      const had = countItems(before?.items ?? []);
      return Object.entries(countItems(look()?.items ?? [])).flatMap(([id, count]) => {
        const quantity = count - (had[id] ?? 0);
        const type = quantity > 0 && globals.objectFactory.getItem(id)?.get("type");
        return type ? [[type, quantity]] : [];
      });
    },
  };
}

function look() {
  const { user } = playing;
  return (
    user && {
      user,
      record: user.attributes,
      trap: user.getTrap().attributes,
      items: user.getInventory().rows,
    }
  );
}

/** Item's id → how many. Nothing is the same as none. */
const countItems = (rows: readonly object[]): Record<string, number> =>
  Object.fromEntries(
    rows
      .map(readInventoryItem)
      .filter(({ quantity }) => quantity > 0)
      .map(({ item_id, quantity }) => [item_id, quantity]),
  );

const withoutClocks = (part: unknown): unknown =>
  part === undefined
    ? part
    : JSON.parse(JSON.stringify(part, (name, value) => (CLOCK.test(name) ? undefined : value)));
