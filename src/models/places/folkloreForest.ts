import type { FolkloreForestLocationStats } from "#models/locationStats/folklore_forest";
import type { OwnedItem } from "#models/ownedItem";
import { undoNumberFormat } from "#utils/MathUtil";

/** The places of the forest, from the seed to the sky. */
export type ForestPlace =
  "foreword_farm" | "prologue_pond" | "table_of_contents" | "bountiful_beanstalk";

interface Forest {
  name: string;
  /** Types of the place's resources. */
  resources: readonly string[];
  /** Cheeses for the place's own mice, apart from the everyday ones. */
  cheeses: readonly string[];
  /** The effect of the burning fuel. */
  fuel: string;
  /** The mouse that both kinds of super brie attract. */
  superBrie: string;
}

export const FOREST: Record<ForestPlace, Forest> = {
  foreword_farm: {
    name: "Foreword Farm",
    resources: [
      "papyrus_seed_stat_item",
      "mythical_mulch_stat_item",
      "parable_papyrus_stat_item",
      "crop_coin_stat_item",
    ],
    cheeses: [],
    fuel: "In the Foreword Farm, it doubles growth per catch and doubles loot drops!",
    superBrie: "Attracts the Crazed Cultivator Mouse!",
  },
  prologue_pond: {
    name: "Prologue Pond",
    resources: [
      "ingenuity_grub_stat_item",
      "cleverness_clam_stat_item",
      "inspiration_ink_stat_item",
      "pond_penny_stat_item",
    ],
    cheeses: ["grubbeen_cheese", "clamembert_cheese", "stormy_clamembert_cheese"],
    fuel: "In the Prologue Pond, it doubles loot drops!",
    superBrie: "Attracts the Covetous Coastguard Mouse!",
  },
  table_of_contents: {
    name: "Table of Contents",
    resources: ["draft_derby_curd_stat_item", "gnawbel_prize_stat_item"],
    cheeses: ["first_draft_derby_cheese", "second_draft_derby_cheese", "final_draft_derby_cheese"],
    fuel: "In the Table of Contents, it doubles words per catch and doubles loot drops!",
    superBrie: "Attracts the Matriarch Gander Mouse!",
  },
  bountiful_beanstalk: {
    name: "Bountiful Beanstalk",
    resources: [
      "fabled_fertilizer_stat_item",
      "magic_bean_stat_item",
      "lavish_lapis_bean_stat_item",
      "royal_ruby_bean_stat_item",
      "golden_harp_string_stat_item",
      "golden_goose_egg_stat_item",
      "golden_goose_stat_item",
      "giant_golden_key_stat_item",
      "golden_goose_feather_stat_item",
    ],
    cheeses: ["beanster_cheese", "lavish_beanster_cheese", "royal_beanster_cheese"],
    fuel: "Condensed Creativity doubles noise and loot drops of all beans, Golden Harp Strings, and Golden Goose Eggs!",
    superBrie: "",
  },
};

/** Places between which one travels, with common upgrades and a common bag. The beanstalk stands alone. */
export const BOOK_PLACES = ["foreword_farm", "prologue_pond", "table_of_contents"] as const;

export const FUEL = "condensed_creativity_stat_item";
export const CHUM = "brainstorm_chum_stat_item";
/** The cheese that climbs faster than the others. */
export const LEAPING_CHEESE = "leaping_lavish_beanster_cheese";

/** The standard cheeses of the forest, which differ from those of other places. */
export const FOREST_STANDARD_CHEESES = [
  "toxic_super_brie_cheese",
  "super_brie_cheese",
  "gouda_cheese",
  "toxic_brie_cheese",
  "brie_cheese",
];

/** An item with the number in the beanstalk's record. */
export function inStock(
  item: OwnedItem,
  { items }: Pick<FolkloreForestLocationStats, "items">,
): OwnedItem {
  const { quantity, quantity_unformatted } = items[item.type] ?? {};
  return {
    ...item,
    quantity: undoNumberFormat(quantity ?? quantity_unformatted ?? item.quantity),
  };
}

/**
 * The pack of a cheese, which holds several and takes magic essence: "grubbeen_cheese" →
 * "grubbeen_pack_small_convertible".
 */
export const packOf = (cheese: string): string =>
  cheese.replace(/_cheese$/, "_pack_small_convertible");
