/** A mod of an island. Its loot can be found from the moment that the player reaches it. */
interface Mod {
  name: string;
  /**
   * Markup rather than plain text: entries hold tags and character entities, and panelOf in
   * record.ts passes the string on unchanged as the panel's description. A literal ampersand or
   * angle bracket has to be written as an entity.
   */
  about: string;
  /**
   * Item type → quantity. panelOf lists just the types as the panel's rewards, while updateSite
   * carries the quantities into the island's loot. Without this field a panel has no rewards and
   * no high-tier multiplier.
   */
  finds?: Record<string, number>;
  /** The mod's effect, if it isn't more loot. */
  effect?: { short: string; full: string };
}

/**
 * Keyed by the type that board cells and an island's mod list carry. The Record type makes a
 * lookup look as if it couldn't fail, so code that isn't sure of its key has to allow for
 * undefined, as cellOf and panelOf do.
 */
export const MODS: Record<string, Mod> = {
  empty_sky: { name: "Empty Sky", about: "Nothing but air. <i>Fresh</i> air, mind you." },
  gem_bonus: {
    name: "Glass Meadow",
    about: "Every blade of grass rings.",
    finds: { floating_islands_cloud_gem_stat_item: 3 },
  },
  ore_bonus: {
    name: "Hanging Mine",
    about: "The miners start at the bottom and dig up.",
    finds: { floating_islands_sky_ore_stat_item: 4 },
  },
  sky_cheese: {
    name: "Cloud Dairy",
    about: "Milk them early, before the sun dries them out.",
    finds: { cloud_curd_crafting_item: 5 },
  },
  sky_pirates: {
    name: "Sky Pirate Den",
    about: "Somebody has painted a skull on the weather vane.",
    finds: { sky_pirate_cheese_curd_crafting_item: 2 },
  },
  loot_cache: {
    name: "Loot Cache",
    about: "Whoever hid it here couldn&#39;t carry it, either.",
    effect: { short: "x2", full: "All loot of this island is doubled." },
  },
  wind_shrine: {
    name: "Wind Shrine",
    about: "The bells are tied up. Untie them.",
    effect: { short: "Wind", full: "Its warden hears you coming." },
  },
  rain_shrine: {
    name: "Rain Shrine",
    about: "Wet on the inside alone.",
    effect: { short: "Rain", full: "Its warden hears you coming." },
  },
  frost_shrine: {
    name: "Frost Shrine",
    about: "Mind the third step. And the other steps.",
    effect: { short: "Frost", full: "Its warden hears you coming." },
  },
  fog_shrine: {
    name: "Fog Shrine",
    about: "It is here somewhere.",
    effect: { short: "Fog", full: "Its warden hears you coming." },
  },
  paragon_cache_a: {
    name: "Sprocket Cache",
    about: "It ticks, in a friendly way.",
    finds: { sky_sprocket_stat_item: 1 },
  },
  paragon_cache_b: {
    name: "Silk Cache",
    about: "Rolled up tightly, so that it stays.",
    finds: { skysoft_silk_stat_item: 1 },
  },
  paragon_cache_c: {
    name: "Wing Cache",
    about: "Open the lid slowly.",
    finds: { enchanted_wing_stat_item: 1 },
  },
  paragon_cache_d: {
    name: "Bangle Cache",
    about: "For wrists of all sizes.",
    finds: { cloudstone_bangle_stat_item: 1 },
  },
  ore_gem_bonus: {
    name: "Ore and Glass",
    about: "The palace gardener calls it gravel.",
    finds: { floating_islands_sky_ore_stat_item: 6, floating_islands_cloud_gem_stat_item: 4 },
  },
  charm_bonus: {
    name: "Charm Chamber",
    about: "A drawer for each day of the year.",
    finds: { super_power_trinket: 1 },
  },
  cloudstone_bonus: {
    name: "Cloudstone Quarry",
    about: "They cut it before it rains.",
    finds: { cloudstone_bangle_stat_item: 1, skysoft_silk_stat_item: 1 },
  },
};

/**
 * A type without an entry serves as its own name: gem_bonus is shown as Glass Meadow, but an
 * unlisted plain_sky would stay plain_sky.
 */
export const cellOf = (type: string) => ({ type, name: MODS[type]?.name ?? type });

/** The levels of the oculus, each with the mods that it finds. */
export const SIGHTS: [mods: string[], about: string][] = [
  [["ore_bonus"], "It shows what <b>hangs</b> below an island."],
  [["gem_bonus"], "Glass on glass: now you see the meadows."],
  [["sky_cheese"], "You can tell a cloud from a dairy."],
  [["fog_shrine", "wind_shrine"], "The shrines come out of the haze."],
  [["loot_cache"], "Something glitters under the hedge."],
  [["sky_pirates"], "<b>Pirates</b> look back at you."],
  [["rain_shrine"], "You see the rain before it is wet."],
  [["frost_shrine"], "The lens no longer freezes over."],
  [["loot_cache", "gem_bonus"], "You see the islands behind the islands."],
];

/**
 * Each string has to be a key of MODS. To the compiler these are plain strings, so a misspelt one
 * would surface only as a panel that shows its raw type, with no text and no rewards.
 */
export const PALACE_MODS = [
  "ore_gem_bonus",
  "charm_bonus",
  "sky_pirates",
  "loot_cache",
  "cloudstone_bonus",
];
/**
 * Each of these finds one piece of a different item, and together they cover the four items that
 * BOOSTER_COSTS in record.ts asks for. Two of those, the bangle and the silk, also come from
 * cloudstone_bonus.
 */
export const PARAGON_MODS = [
  "paragon_cache_a",
  "paragon_cache_b",
  "paragon_cache_c",
  "paragon_cache_d",
];
