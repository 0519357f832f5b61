import { forest, readBaitSetting } from "#models/locationStats/folklore_forest";
import { lookBy, wordOf } from "#models/places/lookBy";
import { list, number, or, type Read, record, text, yes } from "#utils/read";

const zone = {
  name: text,
  /** The quality of the zone: "standard", "super", "extreme" or "ultimate". The same goes for rooms. */
  level: text,
  loot_multiplier: or(number, 1),
};
export type BeanstalkZone = Read<typeof zone>;

const room = {
  ...zone,
  /** The type ends with the quality: "magic_bean_super_room". */
  type: text,
  loot: { items: list({ name: text }) },
};
export type CastleRoom = Read<typeof room>;

const step = {
  /** "past", "current" or "future", and during the flight from the castle "chase_current" or "chase_past". */
  state: text,
  /** The player is here. */
  marker_state: yes,
  /** The giant is here. */
  boss_state: yes,
};
export type BeanstalkStep = Read<typeof step>;

const vine = {
  type: text,
  name: text,
  /** The name of the castle's floor to which the vine leads: "Dungeon Floor". */
  destination_name: text,
  destination_type: text,
  max_noise_level: number,
  can_plant: yes,
  /** The fertilizer. */
  cost: list({ quantity: number }),
  rooms: list({ type: text, name: text, rarity: text }),
};
export type BeanstalkVine = Read<typeof vine>;

const embellishment = {
  type: text,
  name: text,
  description: text,
  is_active: or(yes, true),
  can_activate: yes,
  /** The type of the only floor where it works; empty for all. */
  floor_requirement: text,
  cost: list({
    type: text,
    name: text,
    cost_quantity: number,
    user_quantity: number,
    image_url: text,
  }),
};
/** A thing that makes one visit to the castle easier. */
export type CastleEmbellishment = Read<typeof embellishment>;

const climb = {
  path: list(step),
  current_zone: zone,
  next_zone: zone,
  hunts_remaining: number,
  is_boss_encounter: yes,
  zone_length: number,
  zone_position: number,
};
export type BeanstalkClimb = Read<typeof climb>;

const castle = {
  current_floor: { type: text, name: text, boss_name: text },
  current_room: room,
  next_room: room,
  noise_level: number,
  max_noise_level: number,
  noise_level_percent: number,
  /** The noise after a miss and after a catch: in percent of the most, and as the noise of one hunt. */
  projected_noise: { min: number, max: number, actual_min: number, actual_max: number },
  path: list(step),
  /** The phase of the giant's stride: "odd" or "even". */
  boss_walk_state: text,
  is_boss_chase: yes,
  is_boss_encounter: yes,
  hunts_remaining: number,
  /** The player's position in the room. During a flight, the hunts until the giant is there. */
  room_position: number,
  room_length: number,
};
export type BeanstalkCastle = Read<typeof castle>;

export const readBountifulBeanstalk = record({
  ...forest,
  in_castle: yes,
  beanstalk: climb,
  castle,
  vines: list(vine),
  embellishments: list(embellishment),
  loot_multipliers: {
    total: or(number, 1),
    math: list({ name: text, value: number, is_active: yes }),
  },
  bait_disarm_preference: readBaitSetting,
});
export type BountifulBeanstalkLocationStats = Read<typeof readBountifulBeanstalk>;

/** The noise in percent from which on the giant stirs. */
const LIGHT_SLEEP = 60;

export const look = lookBy(readBountifulBeanstalk, ({ in_castle, castle, beanstalk }) => {
  if (in_castle) {
    const isLoud = castle.noise_level_percent >= LIGHT_SLEEP;
    return {
      place: wordOf(castle.current_floor.type || "dungeon_floor"),
      giant: castle.is_boss_chase ? "awake" : isLoud ? "restless" : "asleep",
    };
  }
  const { path, is_boss_encounter } = beanstalk;
  const step = path.findIndex(({ marker_state }) => marker_state);
  return {
    // How high the player has climbed, in percent.
    place: (100 * Math.max(0, step)) / Math.max(1, path.length - 1),
    giant: is_boss_encounter ? "restless" : "asleep",
  };
});
