/*
 * Chooses the mice that a bait attracts in the cavern and the loot that a catch leaves behind. The
 * mice follow from the bait alone, the loot from the bait and chance, so the place keeps no state
 * between hunts.
 */
import { BOSS_MOUSE, CHEESE_DIAMOND, SETUPS } from "#models/locationStats/fungal_cavern";
import { place, times } from "../place";

/** Mice of the deeper tiers. All others live near the entrance. */
const DEEPER: Record<string, string[] | undefined> = {
  glowing_gruyere_cheese: ["gem_gobbler", "lost_legionnaire"],
  mineral_cheese: ["lost_legionnaire", "manaforge_smith"],
  gemstone_cheese: ["manaforge_weapon_master", "soul_binder"],
  [CHEESE_DIAMOND]: ["soul_binder", ...times(2, BOSS_MOUSE)],
};

export const fungal_cavern = place({
  first: {},
  supplies: {
    cavern_fungus_crafting_item: 64,
    cave_nightshade_crafting_item: 9,
    mineral_crafting_item: 30,
    gemstone_crafting_item: 8,
    diamond_crafting_item: 2,
    crystal_crucible_crafting_item: 0,
    glowing_gruyere_cheese: 40,
    mineral_cheese: 12,
    gemstone_cheese: 3,
    [CHEESE_DIAMOND]: 0,
  },

  lure: (_, { bait }) => DEEPER[bait] ?? ["spore_farmer", "nightshade_florist"],

  hunted(_, { isCaught, bait, chance, find }) {
    if (!isCaught) return;
    const { items, rare_items = [] } = SETUPS[bait] ?? SETUPS[""] ?? { items: [] };
    // Each common item comes in a small random number: a draw of 0.5 gives 1 + floor(1.5) = 2. A
    // rare item needs a draw of its own below 0.15.
    for (const type of items) find(type, 1 + Math.floor(chance() * 3));
    for (const type of rare_items) if (chance() < 0.15) find(type);
  },
});
