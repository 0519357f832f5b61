/*
 * Simulates a crypt whose barricade is built from slats, one for each point of health, and loses
 * health with each hunt. The wall decides both the prey and the loot: lure needs it for crimson
 * cheese, and hunted pays curd behind it and slats without it. The quests build, repair or remove
 * it.
 */
import type { MousoleumLocationStats } from "#models/locationStats/mousoleum";
import type { Call } from "../call";
import { findPrey } from "../here";
import { place, times } from "../place";
import { owned, take } from "../player";
import { refuse } from "../protocol";
import { measureTrap } from "../trap";

const SLAT = "mousoleum_wall_stat_item";
const VAMPIRE = "crypt_countess";
const HOWLER = "moonlit_howler";
const FULL_HEALTH = 30;

const slatsOf = ({ player, world }: Call) => {
  const item_id = world.idOf(SLAT);
  return { item_id, count: owned(player, item_id) };
};

export const mousoleum = place<MousoleumLocationStats>({
  first: {
    wall_health: 0,
    max_wall_health: FULL_HEALTH,
    wall_cost_quantity: FULL_HEALTH,
    power_type_warning: false,
    bait_warning: false,
  },
  states: { barricade: { wall_health: 30 }, breach: { wall_health: 9 } },
  supplies: {
    mousoleum_wall_stat_item: 36,
    crimson_cheese: 10,
    moon_cheese: 10,
    crimson_curd_crafting_item: 0,
  },

  // Refreshes the derived fields: the price of a new wall, and warnings for a trap of another
  // power type than shdw and for a setup that finds no prey.
  update(crypt, visit) {
    crypt.wall_cost_quantity = crypt.max_wall_health;
    crypt.power_type_warning = measureTrap(visit).powerType !== "shdw";
    crypt.bait_warning = findPrey(visit).length === 0;
  },

  /** Crimson cheese attracts its mice only behind a barricade. */
  lure({ wall_health }, { bait, locals }) {
    const zombies = locals.filter(type => type !== VAMPIRE && type !== HOWLER);
    // As many howlers as zombies are added, so they fill half of the list: 4 zombies bring 4
    // howlers.
    if (bait === "moon_cheese" || bait === "crescent_cheese")
      return [...zombies, ...times(zombies.length, HOWLER)];
    if (bait !== "crimson_cheese") return zombies;
    return wall_health > 0 ? [...zombies, ...times(zombies.length, VAMPIRE)] : [];
  },

  hunted(crypt, { mouse, isCaught, find }) {
    // Read before the damage, so the hunt that breaks the wall still pays curd.
    const isBuilt = crypt.wall_health > 0;
    if (isCaught) find(isBuilt ? "crimson_curd_crafting_item" : SLAT, isBuilt ? 1 : 3);
    // A mouse that gets away costs 4 points; a catch or a hunt without a mouse costs 1. From 9, a
    // miss leaves 5, and from 3 it leaves 0.
    const damage = isCaught || !mouse ? 1 : 4;
    crypt.wall_health = Math.max(0, crypt.wall_health - damage);
  },

  quests: {
    mousoleum: {
      build_wall(crypt, call) {
        if (crypt.wall_health > 0) refuse("The barricade already stands.");
        take(call.player, slatsOf(call).item_id, crypt.max_wall_health);
        crypt.wall_health = crypt.max_wall_health;
      },
      repair_wall(crypt, call) {
        if (crypt.wall_health === 0) refuse("There is no barricade to repair.");
        const { item_id, count } = slatsOf(call);
        // Limited by both the slats held and the health lost: at 9 of 30 with 36 slats, 21 are
        // used. The result is 0 for a full wall as well as for an empty stock.
        const slats = Math.min(count, crypt.max_wall_health - crypt.wall_health);
        if (slats === 0) refuse("There is nothing to repair, or nothing to repair it with.");
        take(call.player, item_id, slats);
        crypt.wall_health += slats;
      },
      destroy_wall(crypt) {
        crypt.wall_health = 0;
      },
    },
  },
});
