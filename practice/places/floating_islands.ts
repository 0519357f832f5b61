/*
 * Describes a journey by airship: the player prepares on the launch pad, lands on an island, hunts
 * there and goes home. This code holds the starting record, sample states and the quest actions,
 * which check their conditions, charge the price and then hand over to the flight functions. One
 * site object inside the record tells where the ship is, and its island type equals PAD while the
 * ship is at home. Several actions demand that, while hunting has an effect on the record only
 * away from it. Ordinary islands take their mods from a board, vault islands from a set of wheels.
 */
import { charge } from "../award";
import type { Call } from "../call";
import { place, times } from "../place";
import { owned } from "../player";
import { refuse } from "../protocol";
import { AIRSHIP_SETS, SHIP_PARTS, shipPicture } from "../sky/airshipSets";
import {
  armSetup,
  goHome,
  huntOnIsland,
  land,
  NEW_LOG,
  NEW_SITE,
  shuffleBoard,
  spinWheels,
} from "../sky/flight";
import { cellOf, PALACE_MODS, SIGHTS } from "../sky/mods";
import {
  BOOSTER_COSTS,
  CODES,
  codeOf,
  ENEMIES,
  FUEL,
  GLASS,
  HUNTS_PER_MOD,
  type Islands,
  lineOf,
  ORE,
  PAD,
  PIRATE_CHEESE,
  SCRAMBLER,
  updateSetups,
  updateSite,
  updateWorkshop,
  WIND,
} from "../sky/record";

const PIRATE = "balloon_privateer";

/**
 * The condition for launching and for rerolling. It is called before any charge, so a player who
 * is out among the islands pays nothing.
 */
const demandPad = ({ hunting_site_atts: site }: Islands): void => {
  if (site.island_type !== PAD) refuse("Your airship is out among the islands.");
};

/**
 * The key under which a trap setup is stored. The form sends an island type, which becomes its
 * code; if no code comes out, the launch pad's key is used. Saving, arming and deleting must all
 * go through here to reach the same entry.
 */
const keyOf = ({ form }: Call): string => codeOf(form.text("island_type")) || PAD;

/**
 * A key such as arcane_island becomes the type arcane_island_vault with the name Arcane.
 */
const vaults = Object.keys(CODES).map(type => ({
  type: `${type}_vault`,
  name: `${type.charAt(0).toUpperCase()}${type.slice(1).replace("_island", "")}`,
}));

/**
 * The starting board, written as mod names and turned into cells. The launch action later reads
 * one line of it to find an island's mods.
 */
const board = [
  ["ore_bonus", "empty_sky", "gem_bonus", "sky_cheese"],
  ["empty_sky", "loot_cache", "ore_bonus", "empty_sky"],
  ["sky_cheese", "fog_shrine", "sky_pirates", "ore_bonus"],
  ["gem_bonus", "ore_bonus", "empty_sky", "loot_cache"],
].map(row => row.map(cellOf));

/**
 * Shared by the sample states in which the enemy has been met. It is spread in before a state's
 * own fields, so that these can override it, as "all explored" does with a progress of 40.
 */
const met = { has_encountered_enemy: true, island_progress: 24, enemy_progress: 16 };

/**
 * The first record is complete, while each state names just the fields that differ. Level tables
 * such as oculus_costs count from 1, so level 1 costs 30 ore and 15 glass, level 2 twice as much,
 * and the last key equals the number of SIGHTS.
 */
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
      hull: { type: "", image: "" },
      sail: { type: "airship_sail_pirate", image: shipPicture("sail", "pirate") },
      oculus_level: 6,
      can_upgrade_oculus: true,
      has_sky_vault_upgrade: false,
    },
    is_at_sky_palace: false,
    has_flight_log: false,
    saved_trap_setup: {
      has_setup: false,
      can_arm_setup: false,
      is_active: false,
      name: "",
      items: {},
    },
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
            ...(parts.includes(part) && { can_equip: true }),
          })),
        },
      ]),
    ) as Islands["airship_cosmetic_data"],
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
  // The results of these three calls aren't used, so whatever they work out has to be written into
  // the record itself.
  update(islands, visit) {
    updateSite(islands, visit);
    updateSetups(islands, visit);
    updateWorkshop(islands, visit);
  },
  lure({ hunting_site_atts: site }, { bait, locals }) {
    const enemies = Object.values(ENEMIES);
    // Enemies and the pirate are removed from the locals, since they should appear through an
    // encounter or a mod and not by chance.
    const others = locals.filter(type => !enemies.includes(type) && type !== PIRATE);
    // During an encounter the enemy is the sole mouse, whatever the bait. This comes before the
    // pirate cheese test, so even that cheese draws the enemy.
    if (site.is_enemy_encounter && site.enemy?.type) return times(3, site.enemy.type);
    // Looks at the activated mods, not at all the mods of the island.
    const hasPirates = (site.activated_island_mod_types as string[]).includes("sky_pirates");
    // Pirate cheese attracts nothing else, so without the active mod there is no mouse for it.
    if (bait === PIRATE_CHEESE) return hasPirates ? [PIRATE] : [];
    return hasPirates ? [...others, PIRATE] : others;
  },
  hunted(islands, hunt) {
    // On the launch pad a hunt changes nothing in this record.
    if (islands.hunting_site_atts.island_type !== PAD) huntOnIsland(islands, hunt);
  },
  quests: {
    floating_islands: {
      // Unlike most actions here it returns something: the log, under the name flight_log. Without
      // a log it refuses.
      get_flight_log: ({ has_flight_log, log }) =>
        has_flight_log ? { flight_log: log } : refuse("Nobody has written anything down."),
      toggle_fuel({ hunting_site_atts: site }, { player, world }) {
        // A bottle is needed to switch on, not to switch off. The toggle itself uses none up.
        if (!site.is_fuel_enabled && !owned(player, world.idOf(WIND)))
          refuse("The last bottle is empty.");
        site.is_fuel_enabled = !site.is_fuel_enabled;
      },
      retreat(islands) {
        // Leaving is tied to having met the enemy, not to having beaten it.
        if (!islands.hunting_site_atts.has_encountered_enemy)
          refuse("You can&#39;t leave before you have met who rules here.");
        goHome(islands);
      },

      reroll(islands, call) {
        demandPad(islands);
        // Charged before the board changes, so a player without the item keeps the old board.
        charge(call, { [SCRAMBLER]: 1 });
        shuffleBoard(islands);
      },
      launch(islands, call) {
        demandPad(islands);
        const code = call.form.text("power_type");
        // The form carries a code, while CODES is keyed by island type, so the search runs
        // backwards. The empty list leaves type undefined when no code matches.
        const [type] = Object.entries(CODES).find(([, each]) => each === code) ?? [];
        if (!type) return refuse("There is no such island.");
        // Read from the board before landing, while the line for this code is still the one the
        // player chose.
        const mods = lineOf(islands, code).map(cell => cell.type);
        const { player, world, now, form } = call;
        // The setup flag arrives as text: "true" alone counts, and a missing or different value
        // means no.
        land(islands, type, mods, {
          player,
          world,
          now,
          useSetup: form.text("use_saved_trap_setup") === "true",
        });
        // Fetched after land, so that the mark below goes on the site as the landing leaves it.
        const site = islands.hunting_site_atts;
        // An ordinary island is of the high tier exactly when the flight is at high altitude.
        site.is_high_tier_island = site.is_high_altitude;
        // The refusal above returns a value, so this branch ends with an explicit return as well.
        return undefined;
      },

      upgrade_oculus_level({ airship, oculus_costs }, call) {
        // From level 6 this gives 7, whose price is 210 ore and 105 glass.
        const level = Number(airship.oculus_level) + 1;
        // Past the last level there is no price. The refusal is reached while the argument is
        // worked out, before charge runs.
        charge(call, oculus_costs[level] ?? refuse("There is nothing more to see."));
        airship.oculus_level = level;
      },
      purchase_sky_vault_upgrade({ airship }, call) {
        // The upgrade is bought once. Checking first keeps the price from being taken a second
        // time.
        if (airship.has_sky_vault_upgrade) refuse("They are installed.");
        charge(call, BOOSTER_COSTS);
        airship.has_sky_vault_upgrade = true;
      },
      equip_airship_cosmetic_item({ airship, airship_cosmetic_data: data }, { form }) {
        const wanted = form.record("ship_types");
        // Goes through the known parts and not the form's entries, so other names in the form have
        // no effect.
        for (const part of SHIP_PARTS) {
          const type = wanted.get(part);
          // A part that the form doesn't mention keeps its present look.
          if (!type) continue;
          const items = Object.values(data[part]?.items ?? []);
          const item = items.find(each => each.type === type);
          // The default look isn't among the items, so it is handled before the ownership test. It
          // empties the part; any other look needs can_equip, which the starting record sets for
          // sets that include the part.
          if (type === "default") airship[part] = { type: "", image: "" };
          else if (item?.can_equip) airship[part] = { type, image: item.image };
          else refuse("This part isn&#39;t yours yet.");
        }
      },

      reroll_sky_palace(islands, call) {
        demandPad(islands);
        // Costs the same item as a reroll of the board, but turns the palace wheels instead.
        charge(call, { [SCRAMBLER]: 1 });
        spinWheels(islands);
      },
      toggle_power_type_wheel_lock({ sky_gate_data: { power_type } }) {
        // Without a power type wheel in the record, the request does nothing.
        if (power_type) power_type.is_locked = !power_type.is_locked;
      },
      toggle_gate_wheel_lock({ sky_gate_data: { island_mod_wheels: wheels } }, { form }) {
        const wheel = form.text("wheel_index");
        // The wheel must have a value, as wheels 1 to 4 do at the start. Unlocking deletes the key
        // instead of storing false, so the locked record holds locked wheels alone.
        if (!wheels?.values?.[wheel] || !wheels.locked) refuse("There is no such wheel.");
        else if (wheels.locked[wheel]) delete wheels.locked[wheel];
        else wheels.locked[wheel] = true;
      },
      launch_vault(islands, call) {
        demandPad(islands);
        const { sky_gate_data: gate, airship } = islands;
        // The upgrade and the wheels are checked before the fuel is charged, so a refused launch
        // costs nothing.
        if (!airship.has_sky_vault_upgrade) refuse("Your airship doesn&#39;t fly that high.");
        if (!gate.can_launch) refuse("The wheels are still turning.");
        // The price comes from the record, 5 at the start, and not from the form.
        charge(call, { [FUEL]: gate.min_num_rocket_fuel ?? 0 });
        const { player, world, now, form } = call;
        // The island type and its mods come from the wheels here, not from the board.
        land(
          islands,
          gate.power_type?.value ?? "",
          Object.values(gate.island_mod_wheels?.values ?? {}),
          { player, world, now, useSetup: form.text("use_saved_trap_setup") === "true" },
        );
        // Set after landing, on the site that land has prepared, to tell a vault island from an
        // ordinary one.
        islands.hunting_site_atts.is_vault_island = true;
      },

      save_setup({ setups }, call) {
        // The last activity is left out, because it belongs to the moment and not to the setup.
        // The rest goes into a new object, so assigning to the trap's fields later doesn't alter
        // what was saved.
        const { last_activity, ...setup } = call.player.trap;
        // A second save for the same island replaces the first.
        setups[keyOf(call)] = setup;
      },
      arm_saved_setup({ setups }, call) {
        // With nothing saved under the key, the refusal comes before armSetup is called and the
        // trap stays as it is.
        armSetup(setups[keyOf(call)] ?? refuse("Nothing is saved here."), call);
      },
      delete_current_setup({ setups }, call) {
        // Deleting a key that isn't there has no effect, so no check is needed.
        delete setups[keyOf(call)];
      },
    },
  },
});
