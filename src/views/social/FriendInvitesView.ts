import { answerFriendRequest, type FriendAnswer } from "#actions/friends";
import { readFriendInvites } from "#core/friendInvites";
import { getHunter } from "#core/getHunter";
import { Hunters } from "#core/Hunters";
import { describeHunter } from "#models/describeHunter";
import { hunterName } from "#models/hunterName";
import { friendInvites, noInvites } from "#templates/views/social/FriendInvitesView";
import { LongListView } from "#ui/LongListView";

/** Milliseconds in which an answered row closes. */
const CLOSING = 2000;

/** Who wants to be the player's friend. Those further down come while he scrolls. */
export class FriendInvitesView extends LongListView {
  protected override taps = {
    ".acceptButton": (_tap: Event, { dataset }: HTMLElement) => this.answer("accept", dataset.id),
    ".ignoreButton": (_tap: Event, { dataset }: HTMLElement) => this.answer("ignore", dataset.id),
  };

  private readonly answered = new Map<string, FriendAnswer>();
  private isEmpty: boolean;

  constructor(private readonly options: { snuids: readonly string[] }) {
    super("friendInvitesView hunterList", {}, ".hunterRow");
    this.isEmpty = options.snuids.length === 0;
    readFriendInvites(getHunter());
  }

  protected override getNumRows(): number {
    return this.options.snuids.length;
  }

  protected override fetchRows(start: number, end: number): Promise<boolean> | undefined {
    const missing = this.options.snuids.slice(start, end).filter(id => !Hunters.get(id));
    return missing.length > 0 ? Hunters.fetch(missing, { error: () => {} }) : undefined;
  }

  protected override content() {
    if (this.isEmpty) return noInvites();
    const invites = this.options.snuids.slice(0, this.numDrawn).flatMap(id => {
      const hunter = Hunters.get(id);
      return hunter ? [{ ...describeHunter(id, hunter), answer: this.answered.get(id) }] : [];
    });
    return friendInvites(invites);
  }

  private answer(answer: FriendAnswer, id = ""): void {
    const hunter = Hunters.get(id);
    if (!hunter) return;
    const name = hunter.firstname || hunterName(hunter);
    answerFriendRequest(answer, { sn_user_id: id, name }, () => {
      this.answered.set(id, answer);
      this.render();
      if (this.answered.size < this.options.snuids.length) return;
      this.later(CLOSING, () => {
        this.isEmpty = true;
        this.render();
      });
    });
  }
}
