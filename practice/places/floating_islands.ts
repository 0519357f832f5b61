import type {
  FloatingIslandsBoardCell,
  FloatingIslandsFlightLog,
  FloatingIslandsHuntingSiteAtts,
  FloatingIslandsLocationStats,
  FloatingIslandsModPanel,
} from "#models/locationStats/floating_islands";
import { AIRSHIP_SETS, SHIP_PARTS, shipPicture } from "../airshipSets";
import type { Call } from "../call";
import type { PlaceHunt, Visit } from "../place";
import { place, times } from "../place";
import { type ArmedTrap, owned, take } from "../player";
import { refuse } from "../protocol";
import { cellOf, MODS, PALACE_MODS, PARAGON_MODS, SIGHTS } from "../skyMods";
import { listStock } from "../stock";

type Setup = Omit<ArmedTrap, "last_activity">;

/** What the server alone knows of it. */
interface Islands extends Required<FloatingIslandsLocationStats> {
  hunting_site_atts: Required<FloatingIslandsHuntingSiteAtts>;
  sky_gate_data: Required<FloatingIslandsLocationStats["sky_gate_data"]> & object;
  /** How often anything has been shuffled. */
  rolls: number;
  /** By power type, and that of the launch pad. */
  setups: Record<string, Setup>;
  /** Of this expedition, then of the last one. */
  log: Required<FloatingIslandsFlightLog>;
  /** How far both sides were before the last hunt. */
  before: { player: number; enemy: number };
}

const PAD = "launch_pad_island";
const ORE = "floating_islands_sky_ore_stat_item";
const GLASS = "floating_islands_cloud_gem_stat_item";
const WIND = "bottled_wind_stat_item";
const SCRAMBLER = "sky_scrambler_stat_item";
const FUEL = "airship_rocket_fuel_stat_item";
const PIRATE_CHEESE = "sky_pirate_cheese";
const BOOSTER_COSTS = {
  cloudstone_bangle_stat_item: 2,
  sky_sprocket_stat_item: 2,
  skysoft_silk_stat_item: 2,
  enchanted_wing_stat_item: 2,
};

/** The rows of the board from the top, and its columns from the left: type of island → code of its power. */
const ROWS = {
  arcane_island: "arcn",
  forgotten_island: "frgttn",
  hydro_island: "hdr",
  shadow_island: "shdw",
};
const COLUMNS = {
  draconic_island: "drcnc",
  law_island: "law",
  physical_island: "phscl",
  tactical_island: "tctcl",
};
const CODES: Record<string, string> = { ...ROWS, ...COLUMNS };
const codeOf = (island: string): string => CODES[island.replace("_vault", "")] ?? "";

const HUNTS_PER_MOD = 10;
const EXPLORED = 40;
const WARDENS = 4;
const ENEMIES = {
  warden: "warden_of_the_wind",
  paragon: "paragon_of_the_seven_winds",
  empress: "empress_of_the_upper_air",
};
const PIRATE = "balloon_privateer";
/** So an expedition is over in one sitting. */
const STEPS = { caught: 4, missed: 1, wind: 2, enemy: 3 };

/** From 0 to 1; the same shuffle always ends the same way. */
function shuffle(islands: Islands): () => number {
  islands.rolls += 1;
  let state = (islands.rolls * 7919 + 17) % 2147483647;
  return () => {
    state = (state * 48271) % 2147483647;
    return state / 2147483647;
  };
}

const pick = <Choice>(list: readonly Choice[], chance: () => number): Choice =>
  list[Math.floor(chance() * list.length)] as Choice;

/** What the oculus finds by now, with enough air between. */
function shuffleBoard(islands: Islands): void {
  const chance = shuffle(islands);
  const { airship, hunting_site_atts: site } = islands;
  const seen = SIGHTS.slice(0, airship.oculus_level).flatMap(([mods]) => mods);
  const mods = [...seen, ...(site.is_high_altitude ? PARAGON_MODS : ["empty_sky", "empty_sky"])];
  islands.board_grid_data = [0, 1, 2, 3].map(() =>
    [0, 1, 2, 3].map(() => cellOf(pick(mods, chance))),
  );
}

/** A row from left to right, a column from the foot up. */
function lineOf(islands: Islands, code: string): FloatingIslandsBoardCell[] {
  const board = islands.board_grid_data as FloatingIslandsBoardCell[][];
  const row = Object.values(ROWS).indexOf(code);
  if (row >= 0) return board[row] ?? [];
  const column = Object.values(COLUMNS).indexOf(code);
  return board.flatMap(cells => cells[column] ?? []).reverse();
}

function spinWheels(islands: Islands): void {
  const chance = shuffle(islands);
  const { power_type, island_mod_wheels: wheels } = islands.sky_gate_data;
  if (power_type && !power_type.is_locked) {
    power_type.value = `${pick(Object.keys(CODES), chance)}_vault`;
    power_type.power_type_value = codeOf(power_type.value);
  }
  if (!wheels?.values) return;
  for (const wheel of Object.keys(wheels.values))
    if (!wheels.locked?.[wheel]) wheels.values[wheel] = pick(PALACE_MODS, chance);
}

const NEW_SITE = {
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

const NEW_LOG = {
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

/** The airship lands. */
function land(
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

function goHome(islands: Islands): void {
  const site = islands.hunting_site_atts;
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
  if (site.is_high_tier_island) {
    site.is_high_altitude = false;
    site.sky_wardens_caught = 0;
  }
  if (site.is_vault_island) {
    const { power_type, island_mod_wheels: wheels } = islands.sky_gate_data;
    if (power_type) power_type.is_locked = false;
    if (wheels) wheels.locked = {};
    spinWheels(islands);
  }
  Object.assign(site, structuredClone(NEW_SITE), { island_type: PAD });
  islands.has_flight_log = true;
  shuffleBoard(islands);
}

const countAll = (types: readonly string[]): Record<string, number> =>
  Object.fromEntries(types.map(type => [type, types.filter(other => other === type).length]));

function armSetup(setup: Setup, { player, world }: Visit): void {
  const { weapon_id, weapon_skin_item_id, base_id, bait_id, trinket_id } = setup;
  const has = (id: number | null) => id !== null && owned(player, id) > 0;
  Object.assign(player.trap, { weapon_id, weapon_skin_item_id, base_id });
  player.trap.bait_id = has(bait_id) ? bait_id : null;
  player.trap.trinket_id = has(trinket_id) ? trinket_id : null;
  if (!world.findItem(weapon_id)) refuse("This setup has no weapon.");
}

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
  const start = index * HUNTS_PER_MOD;
  const pips = Array.from({ length: HUNTS_PER_MOD }, (_, pip) => {
    const hunt = start + pip;
    if (hunt < site.island_progress) return { owner: "player", has_changed: hunt >= before.player };
    if (hunt >= EXPLORED - site.enemy_progress)
      return { owner: "enemy", has_changed: hunt < EXPLORED - before.enemy };
    return { owner: null, has_changed: false };
  });
  const is_complete = site.island_progress >= start + HUNTS_PER_MOD;
  const is_failed = !is_complete && pips.every(({ owner }) => owner === "enemy");
  return {
    type,
    name,
    description: about,
    level: (site.island_mod_types as string[]).slice(0, index + 1).filter(mod => mod === type)
      .length,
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
  const { name = "", thumbnail = "" } = world.findItem(type) ?? {};
  return { type, name, thumb: thumbnail ?? "" };
};

function tellSite(islands: Islands, visit: Visit): void {
  const { world } = visit;
  const site = islands.hunting_site_atts;
  const code = codeOf(site.island_type);
  const power = world.catalogue.powerTypes.find(({ type }) => type === code)?.name ?? "";
  if (site.island_type === PAD) {
    Object.assign(site, { island_name: "Launch Pad", island_power_type: "", enemy: null });
    Object.assign(site, { island_mod_panels: [], island_loot: [], one_time_reward: [] });
    islands.is_at_sky_palace = false;
    return;
  }
  // Wished for by its type alone.
  if ((site.island_mod_types as string[]).length === 0)
    site.island_mod_types = lineOf(islands, code || "arcn").map(({ type }) => type);
  const mods = site.island_mod_types as string[];
  const enemy = world.findMouse(
    site.is_high_tier_island
      ? ENEMIES.paragon
      : site.is_vault_island
        ? ENEMIES.empress
        : ENEMIES.warden,
  );
  const panels = mods.map((type, index) => panelOf(islands, visit, type, index));
  const finds = Object.assign({}, ...mods.map(type => MODS[type]?.finds));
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

function tellSetups(islands: Islands, { player, world }: Visit): void {
  const { hunting_site_atts: site, setups } = islands;
  const tell = (key: string) => {
    const setup = setups[key];
    const is_active = Boolean(setup && isArmed(setup, player.trap));
    const has = (id: number | null) => id === null || owned(player, id) > 0;
    const can_arm_setup = Boolean(
      setup && !is_active && has(setup.bait_id) && has(setup.trinket_id),
    );
    return { has_setup: Boolean(setup), can_arm_setup, is_active };
  };
  islands.saved_trap_setups = Object.fromEntries(
    Object.values(CODES).map(code => [code, tell(code)]),
  );
  const key = codeOf(site.island_type) || PAD;
  const partOf = (id: number | null | undefined) => {
    const item = world.findItem(id);
    return item
      ? { type: item.type, name: item.name, thumb: item.thumbnail ?? "", is_empty: false }
      : { type: "", name: "", thumb: "", is_empty: true };
  };
  islands.saved_trap_setup = {
    ...tell(key),
    name: site.island_name,
    items: {
      weapon: partOf(setups[key]?.weapon_id),
      base: partOf(setups[key]?.base_id),
      bait: partOf(setups[key]?.bait_id),
      trinket: partOf(setups[key]?.trinket_id),
    },
  };
}

/** What can be bought, and with what. */
function tellWorkshop(islands: Islands, { player, world }: Visit): void {
  const { airship, oculus_costs, sky_gate_data: gate } = islands;
  const has = ([type, quantity]: [string, number]) => owned(player, world.idOf(type)) >= quantity;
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
  islands.shop = { bait: { ...bait, ...convertible } };
}

/** A warden comes when both have met. */
function huntOnIsland(islands: Islands, hunt: PlaceHunt): void {
  const { player, world, mouse, isCaught, find } = hunt;
  const { hunting_site_atts: site, log } = islands;
  const wind = world.idOf(WIND);
  site.is_fuel_enabled &&= owned(player, wind) > 0;
  if (site.is_fuel_enabled) take(player, wind);
  islands.before = { player: site.island_progress, enemy: site.enemy_progress };
  site.hunts_remaining = Number(site.hunts_remaining) - 1;
  log.num_hunts_on_island += 1;

  if (isCaught && mouse) {
    log.num_mouse_catches += 1;
    log.gold += mouse.gold;
    log.points += mouse.points;
    const reached = site.activated_island_mod_types as string[];
    const times = reached.includes("loot_cache") ? 2 : 1;
    for (const [type, count] of reached.flatMap(mod => Object.entries(MODS[mod]?.finds ?? {}))) {
      find(type, count * times);
      log.loot[type] = (log.loot[type] ?? 0) + count * times;
    }
    if (site.is_enemy_encounter && mouse.type === site.enemy?.type) {
      site.is_enemy_encounter = false;
      site.has_defeated_enemy = true;
      if (!site.is_high_tier_island && !site.is_vault_island)
        site.sky_wardens_caught = Math.min(WARDENS, site.sky_wardens_caught + 1);
      site.is_high_altitude = site.sky_wardens_caught === WARDENS;
    }
  }

  const { caught, missed, wind: blown, enemy } = STEPS;
  const step = (isCaught ? caught : missed) + (site.is_fuel_enabled ? blown : 0);
  // While the enemy bars the way, nobody gets on.
  if (!site.is_enemy_encounter)
    site.island_progress = Math.min(EXPLORED, site.island_progress + step);
  if (!site.has_encountered_enemy) {
    site.enemy_progress = Math.min(EXPLORED - site.island_progress, site.enemy_progress + enemy);
    site.has_encountered_enemy = site.island_progress + site.enemy_progress >= EXPLORED;
    site.is_enemy_encounter = site.has_encountered_enemy && site.has_enemy;
  }
  if (site.island_progress >= EXPLORED && !site.has_treasure_trove) {
    site.has_treasure_trove = true;
    find("large_supply_pack_convertible");
  }
  if (site.hunts_remaining <= 0) goHome(islands);
}

/** Pays for something in the workshop. */
function payWith({ player, world }: Call, costs: Record<string, number>): void {
  for (const [type, count] of Object.entries(costs)) take(player, world.idOf(type), count);
}

const demandPad = ({ hunting_site_atts: site }: Islands): void => {
  if (site.island_type !== PAD) refuse("Your airship is out among the islands.");
};

const keyOf = ({ form }: Call): string => codeOf(form.text("island_type")) || PAD;

const vaults = Object.keys(CODES).map(type => ({
  type: `${type}_vault`,
  name: `${type.charAt(0).toUpperCase()}${type.slice(1).replace("_island", "")}`,
}));

const board = [
  ["ore_bonus", "empty_sky", "gem_bonus", "sky_cheese"],
  ["empty_sky", "loot_cache", "ore_bonus", "empty_sky"],
  ["sky_cheese", "fog_shrine", "sky_pirates", "ore_bonus"],
  ["gem_bonus", "ore_bonus", "empty_sky", "loot_cache"],
].map(row => row.map(cellOf));

const met = { has_encountered_enemy: true, island_progress: 24, enemy_progress: 16 };

export const floating_islands = place<Islands>({
  first: {
    hunting_site_atts: {
      ...NEW_SITE,
      island_type: PAD,
      island_name: "",
      island_power_type: "",
      activated_island_mod_types: [],
      island_mod_panels: [],
      num_hunts_per_mod: HUNTS_PER_MOD,
      enemy: null,
      enemy_encounter_hunts_remaining: 0,
      island_loot: [],
      one_time_reward: [],
      is_island_fully_explored: false,
      is_fuel_enabled: false,
      is_high_altitude: false,
      sky_wardens_caught: 1,
    },
    airship: {
      balloon: { type: "airship_balloon_pirate", image: shipPicture("balloon", "pirate") },
      hull: { type: null, image: null },
      sail: { type: "airship_sail_pirate", image: shipPicture("sail", "pirate") },
      oculus_level: 6,
      can_upgrade_oculus: true,
      has_sky_vault_upgrade: false,
    },
    is_at_sky_palace: false,
    has_flight_log: false,
    saved_trap_setup: {},
    saved_trap_setups: {},
    hud_bag: {
      item_types: [
        "sky_cheese",
        "extra_rich_sky_cheese",
        PIRATE_CHEESE,
        "cloud_curd_crafting_item",
        "sky_pirate_cheese_curd_crafting_item",
        "magic_essence_craft_item",
        ORE,
        GLASS,
        WIND,
        SCRAMBLER,
        "high_altitude_license_stat_item",
        "cloudstone_bangle_stat_item",
        "sky_sprocket_stat_item",
        "skysoft_silk_stat_item",
        "enchanted_wing_stat_item",
        FUEL,
      ],
      sky_palace_item_types: [FUEL],
    },
    shop: { bait: {} },
    sky_gate_data: {
      can_launch: false,
      min_num_rocket_fuel: 5,
      power_type: {
        value: "arcane_island_vault",
        power_type_value: "arcn",
        possible_values: vaults,
        is_locked: false,
      },
      island_mod_wheels: {
        values: { 1: "charm_bonus", 2: "ore_gem_bonus", 3: "loot_cache", 4: "cloudstone_bonus" },
        possible_values: PALACE_MODS.map(cellOf),
        locked: {},
      },
      booster: { can_purchase: false, costs: [] },
    },
    board_grid_data: board,
    airship_cosmetic_data: Object.fromEntries(
      SHIP_PARTS.map(part => [
        part,
        {
          owned: AIRSHIP_SETS.filter(({ parts }) => parts.includes(part)).length,
          total: AIRSHIP_SETS.length,
          items: AIRSHIP_SETS.map(({ type, name, parts }) => ({
            type: `airship_${part}_${type}`,
            name,
            image: shipPicture(part, type),
            category: part,
            ...(parts.includes(part) && { can_equip: true }),
          })),
        },
      ]),
    ),
    oculus_costs: Object.fromEntries(
      SIGHTS.map((_, index) => [index + 1, { [ORE]: 30 * (index + 1), [GLASS]: 15 * (index + 1) }]),
    ),
    oculus_descriptions: Object.fromEntries(SIGHTS.map(([, about], index) => [index + 1, about])),
    oculus_icon_types: Object.fromEntries(SIGHTS.map(([mods], index) => [index + 1, mods])),
    rolls: 0,
    setups: {},
    log: {
      ...NEW_LOG,
      island_name: "Hydro Island",
      island_type: "hydro_island",
      island_mod_types: ["ore_bonus", "sky_cheese", "sky_cheese", "loot_cache"],
      island_mods_and_levels: { ore_bonus: 1, sky_cheese: 2, loot_cache: 1 },
      island_progress: 33,
      num_mouse_catches: 11,
      num_hunts_on_island: 14,
      enemy_type: ENEMIES.warden,
      gold: 3180,
      points: 26_400,
      loot: { [ORE]: 24, cloud_curd_crafting_item: 45, [GLASS]: 3 },
    },
    before: { player: 0, enemy: 0 },
  },
  states: {
    "before the warden": {
      hunting_site_atts: { island_type: "arcane_island", island_progress: 13, enemy_progress: 9 },
      before: { player: 9, enemy: 6 },
    },
    "with the warden": {
      hunting_site_atts: {
        island_type: "physical_island",
        ...met,
        is_enemy_encounter: true,
        is_fuel_enabled: true,
      },
    },
    "all explored": {
      hunting_site_atts: {
        island_type: "hydro_island",
        ...met,
        has_defeated_enemy: true,
        has_treasure_trove: true,
        island_progress: 40,
        sky_wardens_caught: 3,
      },
    },
    "without an enemy": {
      hunting_site_atts: {
        island_type: "shadow_island",
        ...met,
        has_enemy: false,
        hunts_remaining: 1,
      },
    },
    "high altitude": {
      has_flight_log: true,
      hunting_site_atts: { is_high_altitude: true, sky_wardens_caught: 4 },
      airship: { has_sky_vault_upgrade: true, oculus_level: 9 },
    },
    paragon: {
      hunting_site_atts: {
        island_type: "law_island",
        ...met,
        island_mod_types: ["paragon_cache_a", "paragon_cache_b", "sky_pirates", "paragon_cache_d"],
        is_enemy_encounter: true,
        is_high_altitude: true,
        is_high_tier_island: true,
        sky_wardens_caught: 4,
      },
    },
    "sky palace": {
      hunting_site_atts: {
        island_type: "draconic_island_vault",
        ...met,
        island_mod_types: ["charm_bonus", "ore_gem_bonus", "sky_pirates", "cloudstone_bonus"],
        has_defeated_enemy: true,
        is_vault_island: true,
      },
    },
  },
  supplies: {
    complete_floating_islands_adv: 1,
    sky_cheese: 40,
    extra_rich_sky_cheese: 12,
    [PIRATE_CHEESE]: 8,
    cloud_curd_crafting_item: 120,
    sky_pirate_cheese_curd_crafting_item: 24,
    magic_essence_craft_item: 30,
    [ORE]: 1240,
    [GLASS]: 620,
    [WIND]: 36,
    [SCRAMBLER]: 14,
    [FUEL]: 12,
    high_altitude_license_stat_item: 1,
    ...Object.fromEntries(Object.keys(BOOSTER_COSTS).map(type => [type, 5])),
  },
  update(islands, visit) {
    tellSite(islands, visit);
    tellSetups(islands, visit);
    tellWorkshop(islands, visit);
  },
  lure({ hunting_site_atts: site }, { bait, locals }) {
    const enemies = Object.values(ENEMIES);
    const others = locals.filter(type => !enemies.includes(type) && type !== PIRATE);
    if (site.is_enemy_encounter && site.enemy?.type) return times(3, site.enemy.type);
    const hasPirates = (site.activated_island_mod_types as string[]).includes("sky_pirates");
    if (bait === PIRATE_CHEESE) return hasPirates ? [PIRATE] : [];
    return hasPirates ? [...others, PIRATE] : others;
  },
  hunted(islands, hunt) {
    if (islands.hunting_site_atts.island_type !== PAD) huntOnIsland(islands, hunt);
  },
  quests: {
    floating_islands: {
      get_flight_log: ({ has_flight_log, log }) =>
        has_flight_log ? { flight_log: log } : refuse("Nobody has written anything down."),
      toggle_fuel({ hunting_site_atts: site }, { player, world }) {
        if (!site.is_fuel_enabled && !owned(player, world.idOf(WIND)))
          refuse("The last bottle is empty.");
        site.is_fuel_enabled = !site.is_fuel_enabled;
      },
      retreat(islands) {
        if (!islands.hunting_site_atts.has_encountered_enemy)
          refuse("You can&#39;t leave before you have met who rules here.");
        goHome(islands);
      },

      reroll(islands, call) {
        demandPad(islands);
        payWith(call, { [SCRAMBLER]: 1 });
        shuffleBoard(islands);
      },
      launch(islands, call) {
        demandPad(islands);
        const code = call.form.text("power_type");
        const [type] = Object.entries(CODES).find(([, each]) => each === code) ?? [];
        if (!type) return refuse("There is no such island.");
        const mods = lineOf(islands, code).map(cell => cell.type);
        const { player, world, now, form } = call;
        land(islands, type, mods, {
          player,
          world,
          now,
          useSetup: form.text("use_saved_trap_setup") === "true",
        });
        const site = islands.hunting_site_atts;
        site.is_high_tier_island = site.is_high_altitude;
        return undefined;
      },

      upgrade_oculus_level({ airship, oculus_costs }, call) {
        const level = Number(airship.oculus_level) + 1;
        payWith(call, oculus_costs[level] ?? refuse("There is nothing more to see."));
        airship.oculus_level = level;
      },
      purchase_sky_vault_upgrade({ airship }, call) {
        if (airship.has_sky_vault_upgrade) refuse("They are installed.");
        payWith(call, BOOSTER_COSTS);
        airship.has_sky_vault_upgrade = true;
      },
      equip_airship_cosmetic_item({ airship, airship_cosmetic_data: data }, { form }) {
        const wanted = form.record("ship_types");
        for (const part of SHIP_PARTS) {
          const type = wanted.get(part);
          if (!type) continue;
          const items = Object.values(data[part]?.items ?? []);
          const item = items.find(each => each.type === type);
          if (type === "default") airship[part] = { type: null, image: null };
          else if (item?.can_equip) airship[part] = { type, image: item.image };
          else refuse("This part isn&#39;t yours yet.");
        }
      },

      reroll_sky_palace(islands, call) {
        demandPad(islands);
        payWith(call, { [SCRAMBLER]: 1 });
        spinWheels(islands);
      },
      toggle_power_type_wheel_lock({ sky_gate_data: { power_type } }) {
        if (power_type) power_type.is_locked = !power_type.is_locked;
      },
      toggle_gate_wheel_lock({ sky_gate_data: { island_mod_wheels: wheels } }, { form }) {
        const wheel = form.text("wheel_index");
        if (!wheels?.values?.[wheel] || !wheels.locked) refuse("There is no such wheel.");
        else if (wheels.locked[wheel]) delete wheels.locked[wheel];
        else wheels.locked[wheel] = true;
      },
      launch_vault(islands, call) {
        demandPad(islands);
        const { sky_gate_data: gate, airship } = islands;
        if (!airship.has_sky_vault_upgrade) refuse("Your airship doesn&#39;t fly that high.");
        if (!gate.can_launch) refuse("The wheels are still turning.");
        payWith(call, { [FUEL]: gate.min_num_rocket_fuel ?? 0 });
        const { player, world, now, form } = call;
        land(
          islands,
          gate.power_type?.value ?? "",
          Object.values(gate.island_mod_wheels?.values ?? {}),
          { player, world, now, useSetup: form.text("use_saved_trap_setup") === "true" },
        );
        islands.hunting_site_atts.is_vault_island = true;
      },

      save_setup({ setups }, call) {
        const { last_activity, ...setup } = call.player.trap;
        setups[keyOf(call)] = setup;
      },
      arm_saved_setup({ setups }, call) {
        armSetup(setups[keyOf(call)] ?? refuse("Nothing is saved here."), call);
      },
      delete_current_setup({ setups }, call) {
        delete setups[keyOf(call)];
      },
    },
  },
});
