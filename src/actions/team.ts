import { type Action, runAction } from "#core/server/runAction";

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

export const actOnTeam = <Name extends keyof TeamActions>(
  action: Name,
  fields: TeamActions[Name],
  answers?: Omit<Action, "data">,
) =>
  runAction("action/team/", {
    message: "Loading...",
    refusal: "Hmm.",
    ...answers,
    data: { action, ...fields },
  });
