/*
 * Runs a giveaway in which each key opens one of ten prize packs, with a mini pack for those who
 * have opened them all. `prizePacks` runs parallel to `PRIZES`: null marks a closed pack, and an
 * opened one holds its prize. The action checks the pack and then the key, takes the key, records
 * the pack and awards the prize. Its answer is built after these changes, so it shows the new
 * state.
 */
import { KINGS_GIVEAWAY_ACTIVE, KINGS_GIVEAWAY_SHUTDOWN } from "#models/EventData";
import type { PrizePack } from "#models/Prizes";
import { award } from "../award";
import type { Call } from "../call";
import { feature } from "../feature";
import { owned, take } from "../player";
import { refuse } from "../protocol";
import { eventOf, stageOf, stock } from "./events";

declare module "../player" {
  interface Player {
    /** The contents of the packs that the player has opened. */
    prizePacks: (PrizePack | null)[];
  }
}

const KEY = "kings_prize_key_stat_item";
/**
 * No position in an array is negative, so this index can't collide with a real pack.
 */
const MINI_PACK = -1;

/**
 * The position of a prize is the index that the client sends, so reordering the list changes what
 * a closed pack holds.
 */
const PRIZES: PrizePack[] = [
  { item_type: "super_brie_cheese", item_qty: 5 },
  { item_type: "gold_stat_item", item_qty: 12_500 },
  { item_type: "power_trinket", item_qty: 10 },
  { item_type: "brie_cheese", item_qty: 40 },
  { item_type: "rare_map_dust_stat_item", item_qty: 1 },
  { item_type: "super_power_trinket", item_qty: 4 },
  { item_type: "supply_pack_convertible", item_qty: 1 },
  { item_type: "gouda_cheese", item_qty: 50 },
  { item_type: "prize_credit_stat_item", item_qty: 25 },
  { item_type: "super_brie_cheese", item_qty: 25 },
];
const MINI_PRIZE: PrizePack = { item_type: "gold_stat_item", item_qty: 1000 };

const describe = ({ player }: Call) => ({
  packs: player.prizePacks,
  active: player.user.event_data?.[KINGS_GIVEAWAY_SHUTDOWN] ? 0 : 1,
  end_string: "Sunday, at the last bell",
});

export const kingsGiveaway = feature({
  first: () => ({ prizePacks: PRIZES.map(() => null) }),
  beginner: () => ({ prizePacks: PRIZES.map(() => null) }),

  stages: () => ({ [KINGS_GIVEAWAY_ACTIVE]: { on: true } }),
  // In the "last" stage nine packs are open and the one at index 4 is left, so opening it makes
  // the mini pack available.
  opened(call) {
    stock(call, KINGS_GIVEAWAY_ACTIVE, { [KEY]: 4 });
    if (stageOf(call, KINGS_GIVEAWAY_ACTIVE) === "last")
      call.player.prizePacks = PRIZES.map((prize, index) => (index === 4 ? null : prize));
  },

  paths: {
    "get/kingsgiveawaystats/me"(call) {
      eventOf(call, KINGS_GIVEAWAY_ACTIVE);
      return describe(call);
    },
    "action/kingsgiveaway"(call) {
      const { player, world, form } = call;
      const index = form.number("index");
      const prize = index === MINI_PACK ? MINI_PRIZE : PRIZES[index];
      const isEarly = index === MINI_PACK && player.prizePacks.includes(null);
      // An index outside the list finds no prize. The mini pack is refused while a null remains;
      // as it is not recorded below, it can be opened again for another key.
      if (!prize || isEarly || player.prizePacks[index]) refuse("There is nothing to open there.");
      if (owned(player, world.idOf(KEY)) === 0) refuse("You have no key for it.");
      take(player, world.idOf(KEY));
      if (index !== MINI_PACK) player.prizePacks[index] = prize;
      award(call, { [prize.item_type]: prize.item_qty });
      const items = [{ type: prize.item_type, quantity: prize.item_qty }];
      return { stats: { ...describe(call), open_result: { items } } };
    },
  },
});
