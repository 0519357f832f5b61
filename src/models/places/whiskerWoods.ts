export type RageArea = "clearing" | "tree" | "lagoon";

export const RAGE_MAX = 50;
/** The rage from which on larger mice replace the first ones. */
export const RAGE_HALF = RAGE_MAX / 2;

export const GOLDLEAF = "rift_goldleaf";
export const BLACK_WIDOW = "rift_black_widow";
export const WIDOW_CHEESE = "lactrodectus_lancashire_cheese";
export const CALMING_CHARM = "calming_trinket";

interface Tribe {
  /** The tribe's mice with a low rage, and from the half on. */
  tiers: readonly [string[], string[]];
  /** The mouse that only the charm attracts, and that makes the tribe angrier than others do. */
  special: string;
  charm: string;
  boss: string;
}

export const TRIBES: Record<RageArea, Tribe> = {
  clearing: {
    tiers: [
      ["rift_moosker", "rift_wiggler", "rift_sylvan"],
      ["rift_elven_princess", "rift_foxy", "rift_eagle_owl"],
    ],
    special: "rift_cherry",
    charm: "cherry_trinket",
    boss: "rift_cyclops",
  },
  tree: {
    tiers: [
      ["rift_frog", "rift_chameleon", "rift_fairy"],
      ["rift_bear", "rift_tiger", "rift_nomad"],
    ],
    special: "rift_curious_chemist",
    charm: "gnarled_trinket",
    boss: "rift_centaur",
  },
  lagoon: {
    tiers: [
      ["rift_goblin", "rift_treant", "rift_water_nymph"],
      ["rift_shaman", "rift_troll", "rift_harpy"],
    ],
    special: "rift_silth",
    charm: "wicked_gnarly_trinket",
    boss: "rift_hydra",
  },
};
export const RAGE_AREAS = Object.keys(TRIBES) as RageArea[];
