/*
 * Shows the friends menu and redraws it when the user's `friend_invite_ids` change. The invites
 * are counted anew in each drawing, so there is no stored number that could go stale.
 */
import { countNewFriendInvites } from "#core/player/friendInvites";
import type { UserModel } from "#models/UserModel";
import { friendsHub } from "#templates/views/FriendsCategoryView";
import { View } from "#ui/View";

/** The menu of all that one can do with friends. */
export class FriendsCategoryView extends View {
  constructor(private readonly options: { model: UserModel }) {
    super("friendsCategoryView screen");
    this.listenTo(options.model, "change:friend_invite_ids", this.redraw);
  }

  protected override content() {
    return friendsHub({ numInvites: countNewFriendInvites(this.options.model) });
  }
}
