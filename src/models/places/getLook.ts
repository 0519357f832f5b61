import { getTide } from "#models/places/balacksCove";
import { getGate } from "#models/places/forbiddenGrove";
import { getFortTime } from "#models/places/fortRox";
import { getHall, getPhaseName } from "#models/places/iceberg";
import { getMistZone } from "#models/places/riftBurroughs";
import type { UserModel } from "#models/UserModel";
import { time } from "#utils/DateUtil";
import { number, or, type Read, record, text, yes } from "#utils/read";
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
  tower_status: text,
  fort: { t: { level: number } },
  status: text,
  user_progress: number,
  in_bonus_zone: yes,
  elements: { wind: element, rain: element },
  is_torch_active: yes,
  image_number: or(number, 1),
  pond_state: text,
  pump_level: or(number, 1),
  state: text,
  boulder_percent: or(number, 100),
  wall_health: number,
  max_wall_health: number,
  shield: { state: or(text, "perfect") },
  is_diving: yes,
  lantern_active: yes,
  wave: or(text, "1"),
  district_tier: or(number, 1),
  factory_atts: { current_room: text },
  mist_level: number,
  rage_levels: { clearing: number, tree: number, lagoon: number },
  hunting_site_atts: { island_type: or(text, "launch_pad_island") },
  airship: { balloon: shipPart, hull: shipPart, sail: shipPart },
});
type Signs = Read<typeof readSigns>;

/** The states of a scene, by their names. */
export type Look = Record<string, string | number | boolean>;

const LOOKS: Record<string, ((signs: Signs) => Look) | undefined> = {
  balacks_cove: () => ({ tide: getTide(time()).height }),
  claw_shot_city: ({ phase }) => ({ phase }),
  desert_warpath: ({ wave }) => ({ wave: Number(wave) || wave }),
  floating_islands: ({ hunting_site_atts, airship }) => ({
    site: hunting_site_atts.island_type.replace("_vault", ""),
    ship: !(airship.balloon.type || airship.hull.type || airship.sail.type),
  }),
  forbidden_grove: () => ({ gate: getGate(time()).isOpen ? "open" : "closed" }),
  fort_rox: ({ current_phase, current_night_stage, hp, max_hp, tower_status, fort }) => ({
    time: current_phase === "lair" ? "dark" : getFortTime(current_phase, current_night_stage),
    wall: max_hp > 0 ? (100 * hp) / max_hp : "none",
    mage: fort.t.level === 0 ? "none" : hasWord(tower_status, "active") ? "active" : "idle",
  }),
  harbour: ({ status }) => ({
    ships: status === "searchStarted" ? "pirates" : status === "canBeginSearch" ? "ready" : "none",
  }),
  iceberg: ({ user_progress, in_bonus_zone }) => ({
    depth: getHall(getPhaseName(user_progress, in_bonus_zone)) ?? user_progress,
  }),
  labyrinth: ({ lantern_active }) => ({ lantern: lantern_active }),
  mountain: ({ boulder_percent }) => ({ pass: boulder_percent }),
  mousoleum: ({ wall_health, max_wall_health }) => ({
    wall: (100 * wall_health) / max_wall_health || 0,
  }),
  moussu_picchu: ({ elements, is_torch_active }) => ({
    rain: elements.rain.level,
    wind: elements.wind.level,
    torch: is_torch_active,
  }),
  pollution_outbreak: ({ image_number }) => ({ stage: image_number }),
  prologue_pond: ({ pond_state }) => ({ water: pond_state }),
  queso_geyser: ({ state }) => ({ stage: state }),
  queso_river: ({ pump_level }) => ({ pump: pump_level }),
  rift_burroughs: ({ mist_level }) => ({ mist: getMistZone(mist_level) }),
  rift_whisker_woods: ({ rage_levels }) => rage_levels,
  sunken_city: ({ is_diving }) => ({ boat: is_diving ? "diving" : "surface" }),
  super_brie_factory: ({ factory_atts }) => ({ room: factory_atts.current_room }),
  winter_hunt_fortress: ({ shield }) => ({ shield: shield.state }),
};

/** How the player's place looks now: the states of its scene. */
export const getLook = (user: UserModel): Look | undefined =>
  LOOKS[user.getPlaceType()]?.(user.read("location_stats", readSigns));
