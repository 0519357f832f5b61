/*
 * Maps each chamber to the material, sign, hat and held thing it is drawn with, and derives both
 * the type and the list of names from that table, so that a new row is enough to extend all three.
 * The check on the table keeps the exact names instead of widening them to strings.
 */
import type { MaterialName } from "#drawings/thing";

/** The chambers of the tree of doors: their colour, their sign, and what their keeper wears and holds. */
export const CHAMBERS = {
  basic_chamber: ["gold", "gears", "steampunk-goggles", "monkey-wrench"],
  guard_chamber: ["iron", "shield", "spartan-helmet", "halberd"],
  icebreak_chamber: ["ember", "fire-bowl", "mining-helmet", "flat-hammer"],
  icy_chamber: ["ice", "ice-cube", "winter-hat", "ice-spear"],
  ingress_chamber: ["night", "key", "hood", "lantern-flame"],
  lucky_chamber: ["leaf", "clover", "top-hat", "clover"],
  magic_chamber: ["petal", "spell-book", "pointy-hat", "wizard-staff"],
  potion_chamber: ["leaf", "bubbling-flask", "pointy-hat", "round-bottom-flask"],
  silence_chamber: ["bone", "candles", "hood", "candle-light"],
  stalker_chamber: ["night", "tombstone", "executioner-hood", "scythe"],
  timewarp_chamber: ["petal", "hourglass", "hood", "stopwatch"],
  treasury_chamber: ["gold", "open-treasure-chest", "crown", "two-coins"],
  acolyte_chamber: ["cloth", "obelisk", "warlock-hood", "wizard-staff"],
} as const satisfies Record<
  string,
  readonly [material: MaterialName, sign: string, hat: string, held: string]
>;

type Chamber = keyof typeof CHAMBERS;
/**
 * The cast is needed because `Object.keys` returns plain strings. The names keep the order of the
 * rows.
 */
export const CHAMBER_NAMES = Object.keys(CHAMBERS) as Chamber[];
