import { type Deed, LOOK, runOrFindOut } from "#actions/findOut";
import { RESTClient } from "#core/RESTClient";
import type { Fields } from "#core/server/form";
import { runAction } from "#core/server/runAction";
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

type Proof<Sent> = readonly [
  what: string,
  done: string,
  isDone: (team: TeamRecord | undefined, fields: Sent) => boolean | undefined,
];

/** Actions of which the player's team tells whether they were done, if the answer is lost. */
const PROOFS: { readonly [Name in keyof TeamActions]?: Proof<TeamActions[Name]> } = {
  join: ["the team", "was joined", (team, { team_id }) => team?.teamId === String(team_id)],
  leave: ["your team", "was left", team => !team],
  create: ["your team", "was created", team => team !== undefined],
  disband: ["your team", "was disbanded", team => !team],
  remove: [
    "this member",
    "was removed",
    (team, { remove_member_snuid: id }) => team && !Object.hasOwn(team.members, id),
  ],
  transfer_ownership: [
    "your team",
    "was handed over",
    (team, { transfer_snuid_id: id }) => team && team.owner_snuid === id,
  ],
};

export function actOnTeam<Name extends keyof TeamActions>(
  action: Name,
  fields: TeamActions[Name],
  answers?: Omit<Deed<unknown>, "data">,
): Promise<boolean> {
  const data: Fields = { action, ...fields };
  const deed = { message: "Loading...", refusal: "Hmm.", ...answers, data };
  const proof = PROOFS[action];
  if (!proof) return runAction("action/team/", deed);
  const [what, done, isDone] = proof;
  return runOrFindOut<unknown>("action/team/", deed, { what, done }, async () => {
    const reply = await fetchOwnTeam();
    return reply && isDone(reply.team, fields);
  });
}

/** Looks how things stand with the player's team. A failure shows nothing. */
export const fetchOwnTeam = () => RESTClient.post("get/team/me", { read: readTeam, ...LOOK }).reply;
