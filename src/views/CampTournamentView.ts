/*
 * Draws the player's tournament every second while time remains, then asks for the player's record
 * every 65 seconds until the model reports a tournament with time left or none to show. Changes
 * arrive in onTournamentChanged(), which draws first and then picks the timer. endTimer stops
 * whichever timer was started last, and is called before each new one, so two never run together.
 * The invite buttons open a friend picker and send the choice to inviteToTournament().
 */
import { inviteToTournament } from "#actions/tournament";
import { Dispatcher } from "#core/Dispatcher";
import { fetchPlayer } from "#core/server/fetchPlayer";
import type { SearchableFriend } from "#models/HunterRecords";
import type { UserModel } from "#models/UserModel";
import type { CurrentTournament } from "#models/UserRecord";
import { activeTournament, pendingTournament } from "#templates/views/CampTournamentView";
import { View } from "#ui/View";
import { HOUR, time, toShortCountDown } from "#utils/DateUtil";

const SECOND = 1000;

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
    // The listener hears only later changes, so a tournament that is already in the model is
    // started here.
    this.onTournamentChanged();
  }

  protected override content() {
    const tournament = this.getTournament();
    if (!tournament) return undefined;
    const seconds = this.getSecondsRemaining();
    const countDown = toShortCountDown(seconds);
    if (tournament.status === "pending")
      return pendingTournament(tournament, seconds > 0 ? `Starts in: ${countDown}` : "Starting...");
    // With a quarter of the duration left, elapsed is 1 - 0.25 = 0.75.
    return activeTournament(tournament, {
      time: seconds > 0 ? countDown : "Ending...",
      elapsed: 1 - seconds / (tournament.duration * HOUR),
    });
  }

  /** The player's tournament, unless it has ended. */
  private getTournament(): CurrentTournament | undefined {
    // A status other than "pending" or "active" counts as no tournament: the card is empty and the
    // timer stops.
    const tournament = this.options.model.get("current_tournament");
    const isShown = tournament?.status === "pending" || tournament?.status === "active";
    return isShown ? tournament : undefined;
  }

  private getSecondsRemaining(): number {
    // A missing timestamp counts as 0, which leaves no time remaining.
    return (this.options.model.tournamentSecondsRemainingTimestamp ?? 0) - time();
  }

  private onTournamentChanged(): void {
    this.render();
    const tournament = this.getTournament();
    if (!tournament) this.endTimer();
    // Without any time left, the server hasn't moved the tournament on yet, so the repeated request goes on.
    else if (tournament.seconds_remaining > 0) this.startTournamentTimer();
  }

  private startTournamentTimer(): void {
    // Without this, each change of the tournament would add another countdown beside the old one.
    this.endTimer();
    this.endTimer = this.every(SECOND, () => this.updateTournamentTime());
    // Called at once, so the text is right before the first second is over, and a time that has
    // already run out goes straight to the requests.
    this.updateTournamentTime();
  }

  private updateTournamentTime(): void {
    this.render();
    if (this.getSecondsRemaining() > 0) return;
    // Replaces the countdown, so this method isn't called again until a new one starts. The direct
    // call below spares the first request the wait of 65 seconds.
    this.endTimer();
    this.endTimer = this.every(65 * SECOND, fetchPlayer);
    fetchPlayer();
  }

  private onInviteTeamClicked(): void {
    // Only this invitation passes a list of friends; the other one leaves it undefined.
    this.invite("send_team_invite", this.getTournament()?.available_team_members_mobile);
  }

  private onInviteFriendClicked(): void {
    this.invite("send_friend_invite");
  }

  private invite(
    action: "send_team_invite" | "send_friend_invite",
    friends?: SearchableFriend[],
  ): void {
    // The callback keeps this tournament, so the invitation belongs to the one that was current
    // when the picker opened, even if the record changes meanwhile.
    const tournament = this.getTournament();
    if (!tournament) return;
    const title = tournament.tournament_type === "train" ? "TrainInvite" : "TournamentInvite";
    Dispatcher.trigger("ui.pickFriend", {
      friends,
      callback: friend => inviteToTournament(action, friend, tournament, title),
    });
  }
}
