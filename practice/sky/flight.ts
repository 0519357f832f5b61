/*
 * Runs the course of an airship expedition on the player's `Islands` record, which the functions
 * here change in place. `land` starts a fresh site and log, `huntOnIsland` moves both sides on
 * with each hunt, and `goHome` closes the log and resets the site when the hunts run out. Going
 * home also shuffles a new board, and after a vault island spins the wheels.
 */
import type { MouseRecord } from "#models/MouseModel";
import type { PlaceHunt, Visit } from "../place";
import { owned, take } from "../player";
import { refuse } from "../protocol";
import { cellOf, MODS, PALACE_MODS, PARAGON_MODS, SIGHTS } from "./mods";
import { CODES, codeOf, EXPLORED, type Islands, PAD, type Setup, WIND } from "./record";

type Site = Islands["hunting_site_atts"];

const WARDENS = 4;

/** The steps of a hunt on an island. They are long, so that one sitting is enough for an expedition. */
const STEPS = { caught: 4, missed: 1, wind: 2, enemy: 3 };

/** Random numbers from 0 to 1. The same shuffle always ends in the same way. */
function shuffle(islands: Islands): () => number {
  // The count is kept in the record, so each shuffle starts from another number: roll 1 starts at
  // 7936 and first gives about 0.178. The state stays below the divisor, so a result never reaches
  // 1 and `pick` stays inside its list.
  islands.rolls += 1;
  let state = (islands.rolls * 7919 + 17) % 2147483647;
  return () => {
    state = (state * 48271) % 2147483647;
    return state / 2147483647;
  };
}

const pick = <Choice>(list: readonly Choice[], chance: () => number): Choice =>
  list[Math.floor(chance() * list.length)] as Choice;

/** Shuffles the board. It has only mods that the oculus finds by now, with enough air between. */
export function shuffleBoard(islands: Islands): void {
  const chance = shuffle(islands);
  const { airship, hunting_site_atts: site } = islands;
  const seen = SIGHTS.slice(0, airship.oculus_level).flatMap(([mods]) => mods);
  // Each entry is equally likely, so the two added entries of "empty_sky" raise its share. At high
  // altitude the paragon mods come in their place.
  const mods = [...seen, ...(site.is_high_altitude ? PARAGON_MODS : ["empty_sky", "empty_sky"])];
  islands.board_grid_data = [0, 1, 2, 3].map(() =>
    [0, 1, 2, 3].map(() => cellOf(pick(mods, chance))),
  );
}

export function spinWheels(islands: Islands): void {
  const chance = shuffle(islands);
  const { power_type, island_mod_wheels: wheels } = islands.sky_gate_data;
  // Locked values keep what they show, and the type and its code must change together.
  if (power_type && !power_type.is_locked) {
    power_type.value = `${pick(Object.keys(CODES), chance)}_vault`;
    power_type.power_type_value = codeOf(power_type.value);
  }
  if (!wheels?.values) return;
  for (const wheel of Object.keys(wheels.values))
    if (!wheels.locked?.[wheel]) wheels.values[wheel] = pick(PALACE_MODS, chance);
}

/**
 * These fields are laid over the old site, so those not named here, such as `sky_wardens_caught`
 * and `is_fuel_enabled`, last from island to island. Users clone it to keep its array from being
 * shared.
 */
export const NEW_SITE = {
  island_mod_types: [],
  island_progress: 0,
  enemy_progress: 0,
  hunts_remaining: 25,
  has_enemy: true,
  has_encountered_enemy: false,
  is_enemy_encounter: false,
  has_defeated_enemy: false,
  has_treasure_trove: false,
  is_high_tier_island: false,
  is_vault_island: false,
};

export const NEW_LOG = {
  island_name: "",
  island_type: "",
  island_mod_types: [],
  island_mods_and_levels: {},
  island_progress: 0,
  num_mouse_catches: 0,
  num_hunts_on_island: 0,
  enemy_type: "",
  is_high_tier_island: false,
  is_vault_island: false,
  gold: 0,
  points: 0,
  loot: {},
};

/** Lands the airship on an island. */
export function land(
  islands: Islands,
  island_type: string,
  mods: string[],
  { useSetup, ...visit }: Visit & { useSetup: boolean },
): void {
  Object.assign(islands.hunting_site_atts, structuredClone(NEW_SITE), {
    island_type,
    island_mod_types: mods,
  });
  islands.before = { player: 0, enemy: 0 };
  islands.log = structuredClone(NEW_LOG);
  islands.has_flight_log = false;
  const setup = islands.setups[codeOf(island_type)];
  if (useSetup && setup) armSetup(setup, visit);
}

export function goHome(islands: Islands): void {
  const site = islands.hunting_site_atts;
  // The log must be filled before the site is reset below, which wipes the progress and the mods.
  Object.assign(islands.log, {
    island_name: site.island_name,
    island_type: site.island_type,
    island_mod_types: site.island_mod_types,
    island_mods_and_levels: countAll(site.island_mod_types as string[]),
    island_progress: site.island_progress,
    enemy_type: site.has_defeated_enemy ? site.enemy?.type : "",
    is_high_tier_island: site.is_high_tier_island,
    is_vault_island: site.is_vault_island,
  });
  // Leaving a high tier island uses up the altitude and its wardens. This comes before the
  // shuffle, which reads the altitude to choose its mods.
  if (site.is_high_tier_island) {
    site.is_high_altitude = false;
    site.sky_wardens_caught = 0;
  }
  if (site.is_vault_island) {
    const { power_type, island_mod_wheels: wheels } = islands.sky_gate_data;
    // Both locks are opened first, because `spinWheels` passes over whatever is locked.
    if (power_type) power_type.is_locked = false;
    if (wheels) wheels.locked = {};
    spinWheels(islands);
  }
  Object.assign(site, structuredClone(NEW_SITE), { island_type: PAD });
  islands.has_flight_log = true;
  shuffleBoard(islands);
}

/**
 * Counts repeats: two of one type and one of another give 2 and 1.
 */
const countAll = (types: readonly string[]): Record<string, number> =>
  Object.fromEntries(types.map(type => [type, types.filter(other => other === type).length]));

export function armSetup(setup: Setup, { player, world }: Visit): void {
  const { weapon_id, weapon_skin_item_id, base_id, bait_id, trinket_id } = setup;
  const has = (id: number | null | undefined) => id != null && owned(player, id) > 0;
  Object.assign(player.trap, { weapon_id, weapon_skin_item_id, base_id });
  // Bait and trinket that the player has run out of are left empty.
  player.trap.bait_id = has(bait_id) ? bait_id : null;
  player.trap.trinket_id = has(trinket_id) ? trinket_id : null;
  if (!world.findItem(weapon_id)) refuse("This setup has no weapon.");
}

/** Makes a hunt on an island. Its warden comes when both sides have met. */
export function huntOnIsland(islands: Islands, hunt: PlaceHunt): void {
  const { player, world, mouse, isCaught, find } = hunt;
  const { hunting_site_atts: site, log } = islands;
  const wind = world.idOf(WIND);
  // The wind is checked before it is taken, so the last one still speeds this hunt; the next hunt
  // switches the fuel off.
  site.is_fuel_enabled &&= owned(player, wind) > 0;
  if (site.is_fuel_enabled) take(player, wind);
  // Keeps the progress from before this hunt, so it must be set before `explore` changes it.
  islands.before = { player: site.island_progress, enemy: site.enemy_progress };
  site.hunts_remaining = Number(site.hunts_remaining) - 1;
  log.num_hunts_on_island += 1;

  if (isCaught && mouse) {
    takeLoot(islands, mouse, find);
    // A catch of the enemy ends the encounter before `explore` runs, so the same hunt already
    // moves the player on.
    if (site.is_enemy_encounter && mouse.type === site.enemy?.type) defeatEnemy(site);
  }
  explore(site, isCaught);
  if (site.island_progress >= EXPLORED && !site.has_treasure_trove) {
    site.has_treasure_trove = true;
    find("large_supply_pack_convertible");
  }
  // Going home comes last, so that the log includes the progress of the final hunt.
  if (site.hunts_remaining <= 0) goHome(islands);
}

function takeLoot(
  { hunting_site_atts: site, log }: Islands,
  { gold, points }: MouseRecord,
  find: PlaceHunt["find"],
): void {
  log.num_mouse_catches += 1;
  log.gold += gold;
  log.points += points;
  const reached = site.activated_island_mod_types as string[];
  // A reached loot cache doubles the finds of all reached mods, itself included: a count of 3
  // becomes 6, both for the player and in the log.
  const times = reached.includes("loot_cache") ? 2 : 1;
  for (const [type, count] of reached.flatMap(mod => Object.entries(MODS[mod]?.finds ?? {}))) {
    find(type, count * times);
    log.loot[type] = (log.loot[type] ?? 0) + count * times;
  }
}

function defeatEnemy(site: Site): void {
  site.is_enemy_encounter = false;
  site.has_defeated_enemy = true;
  // Enemies on high tier and vault islands don't add to the wardens. The count stops at 4, and
  // reaching 4 opens the high altitude.
  if (!site.is_high_tier_island && !site.is_vault_island)
    site.sky_wardens_caught = Math.min(WARDENS, site.sky_wardens_caught + 1);
  site.is_high_altitude = site.sky_wardens_caught === WARDENS;
}

/** Lets both sides get on, until they meet. The player can't get on while the enemy bars the way. */
function explore(site: Site, isCaught: boolean): void {
  // A catch with wind gives 4 + 2 = 6 steps, a miss without it 1.
  const step = (isCaught ? STEPS.caught : STEPS.missed) + (site.is_fuel_enabled ? STEPS.wind : 0);
  if (!site.is_enemy_encounter)
    site.island_progress = Math.min(EXPLORED, site.island_progress + step);
  if (site.has_encountered_enemy) return;
  // The enemy gets at most what the player has left over, so the two together never pass
  // `EXPLORED` while they approach. Once they have met, the enemy's progress stands still.
  site.enemy_progress = Math.min(
    EXPLORED - site.island_progress,
    site.enemy_progress + STEPS.enemy,
  );
  site.has_encountered_enemy = site.island_progress + site.enemy_progress >= EXPLORED;
  // On an island without an enemy the meeting still counts as past, but nothing bars the way.
  site.is_enemy_encounter = site.has_encountered_enemy && site.has_enemy;
}
