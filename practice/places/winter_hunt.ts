/*
 * Runs a winter event whose places share one record of golems, forges, cannons and a shield. Hunts
 * change the stored facts: golems come closer to home, forges and cannons use up items, and
 * catches bring parts or bait. The quest actions send golems out, collect their loot, raise their
 * levels and switch things on or off. `update` then derives from the record, the bag and the date
 * what can be shown or done, so states and flags such as `can_build` are results and not places to
 * store a decision.
 */
import type {
  Cannon,
  Destination,
  Forge,
  GolemLoot,
  Golem as GolemRecord,
  GolemRewards,
  WinterHuntLocationStats,
} from "#models/locationStats/winter_hunt";
import { groupBy } from "#utils/ObjectUtil";
import { award, type Rewards } from "../award";
import type { Call } from "../call";
import { isOpenTo } from "../features/travel";
import { type Place, type PlaceHunt, place, times, type Visit } from "../place";
import { owned, take } from "../player";
import { refuse } from "../protocol";
import { listStock } from "../stock";
import type { World } from "../world";
import type { Written } from "../written";

type Golem = Required<Written<GolemRecord>>;
/**
 * `Required` reaches only the top level of the record, so nested values such as a forge or the
 * shield's health still need their fallbacks below.
 */
type Winter = Required<Omit<Written<WinterHuntLocationStats>, "golems">> & { golems: Golem[] };

const CINNAMON = "compressed_cinnamon_coal_stat_item";
const HAILSTONE = "hailstone_stat_item";
const SNOW = "animate_snow_stat_item";
const SHARD = "golem_upgrade_stat_item";
const SPIRIT = "festive_spirit_stat_item";
const BELL = "jingle_bell_stat_item";
const HAT = "golem_magical_hat_stat_item";
const SCARF = "golden_scarf_stat_item";
/** The parts of a golem. */
const PARTS: Rewards = {
  golem_part_head_stat_item: 1,
  golem_part_torso_stat_item: 1,
  golem_part_limb_stat_item: 4,
};
/**
 * The order matters: `hunted` gives the first as a find and treats the second as the glazed one,
 * which doubles the yield.
 */
const PECORINI = ["pecan_pecorino_cheese", "glazed_pecan_pecorino_cheese"];
const STANDARD = ["swiss_cheese", "brie_cheese", "gouda_cheese", "super_brie_cheese"];
const ITEMS = [
  ...[CINNAMON, HAILSTONE, SNOW, SHARD, SPIRIT, BELL, HAT, SCARF],
  ...Object.keys(PARTS),
  ...PECORINI,
  ...STANDARD,
];

const FROST_KING = "winter_boss_2022";
const SHIELD = 15;
/** The number of hunts in which a forge makes a part. */
const FORGES = { head: 8, torso: 8, limb: 3 } as const;
/**
 * Gives the item and the quantity that a cannon adds to a catch. The key with `_cannon` behind it
 * is the cannon's field in the record, so both must be renamed together.
 */
const CANNONS = {
  snow: [SNOW, 3],
  cinnamon: [CINNAMON, 2],
  charm: ["snowball_trinket", 1],
} as const;
type Maker = keyof typeof FORGES;
const MAKERS = Object.keys(FORGES) as Maker[];
type Gun = keyof typeof CANNONS;
const GUNS = Object.keys(CANNONS) as Gun[];

const MOST_LEVELS = 15;
/** Level → the additional loot of a golem. */
const BONUS: Record<number, Rewards> = {
  2: { snowball_trinket: 2 },
  3: { hailstone_stat_item: 3 },
  4: { "2014_throwable_snowball_stat_item": 5 },
  6: { super_brie_cheese: 2 },
  7: { hailstone_stat_item: 5 },
  9: { festive_ultimate_luck_power_trinket: 1 },
  11: { snowball_trinket: 5 },
  13: { winter_hunt_2016_floating_crate_convertible: 1 },
  15: { super_brie_cheese: 5 },
};

/**
 * The looks differ by slot and stay within `max_golem_ids` for slots 0 to 2: slot 2 gets head 13,
 * arms 10, torso 11 and legs 10. Slot 3 would get head 18, above the limit of 16. `more` comes
 * last and so overrides any default.
 */
const golem = (slot: number, more: Partial<Golem> = {}): Golem => ({
  slot,
  state: "needsParts",
  level: 1,
  chat: "",
  paperdoll: { head: 3 + slot * 5, arms: 2 + slot * 4, torso: 1 + slot * 5, legs: 4 + slot * 3 },
  has_hat: false,
  has_scarf: false,
  environment: null,
  last_environment: null,
  can_build: false,
  can_upgrade: false,
  can_return: false,
  hunts_remaining: 0,
  next_slot_requirement: 0,
  ...more,
});

const to = (type: string, name: string): Destination => ({
  type,
  name,
  header: `/images/environments/${type}.svg`,
});
const forge = (is_active = false): Forge => ({
  is_active,
  has_just_completed_part: false,
  percent: 0,
  num_hunts_remaining: 0,
});
const cannon = (isFiring = false): Cannon => ({
  state: "holding",
  just_fired: isFiring,
  is_active: isFiring,
});

/**
 * The golems cover different stages. With the bag in `supplies`, `update` finds the first ready to
 * build, the second exploring for 5 more hunts, and the third complete, as it has a destination
 * and no hunts left. Lists such as `items` and `destinations` are empty here because `update`
 * fills them.
 */
const first: Winter = {
  golems: [
    golem(0),
    golem(1, { level: 4, environment: to("harbour", "Harbour"), hunts_remaining: 5 }),
    golem(2, { level: 2, environment: to("meadow", "Meadow"), has_scarf: true }),
  ],
  destinations: [],
  items: {},
  max_golem_ids: { head: 16, arms: 14, torso: 14, legs: 15 },
  standard_bait_choice: "brie_cheese",
  is_fuel_enabled: false,
  can_enable_fuel: true,
  has_enough_hailstones: false,
  is_new_years: false,
  has_trap_warning: false,
  trap_warnings: {},
  stockpile: { state: "level-0" },
  workshop: {
    head: forge(true),
    torso: forge(),
    limb: forge(true),
    is_workshop_active: true,
    active_rhythm: "odd",
    inactive_rhythm: "odd",
    resource_cost: 0,
  },
  cannons: {
    snow_cannon: cannon(),
    cinnamon_cannon: cannon(),
    charm_cannon: cannon(),
    resource_cost: 0,
  },
  shield: { percent: 80, health: 12, max: SHIELD, is_broken: false, state: "perfect" },
  upgrades: { cost_per_level: {}, bonus_items: {} },
  recycle: {},
};

const countOf = ({ player, world }: Visit, type: string): number => owned(player, world.idOf(type));

/**
 * The shards needed to reach a level, not to leave it: level 2 costs 4 and level 15 costs 30.
 * Level 1 and anything above 15 have no cost, which callers take as "no upgrade".
 */
const costOf = (level: number): number | undefined =>
  level > 1 && level <= MOST_LEVELS ? level * 2 : undefined;

const SAYINGS: Record<Golem["state"], string> = {
  needsParts: "Brr. Where are my legs?",
  idle: "Put me together!",
  exploring: "Back soon!",
  complete: "Look what I found!",
};

/** Updates everything that follows from the golems, the player's bag and the day. */
function update(winter: Winter, visit: Visit): void {
  const { player, world, now } = visit;
  const armed = world.findItem(player.trap.bait_id)?.type ?? "";
  // Remembers the last standard cheese that was armed; another bait or an empty trap leaves the
  // choice as it is.
  if (STANDARD.includes(armed)) winter.standard_bait_choice = armed;
  updateGolems(winter, visit);
  updateWorkshop(winter, countOf(visit, CINNAMON));
  updateFortress(winter, countOf(visit, HAILSTONE));
  winter.items = listItems(visit, armed);
  // `build_golem` looks its destination up in this list, so a place missing here can't be chosen.
  winter.destinations = listDestinations(visit);
  winter.upgrades = listUpgrades(world);
  winter.recycle = listRecycled(world);
  // `now` counts seconds, while `Date` takes milliseconds.
  winter.is_new_years = isNewYear(new Date(now * 1000));
  const warnings = [
    ...(armed ? [] : ["Your trap has <b>no bait</b>. The golems offer none of theirs."]),
    ...(winter.is_fuel_enabled && countOf(visit, SPIRIT) === 0
      ? ["The Festive Spirit is all gone."]
      : []),
  ];
  winter.has_trap_warning = warnings.length > 0;
  winter.trap_warnings = { bait: null, misc: warnings.map(message => ({ message })) };
}

function updateGolems({ golems }: Winter, visit: Visit): void {
  const count = (type: string) => countOf(visit, type);
  // The bag is shared, so one set of parts makes every golem at home `idle`. Once a golem takes
  // that set, the next update turns the others back to `needsParts`.
  const canBuild = Object.entries(PARTS).every(([type, needed]) => count(type) >= needed);
  for (const each of golems) {
    const { environment, hunts_remaining, level } = each;
    const cost = costOf(level + 1);
    // The state follows from the destination and the hunts left alone. Emptying `environment` is
    // therefore enough to bring a golem home, and setting `hunts_remaining` to 0 is enough to
    // complete its trip.
    if (environment) each.state = hunts_remaining > 0 ? "exploring" : "complete";
    else each.state = canBuild ? "idle" : "needsParts";
    // These flags use the same prices as the quest actions: `costOf` for an upgrade and a bell for
    // each hunt left. With 8 shards, a golem of level 1 can rise for 4, but one of level 4 can't,
    // as level 5 costs 10. At level 15 there is no cost, so the requirement shows 0.
    Object.assign(each, {
      chat: SAYINGS[each.state],
      can_build: each.state === "idle",
      can_claim: each.state === "complete",
      can_upgrade: cost !== undefined && count(SHARD) >= cost,
      can_return: each.state === "exploring" && count(BELL) >= hunts_remaining,
      next_slot_requirement: cost ?? 0,
    });
  }
}

function updateWorkshop({ workshop, stockpile }: Winter, cinnamon: number): void {
  for (const maker of MAKERS) {
    const each = workshop[maker] ?? forge();
    // Turns progress into whole hunts: a head at 25 percent needs 8 * 0.75 = 6 more.
    each.num_hunts_remaining = Math.ceil(FORGES[maker] * (1 - each.percent / 100));
  }
  // Each forge that is on burns one piece of cinnamon a hunt, so their number is the cost of a
  // hunt.
  workshop.resource_cost = MAKERS.filter(maker => workshop[maker]?.is_active).length;
  workshop.is_workshop_active = workshop.resource_cost > 0 && cinnamon > 0;
  // Counts the thresholds that are reached: 42 pieces pass 1, 10 and 30, which gives `level-3`;
  // none gives `level-0`.
  stockpile.state = `level-${[1, 10, 30, 60].filter(least => cinnamon >= least).length}`;
}

function updateFortress(winter: Winter, hailstones: number): void {
  const { cannons, shield } = winter;
  cannons.resource_cost = GUNS.filter(gun => cannons[`${gun}_cannon`]?.is_active).length;
  for (const gun of GUNS) {
    const each = cannons[`${gun}_cannon`];
    // A cannon that is on but lacks hailstones stays on and shows `noAmmo`, so it fires again once
    // there are some.
    if (each) each.state = !each.is_active ? "holding" : hailstones > 0 ? "firing" : "noAmmo";
  }
  const { health = 0 } = shield;
  // Health 12 of 15 is 80 percent and `perfect`, 6 is 40 and `damaged`, 5 is 33 and
  // `nearly_broken`. Even 1 gives 7, so `broken` is left for a health of 0 and agrees with
  // `is_broken`.
  const percent = Math.round((health / SHIELD) * 100);
  const state =
    percent > 70 ? "perfect" : percent > 35 ? "damaged" : percent > 0 ? "nearly_broken" : "broken";
  Object.assign(shield, { max: SHIELD, percent, is_broken: health === 0, state });
  // A hailstone takes off one point of health, so 9 are enough for a shield at 5 but not for one
  // at 12. A broken shield needs none, and the flag is false.
  winter.has_enough_hailstones = health > 0 && hailstones >= health;
}

const listItems = (visit: Visit, armed: string): Winter["items"] =>
  Object.fromEntries(
    ITEMS.map(type => {
      const quantity = countOf(visit, type);
      // The armed bait is `active` even when its quantity is 0, because that test comes first.
      const status = armed === type ? "active" : quantity === 0 ? "disabled" : "";
      const quantity_formatted = quantity.toLocaleString("en-US");
      const name = visit.world.findItem(type)?.name ?? "";
      return [type, { type, name, quantity, quantity_formatted, status }];
    }),
  );

/** The golems' destinations: the places that are open to the player, by their titles. */
function listDestinations(visit: Visit): Winter["destinations"] {
  // Leaves out the event's own places, so golems can only be sent to other areas that the player
  // may enter.
  const places = visit.world.catalogue.environments.filter(
    each => !each.type.startsWith("winter_hunt") && isOpenTo(each, visit),
  );
  return groupBy(places, each => String(each.title_id)).map(([, group]) => ({
    environments: group.map(({ type, name, mobile_header_large }) => ({
      type,
      name,
      header: mobile_header_large,
    })),
  }));
}

function listUpgrades(world: World): Winter["upgrades"] {
  // Starts at level 2, since golems begin at level 1: 14 entries, from 2 to 15. `costOf` knows a
  // price for each of them.
  const levels = Array.from({ length: MOST_LEVELS - 1 }, (_, index) => index + 2);
  return {
    cost_per_level: Object.fromEntries(levels.map(level => [level, costOf(level) ?? 0])),
    bonus_items: Object.fromEntries(
      Object.entries(BONUS).map(([level, items]) => [
        level,
        Object.entries(items).map(([type, quantity]) => ({
          type,
          quantity,
          thumb_transparent: world.findItem(type)?.thumbnail ?? "",
        })),
      ]),
    ),
  };
}

/** Prices of the recycler, from parts to snow and from snow to parts. */
function listRecycled(world: World): Winter["recycle"] {
  // The two prices have different sources: crafting uses the snow price on the grove's shelf, and
  // smashing the snow among the item's own parts. A missing entry counts as 0.
  const shelf = listStock(world, "winter_hunt_grove").stat ?? {};
  return Object.fromEntries(
    Object.keys(PARTS).map(type => [
      type,
      {
        craft_cost: shelf[type]?.item_costs[SNOW] ?? 0,
        smash_yield: world.findItem(type)?.parts[SNOW] ?? 0,
      },
    ]),
  );
}

function isNewYear(date: Date): boolean {
  const [month, day] = [date.getUTCMonth() + 1, date.getUTCDate()];
  // The span crosses the end of the year, from December 27 to January 10 inclusive, so it takes
  // two tests joined by "or". It follows UTC and not the player's own time zone.
  return (month === 12 && day >= 27) || (month === 1 && day <= 10);
}

/** Uses up one item. Returns false if the player has none left. */
function use(hunt: PlaceHunt, type: string): boolean {
  // Returns false instead of refusing, so a hunt goes on when an optional supply has run out.
  if (countOf(hunt, type) === 0) return false;
  take(hunt.player, hunt.world.idOf(type));
  return true;
}

function hunted(area: string, winter: Winter, hunt: PlaceHunt): void {
  const { mouse, isCaught, bait, chance, find } = hunt;
  // Comes before the checks for a catch, so golems get closer to home on a failed hunt, too. Those
  // with 0 left keep waiting for the claim.
  for (const each of winter.golems)
    if (each.environment && each.hunts_remaining > 0) each.hunts_remaining -= 1;
  // The test comes first so that no spirit is spent while the fuel is off. With the fuel on, each
  // hunt costs one, caught or not; with none left, the hunt simply isn't doubled and the switch
  // stays on.
  const isFestive = Boolean(winter.is_fuel_enabled) && use(hunt, SPIRIT);
  const more = (quantity: number) => quantity * (isFestive ? 2 : 1);

  if (area === "winter_hunt_workshop") forgeParts(winter, hunt);
  if (area === "winter_hunt_fortress") fireCannons(winter, hunt);
  if (!mouse || !isCaught) return;
  // Catching him restores the shield to 15, which ends his time in the lure list until it is
  // broken again. His scarf isn't doubled by the spirit.
  if (mouse.type === FROST_KING) {
    winter.shield.health = SHIELD;
    find(SCARF);
    return;
  }
  // Other baits only earn the plain pecorino, and hunting with a pecorino is what brings parts.
  if (!PECORINI.includes(bait)) {
    find(PECORINI[0] as string, more(1));
    return;
  }
  const parts = Object.keys(PARTS);
  const isGlazed = bait === PECORINI[1];
  // Picks one of the three kinds evenly: a `chance()` of 0.5 gives index 1, the torso. Glazed bait
  // with spirit brings 2 * 2 = 4 parts, and in the grove also 6 * 2 = 12 pieces of cinnamon.
  find(parts[Math.floor(chance() * parts.length)] as string, more(isGlazed ? 2 : 1));
  if (area === "winter_hunt_grove") find(CINNAMON, more(isGlazed ? 6 : 3));
}

/** Lets the forges work. Each one that is on burns a piece of cinnamon. */
function forgeParts({ workshop }: Winter, hunt: PlaceHunt): void {
  workshop.active_rhythm = workshop.active_rhythm === "odd" ? "even" : "odd";
  workshop.inactive_rhythm = workshop.active_rhythm;
  for (const maker of MAKERS) {
    const each = workshop[maker];
    if (!each) continue;
    // Cleared before the check for an idle forge, so the mark lasts for one hunt even if the forge
    // is switched off meanwhile.
    each.has_just_completed_part = false;
    // A forge that is off must not reach `use`, which would burn cinnamon. When the cinnamon runs
    // short, the forges are served in the order of `FORGES`, the head first.
    if (!each.is_active || !use(hunt, CINNAMON)) continue;
    each.percent += 100 / FORGES[maker];
    // Three steps of 100 / 3 may not add up to exactly 100 in floating point, so the part counts
    // as finished slightly below it.
    if (each.percent < 99.9) continue;
    each.percent = 0;
    each.has_just_completed_part = true;
    hunt.find(`golem_part_${maker}_stat_item`);
  }
}

/**
 * Fires the cannons. Each one that is on shoots a hailstone at the shield, and its own ammunition at the
 * mice.
 */
function fireCannons({ cannons, shield }: Winter, hunt: PlaceHunt): void {
  for (const gun of GUNS) {
    const each = cannons[`${gun}_cannon`];
    if (!each) continue;
    // Read again for each cannon, because the one before may have lowered it: at health 1 with two
    // cannons on, the first breaks the shield and the second holds its fire.
    const { health = 0 } = shield;
    // The hailstone is taken last, once the cannon is known to be on and the shield to stand, so
    // none is wasted on a broken shield.
    each.just_fired = each.is_active && health > 0 && use(hunt, HAILSTONE);
    if (!each.just_fired) continue;
    shield.health = health - 1;
    const [type, quantity] = CANNONS[gun];
    // A miss still costs the hailstone and damages the shield, but brings no extra loot.
    if (hunt.isCaught) hunt.find(type, quantity);
  }
}

function golemOf(winter: Winter, { form }: Call): Golem {
  // Selects by the position in the list, so each golem's `slot` must equal its index.
  return winter.golems[form.number("slot")] ?? refuse("There is no such golem.");
}

/** Puts a golem's loot into the bag, and returns it. */
function unload(each: Golem, call: Call): GolemRewards {
  const { world, player } = call;
  const { level, environment } = each;
  const describe = (items: Rewards, is_unlocked = true): GolemLoot[] =>
    Object.entries(items).map(([type, quantity]) => {
      const { name = type, thumbnail: thumb = "" } = world.findItem(type) ?? {};
      return { name, thumb, quantity, is_unlocked };
    });
  const things = world.catalogue.items.crafting_item;
  // The destination's id chooses two neighbouring crafting items, so the same place gives the same
  // things every time. The remainder wraps the choice round at the end of the list.
  const start = world.findEnvironment(environment?.type ?? "")?.environment_id ?? 0;
  const area: Rewards = { gold_stat_item: 500 * level };
  for (const step of [0, 1]) area[things[(start + step) % things.length]?.type ?? ""] = 2 + level;
  const hat: Rewards = each.has_hat ? { super_brie_cheese: 2, [SNOW]: 10 } : {};
  const scarf: Rewards = each.has_scarf ? { power_trinket: 4 } : {};
  // A golem of level 4 brings 2000 gold, 6 of each crafting item, 8 hailstones and 6 shards.
  // Hailstones from `BONUS` are awarded on top and aren't part of this count.
  const counts = { hailstones: 4 + level, shards: 2 + level };
  const shield = player.user.shield_expiry > call.now ? 2 : 0;
  award(call, area);
  for (const found of [hat, scarf]) award(call, found);
  award(call, { [HAILSTONE]: counts.hailstones, [SHARD]: counts.shards, gilded_trinket: shield });
  // Keeps the locked levels, too, so that they can be shown with `is_unlocked` false; only the
  // open ones are awarded. Level 4 opens the entries for 2, 3 and 4. Object keys are strings,
  // hence `Number`.
  const bonus = Object.entries(BONUS).map(([at, items]) => ({
    items,
    isOpen: Number(at) <= level,
  }));
  for (const { items, isOpen } of bonus) if (isOpen) award(call, items);
  return {
    items: { area: describe(area), hat: describe(hat), scarf: describe(scarf) },
    bonus_items: bonus.flatMap(({ items, isOpen }) => describe(items, isOpen)),
    num_hailstones: counts.hailstones,
    num_upgrade_items: counts.shards,
    num_gilded_charms: shield,
    aura: { num_hours: 2 * level },
  };
}

const quests: Place<Winter>["quests"] = {
  winter_hunt: {
    build_golem(winter, call) {
      const { form, player, world } = call;
      const each = golemOf(winter, call);
      if (each.environment) refuse("That golem is out.");
      const type = form.text("environment");
      const destination = winter.destinations
        .flatMap(({ environments }) => environments)
        .find(place => place.type === type);
      // All refusals come before the parts are taken, so a wrong destination costs nothing.
      if (!destination) refuse("No golem finds the way there.");
      const worn = { [HAT]: form.number("has_hat") === 1, [SCARF]: form.number("has_scarf") === 1 };
      for (const [item, needed] of Object.entries(PARTS)) take(player, world.idOf(item), needed);
      for (const [item, isWorn] of Object.entries(worn)) if (isWorn) take(player, world.idOf(item));
      const look = (part: string) => form.number(part);
      // The trip lasts 5 to 10 hunts, depending on the length of the destination's name: "Meadow"
      // has 6 letters and gives 5, "Harbour" has 7 and gives 6. The state isn't set here, as
      // `update` derives it.
      Object.assign(each, {
        paperdoll: {
          head: look("head"),
          arms: look("arms"),
          torso: look("torso"),
          legs: look("legs"),
        },
        has_hat: worn[HAT],
        has_scarf: worn[SCARF],
        environment: destination,
        last_environment: destination,
        hunts_remaining: 5 + ((destination?.name.length ?? 0) % 6),
      });
    },

    claim_reward(winter, call) {
      const each = golemOf(winter, call);
      if (!each.environment || each.hunts_remaining > 0) refuse("That golem isn't back yet.");
      // The loot depends on the destination, hat and scarf, so it must be unloaded before they are
      // cleared. The level stays, and so does `last_environment`.
      const golem_rewards = unload(each, call);
      Object.assign(each, { environment: null, has_hat: false, has_scarf: false });
      return { golem_rewards };
    },

    instant_return(winter, call) {
      const each = golemOf(winter, call);
      if (!each.environment || each.hunts_remaining === 0) refuse("That golem hears no bells.");
      // The price is read from the hunts left, so it has to be paid before they are set to 0.
      // Afterwards the golem is complete, and its loot still has to be claimed.
      take(call.player, call.world.idOf(BELL), each.hunts_remaining);
      each.hunts_remaining = 0;
    },

    upgrade_golem(winter, call) {
      const each = golemOf(winter, call);
      // At level 15 this refuses before any shards are taken.
      const cost = costOf(each.level + 1) ?? refuse("No golem grows any taller.");
      take(call.player, call.world.idOf(SHARD), cost);
      each.level += 1;
    },

    toggle_fuel(winter, call) {
      // Only switching on needs a spirit. The switch itself spends nothing; `hunted` does that.
      if (!winter.is_fuel_enabled && countOf(call, SPIRIT) === 0) refuse("The bottle is empty.");
      winter.is_fuel_enabled = !winter.is_fuel_enabled;
    },
  },

  winter_hunt_golem_workshop: {
    toggle_maker({ workshop }, { form }) {
      const each = workshop[form.text("maker_type") as Maker] ?? refuse("There is no such forge.");
      // The workshop holds numbers and strings beside its forges, so a name such as
      // `active_rhythm` finds a value that has nothing to switch.
      if (typeof each === "object") each.is_active = !each.is_active;
    },
  },

  winter_hunt_ice_fortress: {
    toggle_cannon({ cannons }, { form }) {
      const name = `${form.text("cannon_type") as Gun}_cannon` as const;
      const each = cannons[name] ?? refuse("There is no such cannon.");
      each.is_active = !each.is_active;
    },
  },
};

const supplies = {
  ...{ golem_part_head_stat_item: 2, golem_part_torso_stat_item: 3, golem_part_limb_stat_item: 6 },
  ...{ [CINNAMON]: 42, [HAILSTONE]: 9, [SNOW]: 65, [SHARD]: 8, [SPIRIT]: 6, [BELL]: 7 },
  ...{ [HAT]: 1, [SCARF]: 1, pecan_pecorino_cheese: 24, glazed_pecan_pecorino_cheese: 5 },
};

/**
 * One of the winter hunt's places. They share the event's record, which the player's `event_data` holds, too.
 */
const winterPlace = (area: string, states: Place<Winter>["states"]): Place =>
  place<Winter>({
    record: "winter_hunt",
    first,
    states,
    supplies,
    update,
    hunted: (winter, hunt) => hunted(area, winter, hunt),
    lure({ shield }, { locals }) {
      // Removes the king everywhere first, so he can appear only in the fortress with a broken
      // shield. There he gets as many entries as all the others together: four others bring four
      // of him.
      const others = locals.filter(type => type !== FROST_KING);
      const isKingOut = area === "winter_hunt_fortress" && shield.health === 0;
      return isKingOut ? [...others, ...times(others.length, FROST_KING)] : others;
    },
    quests,
  });

export const winter_hunt_grove = winterPlace("winter_hunt_grove", {
  festive: { is_fuel_enabled: true },
});
export const winter_hunt_workshop = winterPlace("winter_hunt_workshop", {
  asleep: { workshop: { head: forge(), limb: forge() } },
});
/**
 * In `firing`, two cannons bring the shield from 5 to 3, 1 and 0, so it breaks on the third hunt
 * if the hailstones last. `king` starts where that ends, with him in the lure list.
 */
export const winter_hunt_fortress = winterPlace("winter_hunt_fortress", {
  firing: {
    shield: { health: 5 },
    cannons: {
      snow_cannon: cannon(true),
      charm_cannon: cannon(true),
    },
  },
  king: { shield: { health: 0 } },
});
