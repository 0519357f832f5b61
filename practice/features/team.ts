/*
 * Lets hunters found, describe, join, leave and run teams, which are kept with their invitations
 * on the shelf "teams". Most actions get their team from `findOwnTeam` or `findTeamAsOwner`, which
 * refuse rather than return nothing, so the code after them can rely on a team. They change the
 * stored team in place and mostly answer with a fresh description from `describeTeam`. An invited
 * hunter either joins at once or gets a stored invitation, which waits until it is removed.
 */
import type { Call } from "../call";
import { type Action, byAction, feature } from "../feature";
import { characterOf, saysYes } from "../neighbours";
import { EMBLEM_TYPES } from "../pictures/emblem";
import { ERROR, refuse, toNumber } from "../protocol";
import { joinTeam, MEMBER_LIMIT, makeFirstTeams, type Team, teamOf } from "../team";
import {
  activitiesOf,
  describeMember,
  isOnline,
  kindOf,
  tournamentsOf,
  trophiesOf,
} from "../tournament";
import { readBoard, writeOn } from "./corkboard";

const PAGE = 10;

const idOf = ({ player }: Call): string => player.user.sn_user_id;

/**
 * The ban is checked before the search, so a banned hunter is refused even while still a member.
 */
function findOwnTeam(call: Call): Team {
  if (call.settings.ban.includes("teams")) refuse("You are kept from teams.", ERROR.access);
  return teamOf(call, idOf(call)) ?? refuse("You aren't in a team.");
}

function findTeamAsOwner(call: Call): Team {
  const team = findOwnTeam(call);
  return team.owner === idOf(call) ? team : refuse("Only the owner of the team can do that.");
}

/** The member of the player's team whom the request names, but not the player. */
function findMember(call: Call, team: Team, field: string): string {
  // The player's own id is refused like a stranger's. So owners can't remove themselves, and a new
  // owner is always another member.
  const id = call.form.text(field);
  const isOther = team.members.includes(id) && id !== idOf(call);
  return isOther ? id : refuse("This hunter isn't in your team.");
}

function describeTeam(call: Call, team: Team) {
  // Three fields go out under other names; the rest, such as the name, motto and emblem, pass
  // through `more` unchanged.
  const { id, owner, members, isOpen, ...more } = team;
  const { world, hunter } = call;
  // Only members get the corkboard in the answer. The activities are cut to the first page, and
  // "get/teamactivity" gives the later ones.
  return {
    ...more,
    teamId: id,
    opened: isOpen,
    member_limit: MEMBER_LIMIT,
    owner_snuid: owner,
    members: Object.fromEntries(
      members.map(snuid => {
        // Only the first tournament of a member is shown, and the field is left out when there is
        // none.
        const [tournament] = tournamentsOf(call, snuid);
        const member = {
          snuid,
          ...describeMember(call, snuid),
          environment: world.findEnvironment(hunter(snuid).user.environment_id)?.name ?? "",
          ...(tournament && { tournament: kindOf(tournament).name }),
          is_online: isOnline(call, snuid),
        };
        return [snuid, member];
      }),
    ),
    trophies: trophiesOf(call, team),
    activities: activitiesOf(call, team).slice(0, PAGE),
    ...(members.includes(idOf(call)) && { corkboard: readBoard(call, `team ${id}`) }),
  };
}

/** The player's description of the team, and its emblem. */
function readTeam({ form }: Call) {
  const read = (field: string, longest: number, what: string) => {
    // The text is trimmed before it is measured, and one that is too long is refused, not cut: a
    // motto of 80 letters passes and one of 81 doesn't.
    const text = form.text(field).trim();
    return text.length > longest ? refuse(`${what} can have ${longest} letters.`) : text;
  };
  const layers = form.record("layers");
  // The keys of the record keep the inner brackets of the form's field names, so the type of the
  // middle layer is found under `middle][type`. A type that isn't in the given list becomes
  // "none", so only known types are stored.
  const layer = (name: string, types: string[]) => ({
    type: types.find(type => type === layers.get(`${name}][type`)) ?? "none",
    colour: toNumber(layers.get(`${name}][colour`)),
  });
  const { middleground_types, sigil_types } = EMBLEM_TYPES;
  return {
    motto: read("team_motto", 80, "A motto"),
    description: read("team_desc", 500, "A description"),
    isOpen: form.flag("openSignUpBox"),
    emblem: {
      background: layer("background", ["background"]),
      middle: layer("middle", middleground_types),
      sigil: layer("sigil", sigil_types),
    },
  };
}

function readName(call: Call, own?: Team): string {
  const name = call.form.text("team_name").trim();
  // The team being edited is left out, or its owner couldn't save it under its present name. The
  // comparison is by identity, so `own` has to be the stored object.
  const others = Object.values(call.shelf("teams").teams).filter(team => team !== own);
  if (name.length < 3) refuse("A team's name has at least 3 letters.");
  if (name.length > 40) refuse("A team's name can have 40 letters.");
  // Capitals make no difference: "Otters" and "otters" are the same name.
  if (others.some(team => team.name.toLowerCase() === name.toLowerCase()))
    refuse("Another team has this name.");
  return name;
}

const ACTIONS: Record<string, Action> = {
  create(call) {
    if (teamOf(call, idOf(call))) refuse("You are in a team already. Leave it first.");
    const teams = call.shelf("teams");
    // The name is read before the counter rises, so a refused name uses up no id. Teams and
    // invitations draw their ids from this one counter.
    const name = readName(call);
    teams.last_id += 1;
    const id = teams.last_id;
    const team = { id, name, ...readTeam(call), owner: idOf(call), members: [idOf(call)] };
    teams.teams[id] = team;
    return { team: describeTeam(call, team) };
  },
  edit(call) {
    const team = findTeamAsOwner(call);
    // An empty name field keeps the old name.
    if (call.form.text("team_name")) team.name = readName(call, team);
    Object.assign(team, readTeam(call));
    return { team: describeTeam(call, team) };
  },
  disband(call) {
    const team = findTeamAsOwner(call);
    delete call.shelf("teams").teams[team.id];
  },
  join(call) {
    const { form } = call;
    const { teams, invites } = call.shelf("teams");
    const team = teams[form.number("team_id")] ?? refuse("This team is no more.");
    const isInvited = invites.some(
      ({ id, to }) => id === form.number("message_id") && to === idOf(call),
    );
    if (teamOf(call, idOf(call))) refuse("You are in a team already. Leave it first.");
    if (!team.isOpen && !isInvited) refuse("This team takes only hunters whom it has invited.");
    if (team.members.length >= MEMBER_LIMIT) refuse("This team is full.");
    joinTeam(call, team, idOf(call));
    // A chatty owner greets the newcomer on the team's corkboard. It is written before the team is
    // described, so the answer already contains the greeting.
    const host = call.hunter(team.owner);
    if (characterOf(host) === "chatty")
      writeOn(call, `team ${team.id}`, host, `Welcome, ${call.player.user.name}! Shoes off.`);
    return { team: describeTeam(call, team) };
  },
  leave(call) {
    const team = findOwnTeam(call);
    // A team must not lose its owner this way, so ownership has to be transferred first, or the
    // team disbanded.
    if (team.owner === idOf(call)) refuse("Hand your team over before you leave it.");
    team.members = team.members.filter(id => id !== idOf(call));
  },
  invite(call) {
    const team = findTeamAsOwner(call);
    const teams = call.shelf("teams");
    const { sn_user_id } = call.hunter(call.form.text("invite_member")).user;
    // Only an invitation from this same team counts; those from other teams don't stand in the
    // way.
    const isInvited = teams.invites.some(({ to, team: id }) => to === sn_user_id && id === team.id);
    if (isInvited || team.members.includes(sn_user_id)) refuse("This hunter is invited already.");
    if (team.members.length >= MEMBER_LIMIT) refuse("Your team is full.");
    // A hunter who would say yes but already has a team gets a stored invitation, like one who
    // doesn't say yes.
    if (saysYes(call.hunter(sn_user_id)) && !teamOf(call, sn_user_id))
      joinTeam(call, team, sn_user_id);
    else {
      teams.last_id += 1;
      teams.invites.push({ id: teams.last_id, team: team.id, from: idOf(call), to: sn_user_id });
    }
    return { team: describeTeam(call, team) };
  },
  remove(call) {
    const team = findTeamAsOwner(call);
    const member = findMember(call, team, "remove_member_snuid");
    team.members = team.members.filter(id => id !== member);
    return { team: describeTeam(call, team) };
  },
  transfer_ownership(call) {
    const team = findTeamAsOwner(call);
    // The former owner stays in the team as a plain member.
    team.owner = findMember(call, team, "transfer_snuid_id");
    return { team: describeTeam(call, team) };
  },
  removeInvite(call) {
    const teams = call.shelf("teams");
    const message = call.form.number("message_id");
    // Both the id and the receiver must match, so nobody can remove another hunter's invitation.
    // An unknown id changes nothing.
    teams.invites = teams.invites.filter(({ id, to }) => id !== message || to !== idOf(call));
  },
};

export const team = feature({
  shelves: { teams: makeFirstTeams },

  told: ({ user }, call) => ({ has_hunting_team: teamOf(call, user.sn_user_id) !== undefined }),

  boards: {
    team: {
      find: call => findOwnTeam(call).id,
      // A team that is gone gives undefined instead of a refusal.
      ownerOf(call, id) {
        const owner = call.shelf("teams").teams[id]?.owner;
        return owner ? call.hunter(owner) : undefined;
      },
    },
  },

  paths: {
    "get/team/:team"(call) {
      if (call.settings.ban.includes("teams")) refuse("You are kept from teams.", ERROR.access);
      const isOwn = call.params.team === "me";
      // A hunter without a team who asks for "me" isn't refused: the answer then has only the
      // emblem types. Any other id must belong to a team.
      const team = isOwn
        ? teamOf(call, idOf(call))
        : call.shelf("teams").teams[toNumber(call.params.team)];
      if (!isOwn && !team) refuse("This team is no more.");
      return {
        ...(team && { team: describeTeam(call, team) }),
        ...(isOwn && { emblem_types: EMBLEM_TYPES }),
      };
    },

    /** `offset` is the index of the page. */
    "get/teamactivity"(call) {
      // Page 2 starts at entry 20 and ends with entry 29. A page past the end is an empty list.
      const start = call.form.number("offset") * PAGE;
      return activitiesOf(call, findOwnTeam(call)).slice(start, start + PAGE);
    },

    "action/team": byAction(ACTIONS),
  },
});
