/*
 * Lists the running and the waiting tournaments and lets the player join or leave from the list.
 * The constructor sorts both lists and measures the clock error from them; each drawing then uses
 * the corrected time for the countdowns and for the question whether a tournament can be joined.
 * Replies are merged into the records already held, and the view renders again.
 */
import { actOnTournament, askToLeave } from "#actions/tournament";
import { canJoinTournament, hasJoined } from "#models/canJoinTournament";
import type { Schedule, TournamentRecord, TournamentReply } from "#models/TournamentRecord";
import type { UserModel } from "#models/UserModel";
import { tournamentSchedule } from "#templates/views/TournamentView";
import { View } from "#ui/View";
import { MINUTE, time } from "#utils/DateUtil";

interface Options {
  model: UserModel;
  schedule: Schedule;
}

/** The tournaments that run or wait for their start. Trains have a station of their own. */
export class TournamentView extends View {
  protected override taps = {
    ".joinTournamentButton": this.join,
    ".leaveTournamentButton": this.leave,
  };
  private readonly active: TournamentRecord[];
  private readonly pending: TournamentRecord[];
  /**
   * Measured once, at construction: seconds_remaining is a snapshot, so comparing it with a later
   * time() would give a false error.
   */
  private readonly clockError: number;

  constructor(private readonly options: Options) {
    super("tournamentView screen singleColumn");
    this.active = sort(options.schedule.active);
    this.pending = sort(options.schedule.pending);
    this.clockError = findClockError([...this.active, ...this.pending]);
    this.listenTo(options.model, "change:tournament_id", this.redraw);
  }

  protected override content() {
    const { model } = this.options;
    const all = [...this.active, ...this.pending];
    // The times in the records are the server's, so the device's lead is taken off: a clock 300
    // seconds ahead is set back by 300.
    const now = time() - this.clockError;
    // Trains are left out of the rows only; canJoinTournament() still gets them through the full
    // list.
    const rows = all.filter(({ tournament_type }) => tournament_type !== "train");
    return tournamentSchedule(
      rows.map(tournament => ({
        tournament,
        hasJoined: hasJoined(model, tournament),
        canJoin: canJoinTournament(model, tournament, all, now),
      })),
      now,
    );
  }

  private join({ dataset }: HTMLElement): void {
    // Data attributes are strings, hence the Number().
    actOnTournament(
      "join",
      { tournament_id: Number(dataset.id) },
      { success: reply => this.takeIn(reply) },
    );
  }

  private leave({ dataset }: HTMLElement): void {
    askToLeave(() =>
      actOnTournament(
        "leave",
        { tournament_id: Number(dataset.id) },
        { success: reply => this.takeIn(reply) },
      ),
    );
  }

  private takeIn({ tournaments: tournament }: TournamentReply): void {
    const id = tournament?.tournament_id;
    // Finds the very object held in one of the two lists, since the merge below changes it in
    // place and thereby keeps its position.
    const shown = [...this.active, ...this.pending].find(each => each.tournament_id === id);
    // The server may tell it as for its own page, which needs no times.
    if (shown && tournament?.start_time) Object.assign(shown, tournament);
    // Runs even if nothing was merged, because the reply may have come with a change of the
    // player's standing.
    this.render();
  }
}

/**
 * Copies first, so that the schedule from the options isn't reordered.
 */
const sort = (tournaments: readonly TournamentRecord[]): TournamentRecord[] =>
  [...tournaments].sort((a, b) => a.tournament_id - b.tournament_id);

/**
 * Seconds by which the device's clock is ahead of the server's, as far as a tournament's rest tells; a few
 * don't count.
 */
function findClockError(tournaments: readonly TournamentRecord[]): number {
  // One tournament with time left is enough; if there is none, the clock is taken as right.
  const running = tournaments.find(({ seconds_remaining }) => seconds_remaining > 0);
  if (!running) return 0;
  const { status, start_time, end_time, seconds_remaining } = running;
  // The rest runs to the start of a pending tournament and otherwise to the end. For a start at
  // 5000 with 600 left, the server's time is 4400; a device at 4700 gives 4700 + 600 - 5000 = 300.
  const error = time() + seconds_remaining - (status === "pending" ? start_time : end_time);
  // Math.abs lets a slow clock count too, with a negative error.
  return Math.abs(error) > MINUTE ? error : 0;
}
