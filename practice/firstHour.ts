import type { MouseRecord } from "#models/MouseModel";
import type { Player } from "./player";
import { toDateText } from "./protocol";
import { pointsFor } from "./titles";
import type { World } from "./world";

/**
 * Factors for the first mice: more gold and less fame than later, so that the first trap comes before the
 * first title.
 */
const WORTH = { gold: 400, points: 18 };
/** The number of the hunt in which the training trap breaks. */
const LOST_HUNT = 5;
/** The power from which on a weapon holds the Steel Mouse. */
const TRAINING_POWER = 250;
/** The picture of hunters who haven't sent one. */
export const RANDOM_MOUSE = "/images/mouse/grey.svg";
const EASY_MICE = ["grey", "clover", "haystack", "puddle", "butterthumb"];

/** Takes everything from the player that a beginner has to earn. */
export function beginAnew(player: Player, world: World, now: number): void {
  Object.assign(player.user, {
    name: "New Hunter",
    email: "",
    first_name: "",
    last_name: "",
    gender: "",
    signup_date: toDateText(now),
    thumbnail: RANDOM_MOUSE,
    gold: 0,
    points: 0,
    wisdom: 0,
    environment_id: world.findEnvironment("meadow")?.environment_id,
    num_active_turns: 0,
    num_linked_turns: 0,
    num_passive_turns: 0,
    last_activeturn_timestamp: 0,
    daily_reward_next_chest: 1,
    shield_expiry: 0,
    trap_favourite: {
      favourite_traps: { 0: null, 1: null, 2: null },
      current_favourite: null,
      max_trap_favourite_slots: 3,
    },
    friend_invite_ids: [],
    marketplace_pinned_items: {},
    event_data: {},
    aura: {},
    golem_trap_power_level_percent: {},
  });
  Object.assign(player, {
    trap: {
      weapon_id: 0,
      base_id: 0,
      weapon_skin_item_id: null,
      trinket_id: null,
      bait_id: null,
      last_activity: {},
    },
    inventory: {},
    mice: {},
    locations: {},
    journal: [],
    profile: {
      country: "",
      timezone: "0.0",
      timezone_offset: "0",
      picture: "random_mouse",
      is_subscribed: false,
    },
  });
  for (const { beginner } of world.features) Object.assign(player, beginner?.());
}

/**
 * Arranges a beginner's hunts: all end well, except for one, in which the Steel Mouse waits for a better
 * trap.
 */
export function arrangeHunt({ user, mice }: Player, world: World, power: number) {
  if (user.points >= pointsFor(1) || user.num_active_turns >= 50) return undefined;
  const meet = (type: string) => ({ ...(world.findMouse(type) as MouseRecord), ...WORTH });
  const hunts = user.num_active_turns + user.num_linked_turns + user.num_passive_turns;
  const steel = meet("steel");
  const isTraining = power <= TRAINING_POWER;
  if (isTraining && hunts === LOST_HUNT) return { mouse: steel, outcome: "catchfailure" as const };
  const isSteelDue = !isTraining && !mice[steel.mouse_id]?.num_catches;
  const next = meet(EASY_MICE[hunts % EASY_MICE.length] ?? "");
  return { mouse: isSteelDue ? steel : next, outcome: "catchsuccess" as const };
}
