/*
 * Works out the derived fields of the islands' record from its basic state: progress, mods, saved
 * setups and what the player owns. The three update functions write into the Islands object that
 * they are given and return nothing. updateSetups copies the island name that updateSite sets, so
 * after a change of island updateSite has to run first. Board lines, the site and the setups all
 * rely on the same codes of power types.
 */
import type {
  FloatingIslandsBoardCell,
  FloatingIslandsFlightLog,
  FloatingIslandsLocationStats,
  FloatingIslandsModPanel,
} from "#models/locationStats/floating_islands";
import type { Visit } from "../place";
import { type ArmedTrap, owned } from "../player";
import { listStock } from "../stock";
import type { Written } from "../written";
import { MODS } from "./mods";

/**
 * An armed trap without its time of last activity, which says nothing about whether two setups are
 * the same.
 */
export type Setup = Omit<ArmedTrap, "last_activity">;

/** The islands' record, with the fields that only the server has to know. */
export interface Islands extends Written<FloatingIslandsLocationStats> {
  /** The number of shuffles so far. */
  rolls: number;
  /** The saved trap setups by power type, and that of the launch pad. */
  setups: Record<string, Setup>;
  /** The log of this expedition, and later that of the last one. */
  log: FloatingIslandsFlightLog;
  /** The progress of both sides before the last hunt. */
  before: { player: number; enemy: number };
}

export const PAD = "launch_pad_island";
export const ORE = "floating_islands_sky_ore_stat_item";
export const GLASS = "floating_islands_cloud_gem_stat_item";
export const WIND = "bottled_wind_stat_item";
export const SCRAMBLER = "sky_scrambler_stat_item";
export const FUEL = "airship_rocket_fuel_stat_item";
export const PIRATE_CHEESE = "sky_pirate_cheese";
/**
 * Item type → number. updateWorkshop asks for all of these together, not for one of them.
 */
export const BOOSTER_COSTS = {
  cloudstone_bangle_stat_item: 2,
  sky_sprocket_stat_item: 2,
  skysoft_silk_stat_item: 2,
  enchanted_wing_stat_item: 2,
};

/**
 * The rows of the board from the top, and its columns from the left: type of island → code of its power type.
 */
const ROWS = {
  arcane_island: "arcn",
  forgotten_island: "frgttn",
  hydro_island: "hdr",
  shadow_island: "shdw",
};
/**
 * The order of the keys matters here and in ROWS: lineOf takes a code's position as its index on
 * the board. So "law" means column 1, the second from the left.
 */
const COLUMNS = {
  draconic_island: "drcnc",
  law_island: "law",
  physical_island: "phscl",
  tactical_island: "tctcl",
};
export const CODES: Record<string, string> = { ...ROWS, ...COLUMNS };
/**
 * A vault island shares the code of its plain island: "draconic_island_vault" is looked up as
 * "draconic_island" and gives "drcnc". The launch pad and unknown islands give an empty string.
 */
export const codeOf = (island: string): string => CODES[island.replace("_vault", "")] ?? "";

export const HUNTS_PER_MOD = 10;
/**
 * Four mods of HUNTS_PER_MOD hunts each. The two numbers have to change together, or the panels no
 * longer cover the whole island.
 */
export const EXPLORED = 40;

export const ENEMIES = {
  warden: "warden_of_the_wind",
  paragon: "paragon_of_the_seven_winds",
  empress: "empress_of_the_upper_air",
};

/** A line of the board: a row from left to right, or a column from the foot up. */
export function lineOf(islands: Islands, code: string): FloatingIslandsBoardCell[] {
  const board = islands.board_grid_data;
  const row = Object.values(ROWS).indexOf(code);
  // This is the board's own array and not a copy, so a caller must not change it.
  if (row >= 0) return board[row] ?? [];
  const column = Object.values(COLUMNS).indexOf(code);
  // Rows run from the top, so the cells are collected downwards and then reversed: "law" gives
  // those of rows 3, 2, 1 and 0. reverse works on the new array from flatMap and leaves the board
  // alone. An unknown code has index -1, finds no cells and gives an empty line.
  return board.flatMap(cells => cells[column] ?? []).reverse();
}

/**
 * The comparison is strict, so an empty slot that is null matches only null.
 */
const isArmed = (setup: Setup, trap: ArmedTrap): boolean =>
  (["weapon_id", "base_id", "bait_id", "trinket_id"] as const).every(
    part => setup[part] === trap[part],
  );

const panelOf = (
  { hunting_site_atts: site, before }: Islands,
  { world }: Visit,
  type: string,
  index: number,
): FloatingIslandsModPanel => {
  const { name, about, finds, effect } = MODS[type] ?? { name: type, about: "" };
  // Each mod owns ten hunts in a row: the panel with index 1 covers hunts 10 to 19, counted from
  // 0.
  const start = index * HUNTS_PER_MOD;
  const pips = Array.from({ length: HUNTS_PER_MOD }, (_, pip) => {
    const hunt = start + pip;
    // The player fills the hunts from the front. With progress 13, and 12 before the hunt, hunts 0
    // to 12 are the player's and only hunt 12 has changed. This test comes first, so the player
    // keeps a hunt that both sides would claim.
    if (hunt < site.island_progress) return { owner: "player", has_changed: hunt >= before.player };
    // The enemy fills them from the end. With progress 7, and 6 before, it holds hunts 33 to 39,
    // and hunt 33 is the new one.
    if (hunt >= EXPLORED - site.enemy_progress)
      return { owner: "enemy", has_changed: hunt < EXPLORED - before.enemy };
    return { owner: "", has_changed: false };
  });
  const is_complete = site.island_progress >= start + HUNTS_PER_MOD;
  // A mod is lost only when the enemy holds all ten of its hunts. One that is partly taken can
  // still become active.
  const is_failed = !is_complete && pips.every(({ owner }) => owner === "enemy");
  // The level counts how often the type has occurred up to this panel: ore, gem, ore gives levels
  // 1, 1 and 2.
  return {
    type,
    name,
    description: about,
    level: site.island_mod_types.slice(0, index + 1).filter(mod => mod === type).length,
    is_complete,
    is_failed,
    is_active: !is_complete && !is_failed && site.island_progress >= start,
    has_rewards: Boolean(finds),
    rewards: Object.keys(finds ?? {}).map(found => thingOf(found, world)),
    sign: "x",
    has_special_effect_description: Boolean(effect),
    special_effect_description: effect ?? { short: "", full: "" },
    has_high_tier_island_multiplier: site.is_high_tier_island && Boolean(finds),
    pips,
  };
};

const thingOf = (type: string, world: Visit["world"]) => {
  // The default covers an unknown item, and the ?? below covers a thumbnail that is null.
  const { name = "", thumbnail = "" } = world.findItem(type) ?? {};
  return { type, name, thumb: thumbnail ?? "" };
};

export function updateSite(islands: Islands, visit: Visit): void {
  const { world } = visit;
  const site = islands.hunting_site_atts;
  const code = codeOf(site.island_type);
  const power = world.catalogue.powerTypes.find(({ type }) => type === code)?.name ?? "";
  // The pad has no mods or enemy. Returning here also keeps the step below from filling its empty
  // mod list with a line of the board.
  if (site.island_type === PAD) {
    Object.assign(site, { island_name: "Launch Pad", island_power_type: "", enemy: null });
    Object.assign(site, { island_mod_panels: [], island_loot: [], one_time_reward: [] });
    islands.is_at_sky_palace = false;
    return;
  }
  // The island was asked for by its type alone.
  if (site.island_mod_types.length === 0)
    site.island_mod_types = lineOf(islands, code || "arcn").map(({ type }) => type);
  const mods = site.island_mod_types;
  // High tier is tested first, so an island that is both high tier and a vault gets the paragon.
  const enemy = world.findMouse(
    site.is_high_tier_island
      ? ENEMIES.paragon
      : site.is_vault_island
        ? ENEMIES.empress
        : ENEMIES.warden,
  );
  const panels = mods.map((type, index) => panelOf(islands, visit, type, index));
  const finds = Object.assign({}, ...mods.map(type => MODS[type]?.finds));
  // The hunts until the enemy are rounded up and never negative: with 13 and 6 hunts of progress,
  // 21 are left, and 21 / 7 gives 3.
  Object.assign(site, {
    island_name: site.is_vault_island ? `${power} Sky Palace` : `${power} Island`,
    island_power_type: code,
    island_mod_panels: panels,
    activated_island_mod_types: panels
      .filter(panel => panel.is_complete || panel.is_active)
      .map(({ type }) => type),
    num_hunts_per_mod: HUNTS_PER_MOD,
    enemy: site.has_enemy && enemy && { ...enemy, thumb: enemy.image_square },
    enemy_encounter_hunts_remaining: Math.max(
      0,
      Math.ceil((EXPLORED - site.island_progress - site.enemy_progress) / 7),
    ),
    island_loot: Object.entries<number>(finds).map(([type, quantity]) => ({
      ...thingOf(type, world),
      quantity,
    })),
    one_time_reward: [thingOf("large_supply_pack_convertible", world)],
    is_island_fully_explored: site.island_progress >= EXPLORED,
  });
  islands.is_at_sky_palace = site.is_vault_island;
}

export function updateSetups(islands: Islands, { player, world }: Visit): void {
  const { hunting_site_atts: site, setups } = islands;
  const describe = (key: string) => {
    const setup = setups[key];
    const is_active = Boolean(setup && isArmed(setup, player.trap));
    // An empty slot needs nothing, so null counts as owned.
    const has = (id: number | null | undefined) => id == null || owned(player, id) > 0;
    const can_arm_setup = Boolean(
      setup && !is_active && has(setup.bait_id) && has(setup.trinket_id),
    );
    return { has_setup: Boolean(setup), can_arm_setup, is_active };
  };
  islands.saved_trap_setups = Object.fromEntries(
    Object.values(CODES).map(code => [code, describe(code)]),
  );
  // This needs || because codeOf gives an empty string, not null, for the pad.
  const key = codeOf(site.island_type) || PAD;
  const partOf = (id: number | null | undefined) => {
    const item = world.findItem(id);
    return item
      ? { type: item.type, name: item.name, thumb: item.thumbnail ?? "", is_empty: false }
      : { type: "", name: "", thumb: "", is_empty: true };
  };
  islands.saved_trap_setup = {
    ...describe(key),
    name: site.island_name,
    items: {
      weapon: partOf(setups[key]?.weapon_id),
      base: partOf(setups[key]?.base_id),
      bait: partOf(setups[key]?.bait_id),
      trinket: partOf(setups[key]?.trinket_id),
    },
  };
}

/** The workshop's upgrades with their prices. */
export function updateWorkshop(islands: Islands, { player, world }: Visit): void {
  const { airship, oculus_costs, sky_gate_data: gate } = islands;
  const has = ([type, quantity]: [string, number]) => owned(player, world.idOf(type)) >= quantity;
  // Costs are keyed by the level that they lead to: at level 3 the entry for 4 counts. Without
  // such an entry there is nothing to upgrade to, and the flag becomes null instead of false.
  const next = oculus_costs[Number(airship.oculus_level) + 1];
  airship.can_upgrade_oculus = next ? Object.entries(next).every(has) : null;
  const costs = Object.entries(BOOSTER_COSTS);
  gate.booster = {
    can_purchase: !airship.has_sky_vault_upgrade && costs.every(has),
    costs: costs.map(([type, quantity]) => ({ type, quantity, has_item: has([type, quantity]) })),
  };
  const locked = Object.keys(gate.island_mod_wheels?.locked ?? {});
  gate.can_launch = Boolean(gate.power_type?.is_locked) && locked.length === 4;
  const { bait, convertible } = listStock(world, "floating_islands");
  // Packs of cheese are convertibles, so they join the bait here. Other shelves are left out, such
  // as map_piece with the flying licence.
  islands.shop = { bait: { ...bait, ...convertible } };
}
