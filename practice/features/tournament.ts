import type { Call } from "../call";
import { byAction, feature } from "../feature";
import { refuse } from "../protocol";
import { tournamentAt } from "../tournament";

declare module "../player" {
  interface Player {
    /** Tournament id and hunter, with a blank between. */
    tournament_invites: string[];
  }
}

function invite({ form, player, now }: Call): void {
  const id = tournamentAt(now)?.tournament_id;
  if (id !== form.number("tournament_id")) refuse("This tournament is over.");
  const invited = `${id} ${form.text("snuid")}`;
  if (player.tournament_invites.includes(invited)) refuse("You have invited this hunter already.");
  player.tournament_invites.push(invited);
}

export const tournament = feature({
  first: () => ({ tournament_invites: [] }),

  told: ({ user }, { now }) => ({
    current_tournament: user.has_hunting_team ? tournamentAt(now) : null,
  }),

  paths: {
    "action/tournament": byAction({ send_team_invite: invite, send_friend_invite: invite }),
  },
});
