import type { List } from "#utils/ObjectUtil";

/** A cartographer who sells scroll cases. */
export interface ScrollCaseShop {
  /** The type of the cartographer's place. */
  type: string;
  name: string;
  thumb?: string;
  /** Whether the player can travel there. Only 0 and false mean no. */
  can_travel?: number | boolean;
  items?: List<ScrollCase>;
}

export interface ScrollCase {
  name: string;
  thumb?: string;
  /** Items that a scroll case costs besides gold. */
  item_costs?: List<{ name: string; quantity: number }>;
}

/** The places where treasure maps come from. */
export interface TreasureMapInfo {
  shops?: List<ScrollCaseShop>;
  /** Tells where the Relic Hunter was seen. Holds markup. */
  relic_hunter_hint?: string;
}
