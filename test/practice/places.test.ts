/*
 * Plays the places of the game through requests, from opening a page to winning. A large table
 * runs one loop over many places: open with given stats, arm, then repeat actions and hunts until
 * the row's condition holds. A second table checks that actions are refused too early, and longer
 * tests follow single places step by step. Within a test the requests share one player, so their
 * order matters. The last test reads the screens' source and compares the quests they post with
 * those that the places and features offer.
 */
import { readdirSync, readFileSync } from "node:fs";
import { expect, test } from "vitest";
import type { Fields } from "#core/server/form";
import type { FloatingIslandsHuntingSiteAtts } from "#models/locationStats/floating_islands";
import type { FortRoxLocationStats } from "#models/locationStats/fort_rox";
import type { BoilingCauldronLocationStats } from "#models/locationStats/halloween_event_location";
import type { LabyrinthDoor } from "#models/locationStats/labyrinth";
import type { GeyserClaimRewards } from "#models/locationStats/queso_geyser";
import type { Factory } from "#models/locationStats/super_brie_factory";
import type { Train } from "#models/locationStats/train_station";
import type { CrystalLibraryQuest } from "#models/locationStats/zugzwang_library";
import { findEnvironment, findItem } from "../../practice/catalogue";
import { features } from "../../practice/features";
import { places } from "../../practice/places";
import { ask, getUser, type Reply, type User, wait } from "./player";

test("a page opens with a place in any state, and asking again leaves it as the player made it", async () => {
  const page = 'location=winter_hunt_workshop&stats={"workshop":{"head":{"is_active":false}}}';
  const { location_stats } = await getUser(`${page}&opened=1`);
  // Only the head was given in the query; the other fields show that the given stats are laid over
  // a full default state instead of replacing it.
  expect(location_stats.workshop).toMatchObject({
    is_workshop_active: true,
    head: { is_active: false },
    torso: { is_active: false },
    limb: { is_active: true },
  });
  const { user } = await ask("action/travel/meadow");
  // The same value of opened means the page was opened already, so the player stays in the meadow.
  expect((await getUser(`${page}&opened=1`)).environment_id).toBe(user.environment_id);
  // A new value opens the page afresh and brings the workshop back as it was.
  expect((await getUser(`${page}&opened=2`)).location_stats).toEqual(location_stats);
});

test("every place opens after hours in which the trap has hunted alone", async () => {
  for (const place of Object.keys(places)) {
    wait(3 * 3600);
    // The place's name serves as the opened value, so each round counts as a new opening and
    // really moves the player.
    const user = await getUser(`location=${place}&opened=${place}`);
    expect(user.location_stats).toBeTruthy();
  }
});

test("a quest can be played at its own place alone", async () => {
  const toggle = (quest: string) => ask(`action/quest/${quest}`, { action: "toggle_tonic" });
  await getUser("location=queso_plains");
  // The tonic belongs to the river's quest, but it can be toggled from the plains as well; only
  // the windmill refuses it.
  expect((await toggle("queso_river")).user.location_stats).toMatchObject({
    is_wild_tonic_active: true,
  });
  await ask("action/travel/windmill");
  expect((await toggle("queso_river")).error?.message).toBe("You can't do that here.");
});

/**
 * One row of the play-through table: what to arm, what to do before each hunt, and how to tell
 * that the place is won.
 */
interface Game {
  /** The items that have to be armed. */
  arm: string;
  /** Actions that a player repeats whenever they work. */
  actions?: string[];
  /**
   * Fields laid over the place's opening state, to start near the interesting part; left out, the
   * place opens with its defaults.
   */
  stats?: object;
  /**
   * Has to be falsy right after opening and truthy within 200 hunts.
   */
  isWon: (user: User) => unknown;
}

/**
 * Compares top-level fields with ===, so wanted values must be primitives; an equal but separate
 * object would never match. Rows that look into nested stats write their own condition.
 */
const statsAre =
  (wanted: object) =>
  ({ location_stats }: User) =>
    Object.entries(wanted).every(([field, value]) => location_stats[field] === value);
/**
 * The quantity isn't looked at, so this suits only items that the player doesn't have at the
 * start.
 */
const owns =
  (type: string) =>
  ({ inventory }: User) =>
    inventory.some(({ item_id }) => item_id === findItem(type)?.item_id);
/**
 * Used where winning means being moved on, as from the iceberg to the slushy shoreline.
 */
const isIn =
  (place: string) =>
  ({ environment_id }: User) =>
    environment_id === findEnvironment(place)?.environment_id;

// Some places appear twice with different bait or stats, because they have two courses to play,
// such as lifting a curse and bringing it on.
test.each<[string, Game]>([
  [
    "town_of_duvidaz",
    {
      arm: "brie_cheese",
      actions: ["accept_bounty", "claim_reward"],
      isWon: statsAre({ state: "allBountiesComplete" }),
    },
  ],
  ["windmill", { arm: "brie_cheese", isWon: statsAre({ speed: 61 }) }],
  [
    "harbour",
    {
      arm: "brie_cheese",
      actions: ["begin_search", "claim_booty", "assemble_map"],
      isWon: statsAre({ boat_name: "Second Helping", has_map: true }),
    },
  ],
  [
    "mountain",
    {
      arm: "super_power_trinket,abominable_asiago_cheese",
      actions: ["claim"],
      isWon: owns("laboratory_map_piece"),
    },
  ],
  ["laboratory", { arm: "brie_cheese", isWon: owns("radioactive_blue_cheese_potion") }],
  [
    "mousoleum",
    { arm: "crimson_cheese", actions: ["build_wall"], isWon: owns("crimson_curd_crafting_item") },
  ],
  ["iceberg", { arm: "brie_cheese", actions: ["usecharge"], isWon: isIn("slushy_shoreline") }],
  [
    "sunken_city",
    {
      arm: "brie_cheese",
      actions: ["dive"],
      // The depth has to pass 2000 strictly; a missing record becomes NaN, which is not greater
      // and so counts as not won.
      isWon: ({ location_stats }) => Number(location_stats.record) > 2000,
    },
  ],
  [
    "pollution_outbreak",
    {
      arm: "super_radioactive_blue_cheese",
      stats: { is_refining: true },
      // Any amount above zero is truthy and wins.
      isWon: ({ location_stats }) => location_stats.refined_pollutinum,
    },
  ],
  [
    "winter_hunt_fortress",
    {
      arm: "pecan_pecorino_cheese",
      stats: { shield: { health: 2 }, cannons: { snow_cannon: { is_active: true } } },
      // One of them is in the player's bag, the other is the king's.
      isWon: ({ inventory }) =>
        inventory.some(
          ({ item_id, quantity }) =>
            item_id === findItem("golden_scarf_stat_item")?.item_id && quantity > 1,
        ),
    },
  ],
  [
    "fort_rox",
    {
      arm: "crescent_cheese",
      actions: ["enter_night"],
      stats: { hp: 100 },
      isWon: statsAre({ current_phase: "dawn" }),
    },
  ],
  [
    "super_brie_factory",
    {
      arm: "coggy_colby_cheese",
      actions: ["claim"],
      // More than one claim is needed, so the factory must go on working after the first.
      isWon: ({ location_stats: { factory_atts } }) =>
        Number((factory_atts as Factory).current_claims) > 1,
    },
  ],
  [
    "train_station",
    {
      arm: "brie_cheese",
      actions: ["loadSupply", "mouseRepellent", "fuelNuggets"],
      stats: { train: { on_train: true } },
      // Both parts are needed: the journey has ended, and the player's actions have brought in
      // more than 5000 points.
      isWon: ({ location_stats: { train } }) =>
        (train as Train).current_phase === "complete" && Number((train as Train).points) > 5000,
    },
  ],
  [
    "floating_islands",
    {
      arm: "sky_cheese",
      // This action is refused until the warden has come.
      actions: ["retreat"],
      stats: { hunting_site_atts: { island_type: "hydro_island" } },
      // The flight log and the return to the launch pad must both be there: the retreat has to
      // have worked, not merely been asked for.
      isWon: ({ location_stats: { has_flight_log, hunting_site_atts: site } }) =>
        has_flight_log &&
        (site as FloatingIslandsHuntingSiteAtts).island_type === "launch_pad_island",
    },
  ],
  ["seasonal_garden", { arm: "brie_cheese", isWon: statsAre({ amplifier: 140 }) }],
  ["zugzwang_tower", { arm: "brie_cheese", isWon: isIn("seasonal_garden") }],
  ["forbidden_grove", { arm: "brie_cheese", isWon: owns("rune_craft_item") }],
  ["desert_oasis", { arm: "duskshade_camembert_cheese", isWon: statsAre({ is_corrupted: true }) }],
  ["lost_city", { arm: "searcher_trinket,brie_cheese", isWon: statsAre({ is_cursed: false }) }],
  [
    "lost_city",
    {
      arm: "bravery_trinket,graveblossom_camembert_cheese",
      isWon: statsAre({ is_corrupted: true, is_cursed_fear: false }),
    },
  ],
  ["sand_dunes", { arm: "grubling_chow_trinket", isWon: statsAre({ is_stampede: true }) }],
  [
    "sand_dunes",
    {
      arm: "grub_salt_trinket,graveblossom_camembert_cheese",
      isWon: statsAre({ charms_used: 4 }),
    },
  ],
  [
    "queso_quarry",
    {
      arm: "medium_queso_cheese",
      actions: ["toggle_tonic", "upgrade_pump"],
      isWon: statsAre({ pump_level: 4 }),
    },
  ],
  ["queso_plains", { arm: "hot_queso_cheese", isWon: owns("flaming_spice_crafting_item") }],
  ["balacks_cove", { arm: "vanilla_stilton_cheese", isWon: owns("raisins_of_wrath") }],
  [
    "ancient_city",
    {
      arm: "thief_base,glowing_gruyere_cheese",
      stats: { district_tier: 3, stealth_remaining: 60 },
      isWon: statsAre({ has_caught_boss: true }),
    },
  ],
  ["ancient_city", { arm: "glowing_gruyere_cheese", isWon: isIn("labyrinth") }],
  ["desert_warpath", { arm: "flame_march_warrior_trinket", isWon: statsAre({ wave: 2 }) }],
  [
    "desert_warpath",
    {
      arm: "brie_cheese",
      actions: ["open_portal"],
      stats: { wave: 4 },
      isWon: statsAre({ wave: 1 }),
    },
  ],
  [
    "rift_furoma",
    {
      arm: "rift_combat_cheese",
      stats: { in_pagoda: true, charge_level: 1, remaining_energy: 140 },
      isWon: statsAre({ in_pagoda: false }),
    },
  ],
  ["rift_burroughs", { arm: "brie_string_cheese", isWon: statsAre({ mist_level: 20 }) }],
  ["rift_duvidaz", { arm: "duvidaz_boss_cheese", isWon: owns("raw_rift_crystal_stat_item") }],
  [
    "rift_whisker_woods",
    {
      arm: "cherry_trinket,magical_string_cheese",
      stats: { rage_levels: { clearing: 40 } },
      // The clearing starts at 40, so the hunts have to add 10.
      isWon: ({ location_stats: { rage_levels } }) =>
        (rage_levels as { clearing: number }).clearing === 50,
    },
  ],
  ["fungal_cavern", { arm: "gemstone_cheese", isWon: owns("crystal_crucible_crafting_item") }],
  [
    "moussu_picchu",
    {
      arm: "wind_cheese",
      actions: ["toggle_torch"],
      isWon: ({ location_stats: { elements } }) =>
        (elements as { wind: { level: string } }).wind.level === "max",
    },
  ],
])("%s can be played through", async (place, { arm, actions = [], stats = {}, isWon }) => {
  // The title is given too, so that a low rank doesn't stand in the way of a place.
  let user = await getUser(`location=${place}&title=fabled&stats=${JSON.stringify(stats)}`);
  // Without this check a row whose condition holds from the start would pass with no hunt at all.
  expect(isWon(user)).toBeFalsy();
  expect((await ask(`action/arm/${arm}`)).error).toBeUndefined();
  // The limit turns a place that can't be won into a failed check instead of an endless loop.
  for (let hunts = 0; hunts < 200 && !isWon(user); hunts += 1) {
    // The replies are ignored on purpose: an action that is refused now may work after a later
    // hunt.
    for (const action of actions) await ask(`action/quest/${place}`, { action });
    // The user comes from the hunt's reply, which also shows what the actions before it did. The
    // outer parentheses are needed, as a statement can't begin with a destructuring brace.
    ({ user } = await ask("action/forceturn/1", {}, "hunt=catchsuccess&seed=1"));
  }
  expect(isWon(user)).toBeTruthy();
});

// The toString row names something that every plain object inherits: a lookup that didn't tell own
// actions from inherited ones would find a function there.
test.each([
  ["town_of_duvidaz", "claim_reward", {}],
  ["harbour", "begin_search", {}],
  ["harbour", "assemble_map", {}],
  ["mountain", "claim", {}],
  ["mousoleum", "repair_wall", {}],
  ["iceberg", "usecharge", { drill_charges_used: 6 }],
  ["sunken_city", "surface", {}],
  ["sunken_city", "toString", {}],
])("%s refuses %s before its time", async (place, action, stats) => {
  const before = await getUser(`location=${place}&stats=${JSON.stringify(stats)}`);
  expect((await ask(`action/quest/${place}`, { action })).error?.code).toBe(400);
  // A refusal must leave no trace: the whole user is compared, not only the stats.
  expect(await getUser()).toEqual(before);
});

test("a fort is built, held for a part of the night, and repaired by day", async () => {
  const fort = (action: string, fields: Fields = {}) =>
    ask("action/quest/fort_rox", { action, ...fields });
  const tell = ({ user }: Reply) => user.location_stats as FortRoxLocationStats;
  await getUser("location=fort_rox&title=fabled");
  // The upgrade lifts the limit to 180, but the wall stands at 160, which leaves something to
  // repair.
  const built = tell(await fort("upgrade", { category: "w", level: 2 }));
  expect(built).toMatchObject({ hp: 160, max_hp: 180, upgrades: { w: { level_2: "complete" } } });
  // A level that is complete can't be bought a second time.
  expect((await fort("upgrade", { category: "w", level: 2 })).error?.code).toBe(400);

  await ask("action/arm/moon_cheese");
  // By night the next level is marked "nightTime", and repairs are refused as well.
  expect(tell(await fort("enter_night")).upgrades?.w?.level_3).toBe("nightTime");
  expect((await fort("repair_wall", { quantity: 20 })).error?.code).toBe(400);
  // Four hunts that fail bring the night to its second stage and cost the fort health.
  const night = tell(await ask("action/forceturn/4", {}, "hunt=catchfailure&seed=1"));
  expect(night).toMatchObject({ current_phase: "night", current_night_stage: "stage_two" });
  expect(night.hp).toBeLessThan(160);

  // Retreating ends the night, which makes repairs possible again. The reply tells the largest
  // repair that can be paid for; each unit of it restores one point of health.
  const { hp = 0, max_possible_repair_cost: quantity = 0 } = tell(await fort("retreat"));
  expect(tell(await fort("repair_wall", { quantity }))).toMatchObject({ hp: hp + quantity });
});

test("a cauldron brews while the player hunts, and then goes on with its queue", async () => {
  const hut = (action: string, fields: Fields = {}) =>
    ask("action/quest/halloween_boiling_cauldron", { action, ...fields });
  // Looks at the first cauldron only. Queue places without a type are dropped, so an empty queue
  // reads as an empty list.
  const tell = ({ user }: Reply) => {
    const { cauldrons, reward_track } = user.location_stats as BoilingCauldronLocationStats;
    const { brew_time, queue } = cauldrons[0] ?? {};
    return { brew_time, queue: queue?.flatMap(({ type }) => type ?? []), reward_track };
  };
  await getUser("location=halloween_event_location");
  const slot = 0;
  // The first recipe starts brewing at once, so the two sent after it wait in the queue.
  await hut("brew_recipe", { slot, recipe_type: "halloween_extract_cauldron_recipe" });
  for (const tier of [1, 2])
    await hut("brew_recipe", { slot, recipe_type: `cauldron_tier_${tier}_recipe` });
  // Queue places count from 0: taking out the first leaves tier 2, while the extract brews on with
  // 5 to go.
  const removed = tell(await hut("remove_from_queue", { cauldron_slot: 0, queue_slot: 0 }));
  expect(removed).toMatchObject({ brew_time: 5, queue: ["cauldron_tier_2_recipe"] });
  expect((await hut("instant_finish_brew", { slot })).error?.code).toBe(400);
  expect((await hut("claim_reward")).error?.code).toBe(400);

  await ask("action/arm/cauldron_tier_1_cheese");
  // On a page with another date a brew takes as long.
  const done = tell(await ask("action/forceturn/5", {}, "hunt=catchsuccess&seed=1&clock=-86400"));
  // Both cauldrons have made a batch, and each reward takes one more.
  expect(done).toMatchObject({ brew_time: 3, queue: [], reward_track: { can_claim: true } });
  await hut("claim_reward");
  // Two claims in a row work, which leaves the track at 2 of the 4 it needs next.
  expect(tell(await hut("claim_reward")).reward_track).toMatchObject({ progress: 2, goal: 4 });
});

test("the canyon has one pump for all of its places", async () => {
  // The level is set in the quarry and read at the river, which shows that both use the same
  // value.
  await getUser('location=queso_quarry&title=fabled&stats={"pump_level":9}');
  const { user } = await ask("action/travel/queso_river");
  expect(user.location_stats).toMatchObject({ pump_level: 9, next_pump_cost: 30_000 });
});

test("the geyser is corked, pops, draws dragons, and is looted once", async () => {
  const geyser = (action: string, fields: Fields = {}) =>
    ask("action/quest/queso_geyser", { action, ...fields });
  // Only the stats are returned, since each hunt here is checked by the state of the geyser.
  const hunt = async (count: number) =>
    (await ask(`action/forceturn/${count}`, {}, "hunt=catchsuccess&seed=1")).user.location_stats;
  await getUser("location=queso_geyser&title=fabled");
  // The sticky cork is refused at this point, while the basic one is accepted.
  expect((await geyser("build_cork", { cork_type: "cork_sticky" })).error?.code).toBe(400);
  await geyser("build_cork", { cork_type: "cork_basic" });
  await ask("action/arm/mild_queso_cheese");
  // Three hunts lead from the corked state to the eruption, in which nothing can be claimed yet.
  expect(await hunt(3)).toMatchObject({ state: "eruption", state_name: "Small Eruption" });
  expect((await geyser("claim")).error?.code).toBe(400);
  // Each of the four further catches adds one to the nest, and the state turns to "claim".
  expect(await hunt(4)).toMatchObject({ state: "claim", nest_loot: 4, can_claim: true });
  expect((await geyser("claim_dusted")).error?.code).toBe(400);
  const { result, user } = (await geyser("claim")) as Reply & {
    result: { rewards: GeyserClaimRewards };
  };
  // The mice named in the reward add up to the 4 of the nest; the next line checks that the claim
  // has emptied it.
  expect(result.rewards.mice?.reduce((sum, { caught }) => sum + caught, 0)).toBe(4);
  expect(user.location_stats).toMatchObject({ state: "collecting", nest_loot: 0 });
  // Back in the collecting state, a second claim finds nothing to take and is refused.
  expect((await geyser("claim")).error?.code).toBe(400);
});

test("the grove shuts behind a player who is inside, and lets in one who comes later", async () => {
  expect(isIn("forbidden_grove")(await getUser("location=forbidden_grove"))).toBe(true);
  // Sixteen hours are long enough for the grove to shut, which moves the player to the acolyte
  // realm.
  wait(16 * 3600);
  expect(isIn("acolyte_realm")(await getUser())).toBe(true);
  expect(isIn("forbidden_grove")((await ask("action/travel/forbidden_grove")).user)).toBe(true);
  wait(600);
  // Coming in after the closing is different: ten minutes later the player is still there, because
  // only the closing itself puts people out.
  expect(isIn("forbidden_grove")(await getUser())).toBe(true);
});

test("an assignment reveals step after step, and can be given up from afar for an hour's wait", async () => {
  await getUser("location=zugzwang_library&title=fabled");
  const quest = (fields: Fields) => ask("action/quest/zugzwang_library", fields);
  const start = () => quest({ action: "start", quest_type: "overdue_books_assignment" });
  // Reads the first assignment only, as "text: done/needed" for each step; with no assignment the
  // result is undefined.
  const tell = ({ user }: Reply) =>
    (Object.values(user.crystal_library_progress) as CrystalLibraryQuest[])[0]?.progress.map(
      step => `${step.string}: ${step.progress}/${step.repetitions}`,
    );

  // The second step is listed but keeps its text hidden until its turn comes.
  expect(tell(await start())).toEqual([
    "Catch Page Turners until they let go: 0/2",
    "Hidden step: 0/1",
  ]);
  let reply = await ask("action/forceturn/40", {}, "hunt=catchsuccess&seed=1");
  // Forty catches finish both steps: the finished assignment leaves the progress, and its reward
  // is in the bag.
  expect(reply.user.crystal_library_progress).toEqual({});
  expect(owns("library_point_collectible")(reply.user)).toBe(true);

  await start();
  reply = await ask("action/travel/windmill");
  // Giving up works from the windmill, though a new start has to be made in the library itself.
  expect((await quest({ action: "abandon" })).user.crystal_library_progress).toEqual({});
  await ask("action/travel/zugzwang_library");
  // Starting at once is refused with a message about the hour; after 3600 seconds both steps are
  // back.
  expect((await start()).error?.message).toContain("hour");
  wait(3600);
  expect(tell(await start())).toHaveLength(2);
});

test("some twenty hunts in the labyrinth lead to an exit, and through it into the city", async () => {
  // The variable always holds the stats of the latest hunt, since the doors and the position are
  // read from it.
  let { location_stats: maze } = await getUser("location=labyrinth&title=fabled");
  await ask("action/arm/glowing_gruyere_cheese");
  const open = async () => {
    const doors = maze.doors as LabyrinthDoor[];
    // Takes the first door that has a key other than "b"; doors without a key are passed over.
    const key = doors.map(door => door.key).find(each => each && each !== "b");
    const { user } = await ask("action/quest/labyrinth", { action: "door_select", door_key: key });
    return user;
  };
  let hunts = 0;
  // The limit of 40 only keeps a maze without an exit from running on; the real expectation is
  // below.
  for (; maze.position !== "exit" && hunts < 40; hunts += 1) {
    // At an intersection a door has to be chosen before the next hunt can lead on.
    if (maze.position === "intersection") await open();
    ({ location_stats: maze } = (
      await ask("action/forceturn/1", {}, "hunt=catchsuccess&seed=1")
    ).user);
  }
  expect(hunts).toBeLessThan(26);
  // At the exit the same door choice no longer opens a corridor but moves the player to the city.
  expect(isIn("ancient_city")(await open())).toBe(true);
});

test("Enerchi charges the droid, and a part of it comes back with a recall", async () => {
  // With no Enerchi in the bag the count is 0.
  const enerchi = ({ inventory }: User) =>
    inventory.find(({ item_id }) => item_id === findItem("combat_energy_stat_item")?.item_id)
      ?.quantity ?? 0;
  const before = enerchi(await getUser("location=rift_furoma&title=fabled"));
  const play = async (action: string, index: number | null) =>
    (await ask("action/quest/rift_furoma", { action, index })).user;
  expect(enerchi(await play("enter", 1))).toBe(before - 300);
  // Of the 300 spent on entering, 225 return, three quarters of it; leaving without a hunt
  // therefore costs 75.
  expect(enerchi(await play("leave", null))).toBe(before - 300 + 225);
});

/** "harbour begin_search", for every action of every quest. */
const known = Object.values(places).flatMap(rules =>
  [rules?.quests, rules?.questsAnywhere].flatMap(quests =>
    Object.entries(quests ?? {}).flatMap(([quest, actions]) =>
      Object.keys(actions).map(action => `${quest} ${action}`),
    ),
  ),
);
/**
 * Some quests belong to a feature rather than a place; for these it is enough that the path
 * exists, whatever the action.
 */
const isFeature = (quest: string): boolean =>
  features.some(({ paths }) => paths && `action/quest/${quest}` in paths);

test("the places know every quest that a screen plays", () => {
  // The path is relative, so the tests have to run from the root of the project.
  const faults = readdirSync("src/views", { recursive: true, encoding: "utf8" })
    .filter(name => name.endsWith(".ts"))
    .flatMap(name => {
      const code = readFileSync(`src/views/${name}`, "utf8");
      // Finds calls of postQuest and postActionQuest whose action is a literal. The quest is
      // caught either as a literal or as the name of a constant, which is then looked up in the
      // same file.
      const posts = code.matchAll(/\bpost(?:Action)?Quest\(\s*"(\w+)",\s*(?:"(\w+)"|(\w+))/g);
      return [...posts].flatMap(([, action, text, constant]) => {
        // A constant of another file stays open: then the action counts alone.
        const quest = text ?? code.match(`const ${constant} = "(\\w+)"`)?.[1] ?? "";
        // The space between quest and action stays even when the quest is empty, so " dive"
        // matches "sunken_city dive" but not an action that merely ends in dive.
        return isFeature(quest) || known.some(each => each.endsWith(`${quest} ${action}`))
          ? []
          : `${name}: no place has an action "${action}" in its quest "${quest}"`;
      });
    });
  expect(faults).toEqual([]);
});
