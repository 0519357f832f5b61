import type { Flag } from "#models/Model";
import type { List } from "#utils/ObjectUtil";

/** What can be chosen: what is sent → what the player reads, in this order. */
type OptionMap = Record<string, string>;

export type PictureSource = "facebook" | "gravatar" | "random_mouse";

/** What the server knows of a player beyond his record. */
export interface AccountSettingReply {
  /** The picture that shows now, and those of each source. */
  thumbnail?: string;
  profile_picture_preference?: PictureSource;
  /** The player can choose among them. */
  has_multi_picture_selector?: Flag;
  has_setup_gravatar?: Flag;
  fb_thumbnail?: string;
  gravatar_thumbnail?: string;
  random_mouse_thumbnail?: string;

  possible_gender?: OptionMap;
  gender_options?: OptionMap;
  gender?: string;
  possible_countries?: OptionMap;
  user_selected_country?: string;
  possible_timezone?: OptionMap;
  timezone?: string | number;
  possible_timezone_offsets?: OptionMap;
  timezone_offset?: string | number;

  /** To the newsletter, for which an e-mail address is needed. */
  is_subscribed?: Flag;
  can_subscribe?: Flag;
  open_map_invite?: Flag;
}

/** The staff keep the player from something. Texts may hold markup. */
interface Ban {
  name: string;
  ban_reason?: string | null;
  end_date: string;
}

export interface ActiveBan extends Ban {
  description: string;
  is_permanent: Flag;
}

export interface PastBan extends Ban {
  duration: string;
  start_date: string;
}

export interface AccountStatusReply {
  active_bans?: List<ActiveBan>;
  inactive_bans?: List<PastBan>;
}
