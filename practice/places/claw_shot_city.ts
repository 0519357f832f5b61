/*
 * Presents the player's poster, which is stored as a treasure map, as the record of a town. The
 * update step rebuilds the record from the map, the trap and the inventory, and the mice that can
 * be met depend on the phase it finds. Going the other way, arranged turns a wished-for record
 * into a map, items and a weapon, so that the next update arrives at the same phase. Catching the
 * bounty hunter without a poster yields one, which starts the round.
 */
import type { ClawShotCityLocationStats } from "#models/locationStats/claw_shot_city";
import { MAP_KINDS } from "../catalogue/treasureMaps";
import { place, times, type Visit } from "../place";
import { give, owned } from "../player";
import { measureTrap } from "../trap";
import {
  idOf,
  isComplete,
  kindOf,
  leave,
  makeMap,
  posterOf,
  type TreasureMap,
} from "../treasureMap";
import type { Written } from "../written";

const POSTER = "wanted_poster_convertible";
const GAVEL = "sheriffs_gavel_weapon";
const HUNTER = "bounty_hunter";
/**
 * The order matters: the last mouse is the boss and the ones before it are the wanted gang.
 * Without a poster kind the list is empty and BOSS is an empty string.
 */
const GANG = MAP_KINDS.poster?.mice ?? [];
const BOSS = GANG.at(-1) ?? "";

/**
 * The order of the tests decides. A complete map shows its reward whatever the trap is, while an
 * unfinished map or a sealed poster is hidden as lawless until the trap has the law power type.
 */
function getPhase(map: TreasureMap | undefined, visit: Visit): ClawShotCityLocationStats["phase"] {
  if (map && isComplete(map)) return "has_reward";
  if (measureTrap(visit).powerType !== "law") return "lawless";
  if (map) return "active_poster";
  return owned(visit.player, visit.world.idOf(POSTER)) > 0 ? "has_poster" : "need_poster";
}

/** The town's poster is a treasure map: all changes of that show here. */
export const claw_shot_city = place<Written<ClawShotCityLocationStats>>({
  first: {
    phase: "active_poster",
    gangs_caught: 3,
    name: "",
    wanted: GANG.slice(0, -1).map((type, index) => ({ type, is_caught: index < 2 })),
    boss: null,
    upgraded: false,
    reward_type: "",
  },
  states: {
    lawless: { phase: "lawless" },
    "no poster": { phase: "need_poster" },
    "sealed poster": { phase: "has_poster" },
    upgraded: { upgraded: true },
    reward: { phase: "has_reward" },
  },
  supplies: { [POSTER]: 0, [GAVEL]: 1, fools_gold_stat_item: 12 },

  arranged({ phase, wanted, upgraded }, { player, world, shelf }) {
    const shelved = shelf("treasureMaps");
    const old = posterOf(shelved.maps, player);
    // The player gives up the earlier poster first, so that posterOf can't come upon it instead of
    // the new one.
    if (old) leave(shelved.maps, old, player);
    const poster = world.idOf(POSTER);
    // Clears any poster item, so that has_poster is the one phase that leaves the player holding
    // it.
    delete player.inventory[poster];
    if (phase === "has_poster") give(player, poster);
    if (phase === "active_poster" || phase === "has_reward") {
      // Raised before use, so the new map gets a number after the last one given out.
      shelved.last_id += 1;
      const map = makeMap(world, shelved.last_id, "poster", idOf(player));
      // A reward needs the whole gang with its boss. Otherwise the marked mice are counted: the
      // first record marks two, so two are caught.
      const caught =
        phase === "has_reward" ? GANG.length : wanted.filter(each => each.is_caught).length;
      // Mice are credited from the front of GANG. The number of marks counts here, not which mice
      // bore them.
      for (const type of GANG.slice(0, caught)) map.mice[type] = idOf(player);
      if (upgraded) map.upgrader = idOf(player);
      shelved.maps[map.id] = map;
    }
    // The phase can't be stored directly, since getPhase reads it off the trap's power type. The
    // weapon therefore has to suit the phase.
    const weapon = world.idOf(phase === "lawless" ? "high_tension_spring_weapon" : GAVEL);
    player.inventory[weapon] = 1;
    Object.assign(player.trap, { weapon_id: weapon, weapon_skin_item_id: null });
  },

  update(city, { player, world, now, shelf }) {
    const map = posterOf(shelf("treasureMaps").maps, player);
    // An empty finder means that nobody has caught this mouse yet.
    const mice = Object.entries(map?.mice ?? {}).map(([type, finder]) => ({
      type,
      is_caught: finder !== "",
    }));
    const kind = map && kindOf(map);
    // The boss is split off as the last mouse, so the map must keep the order of GANG. Without a
    // map the name is empty, wanted is an empty list and boss an empty object.
    Object.assign(city, {
      phase: getPhase(map, { player, world, now }),
      name: kind?.name.replace("Wanted: ", "") ?? "",
      wanted: mice.slice(0, -1),
      boss: mice.at(-1) ?? {},
      upgraded: Boolean(map?.upgrader),
      reward_type: (map?.upgrader ? kind?.rareChest : kind?.chest) ?? "",
    });
  },

  lure({ phase, wanted }, { locals }) {
    // Both are taken out of the locals, because they may appear only in the phases that add them
    // below.
    const others = locals.filter(type => type !== HUNTER && type !== BOSS);
    if (phase === "need_poster") return [...others, ...times(8, HUNTER)];
    if (phase !== "active_poster") return others;
    // Each gang member still at large gets four entries, so two of them make eight. Caught ones
    // drop out.
    const free = wanted.flatMap(({ type = "", is_caught }) => (is_caught ? [] : times(4, type)));
    // The boss comes out once no gang member is left, with ten entries.
    return [...others, ...(free.length > 0 ? free : times(10, BOSS))];
  },

  hunted({ phase }, { mouse, isCaught, find }) {
    if (isCaught && mouse?.type === HUNTER && phase === "need_poster") find(POSTER);
  },
});
