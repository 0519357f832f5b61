import { lookBy, wordOf } from "#models/places/lookBy";
import { byKey, list, number, optional, or, type Read, record, text, yes } from "#utils/read";

const level = {
  effect_name: text,
  /** The price: item type → number. */
  cost: byKey(number),
  effects: byKey(number),
};
export type FactoryRoomLevel = Read<typeof level>;

const room = {
  type: text,
  name: text,
  /** Holds markup. */
  description: text,
  /** The item that is found in the room. */
  factory_item: text,
  /** The room's level, from 1. */
  level: or(number, 1),
  levels: list(level),
  can_upgrade: yes,
};
export type FactoryRoom = Read<typeof room>;

/** The factory, whose cheese is counted in litres. */
const factory = {
  /** The type of the present room; "none" before one is chosen. */
  current_room: text,
  current_progress: number,
  max_pipe_progress: number,
  pipe_speed: number,
  /** The hunts that are left. 0: now the boss has to be caught. */
  hunts_remaining: number,
  /** The number of crates so far. */
  current_claims: number,
  can_claim: yes,
  boss_warning: yes,
  room_data: list(room),
  /** Room → its level, and whether it can have the next one. */
  level: byKey(number),
  can_upgrade_levels: byKey(yes),
};
export type Factory = Read<typeof factory>;

export const readSuperBrieFactory = record({
  identifier: text,
  start_date: text,
  end_date: text,
  is_shutdown: yes,
  has_speed_boost: yes,
  /** Room → the mice that work there. */
  mice: byKey(list(text)),
  factory_atts: factory,
});
export type SuperBrieFactoryLocationStats = Read<typeof readSuperBrieFactory>;

export const readCrate = record({
  result: { reward: optional(list({ item: text, qty: number })) },
});

const snack = { thumb: text, name: text, is_epic: yes };

/** The packs of the vending machine. */
export const readSnackPacks = list({
  type: text,
  name: text,
  /** Holds markup. */
  description: text,
  large_image: text,
  /** The price in tokens. */
  price: number,
  num_slots: number,
  contents: list(snack),
});
export type SnackPack = Read<typeof readSnackPacks>[number];

export const readOpenedSnacks = record({
  result: {
    snack_pack_contents: optional({
      /** The number of packs. */
      quantity: number,
      items: list({ ...snack, quantity: number }),
    }),
  },
});
export type OpenedSnacks = NonNullable<
  Read<typeof readOpenedSnacks>["result"]["snack_pack_contents"]
>;

export const look = lookBy(readSuperBrieFactory, ({ factory_atts }) => {
  const { current_room, can_claim, hunts_remaining } = factory_atts;
  const { current_progress, max_pipe_progress } = factory_atts;
  const percent = (100 * current_progress) / max_pipe_progress || 0;
  return {
    room: wordOf(current_room || "none"),
    crate: can_claim ? "full" : hunts_remaining <= 0 ? "boss" : percent,
  };
});
