/*
 * Runs a quest's action, looked up first at the place where the player is and then among the
 * actions that places offer everywhere.
 */
import { feature, own } from "../feature";
import { placeHere, statsHere, statsOf, updateStatsHere } from "../here";
import type { Place } from "../place";
import { refuse } from "../protocol";

export const quests = feature({
  paths: {
    /** Nearly every quest belongs to a place and can be played nowhere else. */
    "action/quest/:quest"(call) {
      const { player, world, params, form } = call;
      const find = (actions: Place["quests"]) =>
        own(own(actions, params.quest ?? ""), form.text("action"));
      updateStatsHere(call);
      const act = find(placeHere(player, world).quests);
      if (act) return { result: act(statsHere(player, world), call) };
      // The first place that knows the action wins. The action then gets the stats of that place,
      // not of the one where the player is.
      for (const [type, place] of Object.entries(world.places)) {
        const actAnywhere = find(place?.questsAnywhere);
        if (actAnywhere) return { result: actAnywhere(statsOf(player, world, type), call) };
      }
      return refuse("You can't do that here.");
    },
  },
});
