import { sendGift } from "#actions/gifts";
import { Gifts } from "#core/player/Gifts";
import { getPlayer } from "#core/player/getPlayer";
import { globals } from "#globals";
import type { SendableGift } from "#models/GiftRecords";
import type { SearchableFriend } from "#models/HunterRecords";
import { GOLD } from "#models/ownedItem";
import { recipients } from "#templates/views/social/FriendsGiftingListView";
import { View } from "#ui/View";

interface Options {
  gift: SendableGift;
  friends: readonly SearchableFriend[];
  /** The page of the list. Absent: the friends to whom the player has sent gifts last. */
  page?: number;
  lastPage?: number;
}

interface Events {
  /** The player wants to find a friend by name. */
  searchBarClick: [callback: (friend: SearchableFriend) => void];
}

/** The choice of a friend for a gift. The list stays as it is, so that the next friend is one tap away. */
export class FriendsGiftingListView extends View<Events> {
  protected override taps = {
    ".sendButton": ({ dataset }: HTMLElement) =>
      this.onFriendSelected(this.options.friends[Number(dataset.index)]),
    ".searchFriend": () => this.trigger("searchBarClick", friend => this.onFriendSelected(friend)),
  };

  constructor(private readonly options: Options) {
    super("friendsGiftingListView screen singleColumn");
    this.listenTo(getPlayer(), "change:gold", this.redraw);
  }

  protected override content() {
    const { gift, friends, page, lastPage = 1 } = this.options;
    const cost = costOf(gift);
    return recipients({
      item: globals.objectFactory.getItem(gift.type),
      quantity: gift.qty,
      cost,
      gold: getPlayer().get("gold"),
      // A paid gift can be sent to the same friend again.
      friends: friends.map(friend => ({
        friend,
        isServed: cost === undefined && Gifts.countSentTo(friend.snuid) > 0,
      })),
      page,
      lastPage,
      hasRecent: Gifts.getRecentFriends().length > 0,
    });
  }

  private onFriendSelected(friend: SearchableFriend | undefined): void {
    if (!friend) return;
    sendGift(friend.snuid, this.options.gift, () => {
      Gifts.addRecentFriend({ snuid: friend.snuid, name: friend.name });
      this.render();
    });
  }
}

const costOf = ({ cost }: SendableGift): number | undefined =>
  Object.keys(cost).length === 1 ? cost[GOLD] : undefined;
