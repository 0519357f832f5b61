import { describeHunter } from "#models/describeHunter";
import { friendsList, noFriends } from "#templates/views/social/FriendsListView";
import { HunterListView } from "#views/social/HunterListView";

/** Every friend of the player. */
export class FriendsListView extends HunterListView {
  constructor({ snuids }: { snuids: readonly string[] }) {
    super("friendsListView", snuids);
  }

  /**
   * A player who comes back finds the friends that they have seen. In a new list each friend is fetched anew.
   */
  protected override isMissing(id: string): boolean {
    return !this.isKnown || super.isMissing(id);
  }

  protected override content() {
    return this.snuids.length === 0 ? noFriends() : friendsList(this.makeRows(describeHunter));
  }
}
