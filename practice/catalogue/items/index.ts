/*
 * Turns the tables of short item lines into full catalogue records, grouped by classification.
 * Each line passes through item(), which lays the defaults of all items, those of its
 * classification and the line's own facts over one another. Weapons and skins also look into each
 * other's tables. The spring eggs join the convertibles at the end, with ids of their own.
 */
import { nameOf } from "../nameOf";
import { powerTypes } from "../powerTypes";
import { bait } from "./bait";
import { convertible } from "./convertible";
import { crafting_item } from "./crafting_item";
import { springEggs } from "./eggs";
import { shelfOf, sources } from "./groups";
import type { CatalogueItem, Facts, ItemTable } from "./lines";
import {
  achievement,
  adventure,
  bonus_loot,
  collectible,
  event,
  map_piece,
  message_item,
  quest,
  readiness_item,
  torn_page,
  trinket_slot,
} from "./others";
import { potion } from "./potion";
import { stat } from "./stat";
import { base, skin, weapon } from "./trap";
import { trinket } from "./trinket";

/**
 * The tables of items. New ones go to the end: an item's id is made of its table's number here and its own
 * number in the table.
 */
const TABLES = {
  convertible,
  crafting_item,
  collectible,
  message_item,
  stat,
  event,
  achievement,
  map_piece,
  base,
  weapon,
  bait,
  trinket,
  trinket_slot,
  potion,
  readiness_item,
  torn_page,
  bonus_loot,
  quest,
  skin,
  adventure,
} satisfies Record<string, ItemTable>;

type Classification = keyof typeof TABLES;

const TRADED = ["convertible", "crafting_item", "collectible", "trinket", "bait", "map_piece"];
/** Classifications of items with a layer in the trap's picture. */
const LAYERS = ["base", "weapon", "skin", "bait"];

/**
 * Zeros for whatever a line leaves out. Shared by several kinds, which is fine as long as it is
 * only spread and not changed.
 */
const trapPart = {
  power: 0,
  power_bonus: 0,
  luck: 0,
  attraction_bonus: 0,
  cheese_effect: "No Effect",
};

/** Classification → fields that only its items have. */
const KINDS: Record<string, (type: string, facts?: Facts) => Partial<CatalogueItem>> = {
  weapon: type => ({ ...trapPart, skin_list: skinsOf(type) }),
  base: () => trapPart,
  trinket: () => ({ ...trapPart, consume_method: "Catch" }),
  // A skin names its weapon by type; this adds the weapon's name.
  skin: (_, facts) => ({ component_name: nameAndFacts(weapon, facts?.component_type).name }),
  convertible: () => ({ action_verb: "Open", action_description: "Something Stays With You!" }),
  crafting_item: type => ({ category: shelfOf(type) }),
  torn_page: type => ({
    imageFront: `/images/torn_page/${type}_front.svg`,
    imageBack: `/images/torn_page/${type}_back.svg`,
  }),
};

/**
 * The link is stored only at the skin, so a weapon finds its skins by searching the whole table.
 */
const skinsOf = (weaponType: string): string[] =>
  Object.keys(skin).filter(type => nameAndFacts(skin, type).facts?.component_type === weaponType);

/**
 * A line that is only a text is the description, and the name comes from the type.
 */
function nameAndFacts(table: ItemTable, type = "") {
  const line = table[type] ?? "";
  const [name, description, facts] = typeof line === "string" ? [nameOf(type), line] : line;
  return { name, description, facts };
}

/**
 * The order of the spreads matters: facts beat the classification's defaults, which beat the
 * general ones. Tags come last, because facts would otherwise bring them back as plain texts.
 */
function item(classification: string, id: number, type: string, table: ItemTable): CatalogueItem {
  const { name, description, facts } = nameAndFacts(table, type);
  const powerType = powerTypes.find(each => each.type === facts?.power_type);
  return {
    item_id: id,
    type,
    name,
    classification,
    description,
    obtain_hint: sources.get(type),
    thumbnail: `/images/item/${type}.svg`,
    thumbnail_large: `/images/item/${type}.svg`,
    thumbnail_transparent: `/images/item/transparent/${type}.svg`,
    thumbnail_gray: `/images/item/gray/${type}.svg`,
    large: `/images/item/${type}.svg`,
    ...(LAYERS.includes(classification) && {
      image_transparent: `/images/trap/${classification}/${type}.svg`,
    }),
    is_hidden: false,
    is_tradable: TRADED.includes(classification),
    is_givable: false,
    parts: {},
    min_points: 0,
    ...(powerType && { power_type_name: powerType.name, power_type_icon: powerType.icon }),
    component_type: "",
    skin_list: [],
    ...KINDS[classification]?.(type, facts),
    ...facts,
    tags: (facts?.tags ?? []).map(tag => ({ type: tag })),
  };
}

/**
 * The first number of the eggs' ids, which have a block of their own, so that it doesn't matter how many
 * other convertibles there are.
 */
const FIRST_EGG = 1500;

/**
 * Weapons are the tenth table, so the first weapon gets 10 * 1000 + 0 + 1 = 10001. A table of 1000
 * lines would run into the next one's ids.
 */
export const items = Object.fromEntries(
  Object.entries(TABLES).map(([classification, table], tableIndex) => [
    classification,
    Object.keys(table).map((type, index) =>
      item(classification, (tableIndex + 1) * 1000 + index + 1, type, table),
    ),
  ]),
) as Record<Classification, CatalogueItem[]>;

// Has to run while this module loads, before find.ts builds its index from the items; eggs added
// later wouldn't be found.
items.convertible.push(
  ...Object.keys(springEggs).map((type, index) =>
    item("convertible", FIRST_EGG + index, type, springEggs),
  ),
);
