/** The colours of a landscape, from above to the ground in front. */
interface Land {
  skyHigh: string;
  skyLow: string;
  far: string;
  near: string;
  ground: string;
}

/**
 * Takes the colours from top to bottom. All five are plain strings, so the compiler doesn't notice
 * two that are swapped: for the meadow, "#6db4dc" becomes `skyHigh` and "#5f8f35", the last,
 * becomes `ground`.
 */
const land = (
  skyHigh: string,
  skyLow: string,
  far: string,
  near: string,
  ground: string,
): Land => ({ skyHigh, skyLow, far, near, ground });

/**
 * `satisfies` checks that each entry is a whole Land but keeps the exact keys. With a
 * `Record<string, Land>` annotation instead, `LandName` would be any string, and a misspelt land
 * would compile.
 */
export const LANDS = {
  meadow: land("#6db4dc", "#f4efcf", "#a9c9a0", "#8fb956", "#5f8f35"),
  forest: land("#7fb5b5", "#e9efc6", "#8fb48a", "#5f8a48", "#3c6130"),
  town: land("#86b6d6", "#fbe6c0", "#c9b58c", "#a98f5c", "#7c6238"),
  sea: land("#5fb0dc", "#eef6e2", "#5ba9c6", "#e2cb94", "#b3925a"),
  deep: land("#2c8fa6", "#0f4f70", "#236f88", "#1a566f", "#103c52"),
  rock: land("#86b4d6", "#f2e6cc", "#b3b3b8", "#8f8778", "#665c4c"),
  snow: land("#7cb0d8", "#f2f8fb", "#c9deea", "#e6f0f5", "#a9c6d8"),
  desert: land("#e8a25c", "#fdecb8", "#ecc684", "#dca85a", "#b67f3a"),
  oasis: land("#68bcc8", "#fbeebc", "#ddc988", "#b7b35c", "#7d9140"),
  canyon: land("#f0a878", "#fde8b4", "#dd9a64", "#bf6a3c", "#8a4426"),
  autumn: land("#dba872", "#fbeac0", "#dcb468", "#c07c34", "#8a5224"),
  spring: land("#94cdea", "#fdeef0", "#c6dfa2", "#9cc868", "#6fa044"),
  night: land("#262453", "#75609a", "#57508a", "#3c3a62", "#262640"),
  cave: land("#2c2433", "#75566a", "#5c4658", "#453544", "#2f232f"),
  rift: land("#432a78", "#dc96c0", "#8458a6", "#5f3c86", "#3f2760"),
  clouds: land("#589fd8", "#fbefe0", "#dcebf4", "#f4f9fc", "#b6d0e2"),
  blight: land("#4c3350", "#d88e58", "#84604f", "#5f4040", "#3c282c"),
} satisfies Record<string, Land>;

/**
 * Follows the keys of LANDS, so a new land there fails to compile until GROWTH has an entry for
 * it, and a removed one fails wherever a place still names it. "meadow" has to stay, as `landOf`
 * falls back on it.
 */
export type LandName = keyof typeof LANDS;

/** The plants or stones of each land: things by their material and name. */
export const GROWTH: Record<LandName, string> = {
  meadow: "leaf/pine-tree",
  forest: "leaf/pine-tree",
  town: "leaf/oak",
  sea: "leaf/palm-tree",
  deep: "leaf/algae",
  rock: "iron/peaks",
  snow: "ice/pine-tree",
  desert: "leaf/cactus",
  oasis: "leaf/palm-tree",
  canyon: "leaf/cactus",
  autumn: "ember/oak",
  spring: "petal/oak",
  night: "night/dead-wood",
  cave: "ice/crystal-growth",
  rift: "petal/crystal-growth",
  clouds: "bone/fluffy-cloud",
  blight: "ember/dead-wood",
};
