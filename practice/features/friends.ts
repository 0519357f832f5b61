import type { Feature } from "../call";
import { FRIENDS, toPick } from "../friends";

export const friends: Feature = {
  "get/friends/me/sn_user_id,name": () => toPick(FRIENDS),
};
