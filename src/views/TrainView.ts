/*
 * Shows one train and sends the player's requests to board, leave and invite. Replies to boarding
 * and leaving replace the record held here. Both kinds of invitation go through invite(), which
 * opens the friend picker; for the team, the list of people is first taken from the player's
 * record or fetched from the server.
 */
import { actOnTournament, inviteToTournament } from "#actions/tournament";
import { Dispatcher } from "#core/Dispatcher";
import { RESTClient } from "#core/RESTClient";
import { showBox } from "#core/screen/showBox";
import { showLoader } from "#core/screen/showLoader";
import { hasJoined } from "#models/canJoinTournament";
import type { SearchableFriend } from "#models/HunterRecords";
import { readTeam } from "#models/TeamRecord";
import type { TournamentRecord, TournamentReply } from "#models/TournamentRecord";
import type { UserModel } from "#models/UserModel";
import { trainPage } from "#templates/views/TrainView";
import { View } from "#ui/View";

interface Options {
  model: UserModel;
  data: TournamentRecord;
}

/** A train, before and after its departure: the player boards it, leaves it, and invites others. */
export class TrainView extends View {
  protected override taps = {
    ".boardButton": this.board,
    ".leaveButton": this.leave,
    ".inviteTeam": this.inviteTeam,
    ".inviteFriend": () => this.invite("send_friend_invite"),
    ".helpButton": () =>
      showBox(
        "Train",
        "Hop on a train to start your adventure! Supply the train with crates, fight off bandits, and finally jump across a broken bridge!",
      ),
  };
  private train: TournamentRecord;

  constructor(private readonly options: Options) {
    super("trainView screen");
    this.train = options.data;
    // Whether the player is aboard is read from the model on each drawing, so the change has to
    // redraw the page.
    this.listenTo(options.model, "change:tournament_id", this.redraw);
  }

  protected override content() {
    const { train } = this;
    return trainPage(train, hasJoined(this.options.model, train));
  }

  private board(): void {
    const { tournament_id } = this.train;
    actOnTournament("join", { tournament_id }, { success: reply => this.takeIn(reply) });
  }

  private leave(): void {
    const { tournament_id } = this.train;
    // Sent at once, without a question beforehand.
    actOnTournament("leave", { tournament_id }, { success: reply => this.takeIn(reply) });
  }

  private takeIn(reply: TournamentReply): void {
    // A reply without a record leaves the present train on the page.
    if (reply.tournaments) this.train = reply.tournaments;
    this.render();
  }

  private invite(
    action: "send_team_invite" | "send_friend_invite",
    friends?: SearchableFriend[],
  ): void {
    // The copy carries the type "train" into the invitation, whatever the record says.
    const train = { ...this.train, tournament_type: "train" };
    // For a friend invitation friends is undefined, so this view sets no list of its own.
    Dispatcher.trigger("ui.pickFriend", {
      friends,
      callback: friend => inviteToTournament(action, friend, train, "Train Invite"),
    });
  }

  private async inviteTeam(): Promise<void> {
    const current = this.options.model.get("current_tournament");
    // The list in the player's record belongs to current_tournament, so it is used only if that is
    // this train. Otherwise the members come from the server.
    const friends =
      current?.tournament_id === this.train.tournament_id
        ? current.available_team_members_mobile
        : await this.findAvailableMembers();
    // The fetch takes time, so the screen may be closed by now. An undefined list stops here, but
    // an empty one still opens the picker.
    if (friends && !this.isClosed) this.invite("send_team_invite", friends);
  }

  /**
   * Asks the server for the members of the team. The player's record knows them only for the next tournament.
   */
  private async findAvailableMembers(): Promise<SearchableFriend[] | undefined> {
    const endLoader = showLoader("Fetching friend list...");
    const request = { read: readTeam, is_recoverable: true };
    const reply = await RESTClient.post("get/team/me", request).reply;
    // Ends the loader before the reply is looked at, so an empty reply doesn't leave it on the
    // screen.
    endLoader();
    // No reply is passed on as it is, which inviteTeam() tells apart from an empty list. A reply
    // without a team gives an empty list, and members already on the train are filtered out.
    return (
      reply && Object.values(reply.team?.members ?? {}).filter(({ snuid }) => !this.isAboard(snuid))
    );
  }

  private isAboard(snuid: string): boolean {
    // The train's members are keyed by the same id that team members carry as snuid.
    return Object.hasOwn(this.train.members, snuid);
  }
}
