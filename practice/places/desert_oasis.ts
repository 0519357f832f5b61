/*
 * Runs a garden that has an ordinary and a twisted state, each with its own drops, baits and
 * finds. Drops gathered with charms fill a tank; pouring empties it and starts a count of turns,
 * which each hunt shortens. Catching the carmine mouse twists the garden, and hunting there with
 * an unsuitable bait turns it back. The lure, boost and hunted steps all read the same flags, so
 * the order in which hunted changes them decides what a single hunt yields.
 */
import type { LivingGardenLocationStats } from "#models/locationStats/desert_oasis";
import { place, times } from "../place";
import { owned, take } from "../player";
import { refuse } from "../protocol";

const DUSKSHADE = "duskshade_camembert_cheese";
/**
 * The baits that work in the twisted garden. A hunt with another one ends that state.
 */
const TWISTED_BAITS = [DUSKSHADE, "lunaria_camembert_cheese"];
/** Item → the charm that soaks it up, and the number that the tank holds. */
const DROPS = {
  dewdrop_stat_item: { charm: "sponge_trinket", capacity: 20 },
  red_drop_stat_item: { charm: "red_sponge_trinket", capacity: 10 },
  yellow_drop_stat_item: { charm: "yellow_sponge_trinket", capacity: 10 },
};
/**
 * The number of turns for 20 drops, which is a full ordinary tank or both twisted tanks of 10.
 */
const LONGEST_POUR = 35;

export const desert_oasis = place<LivingGardenLocationStats>({
  first: { is_corrupted: false, is_pouring: false, turns_remaining: 0, effect: "orange" },
  states: {
    pouring: { is_pouring: true, turns_remaining: 12 },
    twisted: { is_corrupted: true },
    "twisted and pouring": { is_corrupted: true, is_pouring: true, turns_remaining: 30 },
  },
  supplies: {
    sponge_trinket: 30,
    red_sponge_trinket: 20,
    yellow_sponge_trinket: 20,
    red_drop_stat_item: 7,
    yellow_drop_stat_item: 10,
    dewthief_petal_crafting_item: 14,
    dewthief_camembert_cheese: 20,
    duskshade_camembert_cheese: 3,
    graveblossom_camembert_cheese: 10,
    lunaria_camembert_cheese: 2,
  },

  lure({ is_corrupted, is_pouring }, { bait }) {
    // While it pours, the gardener has four of the five entries instead of one of two.
    const thirsty = is_pouring ? times(3, "thirsty_gardener") : [];
    // In the ordinary garden this bait draws carmine alone, the mouse that opens the twisted
    // state.
    if (!is_corrupted && bait === DUSKSHADE) return ["carmine"];
    if (is_corrupted && !TWISTED_BAITS.includes(bait)) return [];
    return ["dew_sipper", "thirsty_gardener", ...thirsty];
  },
  // The power bonus needs a twisted garden, a running pour and some red in the mix, so red and
  // orange count and yellow doesn't.
  boost: ({ is_corrupted, is_pouring, effect }) =>
    is_corrupted && is_pouring && effect !== "yellow" ? 1.5 : 1,

  hunted(garden, { player, world, mouse, isCaught, bait, charm, find }) {
    if (garden.is_pouring) {
      // A turn passes whether or not the mouse is caught. On the last turn the pour ends before
      // the finds below, so that hunt gives no pouring essence and may already collect drops.
      garden.turns_remaining -= 1;
      garden.is_pouring = garden.turns_remaining > 0;
    }
    // Happens on a miss as well, and stops any pour. The finds below then follow the ordinary
    // state.
    if (garden.is_corrupted && !TWISTED_BAITS.includes(bait))
      Object.assign(garden, { is_corrupted: false, is_pouring: false, turns_remaining: 0 });
    if (!isCaught || !mouse) return;
    find(
      garden.is_corrupted ? "graveblossom_petal_crafting_item" : "dewthief_petal_crafting_item",
      2,
    );
    if (mouse.type === "thirsty_gardener" && garden.is_pouring) find("essence_a_crafting_item");
    if (mouse.type === "carmine") {
      find("essence_b_crafting_item", 2);
      // Set after the petals are handed out, so the carmine catch itself still yields the ordinary
      // petal.
      garden.is_corrupted = true;
    }
    if (garden.is_pouring) return;
    for (const [type, drop] of Object.entries(DROPS)) {
      // The tank's free space. With 19 of 20 dewdrops held, one fits and the find is cut from 2 to
      // 1.
      const room = drop.capacity - owned(player, world.idOf(type));
      if (charm === drop.charm && room > 0) find(type, Math.min(2, room));
    }
  },

  quests: {
    lost_city: {
      pour(garden, { player, world }) {
        if (garden.is_pouring) refuse("It pours already.");
        const kinds = garden.is_corrupted
          ? ["red_drop_stat_item", "yellow_drop_stat_item"]
          : ["dewdrop_stat_item"];
        // The callback also empties the tank while it counts. An ordinary garden has a single
        // kind, so second falls back to 0.
        const [first = 0, second = 0] = kinds.map(type => {
          const count = owned(player, world.idOf(type));
          if (count > 0) take(player, world.idOf(type), count);
          return count;
        });
        if (first + second === 0) refuse("The tank is empty.");
        // With 7 red and 10 yellow drops, 35 × 17 / 20 is 29.75, which rounds up to 30 turns, and
        // the effect is orange. Dewdrops come out as red, which has no influence while the garden
        // isn't twisted.
        Object.assign(garden, {
          is_pouring: true,
          turns_remaining: Math.ceil((LONGEST_POUR * (first + second)) / 20),
          effect: first === 0 ? "yellow" : second === 0 ? "red" : "orange",
        });
      },
    },
  },
});
