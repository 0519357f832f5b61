import type { List } from "#utils/ObjectUtil";

/** A cartographer who sells scroll cases. */
export interface ScrollCaseShop {
  /** Of the place where he is. */
  type: string;
  name: string;
  thumb?: string;
  /** Only 0 and false say no. */
  can_travel?: number | boolean;
  items?: List<ScrollCase>;
}

export interface ScrollCase {
  name: string;
  thumb?: string;
  /** What it costs besides gold. */
  item_costs?: List<{ name: string; quantity: number }>;
}

/** Where treasure maps come from. */
export interface TreasureMapInfo {
  shops?: List<ScrollCaseShop>;
  /** Where the Relic Hunter was seen. Holds markup. */
  relic_hunter_hint?: string;
}
