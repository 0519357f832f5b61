import { byKey, list, number, oneOf, optional, type Read, record, text, yes } from "#utils/read";

/** Options to choose from: the value that is sent → the text that the player reads, in this order. */
const options = byKey(text);

export const readAccount = record({
  /** The address of the present picture, followed by those of each source. */
  thumbnail: text,
  profile_picture_preference: oneOf("facebook", "gravatar", "random_mouse"),
  /** The player can choose among these pictures. */
  has_multi_picture_selector: yes,
  has_setup_gravatar: yes,
  fb_thumbnail: text,
  gravatar_thumbnail: text,
  random_mouse_thumbnail: text,

  possible_gender: options,
  gender_options: options,
  gender: text,
  possible_countries: options,
  user_selected_country: text,
  possible_timezone: options,
  timezone: text,
  possible_timezone_offsets: options,
  timezone_offset: text,

  /** The player gets the newsletter, which needs an e-mail address. */
  is_subscribed: yes,
  can_subscribe: yes,
  open_map_invite: yes,
});
/** The server's data about the player's account, beyond their record. */
export type Account = Read<typeof readAccount>;
export type PictureSource = NonNullable<Account["profile_picture_preference"]>;

export const readSavedAccount = record({
  /** The pictures that come with an e-mail address. */
  gravatar_profile_picture: text,
  random_mouse_thumbnail: text,
  can_subscribe: yes,
  /** The new token, which comes only with a new password. */
  login_token: text,
});
/** What a change of the account has brought. */
export type SavedAccount = Read<typeof readSavedAccount>;

export const readSubscription = record({
  is_subscribed: yes,
  /** 0: the subscription has changed. */
  error_code: number,
  message: text,
});

/** A feature from which the staff keep the player. Texts may hold markup. */
const ban = { name: text, ban_reason: optional(text), end_date: text };

export const readAccountStatus = record({
  active_bans: list({ ...ban, description: text, is_permanent: yes }),
  inactive_bans: list({ ...ban, duration: text, start_date: text }),
});
export type AccountStatus = Read<typeof readAccountStatus>;
export type ActiveBan = AccountStatus["active_bans"][number];
export type PastBan = AccountStatus["inactive_bans"][number];
