import type { CurrentAdventure } from "#models/Adventure";
import type { EventData } from "#models/EventData";
import type { HuntActivity } from "#models/HuntOutcome";
import type { CrystalLibraryProgress } from "#models/locationStats/zugzwang_library";
import type { Flag } from "#models/Model";
import type { NewsPostRecord } from "#models/NewsPostRecord";
import type { TreasureMapSummary } from "#models/TreasureMapSummary";
import type { List } from "#utils/ObjectUtil";

/** Whole seconds since 1970. */
type Time = number;
type Seconds = number;

/**
 * The player as the server sends him, whole or in part. `inventory` and `mice` are complete
 * lists when they are there at all; `location_stats` is always whole.
 */
export interface UserRecord {
  sn_user_id: string;
  user_id: number | string;
  name: string;
  account_name: string;
  email: string;
  first_name: string;
  middle_name: string;
  last_name: string;
  gender: string;
  thumbnail: string;
  /** 300 and above: staff. */
  user_access: number;
  has_connected_facebook: Flag;
  has_connected_apple: Flag;
  has_opted_out_profile_hint: boolean;
  /** "2021-04-17 09:30:00" */
  signup_date: string;
  /** Goes back to the server with a potion. */
  uh: string;

  title_id: number;
  title_percentage: number;
  gold: number;
  points: number;
  wisdom: number;
  /** Above 0: the trap has a charm conduit. */
  trinket_slot_level: number;

  environment_id: number;
  /** The state of the current location; its shape belongs to that location. */
  location_stats: LocationStats;
  /** The places that he has found. */
  environments: List<{ environment_id: number; travel_cost: number }>;
  /** Place's id → friends who hunt there. */
  friend_counts: Record<string, number>;

  /** 0: has never hunted. */
  num_active_turns: number;
  num_linked_turns: number;
  num_passive_turns: number;
  last_activeturn_timestamp: Time;
  next_activeturn_seconds: Seconds;
  last_passiveturn_timestamp: Time;
  passiveturn_timeout_seconds: Seconds;
  passiveturn_timeout_timestamp: Time;
  last_active_timestamp: Time;

  trap: Partial<TrapRecord>;
  mice: List<UserMouseRecord>;
  inventory: List<InventoryItemRecord>;
  journals: List<JournalRecord>;

  daily_reward_next_timestamp: Time;
  /** 1 to 5. */
  daily_reward_next_chest: number;
  can_see_daily: boolean;
  has_golden_shield: boolean;
  golden_shield_seconds: Seconds;
  /** 0: no shield. */
  shield_expiry: Time;
  current_tournament: CurrentTournament | null;
  /** Its keys are the tournaments that he has joined. */
  tournament_id: Record<string, unknown>;
  has_hunting_team: boolean;
  /** `next_reset_timestamp`: 0 while none was watched, -1 when switched off for this hunter. */
  video_reward_stats: { next_reset_timestamp: Time; num_claimable: number; challenge: string };

  trap_favourite: TrapFavourites;
  /** Newest first: all posts, and those on changes to the game alone. 0: he has never read any. */
  news: { gdn?: List<NewsPostRecord>; ptc?: List<NewsPostRecord>; last_read_id?: number | string };
  friend_invite_ids: List<number | string>;
  /** By their `map_class`. */
  maps: Record<string, TreasureMapSummary>;
  /** On no map it may be empty, too. So for the adventure. */
  most_relevant_map: TreasureMapSummary | null;
  most_relevant_adventure: CurrentAdventure | null;
  gift_user_daily_send_limit: number;
  num_marketplace_slots: number;
  /** Ids of items. */
  marketplace_pinned_items: number[] | Record<string, number>;

  /** The events that are on, each with its own record. */
  event_data: EventData;
  aura: Record<string, Aura>;
  /** Only during that event. */
  halloween2016: Halloween2016 | undefined;
  crystal_library_progress: CrystalLibraryProgress;
  /** What he may not do: a restriction's key → its name for the player. */
  bans: Record<string, string>;
  banned_features: string[];

  // Of another hunter alone: how he stands to the player.
  is_friend?: boolean;
  /** "accepted" when they are friends. */
  friend_status?: string;
  /** He takes supplies from strangers, and their invitations to maps. */
  is_anonymous_supply_transfer_allowed?: boolean;
  allow_open_map_invite?: boolean;

  /** Power type → how far the golem trap is charged for it, from 0 to 1. */
  golem_trap_power_level_percent: Record<string, number>;
}

export type LocationStats = Record<string, unknown>;

/** The trap setups that the player has saved. */
export interface TrapFavourites {
  /** By slots, counted from 0. */
  favourite_traps: Record<string, FavouriteTrapSetup | null>;
  /** The slot of the setup that is armed. */
  current_favourite: number | string | null;
  max_trap_favourite_slots: number;
}

/** Ids of the armed items and the name that the player gave them. */
export interface FavouriteTrapSetup {
  weapon_id: number | null;
  base_id: number | null;
  trinket_id: number | null;
  skin_id: number | null;
  bait_id: number | null;
  name: string;
}

/** An event of 2016: each neighbourhood fills the pillowcase with its own treats. */
export interface Halloween2016 {
  pillowcase_event_popup?: {
    regions: Record<string, PillowcaseRegion>;
  };
}

interface PillowcaseRegion {
  name: string;
  /** A place's id → how it stands there, and why one can't go, if so. */
  environments: Record<string, { status: string; error?: string | null }>;
}

export interface Aura {
  /** "active" while it works. */
  status: string;
  name: string;
  activeDescription: string;
  thumbnail: string;
  /** In words. */
  expiry: string;
}

export interface TrapRecord {
  weapon_id: number;
  base_id: number;
  /** The charm; null: none is armed. So for the next two. */
  trinket_id: number | null;
  bait_id: number | null;
  weapon_skin_item_id: number | null;
  power: number;
  luck: number;
  /** A fraction: 0.15 is 15 %. */
  attraction_bonus: number;
  cheese_effect: string;
  /** 0 while a bait is armed: there is no weapon. */
  setup_rating: number;
  bait_rating: number;
  /** The effectiveness here, 1 to 5. */
  overall_rating: number;
  has_lucky_setup: Flag;
  last_activity: Partial<HuntActivity>;
  image_transparent: TrapPicture | null;
}

/** The addresses of the picture's layers and how they fit together, for a picture 350 pixels wide. */
interface TrapPicture {
  weapon?: string;
  base?: string;
  bait?: string;
  bait_xoff?: number;
  bait_yoff?: number;
  /** How much larger the weapon is drawn than base and bait. */
  weapon_image_size?: number;
}

export interface UserMouseRecord {
  mouse_id: number;
  num_catches: number;
  num_misses: number;
  total_weight: number;
  heaviest_catch: number;
}

export interface InventoryItemRecord {
  item_id: number;
  quantity: number;
}

export interface JournalRecord {
  template: string;
  tokens: Record<string, unknown>;
  images: Record<string, unknown>;
}

/** The tournament or train that he is in, as the camp shows it. */
export interface CurrentTournament {
  tournament_id: number;
  /** "train" for a train; anything else is a tournament. */
  tournament_type: string;
  status: string;
  name: string;
  start_time: Time;
  end_time: Time;
  seconds_remaining: Seconds;
  /** Hours. */
  duration: number;
  rank: number;
  score: number;
  team_members_online: number;
  team_members_in_tournament: number;
  max_team_members: number;
  /** Whom he may invite. */
  available_team_members_mobile: List<{ snuid: string; name: string }>;
}
