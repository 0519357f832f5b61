/*
 * Holds the rules of a city whose districts the player enters from the labyrinth. enterDistrict
 * writes a fresh district into the player's record; from then on update derives the modes and the
 * boss's mood, lure names the mice, and hunted counts catches, hands out loot and wears down
 * stealth. A visit ends in the labyrinth again: when stealth reaches 0, when the minotaur is
 * caught, or when the player leaves.
 */
import type { AncientCityLocationStats } from "#models/locationStats/ancient_city";
import type { LabyrinthDoor } from "#models/locationStats/labyrinth";
import { moveTo, statsOf } from "../here";
import { type PlaceHunt, place, times, type Visit } from "../place";
import { refuse } from "../protocol";

type City = Required<AncientCityLocationStats>;

const THIEF_BASE = "thief_base";
const MINOTAUR = "retired_minotaur";
/** Districts of the city: the mice, their loot, and the boss who comes when enough of them are caught. */
const DISTRICTS = {
  y: {
    mouse: "lost_legionnaire",
    loot: "plate_of_fealty_crafting_item",
    boss: "manaforge_weapon_master",
    prize: "infused_plate_crafting_item",
  },
  h: {
    mouse: "ash_golem",
    loot: "tech_power_core_crafting_item",
    boss: "manaforge_smith",
    prize: "powercore_hammer_crafting_item",
  },
  s: {
    mouse: "lost",
    loot: "ancient_scholar_scroll_crafting_item",
    boss: "soul_binder",
    prize: "sacred_scroll_crafting_item",
  },
  f: { mouse: "spore_farmer", loot: "cave_nightshade_crafting_item", boss: "", prize: "" },
  t: { mouse: "gem_gobbler", loot: "plate_of_fealty_crafting_item", boss: "", prize: "" },
};
const isDistrict = (code: string): code is keyof typeof DISTRICTS => code in DISTRICTS;

const LAIR = "n";
/** The number of catches after which the minotaur has no strength left. */
const STRENGTH = 10;
/**
 * Catches 0 to 2 give napping, 3 to 5 awake, 6 to 9 enraged, and 10 or more reckless.
 */
const moodOf = (progress: number): City["boss_status"] =>
  progress < 3 ? "napping" : progress < 6 ? "awake" : progress < STRENGTH ? "enraged" : "reckless";

/**
 * Enters a district through an exit of the maze. The more clues the player has about it, the quieter they
 * are.
 */
export function enterDistrict(
  { player, world }: Visit,
  { code, tier, name }: LabyrinthDoor,
  clues: number,
): void {
  // Progress and the caught flag must start anew, or the last district's boss would count for this
  // one. The modes are left as they are, so a heist goes on while the base stays armed.
  Object.assign(statsOf(player, world, "ancient_city"), {
    district_type: code,
    district_tier: tier,
    district_name: name,
    stealth_initial: clues,
    stealth_remaining: clues,
    progress: 0,
    has_caught_boss: false,
    boss_status: "napping",
  });
}

const EPIC = { district_tier: 3, stealth_initial: 60, stealth_remaining: 48 };

function plunder(
  city: City,
  { loot, boss, prize }: (typeof DISTRICTS)[keyof typeof DISTRICTS],
  { mouse, find }: PlaceHunt,
): void {
  // A caught boss and a heist each double the loot, so both together give 4. The boss's own catch
  // is not doubled by the flag, which is set only below.
  find(loot, (city.has_caught_boss ? 2 : 1) * (city.is_heist_mode ? 2 : 1));
  if (mouse?.type !== boss) return;
  find(prize);
  city.has_caught_boss = true;
}

export const ancient_city = place<AncientCityLocationStats>({
  first: {
    district_type: "s",
    district_tier: 1,
    district_name: "Scholar District",
    stealth_initial: 25,
    stealth_remaining: 18,
    progress: 2,
    catches_required: 5,
    has_caught_boss: false,
    boss_status: "napping",
    is_thief_base_armed: false,
    is_stealth_mode: false,
    is_heist_mode: false,
  },
  states: {
    "nearly found out": { stealth_remaining: 3 },
    fealty: { ...EPIC, district_type: "y", district_name: "Fealty District", progress: 4 },
    "the boss is there": {
      ...EPIC,
      district_type: "h",
      district_name: "Technology District",
      progress: 5,
    },
    "the boss is caught": {
      ...EPIC,
      district_name: "Scholar District",
      progress: 9,
      has_caught_boss: true,
    },
    treasure: { district_type: "t", district_tier: 2, district_name: "Treasury District" },
    lair: {
      district_type: LAIR,
      district_tier: 3,
      district_name: "Lair of the Minotaur",
      progress: 7,
    },
  },
  supplies: { [THIEF_BASE]: 1, ancient_box_trap_weapon: 1 },

  update(city, { player, world }) {
    const isArmed = player.trap.base_id === world.idOf(THIEF_BASE);
    city.is_thief_base_armed = isArmed;
    city.is_heist_mode &&= isArmed;
    // Stealth is what an armed base does outside a heist, so the heist flag has to be settled
    // first.
    city.is_stealth_mode = isArmed && !city.is_heist_mode;
    city.boss_status = moodOf(city.progress);
  },

  lure({ district_type, district_tier, progress, catches_required, has_caught_boss }) {
    // The lair is no key of DISTRICTS, so it must come before the check below, which would return
    // no mice. After 7 catches the minotaur is named 3 times in a list of 5; before the second
    // catch he is not named.
    if (district_type === LAIR)
      return ["lost_legionnaire", "ash_golem", ...times(Math.floor(progress / 2), MINOTAUR)];
    if (!isDistrict(district_type)) return [];
    const { mouse, boss } = DISTRICTS[district_type];
    // Only tier 3 has a boss, until he is caught. With 5 of 5 catches he fills 3 of the 6 entries
    // in the list.
    const isBossThere =
      boss && district_tier === 3 && progress >= catches_required && !has_caught_boss;
    return [...times(2, mouse), "lost_legionnaire", ...(isBossThere ? times(3, boss) : [])];
  },

  hunted(city, hunt) {
    const { mouse, isCaught, chance, find } = hunt;
    if (!mouse) return;
    if (isCaught) city.progress += 1;
    if (city.district_type === LAIR) {
      if (mouse.type !== MINOTAUR || !isCaught) return;
      find("diamond_crafting_item", 5);
      return moveTo(hunt, "labyrinth");
    }
    if (!isDistrict(city.district_type)) return;
    if (isCaught) plunder(city, DISTRICTS[city.district_type], hunt);
    // A catch costs 1 and a miss as much as the tier, doubled in a heist: a miss in tier 3 then
    // costs 6. In stealth mode about half of the hunts cost nothing.
    const noise = (isCaught ? 1 : city.district_tier) * (city.is_heist_mode ? 2 : 1);
    if (!city.is_stealth_mode || chance() < 0.5)
      city.stealth_remaining = Math.max(0, city.stealth_remaining - noise);
    if (city.stealth_remaining === 0) moveTo(hunt, "labyrinth");
  },

  quests: {
    ancient_city: {
      leave: (_city, call) => moveTo(call, "labyrinth"),
      toggle_thief_base(city) {
        // The flag comes from the last update; the stealth flag follows the heist at the next one.
        if (!city.is_thief_base_armed) refuse("Arm the base first.");
        city.is_heist_mode = !city.is_heist_mode;
      },
    },
  },
});
