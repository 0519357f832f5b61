import type { LocationStats } from "#models/UserRecord";

/** The three winter places tell of the whole event, which the player's `event_data` holds, too. */
const WINTER_HUNT: LocationStats = {
  golems: [
    { slot: 0, state: "exploring", can_claim: false, can_build: false, hunts_remaining: 5 },
    { slot: 1, state: "needsParts", can_claim: false, can_build: false, hunts_remaining: 0 },
    { slot: 2, state: "exploring", can_claim: false, can_build: false, hunts_remaining: 12 },
  ],
  items: {
    compressed_cinnamon_coal_stat_item: { quantity: 1480, quantity_formatted: "1,480" },
    hailstone_stat_item: { quantity: 75, quantity_formatted: "75" },
  },
  workshop: {
    is_workshop_active: true,
    head: { is_active: true },
    torso: { is_active: false },
    limb: { is_active: true },
  },
  cannons: {
    snow_cannon: { is_active: true },
    cinnamon_cannon: { is_active: false },
    charm_cannon: { is_active: false },
  },
  shield: { health: 60 },
};

/** How a hunter finds each place on his first visit. What he changes there is kept in his record. */
export const FIRST_STATS: Record<string, LocationStats> = {
  town_of_duvidaz: { status: "accepted", mouse_type: "pickpocket" },
  windmill: { has_quest_data: true, speed: 34 },
  harbour: { status: "canBeginSearch", can_claim_status: "inactive" },
  mousoleum: { wall_health: 20, max_wall_health: 30, wall_cost_quantity: 30 },
  pollution_outbreak: { pollution: 42, max_pollutinum: 50 },
  claw_shot_city: {
    phase: "active_poster",
    name: "The Bread Bandits",
    wanted: [
      { type: "card_sharp", is_caught: true },
      { type: "saloon_singer", is_caught: true },
      { type: "train_raider", is_caught: false },
      { type: "stampede_driver", is_caught: false },
      { type: "fort_night_watch", is_caught: false },
    ],
  },
  train_station: { train: { on_train: true, current_phase: "supplies" } },
  fort_rox: { current_phase: "day", hp: 80, max_hp: 100 },
  queso_river: { pump_level: 3, next_pump_cost: 2500 },
  queso_quarry: { pump_level: 3, next_pump_cost: 2500 },
  queso_geyser: { state: "collecting", pressure: 0, hunts_remaining: 0, nest_loot: 0 },
  seasonal_garden: { season: "wr", amplifier: 60, max_amplifier: 140 },
  zugzwang_tower: { amplifier: 90, max_amplifier: 140 },
  iceberg: { user_progress: 420, in_bonus_zone: false },
  sunken_city: { is_diving: false, distance_traveled: 0 },
  desert_warpath: { wave: 1, streak_count: 2, wave_population: {} },
  desert_oasis: { is_pouring: false, turns_remaining: 0, is_corrupted: false },
  lost_city: {
    is_corrupted: false,
    is_cursed: true,
    is_cursed_fear: true,
    is_cursed_mist: false,
    is_cursed_darkness: true,
  },
  sand_dunes: {
    is_corrupted: false,
    charms_used: 12,
    is_stampede: false,
    stampede_turns_remaining: 0,
  },
  labyrinth: { position: 4, tiles_length: 9, hallway_name: "Short Plain Farming" },
  ancient_city: { district_type: "s", stealth_remaining: 18 },
  moussu_picchu: { elements: { wind: { level: "low" }, rain: { level: "high" } } },
  floating_islands: {
    hunting_site_atts: {
      island_type: "hydro_island",
      is_high_tier_island: false,
      is_vault_island: false,
      hunts_remaining: 48,
      sky_wardens_caught: 1,
      has_enemy: true,
      is_enemy_encounter: false,
      has_encountered_enemy: false,
      enemy_encounter_hunts_remaining: 9,
    },
  },
  foreword_farm: {
    mice_state: "two_plants",
    plots: [
      { is_growing: true, plant: { type: "ordinary_farm_plant" }, num_catches_remaining: 14 },
      { is_growing: true, plant: { type: "legendary_farm_plant" }, num_catches_remaining: 31 },
      { is_growing: false, plant: { type: "" }, num_catches_remaining: 0 },
    ],
    harvest_bin: { can_claim: false },
  },
  prologue_pond: {
    pond_state: "shallow_water",
    is_chum_enabled: true,
    items: {
      ingenuity_grub_stat_item: { quantity: "1,204", quantity_unformatted: 1204 },
      brainstorm_chum_stat_item: { quantity: "15", quantity_unformatted: 15 },
      cleverness_clam_stat_item: { quantity: "8", quantity_unformatted: 8 },
      pond_penny_stat_item: { quantity: "62", quantity_unformatted: 62 },
      inspiration_ink_stat_item: { quantity: "3", quantity_unformatted: 3 },
    },
  },
  table_of_contents: {
    can_claim: false,
    is_writing: true,
    current_book: { name: "Novella", volume: 0, percent: 40, hunts_remaining: 52 },
  },
  bountiful_beanstalk: {
    in_castle: false,
    beanstalk: {
      is_boss_encounter: false,
      current_zone: { level: "super" },
      zone_length: 20,
      zone_position: 6,
    },
    items: {
      magic_bean_stat_item: { quantity: "1,250", quantity_unformatted: 1250 },
      fabled_fertilizer_stat_item: { quantity: "40", quantity_unformatted: 40 },
    },
  },
  rift_bristle_woods: {
    chamber_type: "icy_chamber",
    chamber_name: "Frozen Alcove",
    minigame: {},
    progress_remaining: 12,
    progress_goal: 20,
  },
  rift_burroughs: { mist_level: 7, mist_on: true },
  rift_furoma: {
    in_pagoda: false,
    droid: [100, 250, 500].map(requiredCombatEnergy => ({ requiredCombatEnergy })),
    charge_level: 0,
    remaining_energy: 0,
    unlocked_charge_level: 1,
  },
  rift_valour: { state: "farming", can_claim: false, floor: 1, hunts_remaining: 0 },
  rift_whisker_woods: { rage_levels: { clearing: 12, tree: 25, lagoon: 3 } },
  super_brie_factory: {
    identifier: "super_brie_factory",
    factory_atts: {
      current_room: "none",
      can_claim: false,
      boss_warning: false,
      hunts_remaining: 0,
    },
  },
  halloween_event_location: {
    cauldrons: [
      { is_brewing: true, brew_time: 14, can_brew_anything: true },
      { is_brewing: false, brew_time: 0, can_brew_anything: true },
    ],
    is_final_shutdown: false,
    reward_track: { can_claim: false },
  },
  winter_hunt_grove: WINTER_HUNT,
  winter_hunt_workshop: WINTER_HUNT,
  winter_hunt_fortress: WINTER_HUNT,
};
