import type { Call, Feature } from "../call";
import { refuse } from "../protocol";
import { tournamentAt } from "../tournament";

function invite({ form, player, now }: Call): void {
  const id = tournamentAt(now)?.tournament_id;
  if (id !== form.number("tournament_id")) refuse("This tournament is over.");
  const invited = `${id} ${form.text("snuid")}`;
  if (player.tournament_invites.includes(invited)) refuse("You have invited this hunter already.");
  player.tournament_invites.push(invited);
}

const ACTIONS: Record<string, (call: Call) => unknown> = {
  send_team_invite: invite,
  send_friend_invite: invite,
};

export const tournament: Feature = {
  "action/tournament": call =>
    (ACTIONS[call.form.text("action")] ?? refuse("The practice server doesn't know this yet."))(
      call,
    ),
};
