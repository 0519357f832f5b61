import type { TeamEmblem } from "#models/TeamEmblem";
import type { UserModel } from "#models/UserModel";
import type { Badge } from "#models/UserMouseModel";
import type { UserRecord } from "#models/UserRecord";
import type { List } from "#utils/ObjectUtil";

/** A hunter, with the profile's own data. */
export interface HunterProfile {
  user_model: UserModel;
  extra_data: ProfileReply;
}

/** The relation between the player and another hunter. */
export type FriendState = "canSend" | "requestSent" | "canAccept" | "accepted" | "ignored";

export interface ProfileReply {
  /** The hunter's record, as far as the player may know it. */
  profile_user?: Partial<UserRecord>;
  request_css_class?: FriendState | string;
  /** The number of the player's friends, on their own profile. */
  num_total_friends?: number;
  num_requests?: number;

  is_banished_or_banned?: boolean;
  is_banned?: boolean;
  is_wx_staff?: boolean;

  title_percentage?: number;
  num_breeds_caught?: number;
  num_event_breeds_caught?: number;
  total_mice_caught?: number;
  num_horn_calls?: number;
  /** The time that the golden shield lasts, in words. */
  shield_expiry_date?: string;
  /** The level of the loyalty badge: 1, 3, 5, 10 or 15; 0: none. */
  loyalty_badge_level?: number;
  years_played?: number;

  has_team?: boolean;
  /** The player is in the same team. */
  is_team_member?: boolean;
  team_id?: number | string;
  team_name?: string;
  team?: { emblem?: TeamEmblem | null } | null;
  team_trophies?: List<TeamTrophy>;

  /** The type of the hunter's place. */
  environment_type?: string;
  bait_quantity?: number;
  trinket_quantity?: number;

  favorite_mice_types?: List<string>;
  favorite_mice_data?: List<FavoriteMouseEntry>;
  max_num_favorite_crowns?: number;

  treasure_map_clues_found?: number;
  /** The hunter's rank with treasure maps; 0: they have none. */
  treasure_map_rank?: number;
}

interface TeamTrophy {
  image: string;
  quantity: number;
  /** "disabled": the team doesn't have it. */
  css_tag?: string;
}

export interface FavoriteMouseEntry {
  type: string;
  group: string;
  name: string;
  badge_type: Badge | "none";
  num_catches: number;
  thumb: string;
}
