import type { Flag } from "#models/Model";
import type { List } from "#utils/ObjectUtil";

/** Options to choose from: the value that is sent → the text that the player reads, in this order. */
type OptionMap = Record<string, string>;

export type PictureSource = "facebook" | "gravatar" | "random_mouse";

/** The server's data about the player's account, beyond their record. */
export interface AccountSettingReply {
  /** The address of the present picture, followed by those of each source. */
  thumbnail?: string;
  profile_picture_preference?: PictureSource;
  /** The player can choose among these pictures. */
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

  /** The player gets the newsletter, which needs an e-mail address. */
  is_subscribed?: Flag;
  can_subscribe?: Flag;
  open_map_invite?: Flag;
}

/** A feature from which the staff keep the player. Texts may hold markup. */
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
