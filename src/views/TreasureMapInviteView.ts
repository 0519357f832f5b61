/*
 * Shows a player's map invites and sent join requests, and carries out accepting, declining and
 * cancelling. Each of these asks for confirmation first and then calls the server. Afterwards the
 * view either opens the joined map or loads the affected list again, puts it into the shared
 * options object and renders from there. The chosen tab lives in navigationData, outside the view,
 * so it survives when the view is closed.
 */
import { actOnMap, cancelRequest } from "#actions/treasureMap";
import { getPlayer } from "#core/player/getPlayer";
import { askHere } from "#core/screen/currentScreen";
import { goTo } from "#core/screen/goTo";
import { showBox } from "#core/screen/showBox";
import {
  type MapInvite,
  readMapInvites,
  readSentRequests,
  type SentJoinRequest,
} from "#models/TreasureMapRecord";
import { findMap } from "#models/TreasureMapSummary";
import { invitations } from "#templates/views/TreasureMapInviteView";
import { ask } from "#ui/ask";
import { View } from "#ui/View";

/** The tab that the player has chosen last on each page: it opens first as long as the app runs. */
export type NavigationData = Record<string, { tab: string }>;

interface Options {
  invites: MapInvite[];
  requests: SentJoinRequest[];
  navigationData: NavigationData;
}

/** Invitations to maps, and the player's own requests for a seat. */
export class TreasureMapInviteView extends View {
  protected override taps = {
    ".clickableTab": this.onTabClicked,
    ".acceptButton": this.accept,
    ".declineButton": this.decline,
    ".cancelButton": this.cancel,
  };

  constructor(private readonly options: Options) {
    super("treasureMapInviteView screen");
    // Sets the tab on the first visit only. A later view that gets the same navigationData finds
    // the player's last choice here and keeps it.
    options.navigationData.invitesAndRequests ??= { tab: "invites" };
  }

  protected override content() {
    const { invites, requests, navigationData } = this.options;
    return invitations({
      tab: navigationData.invitesAndRequests?.tab ?? "",
      invites,
      requests,
    });
  }

  private onTabClicked({ dataset }: HTMLElement): void {
    const { tabname: tab = "" } = dataset;
    const { navigationData } = this.options;
    // A tap on the tab that is already open changes nothing, so the render is skipped.
    if (tab === navigationData.invitesAndRequests?.tab) return;
    navigationData.invitesAndRequests = { tab };
    this.render();
  }

  private accept({ dataset }: HTMLElement): void {
    // The dataset holds strings, while the server call and findMap get a number: "123" becomes
    // 123.
    const treasure_map_id = Number(dataset.id);
    ask("Treasure Maps", "Join this treasure map?", { yes: "Accept", no: "Cancel" }, () =>
      actOnMap(
        "accept",
        { treasure_map_id },
        {
          message: "Loading...",
          refusal: "Oops!",
          silent: "You have already accepted this invite.",
          success: () => this.openMap(treasure_map_id),
          // The player's record decides here. If the map is in it, the player has already joined,
          // for instance through an earlier accept, and the map opens. Otherwise the list of
          // invites is out of date and is loaded again.
          reload: () => {
            if (findMap(getPlayer(), treasure_map_id)) this.openMap(treasure_map_id);
            else this.reloadInvites();
          },
        },
      ),
    );
  }

  private decline({ dataset }: HTMLElement): void {
    const answers = { yes: "Decline", yesClassName: "red medium fluid", no: "Cancel" };
    ask("Treasure Maps", "Decline this treasure map invite?", answers, () =>
      actOnMap(
        "delete",
        { treasure_map_id: Number(dataset.id) },
        {
          message: "Loading...",
          refusal: "Oops!",
          refusalText: "You have already declined this invite.",
          success: () => this.reloadInvites(),
          // The list is loaded again here too, as an invite that was declined before shouldn't
          // stay on the page.
          reload: () => this.reloadInvites(),
        },
      ),
    );
  }

  private cancel({ dataset }: HTMLElement): void {
    const answers = { yes: "Yes", yesClassName: "red medium fluid", no: "No" };
    ask("Treasure Maps", "Cancel this treasure map request?", answers, () =>
      cancelRequest(Number(dataset.id), {
        message: "Loading...",
        success: () => this.reloadRequests(),
        // A refusal means that the list on the screen is out of date, so it is refreshed behind
        // the message.
        refused: () => {
          this.reloadRequests();
          showBox("Oops!", "You have already cancelled this request.");
        },
      }),
    );
  }

  private openMap(id: number): void {
    // The server's answer can arrive after the player has left this view. Without the check it
    // would pull them away from the page they are on by then.
    if (!this.isClosed) goTo(`treasuremap/id/${id}`);
  }

  private async reloadInvites(): Promise<void> {
    const reply = await askHere("get/treasuremapinvites", { read: readMapInvites });
    // Without a reply the old list stays and is drawn again. The page never turns empty because of
    // a failed request.
    if (reply) this.options.invites = reply.invites;
    this.render();
  }

  private async reloadRequests(): Promise<void> {
    const reply = await askHere("get/treasuremapinviterequests", { read: readSentRequests });
    // The reply names this list invite_requests, while the options call it requests.
    if (reply) this.options.requests = reply.invite_requests;
    this.render();
  }
}
