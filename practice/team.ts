/*
 * Keeps the hunters' teams and their open invitations on the "teams" shelf, and supplies its first
 * contents. The members list decides who belongs where: teamOf searches it, and joinTeam adds to
 * it and clears the invitation that has been used up.
 */
import type { TeamEmblem } from "#models/TeamEmblem";
import { PRACTICE } from "./account";
import type { Call } from "./call";

export interface Team {
  id: number;
  name: string;
  motto: string;
  description: string;
  /** Whether everybody may join. */
  isOpen: boolean;
  /** Ids of hunters. */
  owner: string;
  /**
   * The owner has to be in here too, because teamOf doesn't look at the owner field.
   */
  members: string[];
  /**
   * Null stands for a team without an emblem. The type is optional because a background has only a
   * colour.
   */
  emblem: Record<keyof TeamEmblem, { type?: string; colour: number }> | null;
}

interface TeamInvite {
  id: number;
  team: number;
  from: string;
  to: string;
}

declare module "./feature" {
  interface Shelves {
    teams: { last_id: number; teams: Record<string, Team>; invites: TeamInvite[] };
  }
}

export const MEMBER_LIMIT = 8;

const emblem = (background: number, middle: string, tone: number, sigil: string, ink: number) => ({
  background: { colour: background },
  middle: { type: middle, colour: tone },
  sigil: { type: sigil, colour: ink },
});

/** The first teams. The very first belongs to the practice player. */
const FIRST_TEAMS: Omit<Team, "id" | "owner">[] = [
  {
    name: "The Night Shift",
    motto: "Somebody has to.",
    description:
      "We hunt when the lamps are out. Bring a blanket, a thermos, and cheese that doesn't squeak.",
    isOpen: false,
    members: [PRACTICE.id, "wx_juniper", "wx_otto", "wx_sabine", "wx_tomasz", "wx_yuki"],
    emblem: emblem(4, "rays", 2, "wolf_head", 20),
  },
  {
    name: "Rind Runners",
    motto: "First to the rind.",
    description: "No rules but one: the last one back does the washing-up.",
    isOpen: true,
    members: ["wx_bram", "wx_amara", "wx_birgit"],
    emblem: emblem(2, "half", 10, "fox", 20),
  },
  {
    name: "The Cheddar Choir",
    motto: "In four parts, all of them Cheddar",
    description: "",
    isOpen: false,
    members: ["wx_cleo", "wx_dario", "wx_elif", "wx_finn"],
    emblem: emblem(0, "bend", 1, "raven", 23),
  },
  {
    name: "Crumbs & Co",
    motto: "",
    description: "",
    isOpen: true,
    members: ["wx_mirela", "wx_seven", "wx_tobias"],
    emblem: null,
  },
  {
    name: "Brie <3 Me",
    motto: "Soft outside, softer inside",
    description: "We are <b>not</b> a cult. We just like the robes.",
    isOpen: false,
    members: ["wx_annbo", "wx_figure", "wx_gwen"],
    emblem: emblem(7, "chevron", 20, "rat", 23),
  },
  {
    name: "Whiskers of the Western Marches",
    motto: "Slowly, but downhill",
    description: "",
    isOpen: true,
    members: ["wx_hugo", "wx_ines"],
    emblem: emblem(5, "wave", 4, "squid", 1),
  },
];

export const FIRST_TEAM = 7;

/**
 * Ids count up from FIRST_TEAM, so the six teams get 7 to 12, and each team's first member becomes
 * its owner.
 */
export const makeFirstTeams = () => {
  const teams = FIRST_TEAMS.map((team, index) => ({
    ...team,
    id: FIRST_TEAM + index,
    owner: team.members[0] ?? "",
  }));
  // last_id starts above the ids of the teams and of the invitation, 41, so ids counted up from it
  // meet neither.
  return {
    last_id: 100,
    teams: Object.fromEntries(teams.map(team => [team.id, team])),
    invites: [{ id: 41, team: FIRST_TEAM + 1, from: "wx_bram", to: PRACTICE.id }],
  };
};

/**
 * Gives undefined for a hunter without a team. If several teams listed the hunter, the one with
 * the lowest id would win, since integer keys are visited in ascending order.
 */
export const teamOf = ({ shelf }: Pick<Call, "shelf">, hunterId: string): Team | undefined =>
  Object.values(shelf("teams").teams).find(team => team.members.includes(hunterId));

/** Adds a hunter to a team, and removes the team's invitations to them. */
export function joinTeam({ shelf }: Call, team: Team, hunterId: string): void {
  // Callers have to check MEMBER_LIMIT, and that the hunter has no team yet, before they come
  // here. Invitations from other teams stay.
  const teams = shelf("teams");
  team.members.push(hunterId);
  teams.invites = teams.invites.filter(({ to, team: id }) => to !== hunterId || id !== team.id);
}
