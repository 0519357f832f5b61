/*
 * Turns the player's present place into a small set of named states from which its scene can be
 * drawn. One tolerant reader, readSigns, covers the fields of all these places, and a table keyed
 * by place type picks out the few that count there. Most entries only rename or combine fields;
 * others ask the clock, the armed bait or the inventory instead. A place without an entry gives
 * undefined, and then its record isn't read at all.
 */
import { getDistrict } from "#models/places/ancientCity";
import { getTide } from "#models/places/balacksCove";
import { getSpook } from "#models/places/boilingCauldrons";
import { getGiantMood, getHeight } from "#models/places/bountifulBeanstalk";
import { getGate } from "#models/places/forbiddenGrove";
import { getFortTime } from "#models/places/fortRox";
import { getDepth } from "#models/places/fungalCavern";
import { getForges, workshopSigns } from "#models/places/golemWorkshop";
import { getHall, getPhaseName } from "#models/places/iceberg";
import { getGraveGuests, getMistGuests, getRiftGuests } from "#models/places/lures";
import { SHOPS } from "#models/places/muridaeMarket";
import { getHeat } from "#models/places/quesoCanyon";
import { getGeyserSize } from "#models/places/quesoGeyser";
import { getMistZone } from "#models/places/riftBurroughs";
import { getLights } from "#models/places/riftFuroma";
import { getFloor } from "#models/places/riftValour";
import { getTrainPhase } from "#models/places/train";
import type { UserModel } from "#models/UserModel";
import { time } from "#utils/DateUtil";
import {
  anything,
  list,
  number,
  oneOf,
  optional,
  or,
  type Read,
  record,
  text,
  yes,
} from "#utils/read";
import { hasWord } from "#utils/StringUtil";

const element = { level: text };
/** Empty: a part that every airship has at first. */
const shipPart = { type: text };

/** What one sees of places from far away, of all their records. */
const readSigns = record({
  phase: text,
  current_phase: text,
  current_night_stage: text,
  hp: number,
  max_hp: number,
  lair_width: number,
  tower_status: text,
  fort: { t: { level: number } },
  status: text,
  can_claim_status: text,
  user_progress: number,
  in_bonus_zone: yes,
  elements: { wind: element, rain: element },
  is_torch_active: yes,
  image_number: or(number, 1),
  pond_state: text,
  is_chum_enabled: yes,
  pump_level: or(number, 1),
  state: text,
  state_data: text,
  nest_loot_class: text,
  boulder_percent: or(number, 100),
  boulder_status: text,
  wall_health: number,
  max_wall_health: number,
  shield: { state: or(text, "perfect") },
  stockpile: { state: text },
  workshop: workshopSigns,
  is_diving: yes,
  lantern_active: yes,
  position: text,
  wave: or(text, "1"),
  district_type: text,
  district_tier: or(number, 1),
  boss_status: oneOf("reckless", "enraged", "awake", "napping"),
  factory_atts: {
    current_room: text,
    current_progress: number,
    max_pipe_progress: number,
    hunts_remaining: number,
    can_claim: yes,
  },
  mist_level: number,
  rage_levels: { clearing: number, tree: number, lagoon: number },
  hunting_site_atts: { island_type: or(text, "launch_pad_island"), is_enemy_encounter: yes },
  airship: { balloon: shipPart, hull: shipPart, sail: shipPart },
  in_castle: yes,
  castle: {
    current_floor: { type: text },
    is_boss_chase: yes,
    noise_level_percent: number,
  },
  beanstalk: { path: list({ marker_state: yes }), is_boss_encounter: yes },
  chamber_type: text,
  minigame: { acolyte_chamber: { acolyte_status: text } },
  can_claim: yes,
  floor: number,
  floor_data: list({ id: number, type: number }),
  train: {
    on_train: yes,
    current_phase: oneOf("supplies", "boarding", "bridge_jump", "complete"),
    minigame: optional({ trouble_area: oneOf("roof", "door", "rails"), boost_amount: number }),
  },
  schedule: list(anything),
  is_fuel_enabled: yes,
  is_pouring: yes,
  is_stampede: yes,
  charms_used: number,
  in_pagoda: yes,
  charge_level: number,
  droid: list(anything),
  is_corrupted: yes,
  is_cursed: yes,
  is_cursed_fear: yes,
  is_cursed_mist: yes,
  is_cursed_darkness: yes,
  mice_state: text,
  show_book: yes,
  current_book: { type: text },
});
/**
 * Derived from the reader, so a field must be added to readSigns before an entry of LOOKS can use
 * it.
 */
type Signs = Read<typeof readSigns>;

/** The states of a scene, by their names. `scene`: its own name, if it isn't that of the place. */
export type Look = Record<string, string | number | boolean>;

/**
 * The keys are place types as getPlaceType returns them. The undefined in the type makes a caller
 * allow for places that have no entry.
 */
const LOOKS: Record<string, ((signs: Signs, user: UserModel) => Look) | undefined> = {
  // A district type missing from the table of districts gives undefined there and is shown as
  // "fealty".
  ancient_city: signs => ({ district: getDistrict(signs) ?? "fealty", alert: signs.district_tier }),
  balacks_cove: () => ({ tide: getTide(time()).height }),
  // The place is a word inside the castle, the type of the floor, but a number outside it, the
  // height in percent. With the marker on the third of five steps it is 100 * 2 / 4 = 50.
  bountiful_beanstalk: ({ in_castle, castle, beanstalk }) =>
    in_castle
      ? { place: castle.current_floor.type || "dungeon_floor", giant: getGiantMood(castle) }
      : {
          place: getHeight(beanstalk.path),
          giant: beanstalk.is_boss_encounter ? "restless" : "asleep",
        },
  claw_shot_city: ({ phase }) => ({ phase }),
  // One state for each shop, under the shop's own key: true once the player holds the item that
  // stands for its rebuilding.
  desert_city: (_, user) =>
    Object.fromEntries(
      Object.entries(SHOPS).map(([shop, { stat_item }]) => [
        shop,
        user.getInventory().hasItemByType(stat_item),
      ]),
    ),
  desert_oasis: ({ is_pouring }) => ({ pouring: is_pouring }),
  // A numeric wave becomes a number, "2" → 2. Any other text makes Number give NaN, which is
  // falsy, so the text itself is kept.
  desert_warpath: ({ wave }) => ({ wave: Number(wave) || wave }),
  // A vault shares the scene of its island, so the suffix is cut off. The ship state is true only
  // while balloon, hull and sail are all without a type.
  floating_islands: ({ hunting_site_atts, airship }) => ({
    site: hunting_site_atts.island_type.replace("_vault", ""),
    warden: hunting_site_atts.is_enemy_encounter,
    ship: !(airship.balloon.type || airship.hull.type || airship.sail.type),
  }),
  forbidden_grove: () => ({ gate: getGate(time()).isOpen ? "open" : "closed" }),
  foreword_farm: ({ mice_state }) => ({ pests: mice_state || "no_plants" }),
  // The lair has a scene of its own and returns before the wall and the mage are looked at.
  // Elsewhere the wall is a percentage, 50 of 200 hp → 25, and "none" when max_hp is 0, which also
  // avoids a division by zero.
  fort_rox: (signs): Look => {
    const { current_phase, current_night_stage, hp, max_hp, tower_status, fort } = signs;
    if (current_phase === "lair") return { scene: "fort_rox_lair", heart: signs.lair_width };
    return {
      time: getFortTime(current_phase, current_night_stage),
      wall: max_hp > 0 ? (100 * hp) / max_hp : "none",
      mage: fort.t.level === 0 ? "none" : hasWord(tower_status, "active") ? "active" : "idle",
    };
  },
  fungal_cavern: (_, user) => ({ tier: getDepth(user.getBait()) }),
  halloween_event_location: ({ is_fuel_enabled }, user) => ({
    spook: getSpook(baitOf(user)),
    incense: is_fuel_enabled,
  }),
  // Booty counts only once the search has started; before that it is "none", whatever the claim
  // status says.
  harbour: ({ status, can_claim_status }) => ({
    ships: status === "searchStarted" ? "pirates" : status === "canBeginSearch" ? "ready" : "none",
    booty: status === "searchStarted" ? (can_claim_status === "active" ? "open" : "shut") : "none",
  }),
  // Either the name of a hall or the plain progress in feet: 1801 outside the bonus zone is
  // "lair", while 700 belongs to a phase without a hall and stays 700.
  iceberg: ({ user_progress, in_bonus_zone }) => ({
    depth: getHall(getPhaseName(user_progress, in_bonus_zone)) ?? user_progress,
  }),
  labyrinth: ({ lantern_active, position }) => ({
    // The exit, too, has its doors.
    room: /^\d/.test(position) ? "hallway" : "crossing",
    lantern: lantern_active,
  }),
  // While the place is corrupted, the curses still active are counted one by one, 0 to 3.
  // Otherwise the single flag is_cursed decides between all three and none.
  lost_city: signs => {
    const curses = [signs.is_cursed_fear, signs.is_cursed_mist, signs.is_cursed_darkness];
    if (signs.is_corrupted) return { curses: curses.filter(Boolean).length };
    return { curses: signs.is_cursed ? curses.length : 0 };
  },
  // The order matters: a treasure to claim wins over the lair, and the lair over the boulder. Only
  // when neither applies is the boulder's remaining percentage the state.
  mountain: ({ state, boulder_percent, boulder_status }) => ({
    pass:
      boulder_status === "can_claim"
        ? "treasure"
        : state === "bait" || state === "boss" || boulder_percent <= 0
          ? "lair"
          : boulder_percent,
  }),
  // The wall counts twice: while any of it stands, crimson cheese can draw the vampire, and its
  // percentage is a state too. The fallback turns 0 / 0, which is NaN, into 0.
  mousoleum: ({ wall_health, max_wall_health }, user) => ({
    visitors: getGraveGuests(baitOf(user), wall_health > 0),
    wall: (100 * wall_health) / max_wall_health || 0,
  }),
  moussu_picchu: ({ elements, is_torch_active }) => ({
    rain: elements.rain.level,
    wind: elements.wind.level,
    torch: is_torch_active,
  }),
  pollution_outbreak: ({ image_number }) => ({ stage: image_number }),
  prologue_pond: ({ pond_state, is_chum_enabled }) => ({
    water: pond_state,
    chum: is_chum_enabled,
  }),
  queso_geyser: signs => ({ stage: signs.state, size: getGeyserSize(signs) }),
  queso_plains: (_, user) => ({ spice: getHeat(baitOf(user)) }),
  queso_quarry: (_, user) => ({ spice: getHeat(baitOf(user)) }),
  queso_river: ({ pump_level }) => ({ pump: pump_level }),
  // The acolyte's chamber gets a state of its own once its obelisk is full; every other case
  // passes the chamber type on.
  rift_bristle_woods: ({ chamber_type, minigame }) => ({
    chamber:
      chamber_type === "acolyte_chamber" &&
      minigame.acolyte_chamber.acolyte_status === "obelisk_full"
        ? "summoned"
        : chamber_type,
  }),
  // Without bait the mist is "none" at any level, yet the second state still has a value, as
  // getMistGuests falls back to "mousoleum".
  rift_burroughs: ({ mist_level }, user) => ({
    mist: user.hasBait() ? getMistZone(mist_level) : "none",
    lured: getMistGuests(baitOf(user)),
  }),
  rift_duvidaz: (_, user) => ({ bait: getRiftGuests(baitOf(user)) }),
  rift_furoma: ({ in_pagoda, charge_level, droid }) => ({
    charge: in_pagoda ? getLights(charge_level + 1, droid.length) : 0,
  }),
  rift_valour: signs => ({ floor: getFloor(signs) }),
  // The record of the three levels already has the shape of a look, so clearing, tree and lagoon
  // become the states' names.
  rift_whisker_woods: ({ rage_levels }) => rage_levels,
  sand_dunes: ({ is_stampede, charms_used }) => ({ busy: is_stampede || charms_used > 0 }),
  sunken_city: ({ is_diving }) => ({ boat: is_diving ? "diving" : "surface" }),
  // A crate ready to claim comes first, then the boss at no hunts remaining, then the progress in
  // percent: 30 of 120 → 25. With both numbers 0 the division gives NaN, which becomes 0.
  super_brie_factory: ({ factory_atts: factory }) => ({
    room: factory.current_room || "none",
    crate: factory.can_claim
      ? "full"
      : factory.hunts_remaining === 0
        ? "boss"
        : (100 * factory.current_progress) / factory.max_pipe_progress || 0,
  }),
  table_of_contents: ({ show_book, current_book }) => ({
    book: show_book ? current_book.type : "none",
  }),
  // The train's own phase counts only for a player on board. For others, a schedule with entries
  // means "complete" and an empty one "waiting".
  train_station: ({ train, schedule }) => ({
    phase: train.on_train ? getTrainPhase(train) : schedule.length > 0 ? "complete" : "waiting",
  }),
  winter_hunt_fortress: ({ shield }) => ({ shield: shield.state }),
  winter_hunt_grove: ({ stockpile }) => ({ stock: stockpile.state }),
  // The forges are returned whole, so head, torso and limb are the states, each with a word such
  // as "hot-odd" or "cold-even".
  winter_hunt_workshop: ({ workshop }) => getForges(workshop),
};

/**
 * Undefined when no bait is armed; the functions that take it must cope with that. It may stand
 * below LOOKS because the entries call it only when a look is asked for, after the module has
 * loaded.
 */
const baitOf = (user: UserModel): string | undefined => user.getBait()?.get("type");

/** How the player's place looks now: the states of its scene. */
export const getLook = (user: UserModel): Look | undefined =>
  LOOKS[user.getPlaceType()]?.(user.read("location_stats", readSigns), user);
