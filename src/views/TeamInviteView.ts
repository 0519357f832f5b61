/*
 * Lists the team invitations and sends the player's answers to the server. The view keeps its own
 * list: declining removes an entry from it, and reload replaces it with a newly fetched one.
 * Accepting leads to the team page instead.
 */
import { actOnTeam, lookUpInvites } from "#actions/team";
import { ifStillHere } from "#core/screen/currentScreen";
import { goTo } from "#core/screen/goTo";
import type { Invitations } from "#models/Invitations";
import { invitations } from "#templates/views/TeamInviteView";
import { View } from "#ui/View";

export class TeamInviteView extends View {
  protected override taps = { ".acceptButton": this.accept, ".declineButton": this.decline };
  private invites: Invitations["teamNotification"];

  constructor({ invites }: { invites: Invitations["teamNotification"] }) {
    super("teamInviteView screen");
    this.invites = invites;
  }

  protected override content() {
    // An invitation without a team id cannot be accepted, so it is dropped; if none is left, the
    // empty page appears.
    const rows = this.invites.flatMap(({ messageId, messageData }) => {
      const { teamid, teamname } = messageData.data;
      const text = `${messageData.from.name} invited you to join their team!`;
      return teamid
        ? { title: teamname || "their team", text, data: { id: teamid, message: messageId } }
        : [];
    });
    return invitations(rows, "No Team Invites");
  }

  /**
   * The ids come from the data that content gave to the button. The page changes just if the
   * player is still on this screen when the answer arrives.
   */
  private accept({ dataset }: HTMLElement): void {
    const { id: team_id = "", message: message_id = "" } = dataset;
    const success = ifStillHere(() => goTo("team"));
    actOnTeam("join", { team_id, message_id }, { success, reload: () => this.reload() });
  }

  /** The invitation may be gone, for instance with its team. */
  private async reload(): Promise<void> {
    // If the lookup brings nothing, the present list stays.
    this.invites = (await lookUpInvites())?.teamNotification ?? this.invites;
    this.render();
  }

  private decline({ dataset }: HTMLElement): void {
    const { message: message_id = "" } = dataset;
    actOnTeam(
      "removeInvite",
      { message_id },
      {
        success: () => {
          // Filtering by message id spares another request, and a second invitation from the same
          // team stays.
          this.invites = this.invites.filter(({ messageId }) => messageId !== message_id);
          this.render();
        },
        reload: () => this.reload(),
      },
    );
  }
}
