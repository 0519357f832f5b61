/** Items are looked up in this order. */
export const ITEM_CLASSIFICATIONS = [
  "convertible",
  "crafting_item",
  "collectible",
  "message_item",
  "stat",
  "event",
  "achievement",
  "map_piece",
  "base",
  "weapon",
  "bait",
  "trinket",
  "trinket_slot",
  "potion",
  "readiness_item",
  "torn_page",
  "bonus_loot",
  "quest",
  "skin",
  "adventure",
] as const;

/** The lists to ask the server for, in this order. A list goes by the name of its file. */
export const catalogueSources = (
  storeName: string | null,
): [list: string, path: string, seconds: number][] => [
  ["environments", "environment/all", 60],
  ...ITEM_CLASSIFICATIONS.map((name): [string, string, number] => [name, `item/${name}/all`, 60]),
  ["mice", "mouse/all", 45],
  ["mice_groups", "mousegroup/all", 30],
  ["power_types", "powertype/all", 30],
  ["titles", "title/all", 30],
  ["donation_rewards", `donationrewards/${storeName}`, 45],
  ["recipes", "recipe/all", 30],
];
