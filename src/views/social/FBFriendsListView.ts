import { changeFriendship } from "#actions/friends";
import { Hunters } from "#core/Hunters";
import { describeHunter } from "#models/describeHunter";
import { fullName } from "#models/hunterName";
import { Facebook } from "#plugins/Facebook";
import { fbFriends, noFBFriends } from "#templates/views/social/FBFriendsListView";
import { LongListView } from "#ui/LongListView";

interface Options {
  snuids: readonly string[];
  /** Those of them who are the player's friends here, and those whom he has asked. */
  friends: readonly string[];
  pending: readonly string[];
}

const INVITATION = {
  method: "apprequests",
  filters: ["app_non_users"],
  message:
    "Outwit and capture clever mice to rescue an overrun fantasy kingdom! Craft alluring bait, build whimsical traps and explore strange locations. Your friend can't do it alone... Choose a trap and join them now!",
};

/** The player's friends of the other network who play, too. */
export class FBFriendsListView extends LongListView {
  protected override taps = {
    ".addButton": (_tap: Event, { dataset }: HTMLElement) => this.add(dataset.id),
    ".inviteButton": () =>
      Facebook.showShareDialog(
        INVITATION,
        () => {},
        () => {},
      ),
  };

  private readonly asked: Set<string>;

  constructor(private readonly options: Options) {
    super("fbFriendsListView hunterList", {}, ".hunterRow");
    this.asked = new Set(options.pending);
  }

  protected override getNumRows(): number {
    return this.options.snuids.length;
  }

  protected override fetchRows(start: number, end: number): Promise<boolean> | undefined {
    const missing = this.options.snuids.slice(start, end).filter(id => !Hunters.get(id));
    return missing.length > 0 ? Hunters.fetch(missing, { error: () => {} }) : undefined;
  }

  protected override content() {
    const { snuids, friends } = this.options;
    if (snuids.length === 0) return noFBFriends();
    return fbFriends(
      snuids.slice(0, this.numDrawn).flatMap(id => {
        const hunter = Hunters.get(id);
        const state = friends.includes(id) ? "Added" : this.asked.has(id) ? "Sent" : undefined;
        return hunter ? [{ ...describeHunter(id, hunter), name: fullName(hunter), state }] : [];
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
