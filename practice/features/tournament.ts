/*
 * Takes hunters through a tournament: the schedule, joining or being invited, points for catches,
 * and the prize at the end. The rules come from "../tournament"; the code here connects them with
 * requests, hunts and what a player is told. Each hunter's entry is stored in `tournament.hunters`
 * under the user id, gains points in `hunted` while the tournament is active, and is read again by
 * `claim` once it is complete. For tournaments that are trains, joining and leaving also set the
 * player's departure at the station.
 */
import type { MouseRecord } from "#models/MouseModel";
import { HOUR } from "#utils/DateUtil";
import { award } from "../award";
import type { Call } from "../call";
import { byAction, feature } from "../feature";
import { statsHere, statsOf, typeHere } from "../here";
import { saysYes } from "../neighbours";
import { ERROR, refuse, toNumber } from "../protocol";
import { teamOf } from "../team";
import {
  activitiesOf,
  describeCurrent,
  describeTournament,
  findObstacle,
  findScoringMice,
  findTournament,
  join,
  kindOf,
  makeFirstSchedule,
  openTournaments,
  prizeFor,
  standingsOf,
  statusOf,
  type Tournament,
  tournamentsOf,
} from "../tournament";

const idOf = ({ player }: Call): string => player.user.sn_user_id;

/**
 * Joining, leaving, claiming and inviting all come through here, so the ban holds for each of
 * them. Removing an invitation doesn't, and stays possible under a ban.
 */
function findNamed(call: Call): Tournament {
  if (call.settings.ban.includes("tournaments"))
    refuse("You are kept from tournaments.", ERROR.access);
  return findTournament(call, call.form.number("tournament_id"));
}

const describe = (call: Call, tournament: Tournament) => ({
  tournaments: describeTournament(call, tournament),
});

/** Gives a hunter a seat on a train, which leaves when the tournament begins, or takes it back. */
function seat({ player, world }: Call, tournament: Tournament, isAboard: boolean): void {
  // Other kinds of tournament leave the station untouched.
  if (!kindOf(tournament).isTrain) return;
  const stats = statsOf(player, world, "train_station");
  // Both boarding and getting off start from a fresh train in the supplies phase, so nothing of an
  // earlier ride remains. A departure of 0 stands for no seat.
  stats.train = { current_phase: "supplies", name: kindOf(tournament).name, on_train: false };
  stats.departure = isAboard ? tournament.begins : 0;
}

function invite(call: Call): void {
  const { form, hunter } = call;
  const tournament = findNamed(call);
  const { id } = tournament;
  const shelf = call.shelf("tournaments");
  const guest = hunter(form.text("snuid"));
  const to = guest.user.sn_user_id;
  const isInvited = shelf.invites.some(invite => invite.to === to && invite.tournament === id);
  // A hunter who has already entered is refused just like one with an open invitation.
  if (isInvited || tournament.hunters[to]) refuse("You have invited this hunter already.");
  if (statusOf(tournament, call.now) !== "pending") refuse("It has begun without this hunter.");
  // A guest who says yes and whom nothing hinders enters at once; for anyone else the invitation
  // is stored and waits.
  if (saysYes(guest) && !findObstacle(call, tournament, guest)) join(call, tournament, guest);
  else {
    shelf.last_id += 1;
    shelf.invites.push({ id: shelf.last_id, tournament: id, from: idOf(call), to });
  }
}

function forget(call: Call): void {
  const shelf = call.shelf("tournaments");
  const message = call.form.number("message_id");
  // The receiver must match as well as the id, so a hunter can drop only invitations of their own.
  shelf.invites = shelf.invites.filter(({ id, to }) => id !== message || to !== idOf(call));
}

/** The trains, as the station's board shows them. */
const listTrains = (call: Call) =>
  Object.values(openTournaments(call))
    .filter(one => kindOf(one).isTrain && statusOf(one, call.now) === "pending")
    .map(one => {
      // The described duration is multiplied by `HOUR` for the board, so the two answers give it
      // in different units.
      const train = describeTournament(call, one);
      return {
        tournament_id: train.tournament_id,
        tournament_name: train.name,
        starts_in: train.seconds_remaining,
        duration: train.duration * HOUR,
        num_participant: train.num_participants,
        max_participant: train.max_participants,
        num_team_members: train.team_members_in_tournament,
        max_team_members: train.max_team_members,
      };
    });

const byId = (call: Call, tournaments: Tournament[]) =>
  Object.fromEntries(tournaments.map(one => [one.id, describeTournament(call, one)]));

export const tournament = feature({
  shelves: { tournaments: makeFirstSchedule },

  told(player, call) {
    const { sn_user_id } = player.user;
    // Only at the station do the stats of the place go out with the list of trains. They are
    // spread into a new object, so the schedule isn't written into the player's stored stats.
    const isAtStation = typeHere(player, call.world) === "train_station";
    return {
      ...(isAtStation && {
        location_stats: { ...statsHere(player, call.world), schedule: listTrains(call) },
      }),
      tournament_id: Object.fromEntries(
        tournamentsOf(call, sn_user_id).map(({ id }) => [id, true]),
      ),
      current_tournament: describeCurrent(call, player),
    };
  },

  hunted(call: Call, caught: MouseRecord[]) {
    const { player, world } = call;
    const here = typeHere(player, world);
    // A hunter can be in several tournaments, and one catch may score in each of them. Those that
    // haven't begun or are over are skipped.
    for (const tournament of tournamentsOf(call, idOf(call))) {
      const { places } = kindOf(tournament);
      const entry = tournament.hunters[idOf(call)];
      if (!entry || statusOf(tournament, call.now) !== "active") continue;
      // A kind without a list of places scores everywhere.
      if (places && !places.includes(here)) continue;
      // Each group of mice has its own worth: if a group worth 5 points holds two of the three
      // mice caught, the entry gains 10.
      for (const [points, mice] of findScoringMice(call, tournament))
        entry.points += points * caught.filter(mouse => mice.includes(mouse)).length;
    }
  },

  paths: {
    "get/tournamentschedule"(call) {
      // This path names no single tournament and so doesn't pass through `findNamed`; the ban has
      // to be checked here too.
      if (call.settings.ban.includes("tournaments"))
        refuse("You are kept from tournaments.", ERROR.access);
      const all = Object.values(openTournaments(call));
      // Completed tournaments fall under neither status and don't appear in the schedule.
      const having = (status: string) =>
        byId(
          call,
          all.filter(one => statusOf(one, call.now) === status),
        );
      return { tournaments: { pending: having("pending"), active: having("active") } };
    },

    "get/tournament/:id": call => describe(call, findTournament(call, toNumber(call.params.id))),

    "get/teamtournamentnotification/:hunter"(call) {
      const { hunter, shelf } = call;
      const tournaments = openTournaments(call);
      const from = (id: string) => ({ from: { name: hunter(id).user.name } });
      const isMine = ({ to }: { to: string }) => to === idOf(call);
      // Disbanding a team leaves its invitations on the shelf, so those whose team no longer
      // exists are filtered out below.
      const { teams, invites } = shelf("teams");
      return {
        teamNotification: invites
          .filter(invite => isMine(invite) && teams[invite.team])
          .map(({ id, team, from: sender }) => ({
            messageId: id,
            messageData: { ...from(sender), data: { teamid: team, teamname: teams[team]?.name } },
          })),
        tournamentNotification: shelf("tournaments")
          .invites.filter(isMine)
          .map(({ id, tournament, from: sender }) => {
            const { name = "" } = tournaments[tournament] ? kindOf(tournaments[tournament]) : {};
            const text = `invited you to join them in ${name}!`;
            return {
              messageId: id,
              messageData: { ...from(sender), text, data: { tournamentId: tournament } },
            };
          }),
      };
    },

    "action/tournament": byAction({
      join(call) {
        const tournament = findNamed(call);
        // This calls the imported `join`, not the method around it, since a method's name isn't in
        // scope in its own body. It comes before `seat`, so a hunter who is refused gets no seat.
        join(call, tournament, call.player);
        seat(call, tournament, true);
        return describe(call, tournament);
      },
      leave(call) {
        const tournament = findNamed(call);
        if (!tournament.hunters[idOf(call)]) refuse("You aren't in this tournament.");
        // The points are part of the entry and are lost with it.
        delete tournament.hunters[idOf(call)];
        seat(call, tournament, false);
        return describe(call, tournament);
      },
      claim(call) {
        const tournament = findNamed(call);
        const entry = tournament.hunters[idOf(call)];
        const isOver = statusOf(tournament, call.now) === "complete";
        // A prize needs an entry, a completed tournament and no earlier claim. Each hunter is
        // noted in `claimed` separately, so members of one team each claim their own.
        if (!entry || !isOver || tournament.claimed.includes(idOf(call)))
          return refuse("There is no prize to claim.");
        tournament.claimed.push(idOf(call));
        // The standings are ranked by team, so the prize follows the rank of the team that the
        // hunter entered with. Without a row the rank counts as 0.
        const row = standingsOf(call, tournament).find(({ team }) => team === entry.team);
        award(call, prizeFor(row?.rank ?? 0).items);
        const team = teamOf(call, idOf(call));
        return { activities: team ? activitiesOf(call, team).slice(0, 10) : [] };
      },
      join_invite(call) {
        const tournament = findNamed(call);
        join(call, tournament, call.player);
        seat(call, tournament, true);
        // The invitation goes only after the joining has succeeded; a refusal leaves it in place.
        forget(call);
      },
      remove_invite: forget,
      send_team_invite: invite,
      send_friend_invite: invite,
    }),
  },
});
