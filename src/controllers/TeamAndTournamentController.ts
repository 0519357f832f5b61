/*
 * Opens the screens for teams and tournaments. The hub and both invitation pages use the same
 * notifications request, and each invitation page takes its own part of the reply. Pages of one
 * team go through teamRequest, which also explains a restriction to players who are kept from
 * teams. Where a page needs a team and the reply has none, leadToHub redirects to the hub and no
 * view is made.
 */
import { openScreen } from "#controllers/openScreen";
import { getPlayer } from "#core/player/getPlayer";
import { askHere } from "#core/screen/currentScreen";
import { redirectTo } from "#core/screen/goTo";
import { readInvitations } from "#models/Invitations";
import { readTeam } from "#models/TeamRecord";
import { readSchedule, readTournament } from "#models/TournamentRecord";
import { explainRestriction } from "#ui/restriction";

/**
 * Spread first into the screens below, so a title given after it replaces this one.
 */
const TEAMS = { back: true, title: "Teams", navButton: "teams" };
const TOURNAMENTS = { back: true, title: "Tournaments", navButton: "tournaments" };

const notifications = {
  path: "get/teamtournamentnotification/me",
  read: readInvitations,
  is_recoverable: true,
};

export const TeamAndTournamentController = {
  showTeamAndTournament(): Promise<void> {
    // askHere takes the path as a separate argument, so it is split from the rest of the request.
    const { path, ...options } = notifications;
    return openScreen({
      ...TEAMS,
      view: async () => {
        // The invitations don't tell whether the player is still in a team. Who is kept from teams has none.
        const [data] = await Promise.all([
          askHere(path, options),
          askHere("get/team/me", { read: readTeam, error: () => {} }),
        ]);
        // Just the invitations decide whether the hub is shown. The team request has an empty
        // error handler, and its result isn't used here.
        if (!data) return undefined;
        const { TeamAndTournamentView } = await import("#views/TeamAndTournamentView");
        return new TeamAndTournamentView({ model: getPlayer(), data });
      },
    });
  },

  showTeam(): Promise<void> {
    return openTeam("me");
  },

  /** Shows a team. "me" is the player's own. */
  showTeamId(id: string): Promise<void> {
    // The id goes into the path through teamRequest, the same way as "me" does.
    return openTeam(id);
  },

  /** `create`: any word begins a new team; without one the player changes their own. */
  showTeamEdit(create?: string): Promise<void> {
    return openScreen({
      ...TEAMS,
      title: create ? "Create Teams" : "Edit Team",
      request: teamRequest("me"),
      // The player's team is requested even when a new one is to be made, because the view gets
      // that reply in both cases. Without a team, changing leads to the hub, while creating goes
      // on.
      view: async data => {
        if (!data.team && !create) return leadToHub();
        const { TeamEditView } = await import("#views/TeamEditView");
        return new TeamEditView({ data, create: Boolean(create) });
      },
    });
  },

  showTeamInvite(): Promise<void> {
    return openScreen({
      ...TEAMS,
      title: "Team Invites",
      request: notifications,
      // The reply also holds the tournament invitations, which this page leaves aside.
      view: async ({ teamNotification }) => {
        const { TeamInviteView } = await import("#views/TeamInviteView");
        return new TeamInviteView({ invites: teamNotification });
      },
    });
  },

  showTournament(): Promise<void> {
    return openScreen({
      ...TOURNAMENTS,
      request: {
        path: "get/tournamentschedule/",
        read: readSchedule,
        is_recoverable: true,
        error: explainRestriction(
          "Tournament Unavailable",
          "You are currently restricted from participating in tournaments.",
        ),
      },
      // The reply calls the schedule `tournaments`; the view takes it as `schedule`.
      view: async ({ tournaments }) => {
        const { TournamentView } = await import("#views/TournamentView");
        return new TournamentView({ model: getPlayer(), schedule: tournaments });
      },
    });
  },

  showTournamentDetailWithId(id: string, tab?: string): Promise<void> {
    return openScreen({
      ...TOURNAMENTS,
      title: "Tournament Detail",
      request: {
        path: `get/tournament/${encodeURIComponent(id)}`,
        read: readTournament,
        is_recoverable: true,
      },
      // Here `tournaments` holds the data of the one tournament asked for. When it is missing, no
      // view is made.
      view: async ({ tournaments }) => {
        if (!tournaments) return undefined;
        const { TournamentDetailView } = await import("#views/TournamentDetailView");
        return new TournamentDetailView({ model: getPlayer(), data: tournaments, tab });
      },
    });
  },

  showTournamentInvite(): Promise<void> {
    return openScreen({
      ...TOURNAMENTS,
      title: "Tournament Invite",
      request: notifications,
      view: async ({ tournamentNotification }) => {
        const { TournamentInviteView } = await import("#views/TournamentInviteView");
        return new TournamentInviteView({ model: getPlayer(), invites: tournamentNotification });
      },
    });
  },
};

/**
 * Makes the request for one team, "me" or an id. The id is encoded so that it stays one part of
 * the path: "a/b" becomes "a%2Fb".
 */
const teamRequest = (id: string) => ({
  path: `get/team/${encodeURIComponent(id)}`,
  read: readTeam,
  is_recoverable: true,
  error: explainRestriction(
    "Team Unavailable",
    "You are currently restricted from joining or creating hunting teams.",
  ),
});

/**
 * Common way for the player's own team and any other. The same view serves both and tells them
 * apart, if at all, from the player and the team it is given.
 */
const openTeam = (id: string): Promise<void> =>
  openScreen({
    ...TEAMS,
    request: teamRequest(id),
    view: async ({ team }) => {
      // Also reached for an id whose reply has no team, not just for a player without one.
      if (!team) return leadToHub();
      const { TeamView } = await import("#views/TeamView");
      return new TeamView({ model: getPlayer(), team });
    },
  });

/** Leads a player without a team to the page where they find one. */
const leadToHub = (): undefined => redirectTo("teamandtournament");
