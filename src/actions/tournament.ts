import { isInviteGone, lookUpOwnTeam } from "#actions/team";
import { getPlayer } from "#core/player/getPlayer";
import { showBox } from "#core/screen/showBox";
import { lookUp } from "#core/server/lookUp";
import { type Action, runAction } from "#core/server/runAction";
import type { SearchableFriend } from "#models/HunterRecords";
import type { TeamActivity } from "#models/TeamRecord";
import {
  readTournament,
  readTournamentReply,
  type TournamentRecord,
  type TournamentReply,
} from "#models/TournamentRecord";
import { ask } from "#ui/ask";

type Id = number | string;

interface OfTournament {
  tournament_id: Id;
}
interface Invite extends OfTournament {
  tournament_name: string;
  snuid: string;
  is_train: boolean;
}

/** What the player can do with tournaments and trains, and what each action tells the server. */
interface TournamentActions {
  join: OfTournament;
  leave: OfTournament;
  join_invite: OfTournament & { message_id: Id };
  remove_invite: { message_id: Id };
  send_team_invite: Invite;
  send_friend_invite: Invite;
}

const PATH = "action/tournament/";

/** Whether the player is in the tournament after an action. If its answer is lost, their record tells. */
const JOINS: Partial<Record<keyof TournamentActions, boolean>> = {
  join: true,
  join_invite: true,
  leave: false,
};

export function actOnTournament<Name extends keyof TournamentActions>(
  action: Name,
  fields: TournamentActions[Name],
  answers?: Omit<Action<TournamentReply>, "data" | "read">,
): Promise<boolean> {
  const joins = JOINS[action];
  const { tournament_id, message_id } = fields as Partial<TournamentActions["join_invite"]>;
  const isIn = () => Object.hasOwn(getPlayer().get("tournament_id"), String(tournament_id));
  return runAction(PATH, {
    read: readTournamentReply,
    message: "Loading...",
    refusal: "Hmm.",
    withoutReply: async () => {
      const tournaments = tournament_id === undefined ? undefined : await fetchAgain(tournament_id);
      answers?.success?.({ tournaments, activities: undefined });
    },
    ...answers,
    data: { action, ...fields },
    proof:
      joins !== undefined
        ? () => isIn() === joins
        : message_id === undefined
          ? "none"
          : () => isInviteGone(message_id),
  });
}

const fetchAgain = async (id: Id): Promise<TournamentRecord | undefined> => {
  const path = `get/tournament/${encodeURIComponent(id)}`;
  return (await lookUp(path, readTournament))?.tournaments;
};

/** Claims what the player's team has won. `success` gets the team's tournaments, if they are known anew. */
export function claimPrize(
  tournament_id: number,
  success: (activities: TeamActivity[] | undefined) => void,
): void {
  let found: TeamActivity[] | undefined;
  runAction(PATH, {
    read: readTournamentReply,
    data: { action: "claim", tournament_id },
    message: "Claiming...",
    refusal: "Hmm.",
    success: ({ activities }) => success(activities),
    withoutReply: () => success(found),
    proof: async () => {
      found = (await lookUpOwnTeam())?.team?.activities;
      const activity = found?.find(each => each.tournament_id === tournament_id);
      return activity && !activity.has_prize;
    },
  });
}

/**
 * Asks the player, then invites a friend. `title`: of the box that tells that the invitation is on its way.
 */
export function inviteToTournament(
  action: "send_team_invite" | "send_friend_invite",
  { snuid, name }: SearchableFriend,
  tournament: Pick<TournamentRecord, "tournament_id" | "tournament_type" | "name">,
  title: string,
): void {
  const { tournament_id, name: tournament_name } = tournament;
  const is_train = tournament.tournament_type === "train";
  const answers = { yes: "Invite", yesClassName: "inviteButton green medium fluid" };
  ask("Invite Friend", `Invite ${name} to ${is_train ? "train" : "tournament"}?`, answers, () =>
    actOnTournament(
      action,
      { tournament_id, tournament_name, snuid, is_train },
      {
        message: "Inviting...",
        success: () => showBox(title, `Successfully invited ${name}`),
        ...inviteRefusal,
      },
    ),
  );
}

/** The server's refusal of an invitation, also of one to the player's team. */
export const inviteRefusal = {
  refusal: "Oops!",
  refusalText: "Check that you haven't already invited this player, then try again.",
};

/** Asks whether to leave a tournament or a train. */
export const askToLeave = (run: () => void): void =>
  ask("Tournament", "Are you sure you want to leave this tournament?", { yes: "Leave" }, run);
