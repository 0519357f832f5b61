import { Hunters } from "#core/Hunters";
import { describeHunter } from "#models/describeHunter";
import { friendsList, noFriends } from "#templates/views/social/FriendsListView";
import { LongListView } from "#ui/LongListView";

/** Every friend of the player. Those further down come while he scrolls. */
export class FriendsListView extends LongListView {
  constructor(private readonly options: { snuids: readonly string[] }) {
    super("friendsListView hunterList", {}, ".hunterRow");
  }

  protected override getNumRows(): number {
    return this.options.snuids.length;
  }

  /** Who comes back finds the friends that he has seen. On a new list each is asked for anew. */
  protected override fetchRows(start: number, end: number): Promise<boolean> | undefined {
    const next = this.options.snuids.slice(start, end);
    const missing = this.isKnown ? next.filter(id => !Hunters.get(id)) : next;
    return missing.length > 0 ? Hunters.fetch(missing, { error: () => {} }) : undefined;
  }

  protected override content() {
    const { snuids } = this.options;
    if (snuids.length === 0) return noFriends();
    const friends = snuids.slice(0, this.numDrawn).flatMap(id => {
      const hunter = Hunters.get(id);
      // Whom the server doesn't know has no row.
      return hunter ? [describeHunter(id, hunter)] : [];
    });
    return friendsList(friends);
  }
}
