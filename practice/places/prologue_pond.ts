/*
 * Simulates fishing on a pond where the armed cheese decides the water, the kind of loot and its
 * base range. The update works out the range from the cheese, the built gear, chum and fuel, and
 * stores it on the pond; hunted pays from that stored range. Forest helpers handle the state that
 * is not particular to the pond, and the chum quest only flips a switch that the next update
 * checks against the stock.
 */
import type { ProloguePondLocationStats } from "#models/locationStats/prologue_pond";
import { CHUM } from "#models/places/folkloreForest";
import { place } from "../place";
import { owned, take } from "../player";
import { refuse } from "../protocol";
import type { Written } from "../written";
import { burn, FOREST_QUEST, FOREST_RECORD, firstForest, isBuilt, updateForest } from "./forest";

type Pond = Written<ProloguePondLocationStats>;

const GRUB = "ingenuity_grub_stat_item";
const CLAM = "cleverness_clam_stat_item";
const INK = "inspiration_ink_stat_item";

/** The place of the boat with each cheese, and the loot there. */
const WATERS: Record<string, [state: string, loot: string, min: number, max: number]> = {
  grubbeen_cheese: ["shallow_water", CLAM, 2, 4],
  clamembert_cheese: ["deep_water", INK, 2, 5],
  stormy_clamembert_cheese: ["stormy_water", INK, 6, 12],
};
/**
 * The fallback for any cheese that WATERS does not list.
 */
const SHORE: (typeof WATERS)[string] = ["shore", GRUB, 3, 6];

/**
 * What each built upgrade adds to both ends of the loot range, before doubling.
 */
const GEAR: Record<string, number> = {
  tackle_box: 1,
  fridge_bait_box: 1,
  fishing_rod: 2,
  fish_net: 2,
  fishing_line: 2,
  steam_reel: 3,
};

export const prologue_pond = place<Pond>({
  record: FOREST_RECORD,
  first: {
    ...firstForest,
    pond_state: "shore",
    bait: "",
    current_loot_range: { type: GRUB, min: 0, max: 0 },
  },
  supplies: {
    [GRUB]: 120,
    [CLAM]: 45,
    [INK]: 30,
    pond_penny_stat_item: 62,
    [CHUM]: 15,
    grubbeen_cheese: 25,
    clamembert_cheese: 12,
    stormy_clamembert_cheese: 6,
  },

  update(pond, visit) {
    const { player, world } = visit;
    updateForest("prologue_pond", pond, visit);
    const bait = world.findItem(player.trap.bait_id)?.type ?? "";
    const [pond_state, type, min, max] = WATERS[bait] ?? SHORE;
    const hasChum = owned(player, world.idOf(CHUM)) > 0;
    // Running out of chum switches it off here, so the doubling ends with the stock.
    const is_chum_enabled = pond.is_chum_enabled && hasChum;
    const gear = Object.entries(GEAR).reduce(
      (sum, [upgrade, more]) => sum + (isBuilt(pond, upgrade) ? more : 0),
      0,
    );
    // Chum and fuel each double the loot, so both together give four times as much. Grubbeen
    // cheese with a tackle_box and a fishing_rod goes from 2–4 to 5–7, and chum makes that 10–14.
    const times = (is_chum_enabled ? 2 : 1) * (pond.is_fuel_enabled ? 2 : 1);
    Object.assign(pond, {
      pond_state,
      bait,
      is_chum_enabled,
      can_enable_chum: hasChum,
      current_loot_range: { type, min: (min + gear) * times, max: (max + gear) * times },
    });
  },

  lure: (_, { bait }) =>
    bait.endsWith("super_brie_cheese")
      ? ["covetous_coastguard"]
      : ["pond_poet", "plot_hole", WATERS[bait] ? "comma" : "bean_counter"],

  hunted(pond, visit) {
    const { player, world, mouse, isCaught, chance, find } = visit;
    // Read before the fuel and chum are used up, so this hunt pays by the range that the last
    // update set.
    const { type, min, max } = pond.current_loot_range;
    burn(pond, visit);
    if (!mouse) return;
    // Chum is spent on a mouse that escapes too, but not on a hunt that meets none.
    if (pond.is_chum_enabled) take(player, world.idOf(CHUM));
    if (!isCaught) return;
    // Both ends are included: for 5 to 7, the random part is 0, 1 or 2.
    find(type, min + Math.floor(chance() * (max - min + 1)));
    find("pond_penny_stat_item", 2 + Math.floor(chance() * 3));
    // The ground of the pond also has the best mulch for the farm.
    if (pond.pond_state !== "shore") find("mythical_mulch_stat_item", 4);
  },

  quests: {
    folklore_forest: FOREST_QUEST,
    prologue_pond: {
      toggle_chum(pond) {
        if (!pond.can_enable_chum) refuse("The bucket is empty.");
        pond.is_chum_enabled = !pond.is_chum_enabled;
      },
    },
  },
});
