import { readTeamEmblem } from "#models/TeamEmblem";
import type { UserModel } from "#models/UserModel";
import {
  anything,
  byKey,
  list,
  number,
  oneOf,
  optional,
  type Read,
  record,
  text,
  yes,
} from "#utils/read";

/** A hunter, with the profile's own data. */
export interface HunterProfile {
  user_model: UserModel;
  extra_data: ProfileReply;
}

const friendState = oneOf("canSend", "requestSent", "canAccept", "accepted", "ignored");
/** The relation between the player and another hunter. */
export type FriendState = NonNullable<Read<typeof friendState>>;

const favouriteMouse = {
  type: text,
  group: text,
  /** Markup. */
  name: text,
  badge_type: oneOf("bronze", "silver", "gold", "platinum", "diamond"),
  num_catches: number,
  thumb: text,
};
export type FavoriteMouseEntry = Read<typeof favouriteMouse>;

const favorite_mice_data = list(favouriteMouse);
/** The favourite mice after the player has changed them. Without a list they stay as they are. */
export const readFavouriteMice = record({ favorite_mice_data: optional(favorite_mice_data) });
export type FavouriteMice = Read<typeof readFavouriteMice>;

export const readProfile = record({
  /** The hunter's record, as far as the player may know it. */
  profile_user: byKey(anything),
  request_css_class: friendState,
  /** The number of the player's friends, on their own profile. */
  num_total_friends: number,
  num_requests: number,

  is_banished_or_banned: yes,
  is_banned: yes,
  is_wx_staff: yes,

  title_percentage: number,
  num_breeds_caught: number,
  num_event_breeds_caught: number,
  total_mice_caught: number,
  num_horn_calls: number,
  /** The time that the golden shield lasts, in words. */
  shield_expiry_date: text,
  /** The level of the loyalty badge: 1, 3, 5, 10 or 15; 0: none. */
  loyalty_badge_level: number,
  years_played: number,

  has_team: yes,
  /** The player is in the same team. */
  is_team_member: yes,
  team_id: text,
  team_name: text,
  team: { emblem: readTeamEmblem },
  team_trophies: list({
    image: text,
    quantity: number,
    /** "disabled": the team doesn't have it. */
    css_tag: text,
  }),

  /** The type of the hunter's place. */
  environment_type: text,
  bait_quantity: optional(number),
  trinket_quantity: optional(number),

  favorite_mice_types: list(text),
  favorite_mice_data,
  max_num_favorite_crowns: number,

  treasure_map_clues_found: number,
  /** The hunter's rank with treasure maps; 0: they have none. */
  treasure_map_rank: number,
});
export type ProfileReply = Read<typeof readProfile>;
