/*
 * Holds a table of game states, by place, with what the player should read there. An entry pairs
 * the data a player arrives with and the texts and classes expected for it; playerAt turns the
 * data half into a user. The helpers above the table build nested stats that several cases share,
 * with defaults that a case overrides field by field. Many cases sit on either side of a
 * threshold, so a number changed in the data or in a helper usually has to change in the expected
 * text as well.
 */
import { findMouse } from "../../../practice/catalogue/find";

/**
 * Everything but `says` may be left out. playerAt reads the five input fields, while `says` and
 * `look` are expectations and play no part in building the player. Without `items` the inventory
 * is empty.
 */
export interface Case {
  /** The place's `location_stats`. */
  stats?: object;
  /** Item type → how many the player has. */
  items?: Record<string, number>;
  /** The type of the armed bait. */
  bait?: string;
  /**
   * The type of the armed charm, which playerAt stores as the trap's `trinket_id`. The factory has
   * a case in which the charm alone, with no bait named, brings up "Catches remaining: 12".
   */
  charm?: string;
  /**
   * Further fields of the user record. playerAt spreads them last, so a key such as `trap` or
   * `inventory` in here would replace the one built from the other fields as a whole and not merge
   * with it. The train and winter hunt cases need this field, since the team flag and the golems
   * lie outside `location_stats`.
   */
  user?: Record<string, unknown>;
  /** The texts of the face, one after the other. */
  says: string;
  /**
   * The expected class names in one string, separated by spaces. A case can put its own class
   * before a shared constant: `newBountyAvailable ${GREEN}` comes out as "newBountyAvailable
   * textPulseGreen greenBorder". An entry without it names no classes at all.
   */
  look?: string;
}

/**
 * Two classes, one for the text and one for the border. Among others, a claimable bounty and loot
 * that is ready at the geyser expect it, and so does a polluted outbreak with 310 of 500
 * collected, so it does not always mean that something is full.
 */
const GREEN = "textPulseGreen greenBorder";
/**
 * GREEN with `pulseOnce` added. Both places with a tower amplifier expect it when the amplifier
 * has reached its maximum, 140 of 140. At 60 or 90 of 140 their cases name no look.
 */
const GREEN_ONCE = "textPulseGreen greenBorder pulseOnce";
/**
 * Goes with states that call for a change, such as mist at 20 of 20 or an unsuitable bait in the
 * fungal cavern. In the windmill it depends on two values: 200 flour at speed 46 expects it, while
 * the same 200 flour at speed 61 does not.
 */
const RED = "textPulseRed redBorder";
/**
 * The text class ends in `Infinite`, unlike the one in RED, so the two constants cannot stand in
 * for each other. The cases that expect it wait for a choice: "Pick a Portal!" when
 * `progress_remaining` is 0, and "Pick a room!" when the factory's room is "none".
 */
const ENDLESS_RED = "textPulseRedInfinite redBorder";
/**
 * Expected in the windmill before the quest is taken, and in all four quarry cases, where it stays
 * the same whether the nachore falls short of the pump cost, meets it, has no cost to meet or
 * gives way to the ember items. The iceberg's general uses only the text class, without the
 * border.
 */
const BLUE = "textPulseBlue blueBorder";

/**
 * The text for a state that has none of its own: a harbour status of "sunk" or null, pollution at
 * 0, or an empty set of elements. Other places expect an empty text for a state they have no words
 * for, such as wave 5 of the warpath, so the two fallbacks are not interchangeable.
 */
const DEFAULT = "Hunter's Tasks";

/**
 * Goes into `user` and not into `stats`, because the flag belongs to the user record. The first
 * train case leaves it out and expects "Join a Team to Board a Train!" in the phase "boarding";
 * with the flag the same phase gives "Defend the Train!".
 */
const team = { has_hunting_team: true };
/**
 * Stats of a player aboard a train in the given phase. `on_train` is fixed to true, so the case of
 * a team member who is not aboard writes its object out in full. That case and the phase
 * "complete" both expect "Board a Train!".
 */
const onTrain = (current_phase: string) => ({ train: { on_train: true, current_phase } });

/**
 * Marks the first `caught` of five wanted mice, since `index < caught` holds for 0 up to caught -
 * 1. With poster(3) the indexes 0, 1 and 2 are caught, which gives "3/5". With poster(4) a single
 * mouse is left and the count gives way to "Catch the Ringleader!". The length is fixed, so a
 * number above 5 would still mark just five.
 */
const poster = (caught: number) => ({
  phase: "active_poster",
  name: "The Bread Bandits",
  wanted: Array.from({ length: 5 }, (_, index) => ({ is_caught: index < caught })),
});

/**
 * A wave population with one entry, keyed by the mouse's numeric id, which is looked up by type in
 * the practice catalogue. The odd spelling of the type has to match the catalogue: if nothing is
 * found, the count lands under the key 0 and no error is thrown. A count of 0 keeps the entry,
 * whereas the second case of wave 4 has no population at all; both expect the call to capture the
 * wave's boss.
 */
const wardens = (count: number) => ({
  wave_population: { [findMouse("desert_elite_gaurd")?.mouse_id ?? 0]: count },
});

/**
 * Energy marks by charge level, counted from 0. In the pagoda the face counts from the mark below:
 * at level 1 with 160 left it shows 160 - 100 = 60 of 250 - 100 = 150, hence "60/150". At level 0
 * nothing is taken off, hence "60/100". Outside, an unlocked level of 1 points to 250, which has
 * to be exceeded: 250 still says "Training Grounds", 251 says "Enter the Pagoda!".
 */
const droid = [100, 250, 500].map(requiredCombatEnergy => ({ requiredCombatEnergy }));

/**
 * Describes an island with 48 hunts left and an enemy 9 hunts away, unless the case says
 * otherwise; `...site` comes last so that its fields win. The flags decide the enemy's label:
 * "Warden" by default, "Paragon" on a high tier island, "Empress" on a vault island and "Enemy"
 * where `has_enemy` is false. An encounter then replaces the 9 by "Detected!", and a past one by
 * "Defeated!".
 */
const island = (site: object) => ({
  hunting_site_atts: {
    island_type: "hydro_island",
    hunts_remaining: 48,
    has_enemy: true,
    enemy_encounter_hunts_remaining: 9,
    ...site,
  },
});

/**
 * The quantities are strings that already carry their comma, and the expected text repeats them
 * unchanged, as in "Grubs: 1,204". All five items are present in each state, so a case proves
 * which of them the state picks: shallow water shows the 62 pennies without chum and the 8 clams
 * with it, and stormy water with chum shows the 3 ink.
 */
const pond = (pond_state: string, is_chum_enabled = false) => ({
  pond_state,
  is_chum_enabled,
  items: {
    ingenuity_grub_stat_item: { quantity: "1,204" },
    brainstorm_chum_stat_item: { quantity: "15" },
    cleverness_clam_stat_item: { quantity: "8" },
    pond_penny_stat_item: { quantity: "62" },
    inspiration_ink_stat_item: { quantity: "3" },
  },
});

/**
 * A case overrides fields of the inner `beanstalk` only; `in_castle` and the items stay as they
 * are. Zone length 20 and position 6 give "14 hunts", that is 20 - 6. The quantities are plain
 * numbers here, so the shortening is tested too: 1250 becomes "1.2k", cut off and not rounded up,
 * while 40 stays 40. A boss encounter replaces the hunts but keeps both quantities.
 */
const climb = (beanstalk: object) => ({
  in_castle: false,
  beanstalk: { current_zone: { level: "super" }, zone_length: 20, zone_position: 6, ...beanstalk },
  items: {
    magic_bean_stat_item: { quantity_unformatted: 1250 },
    fabled_fertilizer_stat_item: { quantity_unformatted: 40 },
  },
});

/**
 * The parameter hides the function of the same name, so `...castle` spreads the object that was
 * passed in. The three noise values belong together, as 90 of 200 is 45 percent, and a case that
 * changes one should keep the others in step. The default of 2 hunts gives the plural, and the
 * chase case goes down to 1 for "1 hunt". A chase takes the place of the noise, and a boss
 * encounter that of the whole line.
 */
const castle = (castle: object) => ({
  in_castle: true,
  castle: {
    current_floor: { type: "ballroom_floor", boss_name: "Malevolent Maestro" },
    current_room: { type: "ruby_bean_extreme_room", level: "extreme" },
    hunts_remaining: 2,
    noise_level: 90,
    max_noise_level: 200,
    noise_level_percent: 45,
    ...castle,
  },
});

/**
 * The given attributes win over the defaults, so `current_room: "none"` removes the room while the
 * 12 hunts remain. A spread can overwrite a default but not drop it, which is why the claim case,
 * having neither room nor hunts, is written out in full. The 12 shows up only with the factory's
 * bait or charm; otherwise the cheese is counted, as in "31 Coggy Colby".
 */
const factory = (atts: object) => ({
  identifier: "super_brie_factory",
  factory_atts: { current_room: "mixing_room", hunts_remaining: 12, ...atts },
});

/**
 * Returns fields of the user record, so a case passes the result as `user`. Golems keep the order
 * of the arguments, and the text follows it. Both items are always given, as the grove and the
 * workshop show the cinnamon and the fortress shows the hailstones. A golem's claim goes before a
 * build, even when the buildable one comes first, and a possible build hides the hunts of the
 * golem beside it.
 */
const winter = (...golems: object[]) => ({
  event_data: {
    winterhunt: {
      golems,
      items: {
        compressed_cinnamon_coal_stat_item: { quantity_formatted: "1,480" },
        hailstone_stat_item: { quantity_formatted: "75" },
      },
    },
  },
});
/**
 * The golem in the middle has no hunts left and adds nothing to the text, so the expected end is
 * "5 | 12" and not "5 | 0 | 12". Cases of all three winter places share this one object, so a
 * change to its golems touches the text of each of them.
 */
const golemsOut = winter({ hunts_remaining: 5 }, { hunts_remaining: 0 }, { hunts_remaining: 12 });
/**
 * Switches for the workshop's parts and the fortress's cannons, of which the active ones are
 * counted: head on, torso off and limb on give "Forges Active: 2". The count has a condition in
 * both places. Without `is_workshop_active` the text is "Forges Inactive" although the head is on,
 * and with a shield at 0 it is "Catch Frost King!" although a cannon is on.
 */
const [on, off] = [{ is_active: true }, { is_active: false }];

/** The cases of every place: the states in which a player can find it. */
export const cases: Record<string, Case[]> = {
  balacks_cove: [
    {
      items: {
        raisins_of_wrath: 4,
        bottled_up_rage_crafting_item: 1204,
        pinch_of_annoyance_crafting_item: 0,
      },
      says: "Raisins: 4 | Bottles: 1204 | Pinches: 0",
    },
  ],
  forbidden_grove: [{ items: { rune_craft_item: 7 }, says: "Runes Collected: 7" }],
  harbour: [
    { stats: { status: "noShip" }, says: "Capture the Pirate Mouse!" },
    { stats: { status: "canBeginSearch" }, says: "Search for the Pirate Crew!" },
    {
      stats: { status: "searchStarted", can_claim_status: "active" },
      says: "Claim Booty!",
    },
    {
      stats: { status: "searchStarted", can_claim_status: "" },
      says: "Capture the Pirate Crew!",
    },
    { stats: { status: "sunk" }, says: DEFAULT },
    { stats: { status: null }, says: DEFAULT },
  ],
  iceberg: [
    { stats: { user_progress: 0 }, says: "Treacherous Tunnels", look: "icy" },
    { stats: { user_progress: 1 }, says: "Treacherous Tunnels | 1 foot", look: "icy" },
    {
      stats: { user_progress: 300 },
      says: "Brutal Bulwark | At a General!",
      look: "icy textPulseBlue",
    },
    { stats: { user_progress: 1599 }, says: "Bombing Run | 1599 feet", look: "icy" },
    { stats: { user_progress: 1800 }, says: "Entrance to Icewing's Lair", look: "icy" },
    { stats: { user_progress: 1801 }, says: "Icewing's Lair | 1800+ feet", look: "icy" },
    {
      stats: { user_progress: 250, in_bonus_zone: true },
      says: "The Deep Lair | 250 feet",
      look: "icy",
    },
  ],
  laboratory: [
    { items: { radioactive_blue_cheese: 3 }, says: "Radioactive Blue Cheese: 3" },
    {
      items: { radioactive_blue_cheese: 3 },
      bait: "radioactive_blue_cheese",
      says: "Catch the Monster Mouse!",
    },
    {
      items: { radioactive_blue_cheese_potion: 2 },
      says: "Radioactive Blue Potion: 2",
    },
  ],
  mousoleum: [
    {
      stats: { wall_health: 20, max_wall_health: 30, wall_cost_quantity: 30 },
      says: "Barricade Hp: 20/30",
    },
    {
      stats: { wall_health: 0, wall_cost_quantity: 30 },
      items: { mousoleum_wall_stat_item: 30 },
      says: "Build Barricade!",
    },
    {
      stats: { wall_health: 0, wall_cost_quantity: 30 },
      items: { mousoleum_wall_stat_item: 29 },
      says: "Cemetery Slat: 29",
    },
  ],
  pollution_outbreak: [
    {
      stats: { pollution: 42, max_pollutinum: 500 },
      items: { crude_pollutinum_stat_item: 310 },
      says: "Pollutinum Collected: 310/500",
      look: GREEN,
    },
    { stats: { pollution: 0, max_pollutinum: 500 }, says: DEFAULT },
  ],
  seasonal_garden: [
    {
      stats: { season: "fl", amplifier: 60, max_amplifier: 140 },
      says: "Fall | Tower Amplifier 60%",
    },
    {
      stats: { season: "xx", amplifier: 140, max_amplifier: 140 },
      says: "Tower Amplifier 140%",
      look: GREEN_ONCE,
    },
  ],
  sunken_city: [
    {
      stats: { is_diving: true, distance_traveled: 12480 },
      items: { oxygen_stat_item: 1056 },
      says: "Underwater (12,480m) | 1,056 O₂",
      look: "icy deep",
    },
    {
      stats: { is_diving: false, distance_traveled: 0 },
      items: { oxygen_stat_item: 56 },
      says: "Sunken City Docks | 56 O₂",
    },
  ],
  town_of_duvidaz: [
    {
      stats: { status: "no_bounty" },
      says: "New Bounty Available",
      look: `newBountyAvailable ${GREEN}`,
    },
    {
      stats: { status: "accepted", mouse_type: "pickpocket" },
      says: "Current Bounty",
      look: "currentBounty",
    },
    {
      stats: { status: "claimable" },
      says: "Claim Bounty Reward!",
      look: `claimBountyReward ${GREEN}`,
    },
    { stats: { status: "complete" }, says: "All Bounties Claimed" },
  ],
  windmill: [
    { stats: { has_quest_data: false }, says: "Take on the Windmill Quest!", look: BLUE },
    {
      stats: { has_quest_data: true, speed: 46 },
      items: { flour_stat_item: 48 },
      says: "Windmill | Flour: 48 | Speed: 46",
    },
    {
      stats: { has_quest_data: true, speed: 46 },
      items: { flour_stat_item: 200 },
      says: "Flour maxed! Buy some Grilled Cheese!",
      look: RED,
    },
    {
      stats: { has_quest_data: true, speed: 61 },
      items: { flour_stat_item: 200 },
      says: "Windmill | Fixed! | Flour: 200",
    },
  ],
  zugzwang_tower: [
    { stats: { amplifier: 90, max_amplifier: 140 }, says: "Tower Amplifier 90%" },
    {
      stats: { amplifier: 140, max_amplifier: 140 },
      says: "Tower Amplifier 140%",
      look: GREEN_ONCE,
    },
  ],

  ancient_city: [
    { stats: { district_type: "n" }, says: "Lair of the Minotaur", look: "orange" },
    {
      stats: { district_type: "s", stealth_remaining: 18 },
      says: "Stealth Remaining: 18",
      look: "orange",
    },
  ],
  claw_shot_city: [
    { stats: { phase: "need_poster" }, says: "Catch a Bounty Hunter!" },
    { stats: { phase: "has_poster" }, says: "Open Sealed Wanted Poster", look: GREEN },
    { stats: poster(3), says: "The Bread Bandits: 3/5" },
    { stats: poster(4), says: "Catch the Ringleader!" },
    { stats: { phase: "lawless" }, says: "Join in! Arm a Law trap!", look: GREEN },
    { stats: { phase: "has_reward" }, says: "Claim your bounty!", look: GREEN },
    { stats: { phase: "noon" }, says: "" },
  ],
  desert_city: [
    {
      items: { desert_city_gen_store_stat_item: 1, desert_city_cartographer_stat_item: 1 },
      says: "2/5 Shops Rebuilt",
    },
    {
      items: {
        desert_city_cheese_shoppe_stat_item: 1,
        desert_city_gen_store_stat_item: 1,
        desert_city_trapsmith_stat_item: 1,
        desert_city_charm_shoppe_stat_item: 1,
        desert_city_cartographer_stat_item: 1,
      },
      says: "Market Rebuild Completed",
    },
  ],
  desert_oasis: [
    {
      stats: { is_pouring: true, turns_remaining: 1 },
      says: "Pouring! | 1 hunt left",
      look: "icy wet",
    },
    {
      stats: { is_pouring: false },
      items: { dewdrop_stat_item: 21 },
      says: "Dewdrops collected: 21",
      look: "icy wet",
    },
    {
      stats: { is_pouring: false },
      items: { dewdrop_stat_item: 20 },
      says: "Dewdrops collected: 20",
      look: "icy wet textPulseRed",
    },
    {
      stats: { is_corrupted: true },
      items: { red_drop_stat_item: 11, yellow_drop_stat_item: 9 },
      says: "Dewdrops | Red: 11 | Yellow: 9",
      look: "icy wet",
    },
    {
      stats: { is_pouring: false, is_corrupted: true },
      items: { red_drop_stat_item: 4, yellow_drop_stat_item: 10 },
      says: "Dewdrops | Red: 4 | Yellow: 10",
      look: "icy wet textPulseRed",
    },
  ],
  desert_warpath: [
    { stats: { wave: 2, streak_count: 6 }, says: "Fiery Warpath | Wave: 2 | Streak: 6" },
    { stats: { wave: 4, ...wardens(12) }, says: "Wave 4 | Theurgy Wardens: 12" },
    { stats: { wave: 4 }, says: "Wave 4 | Capture the Warmonger Mouse!" },
    {
      stats: { wave: "portal", ...wardens(3) },
      says: "Fiery Warpath | Theurgy Wardens: 3",
    },
    {
      stats: { wave: "portal", ...wardens(0) },
      says: "Fiery Warpath | Capture the Artillery Commander Mouse!",
    },
    { stats: { wave: 5 }, says: "" },
  ],
  fort_rox: [
    { stats: { current_phase: "night", hp: 80, max_hp: 100 }, says: "Night | Hp: 80/100" },
    { stats: { current_phase: "dawn", hp: 0, max_hp: 100 }, says: "Dawn | Hp: 0/100" },
    { stats: { current_phase: "lair", hp: 5, max_hp: 100 }, says: "Day | Hp: 5/100" },
  ],
  fungal_cavern: [
    { says: "Arm some bait and start hunting!" },
    {
      bait: "coggy_colby_cheese",
      items: { cavern_fungus_crafting_item: 12480, cave_nightshade_crafting_item: 9 },
      says: "Fungus: 12.4k | Nightshade: 9",
      look: "small",
    },
    {
      bait: "glowing_gruyere_cheese",
      items: { mineral_crafting_item: 12 },
      says: "Minerals: 12 | Gemstones: 0 | Diamonds: 0",
      look: "small",
    },
    {
      bait: "mineral_cheese",
      items: { gemstone_crafting_item: 31, diamond_crafting_item: 2 },
      says: "Gemstones: 31 | Diamonds: 2",
      look: "small",
    },
    { bait: "moon_cheese", says: "Check your setup!", look: RED },
  ],
  labyrinth: [
    {
      stats: { position: "intersection", tiles_length: 0 },
      says: "Choose an Entrance!",
      look: "green pulse",
    },
    {
      stats: { position: "intersection", tiles_length: 9 },
      says: "Pick a Door!",
      look: "green pulse",
    },
    { stats: { position: "exit" }, says: "Choose an exit!", look: "green pulse" },
    {
      stats: { position: 4, tiles_length: 9, hallway_name: "Short Plain Farming" },
      says: "Short Plain Farming Hallway | 4/9",
      look: "green",
    },
  ],
  lost_city: [
    { stats: { is_cursed: true }, says: "Cursed!", look: "purple deep" },
    { stats: { is_cursed: false }, says: "Curse Lifted", look: "purple" },
    {
      stats: { is_corrupted: true, is_cursed_darkness: true, is_cursed_fear: true },
      says: "Curses: | Fear, Darkness",
      look: "purple deep",
    },
    {
      stats: { is_corrupted: true, is_cursed_mist: false },
      says: "Curses Lifted",
      look: "purple",
    },
  ],
  moussu_picchu: [
    {
      stats: { elements: { wind: { level: "low" }, rain: { level: "high" } } },
      says: "Wind: Low | Rain: High",
      look: "orange",
    },
    { stats: { elements: { rain: { level: "max" } } }, says: "Rain: Max", look: "orange" },
    { stats: { elements: {} }, says: DEFAULT },
  ],
  queso_plains: [
    { says: "Equip Queso!", look: "green greenBorder" },
    {
      bait: "hot_queso_cheese",
      items: { flaming_spice_crafting_item: 1300 },
      says: "Flaming Spice Leaf: 1,300",
      look: "green greenBorder",
    },
    {
      bait: "flaming_queso_cheese",
      items: { ember_root_crafting_item: 1200, ember_stone_crafting_item: 3 },
      says: "Ember Root: 1200 | Ember Stone: 3",
      look: "green greenBorder",
    },
    { bait: "moon_cheese", says: "Equip Queso!", look: "green greenBorder" },
  ],
  queso_river: [
    {
      stats: { pump_level: 6 },
      items: { bland_queso_cheese: 12480 },
      says: "Pump Level: 6 | Bland Queso: 12,480",
    },
    {
      stats: {},
      bait: "queso_river_boss_cheese",
      items: { unstable_ember_gadget_convertible: 2 },
      says: "Unstable Ember Gadget: 2",
    },
  ],
  queso_quarry: [
    {
      stats: { next_pump_cost: 2500 },
      items: { nachore_stat_item: 1240 },
      says: "Nachore: 1,240/2,500",
      look: BLUE,
    },
    {
      stats: { next_pump_cost: 2500 },
      items: { nachore_stat_item: 2500 },
      says: "Upgrade",
      look: BLUE,
    },
    {
      stats: { next_pump_cost: null },
      items: { nachore_stat_item: 1240 },
      says: "Nachore: 1240",
      look: BLUE,
    },
    {
      stats: { next_pump_cost: 2500 },
      bait: "flaming_queso_cheese",
      items: { nachore_stat_item: 2500, ember_root_crafting_item: 1200 },
      says: "Ember Root: 1,200 | Ember Stone: 0",
      look: BLUE,
    },
  ],
  queso_geyser: [
    {
      stats: { state: "collecting" },
      items: { cork_bark_crafting_item: 1250 },
      says: "1.2k Cork Bark",
    },
    {
      stats: { state: "corked", pressure: 12480, hunts_remaining: 14 },
      says: "Pressure: 12.4k kPA | Hunts Left: 14",
    },
    {
      stats: { state: "eruption", hunts_remaining: 30, nest_loot: 4 },
      says: "Hunts Left: 30 | Nest Size: 4",
    },
    { stats: { state: "claim" }, says: "Claim Loot!", look: GREEN },
    { stats: { state: "asleep" }, says: "" },
  ],
  sand_dunes: [
    { stats: { is_corrupted: true, charms_used: 12 }, says: "Salt Used | 12/50", look: "orange" },
    {
      stats: { is_stampede: true, stampede_turns_remaining: 8 },
      says: "Stampede! 8 more hunts!",
      look: "orange",
    },
    { stats: { is_stampede: false }, says: "All quiet...", look: "orange" },
  ],
  train_station: [
    { stats: onTrain("boarding"), says: "Join a Team to Board a Train!" },
    { user: team, stats: onTrain("supplies"), says: "Collect Supplies!" },
    { user: team, stats: onTrain("boarding"), says: "Defend the Train!" },
    { user: team, stats: onTrain("bridge_jump"), says: "Make the Jump!" },
    { user: team, stats: onTrain("complete"), says: "Board a Train!" },
    {
      user: team,
      stats: { train: { on_train: false, current_phase: "boarding" } },
      says: "Board a Train!",
    },
  ],

  rift_bristle_woods: [
    { stats: { chamber_type: "entrance_chamber" }, says: "Enter the Rift Acolyte Tower!" },
    {
      stats: {
        chamber_type: "acolyte_chamber",
        chamber_name: "Acolyte Chamber",
        minigame: {
          acolyte_chamber: { acolyte_status: "", obelisk_charge: 40, obelisk_max: 100 },
        },
      },
      says: "Acolyte Chamber | 40/100",
    },
    {
      stats: {
        chamber_type: "acolyte_chamber",
        minigame: { acolyte_chamber: { acolyte_status: "obelisk_full" } },
      },
      says: "Catch the Acolyte!",
    },
    {
      stats: { chamber_type: "icy_chamber", progress_remaining: 0, progress_goal: 20 },
      says: "Pick a Portal!",
      look: ENDLESS_RED,
    },
    {
      stats: {
        chamber_type: "icy_chamber",
        chamber_name: "Frozen Alcove",
        progress_remaining: 12,
        progress_goal: 20,
      },
      says: "Frozen Alcove | 12/20",
    },
  ],
  rift_burroughs: [
    { stats: { mist_level: 0, mist_on: true }, says: "Mist level | 0/20" },
    { stats: { mist_level: 7, mist_on: false }, says: "Mist level | 7/20" },
    { stats: { mist_level: 20, mist_on: true }, says: "Mist level | MAXED!", look: RED },
    {
      stats: { mist_level: 0, mist_on: false },
      items: { mist_canister_stat_item: 33 },
      says: "Canisters Collected: 33",
    },
  ],
  rift_duvidaz: [
    { says: "Check your setup!" },
    {
      bait: "brie_string_cheese",
      items: { riftiago_potion: 1200 },
      says: "Riftiago Potions: 1,200",
    },
    { bait: "riftiago_cheese", says: "Collecting items..." },
    {
      bait: "duvidaz_boss_cheese",
      items: { raw_rift_crystal_stat_item: 14 },
      says: "Raw Rift Crystals: 14",
    },
    { bait: "moon_cheese", says: "Check your setup!" },
  ],
  rift_furoma: [
    {
      stats: { in_pagoda: true, droid, charge_level: 1, remaining_energy: 160 },
      says: "Pagoda | 60/150",
    },
    {
      stats: { in_pagoda: true, droid, charge_level: 0, remaining_energy: 60 },
      says: "Pagoda | 60/100",
    },
    {
      stats: { in_pagoda: false, droid, unlocked_charge_level: 1 },
      items: { combat_energy_stat_item: 250 },
      says: "Training Grounds | 250 Enerchi",
    },
    {
      stats: { in_pagoda: false, droid, unlocked_charge_level: 1 },
      items: { combat_energy_stat_item: 251 },
      says: "Enter the Pagoda!",
      look: RED,
    },
    {
      stats: { in_pagoda: false, droid },
      items: { combat_energy_stat_item: 251 },
      says: "Training Grounds | 251 Enerchi",
    },
  ],
  rift_valour: [
    { stats: { can_claim: true, state: "farming" }, says: "Claim Cache!" },
    {
      stats: { state: "farming" },
      items: { gauntlet_string_cheese: 26 },
      says: "Gauntlet String Cheese: 26",
    },
    {
      stats: { state: "tower", floor: 9, hunts_remaining: 41 },
      says: "Floor: 9 | Hunts Left: 41",
    },
    { stats: { state: "cellar" }, says: "" },
  ],
  rift_whisker_woods: [
    { stats: { rage_levels: { clearing: 12, tree: 25, lagoon: 3 } }, says: "Rage: 12 / 25 / 3" },
    {
      stats: { rage_levels: { clearing: 12, tree: 25, lagoon: 50 } },
      says: "Rage: 12 / 25 / 50",
      look: RED,
    },
  ],

  floating_islands: [
    {
      stats: island({ island_type: "launch_pad_island", sky_wardens_caught: 1 }),
      says: "Wardens Caught: 1/4",
      look: "floatingIslands",
    },
    {
      stats: island({}),
      says: "Hunts Left | Island: 48 | Warden: 9",
      look: "floatingIslands onIsland",
    },
    {
      stats: island({ is_high_tier_island: true, is_enemy_encounter: true }),
      says: "Hunts Left | Island: 48 | Paragon: Detected!",
      look: "floatingIslands highAltitude onIsland wardenEncountered",
    },
    {
      stats: island({ is_vault_island: true, has_encountered_enemy: true }),
      says: "Hunts Left | Island: 48 | Empress: Defeated!",
      look: "floatingIslands skyPalace onIsland wardenDefeated",
    },
    {
      stats: island({ has_enemy: false }),
      says: "Hunts Left | Island: 48 | Enemy: 9",
      look: "floatingIslands onIsland",
    },
  ],

  table_of_contents: [
    { stats: { can_claim: true }, says: "Rewards Available!", look: "tableOfContents" },
    {
      stats: {
        is_writing: true,
        current_book: { name: "Encyclopedia", volume: 3, percent: 40, hunts_remaining: 52 },
      },
      says: "Encyclopedia Vol. 3 | Progress: 40% | Hunts Left: 52",
      look: "tableOfContents",
    },
    {
      stats: {
        is_writing: true,
        current_book: { name: "Novella", volume: 0, percent: 0, hunts_remaining: 60 },
      },
      says: "Novella | Progress: 0% | Hunts Left: 60",
      look: "tableOfContents",
    },
    { stats: { is_writing: false }, says: "No Active Book", look: "tableOfContents" },
  ],
  foreword_farm: [
    {
      stats: {
        mice_state: "two_plants",
        plots: [
          { is_growing: true, plant: { type: "ordinary_farm_plant" }, num_catches_remaining: 14 },
          { is_growing: false, plant: { type: "" }, num_catches_remaining: 0 },
          { is_growing: true, plant: { type: "legendary_farm_plant" }, num_catches_remaining: 1 },
        ],
      },
      says: "1 Catches",
      look: "forewordFarm two_plants",
    },
    {
      stats: { mice_state: "no_plants", plots: [{ is_growing: false }] },
      says: "No Plants",
      look: "forewordFarm no_plants",
    },
    {
      stats: {
        mice_state: "no_plants",
        plots: [{ is_growing: false }],
        harvest_bin: { can_claim: true },
      },
      says: "Harvest Available!",
      look: "forewordFarm no_plants",
    },
  ],
  prologue_pond: [
    { stats: pond("shore"), says: "Grubs: 1,204", look: "prologuePond shore" },
    {
      stats: pond("shallow_water"),
      says: "Chum: 15 | Pennies: 62",
      look: "prologuePond shallow_water",
    },
    {
      stats: pond("shallow_water", true),
      says: "Chum: 15 | Clams: 8",
      look: "prologuePond shallow_water chumActive",
    },
    {
      stats: pond("stormy_water", true),
      says: "Chum: 15 | Ink: 3",
      look: "prologuePond stormy_water chumActive",
    },
    { stats: pond("desert"), says: "" },
  ],
  bountiful_beanstalk: [
    {
      stats: climb({}),
      says: "14 hunts | 1.2k | 40",
      look: "bountifulBeanstalk beanstalk",
    },
    {
      stats: climb({ is_boss_encounter: true }),
      says: "Defeat Vinneus! | 1.2k | 40",
      look: "bountifulBeanstalk beanstalk",
    },
    {
      stats: castle({}),
      says: "2 hunts | 90 / 200",
      look: "bountifulBeanstalk inCastle ballroom_floor",
    },
    {
      stats: castle({ hunts_remaining: 1, is_boss_chase: true }),
      says: "1 hunt | You're being chased!",
      look: "bountifulBeanstalk inCastle ballroom_floor",
    },
    {
      stats: castle({ is_boss_encounter: true }),
      says: "Defeat the Malevolent Maestro!",
      look: "bountifulBeanstalk inCastle ballroom_floor isBossEncounter",
    },
  ],

  super_brie_factory: [
    { stats: factory({ current_room: "none" }), says: "Pick a room!", look: ENDLESS_RED },
    {
      stats: { identifier: "super_brie_factory", factory_atts: { can_claim: true } },
      says: "Claim cheese crate reward!",
    },
    { stats: factory({ boss_warning: true }), says: "Catch Zorudev and fill the crate!" },
    {
      stats: factory({}),
      bait: "speed_coggy_colby_cheese",
      says: "Catches remaining: 12",
    },
    { stats: factory({}), charm: "birthday_factory_trinket", says: "Catches remaining: 12" },
    { stats: factory({}), items: { coggy_colby_cheese: 31 }, says: "31 Coggy Colby" },
  ],
  halloween_event_location: [
    {
      stats: { is_final_shutdown: true, cauldrons: [{ is_brewing: true, brew_time: 3 }] },
      says: "The magic in the cauldrons has faded",
      look: "green",
    },
    {
      stats: {
        cauldrons: [
          { is_brewing: true, brew_time: 14 },
          { is_brewing: true, brew_time: 1 },
        ],
        reward_track: { can_claim: true },
      },
      says: "Brew finished in 1 hunt",
      look: "green",
    },
    {
      stats: { cauldrons: [{ can_brew_anything: true }], reward_track: { can_claim: true } },
      says: "Claim a reward!",
      look: "green",
    },
    {
      stats: { cauldrons: [{ can_brew_anything: false }, { can_brew_anything: true }] },
      says: "Start a brew!",
      look: "green",
    },
    {
      stats: { cauldrons: [{ can_brew_anything: false }] },
      says: "Collect more ingredients",
      look: "green",
    },
  ],
  winter_hunt_grove: [
    {
      user: golemsOut,
      says: "Cinnamon: 1,480 | 5 | 12",
      look: "winterBlue winter_hunt_grove",
    },
    {
      user: winter({ can_build: true }, { can_claim: true }),
      says: "Cinnamon: 1,480 | Claim Reward!",
      look: "winterBlue winter_hunt_grove",
    },
    {
      user: winter({ hunts_remaining: 5 }, { can_build: true }),
      says: "Cinnamon: 1,480 | Build a Golem!",
      look: "winterBlue winter_hunt_grove",
    },
  ],
  winter_hunt_workshop: [
    {
      user: golemsOut,
      stats: { workshop: { is_workshop_active: true, head: on, torso: off, limb: on } },
      says: "Cinnamon: 1,480 | Forges Active: 2 | 5 | 12",
      look: "winterBlue winter_hunt_workshop",
    },
    {
      user: golemsOut,
      stats: { workshop: { head: on } },
      says: "Cinnamon: 1,480 | Forges Inactive | 5 | 12",
      look: "winterBlue winter_hunt_workshop",
    },
  ],
  winter_hunt_fortress: [
    {
      user: golemsOut,
      stats: { cannons: { snow_cannon: on, charm_cannon: off }, shield: { health: 60 } },
      says: "Hailstones: 75 | Cannons Active: 1 | 5 | 12",
      look: "winterBlue winter_hunt_fortress",
    },
    {
      user: golemsOut,
      stats: { cannons: { snow_cannon: on }, shield: { health: 0 } },
      says: "Hailstones: 75 | Catch Frost King! | 5 | 12",
      look: "winterBlue winter_hunt_fortress",
    },
  ],
};
