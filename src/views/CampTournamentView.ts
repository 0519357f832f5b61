import { showSearchableFriendsList } from "#controllers/showSearchableFriendsList";
import { fetchPlayer } from "#core/fetchPlayer";
import { runAction } from "#core/runAction";
import { showBox } from "#core/showBox";
import type { SearchableFriend } from "#models/HunterRecords";
import type { UserModel } from "#models/UserModel";
import type { TournamentRecord } from "#models/UserRecord";
import { activeTournament, pendingTournament } from "#templates/views/CampTournamentView";
import { ask } from "#ui/ask";
import { View } from "#ui/View";
import { time, toCountDownString } from "#utils/DateUtil";
import { toList } from "#utils/ObjectUtil";

const SECOND = 1000;
const HOUR = 3600;

/** The tournament or train of the player's team on the camp page. It counts down to its start or its end. */
export class CampTournamentView extends View {
  protected override taps = {
    ".inviteTeam": this.onInviteTeamClicked,
    ".inviteFriend": this.onInviteFriendClicked,
  };
  /** Ends the countdown or, when that is over, the repeated request that asks how the tournament goes on. */
  private endTimer = () => {};

  constructor(private readonly options: { model: UserModel }) {
    super("campTournamentView");
    this.listenTo(options.model, "change:current_tournament", () => this.onTournamentChanged());
    this.onTournamentChanged();
  }

  protected override content() {
    const tournament = this.getTournament();
    if (!tournament) return undefined;
    const seconds = this.getSecondsRemaining();
    const countDown = toCountDownString(seconds, false, false, true);
    if (tournament.status === "pending")
      return pendingTournament(tournament, seconds > 0 ? `Starts in: ${countDown}` : "Starting...");
    return activeTournament(tournament, {
      time: seconds > 0 ? countDown : "Ending...",
      elapsed: 1 - seconds / (tournament.duration * HOUR),
    });
  }

  /** Only one that has not ended has a panel. */
  private getTournament(): TournamentRecord | undefined {
    const tournament = this.options.model.get("current_tournament");
    const isShown = tournament?.status === "pending" || tournament?.status === "active";
    return isShown ? tournament : undefined;
  }

  private getSecondsRemaining(): number {
    return (this.options.model.tournamentSecondsRemainingTimestamp ?? 0) - time();
  }

  private onTournamentChanged(): void {
    this.render();
    const tournament = this.getTournament();
    if (!tournament) this.endTimer();
    // No time left: the server hasn't moved the tournament on yet, so the repeated request goes on.
    else if (tournament.seconds_remaining > 0) this.startTournamentTimer();
  }

  private startTournamentTimer(): void {
    this.endTimer();
    this.endTimer = this.every(SECOND, () => this.updateTournamentTime());
    this.updateTournamentTime();
  }

  private updateTournamentTime(): void {
    this.render();
    if (this.getSecondsRemaining() > 0) return;
    this.endTimer();
    this.endTimer = this.every(65 * SECOND, fetchPlayer);
    fetchPlayer();
  }

  private onInviteTeamClicked(): void {
    const tournament = this.getTournament();
    if (!tournament) return;
    showSearchableFriendsList({
      friends: toList(tournament.available_team_members_mobile),
      callback: friend => confirmInvite("send_team_invite", friend, tournament),
    });
  }

  private onInviteFriendClicked(): void {
    const tournament = this.getTournament();
    if (!tournament) return;
    showSearchableFriendsList({
      callback: friend => confirmInvite("send_friend_invite", friend, tournament),
    });
  }
}

type Invite = "send_team_invite" | "send_friend_invite";

const isTrain = (tournament: TournamentRecord): boolean => tournament.tournament_type === "train";

function confirmInvite(action: Invite, friend: SearchableFriend, tournament: TournamentRecord) {
  const event = isTrain(tournament) ? "train" : "tournament";
  const answers = { yes: "Invite", yesClassName: "inviteButton green medium fluid" };
  ask("Invite Friend", `Invite ${friend.name} to ${event}?`, answers, () =>
    invite(action, friend, tournament),
  );
}

function invite(action: Invite, { snuid, name }: SearchableFriend, tournament: TournamentRecord) {
  const { tournament_id, name: tournament_name } = tournament;
  const is_train = isTrain(tournament);
  runAction("action/tournament/", {
    data: { action, tournament_id, tournament_name, snuid, is_train },
    message: "Inviting...",
    success: () =>
      showBox(`${is_train ? "Train" : "Tournament"}Invite`, `Successfully invited ${name}`),
    refused: () =>
      showBox("Oops!", "Check that you haven't already invited this player, then try again."),
  });
}
