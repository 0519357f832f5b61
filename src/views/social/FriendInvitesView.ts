import { answerFriendRequest, type FriendAnswer } from "#actions/friends";
import { readFriendInvites } from "#core/player/friendInvites";
import { getPlayer } from "#core/player/getPlayer";
import { Hunters } from "#core/player/Hunters";
import { describeHunter } from "#models/describeHunter";
import { hunterName } from "#models/hunterName";
import { friendInvites, noInvites } from "#templates/views/social/FriendInvitesView";
import { HunterListView } from "#views/social/HunterListView";

/** Milliseconds in which an answered row closes. */
const CLOSING = 2000;

/** Hunters who ask for the player's friendship. */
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
    readFriendInvites(getPlayer());
  }

  protected override content() {
    const rows = this.makeRows((id, hunter) => ({
      ...describeHunter(id, hunter),
      answer: this.answered.get(id),
    }));
    // Some of them may have left the game since they asked.
    const areAllGone = rows.length === 0 && this.numDrawn >= this.snuids.length;
    return this.isEmpty || areAllGone ? noInvites() : friendInvites(rows);
  }

  private hasAnsweredAll(): boolean {
    return (
      this.numDrawn >= this.snuids.length &&
      this.snuids.every(id => this.answered.has(id) || !Hunters.get(id))
    );
  }

  private answer(answer: FriendAnswer, id = ""): void {
    const hunter = Hunters.get(id);
    if (!hunter) return;
    const name = hunter.firstname || hunterName(hunter);
    answerFriendRequest(answer, { sn_user_id: id, name }, () => {
      this.answered.set(id, answer);
      this.render();
      if (!this.hasAnsweredAll()) return;
      this.later(CLOSING, () => {
        this.isEmpty = true;
        this.render();
      });
    });
  }
}
