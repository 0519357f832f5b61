import { answerFriendRequest, type FriendAnswer } from "#actions/friends";
import { readFriendInvites } from "#core/player/friendInvites";
import { getHunter } from "#core/player/getHunter";
import { Hunters } from "#core/player/Hunters";
import { describeHunter } from "#models/describeHunter";
import { hunterName } from "#models/hunterName";
import { friendInvites, noInvites } from "#templates/views/social/FriendInvitesView";
import { HunterListView } from "#views/social/HunterListView";

/** Milliseconds in which an answered row closes. */
const CLOSING = 2000;

/** Who wants to be the player's friend. */
export class FriendInvitesView extends HunterListView {
  protected override taps = {
    ".acceptButton": ({ dataset }: HTMLElement) => this.answer("accept", dataset.id),
    ".ignoreButton": ({ dataset }: HTMLElement) => this.answer("ignore", dataset.id),
  };

  private readonly answered = new Map<string, FriendAnswer>();
  private isEmpty: boolean;

  constructor({ snuids }: { snuids: readonly string[] }) {
    super("friendInvitesView", snuids);
    this.isEmpty = snuids.length === 0;
    readFriendInvites(getHunter());
  }

  protected override content() {
    if (this.isEmpty) return noInvites();
    return friendInvites(
      this.makeRows((id, hunter) => ({
        ...describeHunter(id, hunter),
        answer: this.answered.get(id),
      })),
    );
  }

  private answer(answer: FriendAnswer, id = ""): void {
    const hunter = Hunters.get(id);
    if (!hunter) return;
    const name = hunter.firstname || hunterName(hunter);
    answerFriendRequest(answer, { sn_user_id: id, name }, () => {
      this.answered.set(id, answer);
      this.render();
      if (this.answered.size < this.snuids.length) return;
      this.later(CLOSING, () => {
        this.isEmpty = true;
        this.render();
      });
    });
  }
}
