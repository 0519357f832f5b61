import { playing } from "#core/player/playing";

/** The key under which the device keeps something for one player alone. */
export const playerKey = (name: string, user = playing.user): string =>
  `${user?.get("sn_user_id")}:${name}`;
