/*
 * Plays a war in numbered waves, with a portal wave that can be opened from the last one. The
 * record holds how many soldiers of each kind remain and the current streak of catches of one
 * kind. A hunt goes through fight, which changes those numbers; when none are left, hunted musters
 * the next wave or, after a final one, awards a victory and starts again at wave 1. The quest
 * actions reach the same muster function by spending an item.
 */
import type { DesertWarpathLocationStats } from "#models/locationStats/desert_warpath";
import type { MouseRecord } from "#models/MouseModel";
import { type PlaceHunt, place, times, type Visit } from "../place";
import { take } from "../player";
import { refuse } from "../protocol";

type War = Required<DesertWarpathLocationStats>;

const STRIKE = "artillery_strike_stat_item";
const PROJECTOR = "warpath_portal_projector_stat_item";
const VICTORY = "desert_warpath_victory_stat_item";
const GENERAL = "desert_general";
const SUPPLY = "desert_supply";
const BEAST = "desert_beast";
const WARDEN = "desert_elite_gaurd";

/** The mice of each wave, and their numbers. */
const WAVES: Record<War["wave"], Record<string, number>> = {
  1: { desert_warrior_weak: 8, desert_scout_weak: 7, desert_archer_weak: 7 },
  2: {
    desert_warrior: 8,
    desert_scout: 7,
    desert_archer: 7,
    desert_cavalry: 5,
    desert_mage: 5,
  },
  3: {
    desert_warrior_epic: 9,
    desert_scout_epic: 8,
    desert_archer_epic: 8,
    desert_cavalry_strong: 6,
    desert_mage_strong: 6,
    desert_artillery: 1,
  },
  4: { [WARDEN]: 12, desert_boss: 1 },
  portal: { [WARDEN]: 12, desert_artillery_commander: 1 },
};
const LAST = 4;
const LEADERS = ["desert_boss", "desert_artillery_commander"];

/**
 * Replaces the whole army and drops the streak. Soldiers are keyed by mouse id, with the type name
 * as a fallback when the world doesn't know the mouse.
 */
const muster = (war: War, wave: War["wave"], { world }: Pick<Visit, "world">): void => {
  Object.assign(war, {
    wave,
    streak_mouse_type: 0,
    streak_count: 0,
    wave_population: Object.fromEntries(
      Object.entries(WAVES[wave] ?? {}).map(([type, count]) => [
        world.findMouse(type)?.mouse_id ?? type,
        count,
      ]),
    ),
  });
};

const endStreak = (war: War): void => {
  Object.assign(war, { streak_mouse_type: 0, streak_count: 0 });
};

/** Adds soldiers of these kinds to the army, or takes some away. */
function reinforce({ wave_population: army }: War, kinds: (string | number)[], by: number): void {
  for (const kind of kinds) {
    // Kinds that don't belong to this wave are skipped, not added. A beaten kind stays in the army
    // with 0, and numbers can't fall below that.
    const left = army[kind];
    if (left !== undefined) army[kind] = Math.max(0, left + by);
  }
}

/** What the hunt changes in the army. */
function fight(war: War, { mouse_id, type }: MouseRecord, { world, isCaught }: PlaceHunt): void {
  const army = war.wave_population;
  // Leaves out the kinds at 0, so that a supply mouse that gets away can't bring a beaten kind
  // back.
  const standing = Object.keys(army).filter(kind => army[kind]);
  // A caught general costs each standing kind as many soldiers as the streak is long: a streak of
  // 4 turns 7 into 3 and 2 into 0. The streak itself goes on.
  if (type === GENERAL && isCaught) reinforce(war, standing, -war.streak_count);
  else if (type === SUPPLY && !isCaught) reinforce(war, standing, 1);
  else if (LEADERS.includes(type)) {
    // In a wave without wardens the lookup ends in 0, so the leader counts as unguarded.
    const isGuarded = (army[world.findMouse(WARDEN)?.mouse_id ?? 0] ?? 0) > 0;
    // A leader caught while wardens still stand doesn't reduce the army. The guards have to be
    // beaten first.
    if (isCaught && !isGuarded) reinforce(war, [mouse_id], -1);
  } else if (type === BEAST || !isCaught) endStreak(war);
  else if (army[mouse_id]) catchSoldier(war, mouse_id);
}

function catchSoldier(war: War, kind: number): void {
  // Streaks grow in waves 1 to 3. In the last wave and the portal wave this block is skipped.
  if (typeof war.wave === "number" && war.wave < LAST) {
    // Another kind starts a new streak at 1, since the present catch already counts.
    war.streak_count = war.streak_mouse_type === kind ? war.streak_count + 1 : 1;
    war.streak_mouse_type = kind;
  }
  // With every third catch of a kind in a row, some of its comrades flee.
  const isPanic = war.streak_count > 0 && war.streak_count % 3 === 0;
  // The third catch in a row removes 2 soldiers, the sixth 3 and the ninth 4. The catches between
  // them remove 1.
  reinforce(war, [kind], isPanic ? -1 - war.streak_count / 3 : -1);
}

export const desert_warpath = place<DesertWarpathLocationStats>({
  first: {
    wave: 1,
    wave_population: {},
    streak_mouse_type: 0,
    streak_count: 0,
    friends_in_area: 2,
    support_available: false,
    show_portal: true,
  },
  states: {
    "a streak": { wave: 2, streak_mouse_type: "desert_mage", streak_count: 4 },
    "wave 3": { wave: 3, streak_mouse_type: "desert_scout_epic", streak_count: 7 },
    "the last wave": { wave: 4 },
    portal: { wave: "portal" },
    "without artillery": { show_portal: false },
  },
  supplies: {
    [STRIKE]: 2,
    [PROJECTOR]: 1,
    [VICTORY]: 3,
    flame_march_warrior_trinket: 20,
    super_flame_march_scout_trinket: 5,
  },

  update(war, visit) {
    // An army without keys hasn't been mustered yet. A beaten one keeps its keys with zeros, so it
    // isn't refilled here.
    if (Object.keys(war.wave_population).length === 0) {
      const { streak_count, streak_mouse_type } = war;
      muster(war, war.wave, visit);
      // muster clears the streak, so the values saved above are put back. Without this, a state
      // that starts with a streak would lose it.
      Object.assign(war, { streak_count, streak_mouse_type });
    }
    // The portal becomes NaN, which is not below LAST, so it gets no support, just like wave 4.
    const wave = Number(war.wave);
    war.support_available = wave < LAST && war.streak_count > 0;
  },

  lure({ wave, streak_count, support_available }, { bait, charm }) {
    // Takes the soldier's name out of the charm: flame_march_warrior_trinket gives warrior. The
    // fallback is a space, because no type contains one; an empty string would match every name
    // with an underscore.
    const wanted = /flame_march_(\w+)_trinket/.exec(charm)?.[1] ?? " ";
    const often = charm.startsWith("super_") ? 8 : 4;
    // With a warrior charm in wave 1, the warrior has 4 entries and the scout and archer 2 each. A
    // super charm makes that 8.
    const soldiers = Object.keys(WAVES[wave] ?? {}).flatMap(type =>
      times(type.includes(`_${wanted}`) ? often : 2, type),
    );
    if (!support_available) return soldiers;
    // Brie brings three generals instead of one and keeps the supply mouse away. Beasts join from
    // a streak of 7 on, whatever the bait.
    const isBrie = bait === "super_brie_cheese";
    return [
      ...soldiers,
      ...times(isBrie || wanted === "general" ? 3 : 1, GENERAL),
      ...times(isBrie ? 0 : 1, SUPPLY),
      ...times(streak_count >= 7 ? 2 : 0, BEAST),
    ];
  },

  hunted(war, hunt) {
    if (!hunt.mouse) return;
    fight(war, hunt.mouse, hunt);
    // One kind above 0 keeps the wave going.
    if (Object.values(war.wave_population).some(left => left > 0)) return;
    const isLast = war.wave === "portal" || war.wave === LAST;
    if (isLast) hunt.find(VICTORY);
    // Both final waves lead back to wave 1; otherwise wave 2, for instance, leads to 3.
    muster(war, isLast ? 1 : Number(war.wave) + 1, hunt);
  },

  quests: {
    desert_warpath: {
      clear_wave(war, call) {
        // Besides refusing, this narrows wave to a number, which the addition below needs.
        if (war.wave === "portal" || war.wave >= LAST) return refuse("They only laugh at it.");
        take(call.player, call.world.idOf(STRIKE));
        return muster(war, war.wave + 1, call);
      },
      open_portal(war, call) {
        // The portal opens from wave 4 alone. Its muster replaces whatever remains of that wave.
        if (war.wave !== LAST) refuse("There is nothing to open it to.");
        take(call.player, call.world.idOf(PROJECTOR));
        muster(war, "portal", call);
      },
    },
  },
});
