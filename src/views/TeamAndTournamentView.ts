/*
 * Turns the user model and the loaded invitations into the three flags that the teamsHub template
 * needs.
 */
import type { Invitations } from "#models/Invitations";
import type { UserModel } from "#models/UserModel";
import { teamsHub } from "#templates/views/TeamAndTournamentView";
import { View } from "#ui/View";

interface Options {
  model: UserModel;
  data: Invitations;
}

/** Links to the player's team, to tournaments, and to invitations. */
export class TeamAndTournamentView extends View {
  constructor(private readonly options: Options) {
    super("teamAndTournamentView screen");
  }

  /**
   * The flags are worked out at each draw, but nothing here listens to the model, so a change
   * there does not redraw the page by itself.
   */
  protected override content() {
    const { model, data } = this.options;
    return teamsHub({
      hasTeam: model.get("has_hunting_team"),
      hasTeamInvites: data.teamNotification.length > 0,
      hasTournamentInvites: data.tournamentNotification.length > 0,
    });
  }
}
