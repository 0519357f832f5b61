/**
 * Gives the item types of the cavern and a table from bait type to the items it brings in, where
 * each step's loot leads on to the next: a mineral cheese lists gemstones and, as rare items,
 * diamonds.
 */
export const ITEM_FUNGUS = "cavern_fungus_crafting_item";
export const ITEM_NIGHTSHADE = "cave_nightshade_crafting_item";
const MINERAL = "mineral_crafting_item";
const GEMSTONE = "gemstone_crafting_item";
const DIAMOND = "diamond_crafting_item";
const CRUCIBLE = "crystal_crucible_crafting_item";

interface Setup {
  items: string[];
  /**
   * Left out where a bait has no rare items, so a reader must allow for undefined.
   */
  rare_items?: string[];
}

/** What each bait brings in, the empty name standing for all standard cheese. */
export const SETUPS: Record<string, Setup> = {
  "": { items: [ITEM_FUNGUS, ITEM_NIGHTSHADE] },
  glowing_gruyere_cheese: { items: [MINERAL], rare_items: [GEMSTONE, DIAMOND] },
  mineral_cheese: { items: [GEMSTONE], rare_items: [DIAMOND] },
  gemstone_cheese: { items: [DIAMOND], rare_items: [CRUCIBLE] },
  diamond_cheese: { items: [CRUCIBLE] },
};
