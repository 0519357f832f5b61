import { lookUp } from "#core/server/lookUp";
import { type Action, runAction } from "#core/server/runAction";
import { readInvitations } from "#models/Invitations";
import { readTeam, type TeamRecord } from "#models/TeamRecord";

type Id = number | string;

interface Layer {
  type: string;
  colour: Id;
}

interface Design {
  /** The team's name, sent only when it is new. */
  team_name?: string;
  team_motto: string;
  team_desc: string;
  openSignUpBox: boolean;
  layers: Record<"background" | "middle" | "sigil", Layer>;
}

/** What the player can do with a team, and what each action tells the server. */
interface TeamActions {
  join: { team_id: Id; message_id?: Id };
  leave: object;
  removeInvite: { message_id: Id };
  // These are for the team's owner.
  create: Design;
  edit: Design;
  disband: object;
  invite: { invite_member: string };
  remove: { remove_member_snuid: string };
  transfer_ownership: { transfer_snuid_id: string };
}

/** What the player's team tells after a lost answer: whether the action was done. */
const PROOFS: {
  readonly [Name in keyof TeamActions]?: (
    team: TeamRecord | undefined,
    fields: TeamActions[Name],
  ) => boolean | undefined;
} = {
  join: (team, { team_id }) => team?.teamId === String(team_id),
  leave: team => !team,
  create: team => team !== undefined,
  disband: team => !team,
  remove: (team, { remove_member_snuid: id }) => team && !Object.hasOwn(team.members, id),
  transfer_ownership: (team, { transfer_snuid_id: id }) => team && team.owner_snuid === id,
};

export function actOnTeam<Name extends keyof TeamActions>(
  action: Name,
  fields: TeamActions[Name],
  answers?: Omit<Action, "data">,
): Promise<boolean> {
  const isDone = PROOFS[action];
  const { message_id } = fields as Partial<TeamActions["removeInvite"]>;
  return runAction("action/team/", {
    message: "Loading...",
    refusal: "Hmm.",
    ...answers,
    data: { action, ...fields },
    proof: isDone
      ? async () => {
          const reply = await lookUpOwnTeam();
          return reply && isDone(reply.team, fields);
        }
      : message_id === undefined
        ? "none"
        : () => isInviteGone(message_id),
  });
}

export const lookUpInvites = () => lookUp("get/teamtournamentnotification/me", readInvitations);

/** Whether an invitation to a team or a tournament waits no more. */
export async function isInviteGone(message: Id): Promise<boolean | undefined> {
  const reply = await lookUpInvites();
  return (
    reply &&
    [...reply.teamNotification, ...reply.tournamentNotification].every(
      ({ messageId }) => messageId !== String(message),
    )
  );
}

export const lookUpOwnTeam = () => lookUp("get/team/me", readTeam);
