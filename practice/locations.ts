import type { LocationStats } from "#models/UserRecord";

const WINTER_HUNT: LocationStats = {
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
  claw_shot_city: { phase: "need_poster", name: "", wanted: [] },
  train_station: { train: { on_train: false, current_phase: "supplies" } },
  fort_rox: { current_phase: "day", hp: 80, max_hp: 100 },
  queso_river: { pump_level: 1 },
  queso_quarry: { next_pump_cost: 100 },
  queso_geyser: { state: "collecting", pressure: 0, hunts_remaining: 0, nest_loot: [] },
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
  labyrinth: { position: "intersection", tiles_length: 0, hallway_name: "" },
  ancient_city: { district_type: "", stealth_remaining: 18 },
  moussu_picchu: { elements: { wind: { level: "low" }, rain: { level: "high" } } },
  floating_islands: {
    hunting_site_atts: {
      island_type: "launch_pad_island",
      is_high_tier_island: false,
      is_vault_island: false,
      sky_wardens_caught: 1,
      has_enemy: false,
      hunts_remaining: 0,
    },
  },
  foreword_farm: { mice_state: "", plots: [], harvest_bin: { can_claim: false } },
  prologue_pond: { pond_state: "shore", is_chum_enabled: false, items: {} },
  table_of_contents: {
    can_claim: false,
    is_writing: false,
    current_book: { name: "", volume: 0, percent: 0, hunts_remaining: 0 },
  },
  bountiful_beanstalk: {
    in_castle: false,
    beanstalk: {
      is_boss_encounter: false,
      current_zone: { level: 1 },
      zone_length: 20,
      zone_position: 6,
    },
    items: {},
  },
  rift_bristle_woods: {
    chamber_type: "entrance_chamber",
    chamber_name: "Entrance",
    minigame: {},
    progress_remaining: 0,
    progress_goal: 0,
  },
  rift_burroughs: { mist_level: 7, mist_on: true },
  rift_furoma: {
    in_pagoda: false,
    droid: {},
    charge_level: "",
    remaining_energy: 0,
    unlocked_charge_level: "",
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
