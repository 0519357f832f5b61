/*
 * Holds one tournament and the chosen tab, and hands both to the template along with whether the
 * player has joined. Taps on tabs change only the view and the page notes. Joining and leaving
 * send a request, and their replies meet in takeIn(), which replaces the record and goes back to
 * the opening tab.
 */
import { actOnTournament, askToLeave } from "#actions/tournament";
import { pageNotes } from "#core/screen/pageNotes";
import { showBox } from "#core/screen/showBox";
import { hasJoined } from "#models/canJoinTournament";
import type { TournamentRecord, TournamentReply } from "#models/TournamentRecord";
import type { UserModel } from "#models/UserModel";
import { tournamentDetail } from "#templates/views/TournamentDetailView";
import { View } from "#ui/View";

interface Options {
  model: UserModel;
  data: TournamentRecord;
  /** The tab that opens first: "detail", "mice", "reward" or "leaders". */
  tab?: string | undefined;
}

/** A tournament: where and whom to hunt, what there is to win, and who leads. */
export class TournamentDetailView extends View {
  protected override taps = {
    ".clickableTab": this.onTabClicked,
    ".joinButton": this.join,
    ".leaveButton": this.leave,
    ".helpButton": () =>
      showBox(
        "Tournament",
        "Join a tournament and compete against other teams! Hunt specific mice in certain locations to score points and win prizes!",
      ),
  };
  /**
   * Starts as the record from the options and is replaced as a whole by takeIn().
   */
  private tournament: TournamentRecord;
  private tab: string;

  constructor(private readonly options: Options) {
    super("tournamentDetailView screen");
    this.tournament = options.data;
    // The tab in the notes wins over the one asked for in the options, and "detail" is the last
    // resort.
    this.tab = pageNotes.get().tab ?? options.tab ?? "detail";
    // hasJoined() is worked out from the model on each drawing, so a change there must redraw the
    // buttons.
    this.listenTo(options.model, "change:tournament_id", this.redraw);
  }

  protected override content() {
    const { tournament, tab } = this;
    return tournamentDetail({
      tournament,
      tab,
      hasJoined: hasJoined(this.options.model, tournament),
    });
  }

  private onTabClicked({ dataset }: HTMLElement): void {
    if (!dataset.tabname || dataset.tabname === this.tab) return;
    this.tab = dataset.tabname;
    pageNotes.keep({ tab: this.tab });
    this.render();
  }

  private join(): void {
    const { tournament_id } = this.tournament;
    actOnTournament("join", { tournament_id }, { success: reply => this.takeIn(reply) });
  }

  private leave(): void {
    const { tournament_id } = this.tournament;
    // The request waits for the callback of askToLeave(), whereas join() sends its own at once.
    askToLeave(() =>
      actOnTournament("leave", { tournament_id }, { success: reply => this.takeIn(reply) }),
    );
  }

  private takeIn(reply: TournamentReply): void {
    // Despite its plural name the field holds a single record. A reply without it leaves the shown
    // one in place.
    if (reply.tournaments) this.tournament = reply.tournaments;
    this.tab = this.options.tab ?? "detail";
    // Written to the notes as well; otherwise they would still name the tab that was open before
    // the reply.
    pageNotes.keep({ tab: this.tab });
    this.render();
  }
}
