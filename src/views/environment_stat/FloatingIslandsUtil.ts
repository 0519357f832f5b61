import type {
  FloatingIslandsBoardCell,
  FloatingIslandsHuntingSiteAtts,
  FloatingIslandsLocationStats,
} from "#models/locationStats/floating_islands";

export const QUEST = "floating_islands";
/** The `island_type` of the place where the player chooses an island. */
const LAUNCH_PAD = "launch_pad_island";
/** The adventure after which a player knows of the Sky Palace. */
export const PALACE_KNOWN = "complete_floating_islands_adv";
/** The number of hunts after which an island is explored. */
export const EXPLORED = 40;
/** The highest level of the oculus, at which it sees everything. */
export const TOP_LEVEL = 9;

export const ITEMS = {
  curd: "cloud_curd_crafting_item",
  fuel: "airship_rocket_fuel_stat_item",
  glass: "floating_islands_cloud_gem_stat_item",
  license: "high_altitude_license_stat_item",
  ore: "floating_islands_sky_ore_stat_item",
  pirateCheese: "sky_pirate_cheese",
  pirateCurd: "sky_pirate_cheese_curd_crafting_item",
  richCheese: "extra_rich_sky_cheese",
  scrambler: "sky_scrambler_stat_item",
  skyCheese: "sky_cheese",
  wind: "bottled_wind_stat_item",
} as const;

/** Items with which the airship is upgraded. */
export const SHIP_ITEMS = [
  "cloudstone_bangle_stat_item",
  "sky_sprocket_stat_item",
  "skysoft_silk_stat_item",
  "enchanted_wing_stat_item",
];

const MODS: Record<string, string> = {
  empty_sky: "emptySky",
  gem_bonus: "gemBonus",
  ore_bonus: "oreBonus",
  sky_cheese: "cloudCurdBonus",
  sky_pirates: "skyPirates",
  loot_cache: "lootBonus",
  wind_shrine: "windGenerator",
  rain_shrine: "rainGenerator",
  frost_shrine: "frostGenerator",
  fog_shrine: "fogGenerator",
  paragon_cache_a: "paragonCacheSprocket",
  paragon_cache_b: "paragonCacheSilk",
  paragon_cache_c: "paragonCacheWing",
  paragon_cache_d: "paragonCacheBangle",
  weather_generator: "weatherGenerator",
  ore_gem_bonus: "oreGemBonus",
  charm_bonus: "charmBonus",
  cloudstone_bonus: "cloudstoneBonus",
};

/** Types of mods → the classes of their pictures. */
export const getCssModsMapping = (): Readonly<Record<string, string>> => MODS;

/** Counts how often each type occurs. */
export function countMods(types: readonly string[]): Record<string, number> {
  const counts: Record<string, number> = {};
  for (const type of types) counts[type] = (counts[type] ?? 0) + 1;
  return counts;
}

export const isOnPad = ({ hunting_site_atts }: FloatingIslandsLocationStats): boolean =>
  hunting_site_atts.island_type === LAUNCH_PAD;

/** The title of an island's ruler. An island of high altitude counts as that, wherever it lies. */
export const enemyTitle = (
  site: Pick<FloatingIslandsHuntingSiteAtts, "is_high_tier_island" | "is_vault_island">,
  empress = "Empyrean Empress",
): string => (site.is_high_tier_island ? "Paragon" : site.is_vault_island ? empress : "Warden");

export const oculusFrame = (level = 0): number =>
  [2, 4, 7, 9].filter(start => level >= start).length;

/** A mod with its name, from a list of all mods. */
export const cellOf = (
  type: string,
  known: readonly FloatingIslandsBoardCell[],
): FloatingIslandsBoardCell => known.find(each => each.type === type) ?? { type, name: "" };

const POWERS: Record<string, string> = {
  arcane: "arcn",
  draconic: "drcnc",
  forgotten: "frgttn",
  hydro: "hdr",
  law: "law",
  physical: "phscl",
  shadow: "shdw",
  tactical: "tctcl",
};

/**
 * The code of a power type, given as such or as the type of an island or a vault that needs it:
 * "arcane_island_vault".
 */
export const powerOf = (type = ""): string => POWERS[type.replace(/_island.*/, "")] ?? type;
