/*
 * Keeps the presents that hunters lay under each other's trees and opens them after a ceremony.
 * Everything hangs on two answers worked out from the clock: whether the season is on and whether
 * the ceremony has passed. Presents can be sent until the ceremony and opened from then on, so the
 * two actions never overlap. Each present is stored with the hunter who receives it, and what
 * somebody has sent is found by searching the receiver's list.
 */
import { WINTER_TREE } from "#models/EventData";
import type { OpenedPresent, WinterTree } from "#models/events/winterTree";
import { PRACTICE } from "../account";
import type { Call } from "../call";
import { byAction, feature } from "../feature";
import { give, type Player, pay, take } from "../player";
import { ERROR, refuse } from "../protocol";

/**
 * `from` holds a hunter's id for presents between hunters, but a plain name for those of the
 * kingdom.
 */
interface Present {
  id: number;
  from: string;
  /** The item's type. */
  item: string;
  quantity: number;
  isOpened: boolean;
}

declare module "../player" {
  interface Player {
    /** Presents of other hunters under the player's winter tree. */
    presents: Present[];
  }
}

const WRAPPING_COST = 250;
/** The day of the ceremony in December, at 16:00 UTC. */
const CEREMONY_DAY = 23;
/** Presents from the people of the kingdom. */
const KINGDOM = [
  { from: "Rezuv the Friendly Knight", item: "brie_cheese", quantity: 10 },
  { from: "The King", item: "super_brie_cheese", quantity: 5 },
  { from: "Zavir", item: "power_trinket", quantity: 3 },
];

const firstPresents: Omit<Present, "isOpened">[] = [
  { id: 1, from: "wx_juniper", item: "grilled_cheese", quantity: 2 },
  { id: 2, from: "wx_otto", item: "flour_stat_item", quantity: 12 },
  { id: 3, from: "wx_sabine", item: "grilled_cheese", quantity: 1 },
];

/** The season of the trees, from December 6 to January 10. */
function readSeason(now: number) {
  const date = new Date(now * 1000);
  const [month, day] = [date.getUTCMonth() + 1, date.getUTCDate()];
  // January belongs to the season that began the year before. On January 5, 2025 the ceremony
  // meant is that of December 23, 2024, so presents can still be opened.
  const year = date.getUTCFullYear() - (month === 1 ? 1 : 0);
  // Months count from 0 in `Date.UTC`, so 11 is December. The division turns milliseconds into the
  // seconds of `now`.
  const ceremony = Date.UTC(year, 11, CEREMONY_DAY, 16) / 1000;
  return {
    isOn: (month === 12 && day >= 6) || (month === 1 && day <= 10),
    canOpen: now >= ceremony,
  };
}

/**
 * Groups come out in the order in which their keys first appear, and none is empty.
 */
function groupBy<Key, Entry>(entries: Entry[], keyOf: (entry: Entry) => Key): Entry[][] {
  const groups = new Map<Key, Entry[]>();
  for (const entry of entries)
    groups.set(keyOf(entry), [...(groups.get(keyOf(entry)) ?? []), entry]);
  return [...groups.values()];
}

const sum = (presents: { quantity: number }[]): number =>
  presents.reduce((total, { quantity }) => total + quantity, 0);

/** The winter tree as the player sees it, on their own profile or on another hunter's. */
function describeTree(hunter: Player, { player, players, world, now }: Call): WinterTree {
  const { canOpen } = readSeason(now);
  // Names from the kingdom match no player and are shown as they stand.
  const nameOf = (id: string) => players.get(id)?.user.name ?? id;
  const wrapped = hunter.presents.filter(present => !present.isOpened);
  // Also true for a hunter who has no presents at all once the ceremony has passed.
  const hasOpened = canOpen && wrapped.length === 0;
  const describe = (
    presents: { from: string; item: string; quantity: number }[],
  ): OpenedPresent => {
    const item = world.findItem(presents[0]?.item);
    return {
      thumb: item?.thumbnail ?? "",
      item: item?.name ?? "",
      total: sum(presents),
      senders: presents.map(({ from, quantity }) => ({ name: nameOf(from), quantity })),
    };
  };
  // What the viewer has sent to this hunter, not what the hunter has sent. On one's own tree it
  // holds nothing, as presents to oneself are refused.
  const mine = hunter.presents.filter(({ from }) => from === player.user.sn_user_id);
  return {
    can_open: canOpen,
    num_gifts: wrapped.length,
    received_gifts: wrapped.map(({ id, from }) => ({
      social_gift_id: id,
      from: nameOf(from),
      snuid: from,
      sender_thumb: players.get(from)?.user.thumbnail ?? "",
    })),
    special_gifts: hasOpened ? KINGDOM.map(present => describe([present])) : [],
    claimed_gifts: hasOpened ? groupBy(hunter.presents, ({ item }) => item).map(describe) : [],
    sent_gifts: groupBy(mine, ({ item }) => item).map(presents => ({
      thumb: world.findItem(presents[0]?.item)?.thumbnail ?? "",
      num_sent: presents.length,
    })),
    wrapping_gold_cost: WRAPPING_COST,
    gift_opening_ceremony_date: `December ${CEREMONY_DAY}`,
    can_see_npc_gifts: true,
  };
}

export const winterTree = feature({
  // The presents are copied, since opening one sets a flag that must not end up in the shared
  // constant.
  first: ({ player }) => ({
    presents:
      player.user.sn_user_id === PRACTICE.id
        ? firstPresents.map(present => ({ ...present, isOpened: false }))
        : [],
  }),
  beginner: () => ({ presents: [] }),

  events: (hunter, call) =>
    readSeason(call.now).isOn ? { [WINTER_TREE]: describeTree(hunter, call) } : {},

  paths: {
    "action/quest/winter_hunt_profile_tree": byAction({
      /** This action belongs to the golems of past years. */
      upgrade_golem({ player, world }) {
        take(player, world.idOf("golem_upgrade_stat_item"), 5);
      },
      open_all_gifts({ player, world, now }) {
        const { isOn, canOpen } = readSeason(now);
        if (!isOn || !canOpen) refuse("Not before the ceremony.", ERROR.access);
        const wrapped = player.presents.filter(present => !present.isOpened);
        if (wrapped.length === 0) refuse("There is nothing left to open.");
        // `wrapped` was picked before the flags change, so it still lists everything to hand out
        // below. A repeated call finds nothing wrapped and is refused.
        for (const present of wrapped) present.isOpened = true;
        for (const { item, quantity } of [...wrapped, ...KINGDOM])
          give(player, world.idOf(item), quantity);
      },
      send_standard_gift({ player, world, now, hunter, form }) {
        const { isOn, canOpen } = readSeason(now);
        // Sending is possible from December 6 until 16:00 UTC on December 23.
        if (!isOn || canOpen) refuse("The ceremony has begun.", ERROR.access);
        const other = hunter(form.text("recipient"));
        const item = form.text("gift_type");
        // A missing number or 0 means one present; a negative one is refused on the next line.
        const count = form.number("send_quantity") || 1;
        if (other === player || count < 1) refuse("That present has no place to go.");
        take(player, world.idOf(item), count);
        pay(player, count * WRAPPING_COST);
        // Each piece becomes a present of its own. The list grows with each push, so the ids made
        // in one call differ although `now` is the same.
        for (let sent = 0; sent < count; sent += 1)
          other.presents.push({
            id: now * 100 + other.presents.length,
            from: player.user.sn_user_id,
            item,
            quantity: 1,
            isOpened: false,
          });
      },
    }),
  },
});
