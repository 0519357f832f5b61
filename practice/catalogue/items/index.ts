import { nameOf } from "../nameOf";
import { bait } from "./bait";
import { convertible } from "./convertible";
import { crafting_item } from "./crafting_item";
import type { CatalogueItem, ItemLine, ItemTable } from "./lines";
import {
  achievement,
  adventure,
  bonus_loot,
  collectible,
  event,
  map_piece,
  message_item,
  potion,
  quest,
  readiness_item,
  torn_page,
  trinket_slot,
} from "./others";
import { stat } from "./stat";
import { base, skin, weapon } from "./trap";
import { trinket } from "./trinket";

/** New ones go to the end: an item's id is made of its table's number here and its own number in the table. */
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
/** What the trap picture is made of. */
const LAYERS = ["base", "weapon", "skin", "bait"];

const skinsOf = (weaponType: string): string[] =>
  Object.entries(skin)
    .filter(([, line]) => Array.isArray(line) && line[2]?.component_type === weaponType)
    .map(([type]) => type);

function item(classification: string, id: number, type: string, line: ItemLine): CatalogueItem {
  const [name, description, facts] = typeof line === "string" ? [nameOf(type), line] : line;
  return {
    item_id: id,
    type,
    name,
    classification,
    description,
    thumbnail: `/images/item/${type}.svg`,
    thumbnail_large: `/images/item/${type}.svg`,
    thumbnail_transparent: `/images/item/transparent/${type}.svg`,
    thumbnail_gray: `/images/item/gray/${type}.svg`,
    ...(LAYERS.includes(classification) && {
      image_transparent: `/images/trap/${classification}/${type}.svg`,
    }),
    max_inventory_quantity: null,
    is_hidden: 0,
    is_tradable: TRADED.includes(classification) ? 1 : 0,
    is_givable: 0,
    parts: {},
    min_points: 0,
    power_type: null,
    component_type: "",
    skin_list: classification === "weapon" ? skinsOf(type) : [],
    ...facts,
    tags: (facts?.tags ?? []).map(tag => ({ type: tag })),
  };
}

export const items = Object.fromEntries(
  Object.entries(TABLES).map(([classification, table], tableIndex) => [
    classification,
    Object.entries<ItemLine>(table).map(([type, line], index) =>
      item(classification, (tableIndex + 1) * 1000 + index + 1, type, line),
    ),
  ]),
) as Record<Classification, CatalogueItem[]>;
