/** The colours of a landscape, from above to the ground in front. */
interface Land {
  skyHigh: string;
  skyLow: string;
  far: string;
  near: string;
  ground: string;
  /** The plants or stones of the land: a thing by its material and name. */
  growth: string;
}

const land = (
  skyHigh: string,
  skyLow: string,
  far: string,
  near: string,
  ground: string,
  growth: string,
): Land => ({ skyHigh, skyLow, far, near, ground, growth });

export const LANDS = {
  meadow: land("#6db4dc", "#f4efcf", "#a9c9a0", "#8fb956", "#5f8f35", "leaf/pine-tree"),
  forest: land("#7fb5b5", "#e9efc6", "#8fb48a", "#5f8a48", "#3c6130", "leaf/pine-tree"),
  town: land("#86b6d6", "#fbe6c0", "#c9b58c", "#a98f5c", "#7c6238", "leaf/oak"),
  sea: land("#5fb0dc", "#eef6e2", "#5ba9c6", "#e2cb94", "#b3925a", "ice/wave-crest"),
  deep: land("#2c8fa6", "#0f4f70", "#236f88", "#1a566f", "#103c52", "leaf/algae"),
  rock: land("#86b4d6", "#f2e6cc", "#b3b3b8", "#8f8778", "#665c4c", "iron/peaks"),
  snow: land("#7cb0d8", "#f2f8fb", "#c9deea", "#e6f0f5", "#a9c6d8", "ice/pine-tree"),
  desert: land("#e8a25c", "#fdecb8", "#ecc684", "#dca85a", "#b67f3a", "leaf/cactus"),
  oasis: land("#68bcc8", "#fbeebc", "#ddc988", "#b7b35c", "#7d9140", "leaf/palm-tree"),
  canyon: land("#f0a878", "#fde8b4", "#dd9a64", "#bf6a3c", "#8a4426", "leaf/cactus"),
  autumn: land("#dba872", "#fbeac0", "#dcb468", "#c07c34", "#8a5224", "ember/oak"),
  spring: land("#94cdea", "#fdeef0", "#c6dfa2", "#9cc868", "#6fa044", "petal/oak"),
  night: land("#262453", "#75609a", "#57508a", "#3c3a62", "#262640", "night/dead-wood"),
  cave: land("#2c2433", "#75566a", "#5c4658", "#453544", "#2f232f", "ice/crystal-growth"),
  rift: land("#432a78", "#dc96c0", "#8458a6", "#5f3c86", "#3f2760", "petal/crystal-growth"),
  clouds: land("#589fd8", "#fbefe0", "#dcebf4", "#f4f9fc", "#b6d0e2", "bone/fluffy-cloud"),
  blight: land("#4c3350", "#d88e58", "#84604f", "#5f4040", "#3c282c", "ember/dead-wood"),
} satisfies Record<string, Land>;

export type LandName = keyof typeof LANDS;
