/*
 * Lists the player's tournament invitations and answers them. Accepting and declining both name
 * the invitation by its message id; on success the entry is taken from the local list without
 * asking the server again. The reload handler given with each request fetches the whole list anew.
 */
import { lookUpInvites } from "#actions/team";
import { actOnTournament } from "#actions/tournament";
import { showBox } from "#core/screen/showBox";
import type { Invitations } from "#models/Invitations";
import type { UserModel } from "#models/UserModel";
import { invitations } from "#templates/views/TeamInviteView";
import { View } from "#ui/View";

interface Options {
  model: UserModel;
  invites: Invitations["tournamentNotification"];
}

/** Invitations to tournaments and trains. */
export class TournamentInviteView extends View {
  protected override taps = { ".acceptButton": this.accept, ".declineButton": this.decline };
  private invites: Invitations["tournamentNotification"];

  constructor(private readonly options: Options) {
    super("tournamentInviteView screen");
    // The view's own list from here on; remove() and reload() replace it and leave the options as
    // they were.
    this.invites = options.invites;
  }

  protected override content() {
    // flatMap filters and maps in one pass: a message without a tournament id returns an empty
    // array and so gets no row.
    const rows = this.invites.flatMap(({ messageId, messageData }) => {
      const { from, text, data } = messageData;
      return data.tournamentId
        ? {
            title: from.name,
            text,
            data: { id: data.tournamentId, message: messageId },
            canAccept: this.hasTeam(),
          }
        : [];
    });
    return invitations(rows, "No Tournament Invites");
  }

  private hasTeam(): boolean {
    return this.options.model.get("has_hunting_team");
  }

  private accept({ dataset }: HTMLElement): void {
    // The dataset carries what content() put into the row's data, now as strings: the tournament's
    // id and the message's id.
    const { id: tournament_id = "", message: message_id = "" } = dataset;
    // Asked again at the tap, so a player without a team gets an explanation and no request is
    // sent.
    if (!this.hasTeam()) {
      showBox("Tournament Invite", "You need to be in a team to join a tournament");
      return;
    }
    actOnTournament(
      "join_invite",
      { tournament_id, message_id },
      { success: () => this.remove(message_id), reload: () => this.reload() },
    );
  }

  /** The invitation may be gone, for instance because the tournament is over. */
  private async reload(): Promise<void> {
    // If the lookup brings nothing, the present list stays instead of turning empty.
    this.invites = (await lookUpInvites())?.tournamentNotification ?? this.invites;
    this.render();
  }

  private decline({ dataset }: HTMLElement): void {
    // Declining needs only the message id and no team.
    const { message: message_id = "" } = dataset;
    actOnTournament(
      "remove_invite",
      { message_id },
      { success: () => this.remove(message_id), reload: () => this.reload() },
    );
  }

  private remove(message: string): void {
    this.invites = this.invites.filter(({ messageId }) => messageId !== message);
    this.render();
  }
}
