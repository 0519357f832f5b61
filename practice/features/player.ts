import type { Feature } from "../call";
import { pointsFor } from "../titles";
import { makeUserRecord } from "../userRecord";
import { beginEvents } from "./events";
import { huntAlone } from "./hunt";

export const player: Feature = {
  /** The bare record, where others put it into `user`. */
  "get/user/me"(call) {
    const { player, settings, world } = call;
    const place = world.findEnvironment(settings.location);
    if (place) player.user.environment_id = place.environment_id;
    const rank = world.catalogue.titles.findIndex(title => title.type === settings.title);
    if (rank >= 0) player.user.points = pointsFor(rank);
    beginEvents(call);
    huntAlone(call);
    return makeUserRecord(player, call);
  },

  "get/settings": ({ player }) => ({ setting: player.settings }),
  /** Each setting goes by its number, two by their names. */
  "action/settings"({ form, player }) {
    for (const [setting, value] of form.record("settings"))
      player.settings[setting] = value === "true";
  },
};
