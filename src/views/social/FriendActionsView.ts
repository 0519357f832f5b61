import { AFTER, changeFriendship, type FriendAction } from "#actions/friends";
import { actOnMap } from "#actions/treasureMap";
import { getPlayer } from "#core/player/getPlayer";
import { showBox } from "#core/screen/showBox";
import type { HunterProfile } from "#models/HunterProfile";
import type { TreasureMapSummary } from "#models/TreasureMapSummary";
import { currentMapOf, mapsOf } from "#models/TreasureMapSummary";
import {
  type ButtonState,
  friendActions,
  ownFriends,
} from "#templates/views/social/FriendActionsView";
import { ask } from "#ui/ask";
import { showPopup } from "#ui/showPopup";
import { View } from "#ui/View";
import { supplyHref } from "#utils/HunterLinks";
import { TreasureMapSelectPopupView } from "#views/TreasureMapSelectPopupView";

/** The instructor's id: he gets no supplies and hunts on nobody's map. */
const KNIGHT = "rezuv";

/**
 * The buttons on a hunter's profile: friendship, supplies and an invitation to a map. On the player's own
 * profile, the number of friends.
 */
export class FriendActionsView extends View {
  protected override taps = {
    "[data-action]": ({ dataset }: HTMLElement) => this.change(dataset.action as FriendAction),
    ".drawerButton": () => this.toggleDrawer(),
    ".inviteButton": () => this.invite(),
  };

  private isDrawerOpen = false;

  constructor(private readonly options: { model: HunterProfile; isOwn: boolean }) {
    super("friendActionsView card");
    this.listenTo(getPlayer(), "change", this.redraw);
  }

  protected override content() {
    const { model, isOwn } = this.options;
    const { num_total_friends, num_requests, request_css_class: state } = model.extra_data;
    if (isOwn) return ownFriends({ numFriends: num_total_friends, numRequests: num_requests });
    const { sn_user_id, name } = this.getOther();
    return friendActions({
      state,
      isDrawerOpen: this.isDrawerOpen,
      ...(sn_user_id !== KNIGHT && {
        supplies: {
          state: this.getSupplyState(),
          href: supplyHref({ snuid: sn_user_id, name, back: ["profile", sn_user_id] }),
        },
        map: this.getMapState(),
      }),
    });
  }

  private getOther(): { sn_user_id: string; name: string } {
    const { user_model } = this.options.model;
    return { sn_user_id: user_model.get("sn_user_id"), name: user_model.get("name") };
  }

  private change(action: FriendAction): void {
    const { user_model, extra_data } = this.options.model;
    changeFriendship(action, this.getOther(), reply => {
      const state = AFTER[action];
      extra_data.request_css_class = state;
      this.isDrawerOpen = false;
      const isFriend = action === "delete" ? reply.is_friend : state === "accepted";
      user_model.set({ is_friend: isFriend, friend_status: isFriend ? "accepted" : "" });
      this.render();
    });
  }

  private toggleDrawer(): void {
    this.isDrawerOpen = !this.isDrawerOpen;
    this.render();
  }

  /** The things that either of the two hunters may not do. */
  private getBans(): string[] {
    const { user_model } = this.options.model;
    return [getPlayer(), user_model].flatMap(user => user.get("banned_features"));
  }

  private getSupplyState(): ButtonState {
    const { is_friend, is_anonymous_supply_transfer_allowed: isOpen } =
      this.options.model.user_model.attributes;
    if (!is_friend && !isOpen) return "disabled";
    return this.getBans().includes("supply_transfer") ? "banned" : "default";
  }

  private getMapState(): ButtonState {
    const { user_model, extra_data } = this.options.model;
    const bans = this.getBans();
    if (bans.includes("treasure_maps")) return "banned";
    if (bans.length > 0) return this.getMaps().length > 0 ? "default" : "disabled";
    const { friend_status, allow_open_map_invite } = user_model.attributes;
    const mayInvite =
      friend_status === "accepted" || extra_data.is_team_member || allow_open_map_invite;
    const maps = this.getInvitableMaps();
    if (maps.length === 0 || !mayInvite) return "disabled";
    const { sn_user_id } = this.getOther();
    const theirs = mapsOf(user_model);
    const isDone =
      maps.every(map => map.pending_invite_snuids.includes(sn_user_id)) ||
      maps.every(({ id, map_class }) => theirs[map_class]?.id === id);
    return isDone ? "complete" : "default";
  }

  private getMaps(): TreasureMapSummary[] {
    return Object.values(mapsOf(getPlayer()));
  }

  private getInvitableMaps(): TreasureMapSummary[] {
    return this.getMaps().filter(map => map.can_send_invite);
  }

  private invite(): void {
    const maps = this.getInvitableMaps();
    if (maps.length > 1) {
      const onClick = (id: string, name: string) => {
        const map = maps.find(each => String(each.id) === id);
        this.askToInvite(map, `your ${name}`);
      };
      showPopup(new TreasureMapSelectPopupView({ maps, onClick }));
      return;
    }
    const map = maps[0] ?? currentMapOf(getPlayer());
    if (map?.id) this.askToInvite(map, "your treasure map");
  }

  private askToInvite(map: TreasureMapSummary | undefined, where: string): void {
    const { sn_user_id, name } = this.getOther();
    const fault = findFault(map, sn_user_id);
    if (fault || !map) {
      showBox("Treasure Maps", fault);
      return;
    }
    const answers = { yes: "Invite", yesClassName: "gold small fluid" };
    ask("Treasure Map", `Invite ${name} onto ${where}?`, answers, () =>
      actOnMap(
        "invite",
        { treasure_map_id: map.id, sn_user_id },
        {
          message: "Inviting...",
          success: () => this.render(),
          refusal: "Oops!",
          refusalText: "Check that you haven't already invited this player, then try again.",
        },
      ),
    );
  }
}

/** The reason why the hunter can't be invited to the map. */
function findFault(map: TreasureMapSummary | undefined, snUserId: string): string | undefined {
  if (!map) return "Something went wrong. Please try again later.";
  if (map.hunters.includes(snUserId)) return "This user is already hunting on this map!";
  if (map.pending_invite_snuids.includes(snUserId))
    return "This user has already been invited to this map!";
  return undefined;
}
