import { readCurrentAdventure } from "#models/Adventure";
import { readActivity } from "#models/HuntOutcome";
import {
  anything,
  byKey,
  either,
  list,
  number,
  optional,
  or,
  part,
  type Read,
  record,
  text,
  yes,
} from "#utils/read";

// A time is in whole seconds since 1970.

const readTournament = record({
  tournament_id: number,
  /** "train" for a train; anything else is a tournament. */
  tournament_type: text,
  status: text,
  name: text,
  start_time: number,
  end_time: number,
  seconds_remaining: number,
  /** In hours. */
  duration: number,
  // Also "3rd" and "12,345".
  rank: either(number, text),
  score: either(number, text),
  team_members_online: number,
  team_members_in_tournament: number,
  max_team_members: number,
  /** Members of the player's team who can be invited. */
  available_team_members_mobile: list({ snuid: text, name: text }),
});
/** The player's tournament or train, for the camp. */
export type CurrentTournament = Read<typeof readTournament>;

/**
 * The player's record, whole or in part. `inventory` and `mice` are complete lists when they are there at
 * all; `location_stats` is always whole.
 */
export const readUser = part({
  sn_user_id: text,
  user_id: either(number, text),
  name: text,
  account_name: text,
  email: text,
  first_name: text,
  middle_name: text,
  last_name: text,
  gender: text,
  thumbnail: text,
  /** 300 and above: staff. */
  user_access: number,
  has_connected_facebook: yes,
  has_connected_apple: yes,
  has_opted_out_profile_hint: yes,
  /** "2021-04-17 09:30:00" */
  signup_date: text,
  /** A value that goes back to the server with a potion. */
  uh: text,

  title_id: number,
  title_percentage: number,
  gold: number,
  points: number,
  wisdom: number,
  /** Above 0: the trap has a charm conduit. */
  trinket_slot_level: number,

  environment_id: number,
  /** The record of the player's place. Each place has a reader of its own: see `UserModel.read`. */
  location_stats: anything,
  /** The places that the player has discovered. */
  environments: list({ environment_id: number, travel_cost: number }),
  /** Place's id → the number of friends who hunt there. */
  friend_counts: byKey(number),

  /** The number of hunts by horn; 0: the player has never hunted. */
  num_active_turns: number,
  num_linked_turns: number,
  num_passive_turns: number,
  last_activeturn_timestamp: number,
  next_activeturn_seconds: number,
  last_passiveturn_timestamp: number,
  passiveturn_timeout_seconds: number,
  passiveturn_timeout_timestamp: number,
  last_active_timestamp: number,

  trap: anything,
  mice: anything,
  inventory: anything,
  journals: anything,

  daily_reward_next_timestamp: optional(number),
  /** 1 to 5. */
  daily_reward_next_chest: or(number, 1),
  can_see_daily: yes,
  has_golden_shield: yes,
  golden_shield_seconds: number,
  /** 0: no shield. */
  shield_expiry: number,
  current_tournament: optional(readTournament),
  /** A record whose keys are the tournaments that the player has joined. */
  tournament_id: byKey(anything),
  has_hunting_team: yes,
  video_reward_stats: optional({
    /**
     * The time of the next video; 0 while the hunter has watched none, -1 when videos are switched off for
     * this hunter.
     */
    next_reset_timestamp: number,
    num_claimable: number,
    challenge: text,
  }),

  /** The trap setups that the player has saved: see `FavouriteTrapSetups`. */
  trap_favourite: anything,
  /** See `readNews`. */
  news: anything,
  friend_invite_ids: list(number),
  /** See `mapsOf` and `currentMapOf`. */
  maps: anything,
  most_relevant_map: anything,
  most_relevant_adventure: optional(readCurrentAdventure),
  gift_user_daily_send_limit: number,
  num_marketplace_slots: number,
  /** Ids of items. */
  marketplace_pinned_items: list(number),

  /** The running events, each with its own record: see `eventsOf`. */
  event_data: anything,
  /** See `aurasOf`. */
  aura: anything,
  /** Set only during that event. */
  halloween2016: anything,
  crystal_library_progress: anything,
  /** Restrictions of the player: key → the name for the player. */
  bans: byKey(text),
  banned_features: list(text),

  // The relation to the player, in the record of another hunter.
  is_friend: yes,
  /** "accepted" when they are friends. */
  friend_status: text,
  /** Whether the player takes supplies from strangers, and their invitations to maps. */
  is_anonymous_supply_transfer_allowed: yes,
  allow_open_map_invite: yes,

  /** Power type → the golem trap's charge for it, from 0 to 1. */
  golem_trap_power_level_percent: byKey(number),
});
export type UserRecord = typeof readUser.defaults;
/** The record as the server sends it, whole or in part: its gold may still be the text "12". */
export type SentUser = { readonly [Name in keyof UserRecord]?: unknown };

export const readTrap = part({
  weapon_id: optional(number),
  base_id: optional(number),
  /** A trinket is a charm. */
  trinket_id: optional(number),
  bait_id: optional(number),
  weapon_skin_item_id: optional(number),
  power: number,
  luck: number,
  /** A fraction: 0.15 is 15 %. */
  attraction_bonus: number,
  cheese_effect: text,
  /** 0 while a bait is armed: there is no weapon. */
  setup_rating: optional(number),
  bait_rating: optional(number),
  /** The effectiveness here, 1 to 5. */
  overall_rating: number,
  has_lucky_setup: yes,
  last_activity: readActivity,
  /** The addresses of the picture's layers and their places, for a picture 350 pixels wide. */
  image_transparent: {
    weapon: text,
    base: text,
    bait: text,
    bait_xoff: number,
    bait_yoff: number,
    /** The size of the weapon, compared with base and bait. */
    weapon_image_size: or(number, 1),
  },
});
export type TrapRecord = typeof readTrap.defaults;

export const readUserMouse = record({
  mouse_id: number,
  num_catches: number,
  num_misses: number,
  total_weight: number,
  heaviest_catch: number,
});
export type UserMouseRecord = Read<typeof readUserMouse>;

export const readInventoryItem = record({ item_id: number, quantity: number });
export type InventoryItemRecord = Read<typeof readInventoryItem>;
