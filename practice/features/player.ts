import type { Call } from "../call";
import { feature } from "../feature";
import { moveTo, placeHere, resetStatsHere, statsHere, updateStatsHere } from "../here";
import { pointsFor } from "../titles";
import { makeUserRecord } from "../userRecord";
import { beginEvents } from "./events";
import { huntAlone } from "./hunt";

/** Applies a tester's settings when the page opens. */
function applySettings(call: Call): void {
  const { player, settings, world } = call;
  moveTo(call, settings.location);
  if (settings.stats) {
    resetStatsHere(player, world, settings.stats);
    placeHere(player, world).arranged?.(statsHere(player, world), call);
  }
  const rank = world.catalogue.titles.findIndex(title => title.type === settings.title);
  if (rank >= 0) player.user.points = pointsFor(rank);
  beginEvents(call);
  for (const { opened } of world.features) opened?.(call);
  updateStatsHere(call);
}

export const player = feature({
  paths: {
    /** The reply is the record itself, where others put it into `user`. */
    "get/user/me"(call) {
      const { player, settings } = call;
      // The client also asks again and again for the player's record: the settings count once.
      if (!settings.opened || settings.opened !== player.opened) applySettings(call);
      player.opened = settings.opened;
      huntAlone(call);
      return makeUserRecord(player, call);
    },

    /** Settings go by their numbers. The two that go by their names are always told. */
    "get/settings": ({ player }) => ({
      setting: { isOpenMapInvite: true, isOpenItemTransfer: true, ...player.settings },
    }),
    "action/settings"({ form, player }) {
      for (const [setting, value] of form.record("settings"))
        player.settings[setting] = value === "true";
    },
  },
});
