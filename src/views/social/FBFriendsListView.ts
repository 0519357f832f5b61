import { changeFriendship } from "#actions/friends";
import { Hunters } from "#core/player/Hunters";
import { describeHunter } from "#models/describeHunter";
import { fullName } from "#models/hunterName";
import { Facebook } from "#plugins/Facebook";
import { fbFriends, noFBFriends } from "#templates/views/social/FBFriendsListView";
import { HunterListView } from "#views/social/HunterListView";

interface Options {
  snuids: readonly string[];
  /** Ids of those who are the player's friends here, and of those whom the player has asked. */
  friends: readonly string[];
  pending: readonly string[];
}

const INVITATION = {
  method: "apprequests",
  filters: ["app_non_users"],
  message:
    "Outwit and capture clever mice to rescue an overrun fantasy kingdom! Craft alluring bait, build whimsical traps and explore strange locations. Your friend can't do it alone... Choose a trap and join them now!",
};

/** The player's friends of the other network who play this game. */
export class FBFriendsListView extends HunterListView {
  protected override taps = {
    ".addButton": ({ dataset }: HTMLElement) => this.add(dataset.id),
    ".inviteButton": () =>
      Facebook.showShareDialog(
        INVITATION,
        () => {},
        () => {},
      ),
  };

  private readonly asked: Set<string>;

  constructor(private readonly options: Options) {
    super("fbFriendsListView", options.snuids);
    this.asked = new Set(options.pending);
  }

  protected override content() {
    if (this.snuids.length === 0) return noFBFriends();
    return fbFriends(
      this.makeRows((id, hunter) => {
        const isFriend = this.options.friends.includes(id);
        const state = isFriend ? "Added" : this.asked.has(id) ? "Sent" : undefined;
        return { ...describeHunter(id, hunter), name: fullName(hunter), state };
      }),
    );
  }

  private add(id = ""): void {
    const hunter = Hunters.get(id);
    if (!hunter) return;
    const asked = () => {
      this.asked.add(id);
      this.render();
    };
    const name = hunter.firstname || fullName(hunter);
    changeFriendship("send", { sn_user_id: id, name }, asked, { tellsReason: true });
  }
}
