/*
 * Shows one team under a row of tabs and turns taps into requests, popups and tab changes. The
 * chosen tab is held in the view and in the page notes; begin() reads it from there, and later
 * changes go through setTabTo(), which also replaces the activity child view and renders. Claimed
 * prizes and corkboard changes are written into the team record held here. Joining, leaving and a
 * changed member open a screen anew instead of mending that record.
 */
import { actOnTeam } from "#actions/team";
import { claimPrize, inviteRefusal } from "#actions/tournament";
import { Dispatcher } from "#core/Dispatcher";
import { ifStillHere } from "#core/screen/currentScreen";
import { openAnew } from "#core/screen/goTo";
import { pageNotes } from "#core/screen/pageNotes";
import { showBox } from "#core/screen/showBox";
import { tellOverScreen } from "#core/screen/tellOverScreen";
import type { SearchableFriend } from "#models/HunterRecords";
import type { TeamRecord } from "#models/TeamRecord";
import type { UserModel } from "#models/UserModel";
import { membersTab, teamTab, teamTabs } from "#templates/views/TeamView";
import { ask } from "#ui/ask";
import { showPopup } from "#ui/showPopup";
import { View } from "#ui/View";
import { TeamActivityView } from "#views/TeamActivityView";
import { TeamMemberPopupView } from "#views/TeamMemberPopupView";

/** A team: its words about itself, its members, and its prizes. */
export class TeamView extends View {
  protected override taps = {
    ".clickableTab": this.onTabClicked,
    ".claimButton": this.claim,
    ".inviteButton": this.invite,
    ".member": this.onMemberClicked,
    ".leaveButton": this.leave,
    ".joinButton": this.join,
    ".corkboardButton": this.openCorkboard,
  };

  private readonly team: TeamRecord;
  /**
   * Shared by join() and by the "changed" event of the member popup, as both alter more of the
   * team than this view could patch.
   */
  private readonly showAnew = ifStillHere(() => openAnew("team"));
  /**
   * Empty until begin() picks a tab; content() treats the empty name as the team tab.
   */
  private tab = "";
  /**
   * Set only while the activity tab is chosen; undefined on the other tabs.
   */
  private activities: TeamActivityView | undefined;

  constructor(private readonly options: { model: UserModel; team: TeamRecord }) {
    super("teamView screen singleColumn");
    this.team = options.team;
  }

  protected override content() {
    return [teamTabs(this.tab), this.makeTab()];
  }

  protected override begin(): void {
    this.setTabTo(pageNotes.get().tab ?? "team");
  }

  private makeTab() {
    const { team, tab } = this;
    const standing = { isOwner: this.isOwner(), isMember: this.isMember() };
    if (tab === "members") return membersTab(team, standing);
    // Names other than "members" and "activity" end at the team tab, so an unknown name from the
    // notes still shows a page.
    return tab === "activity" ? this.activities?.element : teamTab(team, standing);
  }

  private get me(): string {
    return this.options.model.get("sn_user_id");
  }
  private isOwner(): boolean {
    return this.team.owner_snuid === this.me;
  }
  private isMember(): boolean {
    // Members are keyed by user id. Object.hasOwn ignores inherited keys such as "constructor".
    return Object.hasOwn(this.team.members, this.me);
  }

  private onTabClicked({ dataset }: HTMLElement): void {
    // A tap on the open tab stops here, which spares the activity view from being closed and built
    // again.
    if (dataset.tabname === this.tab) return;
    this.setTabTo(dataset.tabname ?? "");
  }

  private setTabTo(tab: string): void {
    this.tab = tab;
    pageNotes.keep({ tab });
    // Close the old child before the field is overwritten, as this field is how the view reaches
    // it. The child is built anew even if the tab stays "activity"; claim() relies on that.
    this.activities?.close();
    this.activities =
      tab === "activity"
        ? this.addChild(
            new TeamActivityView({ activities: this.team.activities, isOwn: this.isMember() }),
          ).render()
        : undefined;
    this.render();
  }

  private claim({ dataset }: HTMLElement): void {
    claimPrize(Number(dataset.id), activities => {
      // Without activities in the answer the old list stays. The list must be stored before
      // setTabTo(), because the new child receives it when it is constructed.
      if (activities) this.team.activities = activities;
      this.setTabTo("activity");
    });
  }

  private join(): void {
    actOnTeam("join", { team_id: this.team.teamId }, { success: this.showAnew });
  }

  private leave(): void {
    const answers = { yes: "Confirm", yesClassName: "confirmButton gold medium fluid" };
    // The request is sent from the callback of the question, not by the tap itself.
    ask("Leave Team", "Are you sure you wish to leave your team?", answers, () =>
      actOnTeam(
        "leave",
        {},
        {
          success: ifStillHere(() => openAnew("teamandtournament")),
          refused: tellOverScreen("team"),
        },
      ),
    );
  }

  private invite(): void {
    Dispatcher.trigger("ui.pickFriend", {
      callback: friend => {
        const answers = { yes: "Invite", yesClassName: "inviteButton green medium fluid" };
        ask("Invite Friend", `Invite ${friend.name}?`, answers, () => inviteFriend(friend));
      },
    });
  }

  private onMemberClicked({ dataset }: HTMLElement): void {
    // A missing id looks up the empty key; where no member is found, no popup opens.
    const model = this.team.members[dataset.snuid ?? ""];
    if (!model) return;
    const popup = new TeamMemberPopupView({
      model,
      isViewingUserOwner: this.isOwner(),
      teamOwnerSnuid: this.team.owner_snuid,
    });
    showPopup(popup.on("changed", this.showAnew));
  }

  private async openCorkboard(): Promise<void> {
    const { MessageCorkboardView } = await import("#views/tasks/MessageCorkboardView");
    const { corkboard } = this.team;
    // The player may have left the screen while the import was loading, so this check has to come
    // after the await.
    if (this.isClosed || !corkboard) return;
    const board = new MessageCorkboardView({ model: corkboard, type: "team" });
    for (const change of ["send", "delete"] as const)
      board.on(change, ({ corkboard }) => {
        // Keeps the record current, so that the board shows the latest messages when it is opened
        // again from this screen.
        this.team.corkboard = corkboard;
      });
    showPopup(board);
  }
}

function inviteFriend({ snuid, name }: SearchableFriend): void {
  actOnTeam(
    "invite",
    { invite_member: snuid },
    {
      message: "Inviting...",
      // inviteRefusal is spread after these entries, so a key that it shares with them would win.
      success: () => showBox("Team Invite", `Successfully invited ${name}`),
      ...inviteRefusal,
    },
  );
}
