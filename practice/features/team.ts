import { feature } from "../feature";
import { NEIGHBOURS } from "../neighbours";

/** Every hunter with the tutorial behind him hunts with the first five neighbours. */
export const team = feature({
  paths: {
    "get/team/me"({ player }) {
      if (!player.user.has_hunting_team) return {};
      const members = [...NEIGHBOURS].slice(0, 5);
      return {
        team: {
          members: Object.fromEntries(members.map(([snuid, { name }]) => [snuid, { snuid, name }])),
        },
      };
    },
  },
});
