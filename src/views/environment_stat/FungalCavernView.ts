import { View } from "#ui/View";

const FUNGUS = "cavern_fungus_crafting_item";
const NIGHTSHADE = "cave_nightshade_crafting_item";
const MINERAL = "mineral_crafting_item";
const GEMSTONE = "gemstone_crafting_item";
const DIAMOND = "diamond_crafting_item";
const CRUCIBLE = "crystal_crucible_crafting_item";

interface Setup {
  items: string[];
  rare_items?: string[];
}

/** The place has no screen of its own yet. Until then it only tells the camp what to show. */
export class FungalCavernView extends View {
  static readonly ITEM_FUNGUS = FUNGUS;
  static readonly ITEM_NIGHTSHADE = NIGHTSHADE;

  /** What each bait brings in, the empty name standing for all standard cheese. */
  static readonly SETUPS: Record<string, Setup> = {
    "": { items: [FUNGUS, NIGHTSHADE] },
    glowing_gruyere_cheese: { items: [MINERAL], rare_items: [GEMSTONE, DIAMOND] },
    mineral_cheese: { items: [GEMSTONE], rare_items: [DIAMOND] },
    gemstone_cheese: { items: [DIAMOND], rare_items: [CRUCIBLE] },
    diamond_cheese: { items: [CRUCIBLE] },
  };
}
