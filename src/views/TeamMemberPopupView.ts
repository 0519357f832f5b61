/*
 * Shows one team member in a popup and lets the team's owner dismiss them or hand the team over.
 * Both actions share the same set of answers, which announces the change and closes the popup on
 * success.
 */
import { actOnTeam } from "#actions/team";
import { tellOverScreen } from "#core/screen/tellOverScreen";
import type { TeamMember } from "#models/TeamRecord";
import { memberCard } from "#templates/views/TeamMemberPopupView";
import { View } from "#ui/View";

interface Options {
  model: TeamMember;
  isViewingUserOwner: boolean;
  teamOwnerSnuid: string;
}

/** A member of a team. The team's owner can dismiss them, or make them the owner. */
export class TeamMemberPopupView extends View<{ changed: [] }> {
  protected override taps = {
    ".kickButton": this.kickMember,
    ".transferButton": this.transferOwnership,
  };

  constructor(private readonly options: Options) {
    super("teamMemberPopupView");
  }

  protected override content() {
    return memberCard({ member: this.options.model, canDecide: this.canDecide() });
  }

  /**
   * The owner's own card gets no buttons, so owners can neither dismiss themselves nor transfer
   * the team to themselves here.
   */
  private canDecide(): boolean {
    const { model, isViewingUserOwner, teamOwnerSnuid } = this.options;
    return isViewingUserOwner && model.snuid !== teamOwnerSnuid;
  }

  /**
   * The right is tested again at the tap, not just when the buttons are drawn.
   */
  private kickMember(): void {
    const { snuid } = this.options.model;
    if (this.canDecide()) actOnTeam("remove", { remove_member_snuid: snuid }, this.answers);
  }

  private transferOwnership(): void {
    const { snuid } = this.options.model;
    if (this.canDecide())
      actOnTeam("transfer_ownership", { transfer_snuid_id: snuid }, this.answers);
  }

  private readonly answers = {
    isOnTop: true,
    refused: tellOverScreen("team"),
    // Listeners hear of the change first, and then the popup closes.
    success: () => {
      this.trigger("changed");
      this.close();
    },
  };
}
