import { anything, byKey, list, number, or, type Read, record, text, yes } from "#utils/read";

/** The places where treasure maps come from. */
export const readTreasureMapInfo = record({
  /** The cartographers who sell scroll cases. */
  shops: list({
    /** The type of the cartographer's place. */
    type: text,
    name: text,
    thumb: text,
    /** Whether the player can travel there. */
    can_travel: or(yes, true),
    items: list({
      name: text,
      thumb: text,
      /** Items that a scroll case costs besides gold. */
      item_costs: list({ name: text, quantity: number }),
    }),
  }),
  /** Tells where the Relic Hunter was seen. Holds markup. */
  relic_hunter_hint: text,
});
export type TreasureMapInfo = Read<typeof readTreasureMapInfo>;
export type ScrollCaseShop = TreasureMapInfo["shops"][number];
export type ScrollCase = ScrollCaseShop["items"][number];

export const readSeason = record({
  /** Item type → whether the player has it already. Null says no, too, and the item still counts. */
  rewards: byKey(anything),
  has_completed: yes,
  chests_opened: number,
  current_season: text,
  /** Tells where the relic hunter is. Holds markup. */
  relic_hunter_hint: text,
});
/** The season of the relic hunter's chests. */
export type Season = Read<typeof readSeason>;
