/*
 * Runs a fort that goes from day through a night of 15 hunts to the dawn, with a lair that a key
 * opens by day. `hunted` works out mana, damage and loot once and hands them to the function for
 * the current phase. The wall's `hp` links the phases: mice that get away lower it, and at 0 a new
 * day begins through `beginDay`, which the other ways back also use. `update` derives what the
 * client shows, and also the tower status on which the next hunt and `enable_tower` depend.
 */
import type { FortPart, FortRoxLocationStats, FortUpgrade } from "#models/locationStats/fort_rox";
import { charge } from "../award";
import { type PlaceHunt, place, times, type Visit } from "../place";
import { owned, take } from "../player";
import { refuse } from "../protocol";
import { measureTrap } from "../trap";
import type { Written } from "../written";

type Fort = Written<FortRoxLocationStats>;

const MANA = "fort_rox_tower_mana_stat_item";
const PIECE = "meteorite_piece_craft_item";
const HOWLITE = "howlite_stat_item";
const BLOOD_STONE = "blood_stone_stat_item";
const KEY = "fort_rox_lair_key_stat_item";
const SUNRISE = "fort_rox_lair_cheese";
const MOON_CHEESES = ["crescent_cheese", "moon_cheese"];
/**
 * Items whose counts the client gets. The key isn't among them; it shows only through
 * `can_enter_lair`.
 */
const COUNTED = [MANA, PIECE, HOWLITE, BLOOD_STONE, ...MOON_CHEESES];

const RAM = "battering_ram";
const MONSTER = "monster_of_the_meteor";
const GUARD = "dawn_guard";
const HEART = "heart_of_the_meteor";
const DAY_MICE = ["card_sharp", "saloon_singer", "stampede_driver"];
const NIGHT_MICE = ["fort_night_watch", "moonlit_howler", "sleepless_ghost"];

/** The hunts of a night, which is short enough for one sitting. */
const NIGHT = {
  stage_one: { name: "Twilight", next: 3 },
  stage_two: { name: "Midnight", next: 6 },
  stage_three: { name: "Pitch", next: 9 },
  stage_four: { name: "Utter Darkness", next: 12 },
  stage_five: { name: "First Light", next: 15 },
};
/**
 * Has to equal the `next` of the last stage, or the stages and the countdown part ways.
 */
const HUNTS = 15;
/** The damage that a mouse does to the wall when it gets away. */
const DAMAGE = 9;
/**
 * The wall's full `hp` by level, from no wall to the third one.
 */
const WALL = [0, 100, 180, 260];
/**
 * One for each quarter of `boss_multiplier`, with the last kept for all that is beyond.
 */
const VERBS = ["sharpening their claws", "throwing stones", "climbing the wall", "on fire"];

const step = (name: string, description: string, cost: Record<string, number>): FortUpgrade => ({
  name,
  description,
  cost,
});

/** The upgrades of each building, level by level. */
const UPGRADES: Record<FortPart, FortUpgrade[]> = {
  w: [
    step("A Wall", "Keeps <b>most</b> of them out.", { [PIECE]: 10 }),
    step("A Thicker Wall", "They need longer to gnaw through.", {
      [PIECE]: 25,
      [HOWLITE]: 10,
    }),
    step("A Wall with a Roof", "Now they have to knock.", {
      [PIECE]: 60,
      [HOWLITE]: 30,
      [BLOOD_STONE]: 4,
    }),
  ],
  b: [
    step("Ballista", "One bolt less that gets to the wall.", { [PIECE]: 15, [HOWLITE]: 8 }),
    step("Second Ballista", "They duck twice.", { [PIECE]: 30, [HOWLITE]: 20 }),
  ],
  c: [
    step("Cannon", "Loud. Mice leave on their own.", { [PIECE]: 15, [HOWLITE]: 8 }),
    step("Second Cannon", "Louder.", { [PIECE]: 30, [BLOOD_STONE]: 3 }),
  ],
  m: [step("Moat", "Battering rams can't swim.", { [PIECE]: 40, [HOWLITE]: 25 })],
  t: [
    step("Mage Tower", "Its light burns those who touch the wall.", { [PIECE]: 12 }),
    step("Mending Light", "Stones fly back to where they were.", { [HOWLITE]: 20 }),
  ],
};
/**
 * Also the list against which the `upgrade` quest checks the category from the form.
 */
const PARTS = Object.keys(UPGRADES) as FortPart[];

/**
 * The cast is needed because `Object.fromEntries` forgets which keys it got.
 */
const forParts = <Value>(make: (part: FortPart) => Value): Record<FortPart, Value> =>
  Object.fromEntries(PARTS.map(part => [part, make(part)])) as Record<FortPart, Value>;

/**
 * A snapshot in plain numbers, which doesn't follow an upgrade made afterwards.
 */
const levelsOf = (fort: Fort) => forParts(part => fort.fort[part].level);

/** The state of each upgrade, in the words that the client tests. */
function describeUpgrades(fort: Fort, { player, world }: Visit): Fort["upgrades"] {
  const levels = levelsOf(fort);
  const canPay = ({ cost }: FortUpgrade): boolean =>
    Object.entries(cost).every(([type, count]) => owned(player, world.idOf(type)) >= count);
  // The index counts from 0, so the one equal to the level is the next to build. The order of the
  // tests matters: built levels stay "complete" at night, while the others say "nightTime" before
  // anything about locks or prices. By day, a cannon of level 1 has its first step complete and
  // its second open, if the bag allows.
  const describe = (part: FortPart, upgrade: FortUpgrade, index: number): string => {
    if (index < levels[part]) return "complete";
    if (fort.current_phase !== "day") return "nightTime";
    if (index > levels[part]) return "locked";
    return canPay(upgrade) ? "canUpgrade" : "cannotUpgrade";
  };
  return forParts(part =>
    Object.fromEntries([
      ["status", levels[part] === UPGRADES[part].length ? "complete" : ""],
      ...UPGRADES[part].map((upgrade, index) => [
        `level_${index + 1}`,
        describe(part, upgrade, index),
      ]),
    ]),
  );
}

/**
 * Leaves `hp`, the tower and the lair's width as they are, so damage lasts into the day until it
 * is repaired.
 */
const beginDay = (fort: Fort): void => {
  Object.assign(fort, {
    current_phase: "day",
    current_night_stage: "stage_one",
    hunts_until_dawn: HUNTS,
    progress_percent: 0,
    boss_multiplier: 0,
  });
};

const hurt = (fort: Fort, damage: number): void => {
  fort.hp = Math.max(0, fort.hp - damage);
  // A fallen wall ends the night or the dawn at once, and `boss_multiplier` is lost with it.
  if (fort.hp === 0) beginDay(fort);
};

/** One hunt nearer to the dawn. */
function passNight(fort: Fort): void {
  // The field holds a number at night and the word "Dawn" afterwards, which would turn into `NaN`
  // here. So this may run only during the night.
  const left = Number(fort.hunts_until_dawn) - 1;
  const done = HUNTS - left;
  const stages = Object.entries(NIGHT);
  Object.assign(fort, {
    hunts_until_dawn: left > 0 ? left : "Dawn",
    progress_percent: Math.round((100 * done) / HUNTS),
    current_night_stage: (stages.find(([, { next }]) => done < next) ?? stages.at(-1))?.[0],
    current_phase: left > 0 ? "night" : "dawn",
  });
}

function huntByNight(
  fort: Fort,
  { isCaught, chance, find }: PlaceHunt,
  damage: number,
  loot: number,
): void {
  if (isCaught) {
    find(PIECE, loot);
    find(HOWLITE, 2);
    if (chance() < 0.3) find(BLOOD_STONE);
  }
  // Must come before the damage. `hurt` may begin a day, which `passNight` would overwrite with
  // "night" or "dawn" if it ran later.
  passNight(fort);
  if (!isCaught) hurt(fort, damage);
}

/** At dawn a monster comes, which is worse each time that it was caught. */
function huntAtDawn(fort: Fort, { mouse, isCaught, find }: PlaceHunt, damage: number): void {
  // With a damage of 5 and one monster caught, a miss costs 2 × 5 × 1.25 = 12.5, rounded to 13. In
  // these methods nothing but a fallen wall ends the dawn.
  if (!isCaught) hurt(fort, Math.round(2 * damage * (1 + fort.boss_multiplier)));
  else if (mouse?.type === MONSTER) {
    find(KEY);
    find(BLOOD_STONE, 2);
    // Raises both the damage of later misses and the verb that `update` picks. A caught guard
    // brings none of this.
    fort.boss_multiplier += 0.25;
  }
}

function huntInLair(fort: Fort, { isCaught, find }: PlaceHunt): void {
  // Shrinks on a miss too: three catches are enough from 100 (66, 32, 0), and so are five misses.
  // The hunt that brings it to 0 pays out, caught or not.
  fort.lair_width = Math.max(0, fort.lair_width - (isCaught ? 34 : 20));
  if (fort.lair_width > 0) return;
  find(BLOOD_STONE, 10);
  beginDay(fort);
}

/**
 * In the start and the states, `max_hp` has to match the entry of `WALL` for the level of `w`,
 * because the `upgrade` quest reckons from both.
 */
export const fort_rox = place<Fort>({
  first: {
    current_phase: "day",
    current_night_stage: "stage_one",
    night_stages: NIGHT,
    max_hunts_until_dawn: HUNTS,
    hunts_until_dawn: HUNTS,
    progress_percent: 0,
    hp: 80,
    max_hp: 100,
    max_possible_repair_cost: 0,
    tower_status: "inactive",
    fort: { b: { level: 0 }, c: { level: 1 }, m: { level: 0 }, t: { level: 1 }, w: { level: 1 } },
    upgrades: forParts(() => ({})),
    upgrade_data: forParts(part =>
      Object.fromEntries(UPGRADES[part].map((upgrade, index) => [index + 1, upgrade])),
    ),
    items: {},
    power_type_warning: "",
    boss_verb: "",
    boss_multiplier: 0,
    can_enter_lair: "",
    lair_width: 100,
  },
  states: {
    "without a wall": {
      hp: 0,
      max_hp: 0,
      fort: { c: { level: 0 }, t: { level: 0 }, w: { level: 0 } },
    },
    night: { current_phase: "night", hunts_until_dawn: 13, progress_percent: 13, hp: 60 },
    "late at night": {
      current_phase: "night",
      current_night_stage: "stage_four",
      hunts_until_dawn: 4,
      progress_percent: 73,
      hp: 20,
      tower_status: "active",
    },
    dawn: {
      current_phase: "dawn",
      hunts_until_dawn: "Dawn",
      progress_percent: 100,
      boss_multiplier: 0.25,
    },
    lair: { current_phase: "lair", lair_width: 60 },
    "all built": {
      hp: 260,
      max_hp: 260,
      fort: {
        b: { level: 2 },
        c: { level: 2 },
        m: { level: 1 },
        t: { level: 2 },
        w: { level: 3 },
      },
    },
  },
  supplies: {
    [MANA]: 20,
    [PIECE]: 90,
    [HOWLITE]: 30,
    [BLOOD_STONE]: 2,
    [KEY]: 1,
    [SUNRISE]: 4,
    crescent_cheese: 40,
  },

  update(fort, visit) {
    const { player, world } = visit;
    const count = (type: string): number => owned(player, world.idOf(type));
    const { powerType } = measureTrap(visit);
    // Only the warning depends on this; `hunted` doesn't look at it.
    const isFit =
      fort.current_phase === "day" ? powerType === "law" : ["shdw", "arcn"].includes(powerType);
    // Without mana the tower becomes "disabled". When mana is back it turns "inactive" and not
    // "active", so the player has to switch it on again.
    const isTowerOut = levelsOf(fort).t === 0 || count(MANA) === 0;
    Object.assign(fort, {
      items: Object.fromEntries(COUNTED.map(type => [type, { quantity: count(type) }])),
      max_possible_repair_cost: Math.min(fort.max_hp - fort.hp, count(PIECE)),
      power_type_warning: isFit ? "" : "active",
      tower_status: isTowerOut
        ? "disabled"
        : fort.tower_status === "active"
          ? "active"
          : "inactive",
      upgrades: describeUpgrades(fort, visit),
      boss_verb: VERBS[Math.min(VERBS.length - 1, Math.floor(fort.boss_multiplier * 4))],
      can_enter_lair: fort.current_phase === "day" && count(KEY) > 0 ? "active" : "",
    });
  },

  lure({ current_phase, current_night_stage }, { bait }) {
    // The lair answers to a single cheese; any other bait draws nobody.
    if (current_phase === "lair") return bait === SUNRISE ? [HEART] : [];
    if (current_phase === "dawn") return [MONSTER, GUARD];
    if (current_phase === "day") return DAY_MICE;
    const guards = current_night_stage === "stage_five" ? times(3, GUARD) : [];
    // Moon cheeses keep the rams away. With another bait, the last stage has nine entries: three
    // night mice, three guards and three rams.
    return [...NIGHT_MICE, ...guards, ...(MOON_CHEESES.includes(bait) ? [] : times(3, RAM))];
  },

  hunted(fort, hunt) {
    const { player, world, mouse } = hunt;
    // A hunt that draws no mouse costs no mana and brings the dawn no nearer.
    if (!mouse) return;
    const { b, c, m, t } = levelsOf(fort);
    const mana = world.idOf(MANA);
    const isMageAtWork = fort.tower_status === "active" && owned(player, mana) > 0;
    // By day the tower burns no mana. In all other phases it takes one per hunt, and from level 2
    // on it mends 3 points before the hunt does its damage, up to the full wall.
    if (isMageAtWork && fort.current_phase !== "day") {
      take(player, mana);
      if (t > 1) fort.hp = Math.min(fort.max_hp, fort.hp + 3);
    }
    const shelter = b + c + m + (isMageAtWork ? 2 : 0);
    // At the start, with the tower lit, the shelter is 1 + 2 = 3, so a mouse does 6 and a ram 18.
    // With everything built it is 7, which just reaches the least damage of 2, or 6 for a ram. The
    // wall's own level counts only through `max_hp`.
    const damage = Math.max(2, DAMAGE - shelter) * (mouse.type === RAM ? 3 : 1);
    const loot = 2 + Math.floor(hunt.chance() * 4);

    if (fort.current_phase === "day") {
      // Misses by day do no harm to the wall.
      if (hunt.isCaught) hunt.find(PIECE, loot);
    } else if (fort.current_phase === "night") huntByNight(fort, hunt, damage, loot);
    else if (fort.current_phase === "dawn") huntAtDawn(fort, hunt, damage);
    else huntInLair(fort, hunt);
  },

  quests: {
    fort_rox: {
      enter_night(fort) {
        if (fort.current_phase !== "day" || fort.hp === 0) refuse("The fort isn't ready.");
        // Resets the countdown, the stage and the multiplier for the new night. It also sets the
        // phase to "day", so the next line has to follow it.
        beginDay(fort);
        fort.current_phase = "night";
      },
      retreat(fort) {
        if (fort.current_phase === "day") refuse("The sun shines. Retreat from what?");
        if (fort.current_phase === "dawn") refuse("Can't retreat during Dawn");
        // Reached from the night and from the lair; the key spent on the lair doesn't come back.
        beginDay(fort);
      },
      repair_wall(fort, { player, world, form }) {
        if (fort.current_phase !== "day") refuse("Repair it when it is light.");
        const repaired = Math.min(form.number("quantity"), fort.max_hp - fort.hp);
        take(player, world.idOf(PIECE), repaired);
        fort.hp += repaired;
      },
      enable_tower(fort) {
        // `update` sets "inactive" only if there is a tower and mana for it, so this one test
        // covers both.
        if (fort.tower_status !== "inactive") refuse("The mage shrugs.");
        fort.tower_status = "active";
      },
      disable_tower(fort) {
        fort.tower_status = "inactive";
      },
      open_portal(fort, { player, world }) {
        if (fort.current_phase !== "day") refuse("Not in the dark.");
        take(player, world.idOf(KEY));
        // The width is set anew here, because `beginDay` leaves it at what the last visit made of
        // it.
        Object.assign(fort, { current_phase: "lair", lair_width: 100 });
      },
      upgrade(fort, call) {
        const part =
          PARTS.find(each => each === call.form.text("category")) ?? refuse("Build what?");
        const level = levelsOf(fort)[part] + 1;
        const upgrade = UPGRADES[part][level - 1];
        if (fort.current_phase !== "day") refuse("It's too dangerous to upgrade at night!");
        // The form has to name the very next level. A repeated click for a level that is built by
        // now fails here, before the charge.
        if (!upgrade || level !== call.form.number("level")) refuse("One step after the other.");
        charge(call, upgrade?.cost ?? {});
        fort.fort[part] = { level };
        if (part !== "w") return;
        // Adds the growth of the wall and keeps the damage: 80 of 100 becomes 160 of 180. It needs
        // the old `max_hp`, so it has to stay above the next line.
        fort.hp += (WALL[level] ?? 0) - fort.max_hp;
        fort.max_hp = WALL[level] ?? 0;
      },
    },
  },
});
