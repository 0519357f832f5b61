import type { TeamInviteNotification } from "#models/TeamRecord";
import type { TournamentInviteNotification } from "#models/TournamentRecord";
import type { UserModel } from "#models/UserModel";
import { teamsHub } from "#templates/views/TeamAndTournamentView";
import { View } from "#ui/View";
import { type List, toList } from "#utils/ObjectUtil";

export interface TeamTournamentNotifications {
  teamNotification?: List<TeamInviteNotification>;
  tournamentNotification?: List<TournamentInviteNotification>;
}

interface Options {
  model: UserModel;
  data: TeamTournamentNotifications;
}

/** Links to the player's team, to tournaments, and to invitations. */
export class TeamAndTournamentView extends View {
  constructor(private readonly options: Options) {
    super("teamAndTournamentView screen");
  }

  protected override content() {
    const { model, data } = this.options;
    return teamsHub({
      hasTeam: Boolean(model.get("has_hunting_team")),
      hasTeamInvites: toList(data.teamNotification).length > 0,
      hasTournamentInvites: toList(data.tournamentNotification).length > 0,
    });
  }
}
