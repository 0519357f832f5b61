import {
  byKey,
  list,
  number,
  oneOf,
  optional,
  or,
  type Read,
  record,
  text,
  yes,
} from "#utils/read";

const price = {
  /** The price of one in gold. */
  cost: number,
  item_costs: byKey(number),
};
export type ForestPrice = Read<typeof price>;

const upgrade = {
  type: text,
  /** The type of the upgrade's place. */
  environment: text,
  name: text,
  description: text,
  thumbnail: text,
  large: text,
  can_unlock: yes,
  is_unlocked: yes,
  has_requirements: yes,
  requirements: list({ name: text, meets_requirement: yes }),
  costs: list({ type: text, quantity: number, owned: number }),
};
export type FolkloreForestUpgrade = Read<typeof upgrade>;

/** The fields that the records of the forest's four places share. */
export const forest = {
  /** Upgrades of all places, in the order in which they are shown. */
  upgrades: list(upgrade),
  can_upgrade_anything: yes,
  /** Whether Condensed Creativity burns. */
  is_fuel_enabled: yes,
  /** The items by their types. */
  items: byKey({
    /** The number that the player has, with separators. */
    quantity: optional(text),
    quantity_unformatted: optional(number),
    is_highlighted: yes,
    can_purchase: yes,
  }),
  /** The type of the cheese that is offered when no everyday cheese is armed. */
  standard_bait_choice: or(text, "brie_cheese"),
  trap_warnings: {
    /** Codes or names of the power types that work here. */
    power_type: optional({ valid_types: list(text), message: text }),
    bait: { message: text },
    misc: list({ message: text }),
  },
  /** Whether chum can be used, which only the pond has. */
  can_enable_chum: yes,
  is_chum_enabled: yes,
  /** Prices of the things that are crafted here, by item type: cheeses and their packs, and others. */
  shop: { bait: byKey(price), crafting_item: byKey(price) },
};
export type FolkloreForestLocationStats = Read<typeof forest>;

/** Tells what happens to the bait when a book is published, or at the end of a visit to the castle. */
export const readBaitSetting = or(oneOf("standardBait", "disarm"), "standardBait");
export type BaitSetting = Read<typeof readBaitSetting>;

export const readLoot = record({
  type: text,
  name: optional(text),
  quantity: number,
  /** The things that made the loot more. */
  boosts: list({ thumbnail: text }),
});
