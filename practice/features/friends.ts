import type { Feature } from "../call";
import { FRIENDS, toPick } from "../friends";

export const friends: Feature = {
  "get/friends/me/sn_user_id,name": () => toPick(FRIENDS),

  /** Those who hunt in a place, with what they have caught there. */
  "get/friends/me/name,sn_user_id,title_id,environment_id,env_caught"({ form, world }) {
    const place = world.findEnvironment(form.text("environment_id"));
    const offset = form.number("offset");
    return FRIENDS.filter(friend => friend.place === place?.type)
      .slice(offset, offset + form.number("limit"))
      .map(({ sn_user_id, name }, index) => ({
        name,
        sn_user_id,
        title_id: (place?.title_id ?? 1) + (index % 4),
        environment_id: place?.environment_id,
        env_caught: Math.ceil((place?.mouse_ids.length ?? 0) / (index + 1)),
      }));
  },
};
