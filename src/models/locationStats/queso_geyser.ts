import { strengths } from "#models/ItemModel";
import { queso } from "#models/locationStats/queso_canyon";
import { lookBy } from "#models/places/lookBy";
import { byKey, list, number, oneOf, optional, type Read, record, text, yes } from "#utils/read";

/** A weapon that the smith of the geyser only talks about. */
export const readWeaponTeaser = record({
  header_text: text,
  subheader_text: text,
  hint_text: text,
  help_image: text,
  ...strengths,
});
export type WeaponTeaser = Read<typeof readWeaponTeaser>;

/** The geyser's record. Pressure is in kilopascals. */
export const readQuesoGeyser = record({
  ...queso,
  state: oneOf("collecting", "corked", "eruption", "claim"),
  /** The type of the present cork, or of the eruption. */
  state_data: text,
  /** The eruption's name. */
  state_name: text,
  corks: byKey({
    type: text,
    name: text,
    can_build: yes,
    build_requirements: list({ item_type: text, quantity: number }),
    /** The number of hunts for which the cork holds. */
    max_hunts: number,
    max_pressure: number,
  }),
  pressure: number,
  max_pressure: number,
  /** The needle in degrees: 0 points to the left, 90 up. */
  pressure_gauge: { progress: number },
  hunts_remaining: number,
  eruptions: byKey({ type: text, name: text, required_pressure: number, is_locked: yes }),
  nest_loot: number,
  /** The look of the nest, from "loot_1" to "loot_5". */
  nest_loot_class: text,
  can_claim: yes,
  /** The loot that dust adds. */
  dusted_loot_preview: list({ slot: text, thumb: text }),
  is_wild_tonic_enabled: yes,
});
export type QuesoGeyserLocationStats = Read<typeof readQuesoGeyser>;

const loot = list({ type: text, quantity: number });

export const readGeyserClaim = record({
  result: {
    rewards: optional({
      /** The mice that were caught while the geyser erupted, with their loot. */
      mice: list({ mouse_id: number, caught: number, items: loot, wild_tonic_items: loot }),
      dusted: loot,
    }),
  },
});
export type GeyserClaimRewards = NonNullable<Read<typeof readGeyserClaim>["result"]["rewards"]>;

/** Corks and eruptions from the smallest to the largest. */
export const CORKS = ["cork_basic", "cork_improved", "cork_heavy", "cork_sticky"];
const ERUPTIONS = [
  "eruption_tiny",
  "eruption_small",
  "eruption_medium",
  "eruption_large",
  "eruption_epic",
];

export const look = lookBy(readQuesoGeyser, ({ state, state_data, nest_loot_class }) => {
  // The size of the cork, of the eruption, or of the nest's loot.
  const sizes = {
    collecting: 1,
    corked: CORKS.indexOf(state_data) + 1,
    eruption: ERUPTIONS.indexOf(state_data) + 1,
    claim: Number(nest_loot_class.replace("loot_", "")) || 0,
  };
  return { stage: state, size: sizes[state ?? "collecting"] };
});
