/*
 * Opens the screens about friends: the list, the requests, the choice of who gets a gift, and the
 * search by name. The list and the requests get ids first, then fetch hunters' data before their
 * view is made, and hand all the ids to it. The gift screen works with names instead and cuts them
 * into pages. `Hunters` keeps these names, and the search uses the same ones.
 */
import { FIRST_HUNTERS, fetchFirstHunters } from "#controllers/fetchFirstHunters";
import { networkFriends } from "#controllers/networkFriends";
import { openScreen } from "#controllers/openScreen";
import { profiles } from "#controllers/profiles";
import { allFriends, showSearchableFriendsList } from "#controllers/showSearchableFriendsList";
import { Gifts } from "#core/player/Gifts";
import { getPlayer } from "#core/player/getPlayer";
import { Hunters } from "#core/player/Hunters";
import { askHere } from "#core/screen/currentScreen";
import { redirectTo } from "#core/screen/goTo";
import { readFriends, readIds, type SearchableFriend } from "#models/HunterRecords";

/** What rows show at first, their pictures included. */
const FIRST_FIELDS =
  "user_id,firstname,middlename,lastname,gender,environment_id,title_id,last_active_date,thumbnail";

/** All screens about other hunters: their profiles and the friends of another network have a module each. */
export const FriendsController = {
  ...profiles,
  ...networkFriends,

  showFriendCategory(): Promise<void> {
    return openScreen({
      title: "Friends",
      navButton: "friends",
      view: async () => {
        const { FriendsCategoryView } = await import("#views/FriendsCategoryView");
        return new FriendsCategoryView({ model: getPlayer() });
      },
    });
  },

  showFriendList(): Promise<void> {
    return openScreen({
      title: "Friends",
      back: true,
      navButton: "friends",
      message: "Fetching friend list...",
      request: { path: "get/friends/me/sn_user_id", read: readFriends },
      view: async friends => {
        const snuids = friends.map(({ snuid }) => snuid);
        // The view is made only after this fetch has succeeded; otherwise undefined is returned in
        // its place.
        if (!(await fetchFirstHunters(snuids, "Fetching friend data...", FIRST_FIELDS)))
          return undefined;
        const { FriendsListView } = await import("#views/social/FriendsListView");
        return new FriendsListView({ snuids });
      },
      showHeader: false,
    });
  },

  showFriendInvites(): Promise<void> {
    return openScreen({
      title: "Friend Requests",
      back: true,
      message: "Fetching friend requests...",
      request: { path: "get/friendinvites", read: readIds },
      view: async snuids => {
        if (!(await fetchFirstHunters(snuids, "Fetching friend request data..."))) return undefined;
        const { FriendInvitesView } = await import("#views/social/FriendInvitesView");
        return new FriendInvitesView({ snuids });
      },
    });
  },

  /**
   * Shows the friends to whom the chosen gift can go. Page 0: those to whom the player has sent gifts last.
   */
  showFriendsListForGifting(wanted: string | number): Promise<void> | undefined {
    // A gift has to be selected before this screen: without one the player is led to the list of
    // gifts.
    const gift = Gifts.getSelected();
    if (!gift) return redirectTo("gifts/list");
    // Makes a whole number from 0 up out of whatever is given: "3" gives 3, "2.7" gives 2, and
    // "-1" or "abc" gives 0.
    const page = Math.max(0, Math.trunc(Number(wanted)) || 0);
    const recent = Gifts.getRecentFriends();
    return openScreen({
      title: "Friends",
      back: true,
      navButton: "friends",
      message: "Fetching friend list...",
      view: async () => {
        // Page 0 without recent friends isn't left empty: it shows page 1 of all friends, by `page
        // || 1` below.
        const isRecent = page === 0 && recent.length > 0;
        // Both requests run side by side. The empty list stands for friends that aren't needed
        // and, unlike undefined, passes the check below.
        const [sent, all] = await Promise.all([
          Gifts.fetchSent(),
          isRecent ? [] : getFriends(page),
        ]);
        // Either failure stops the screen. `sent` is only checked here and isn't handed to the
        // view.
        if (!sent || !all) return undefined;
        const { FriendsGiftingListView } = await import("#views/social/FriendsGiftingListView");
        const options = isRecent ? { friends: recent } : cutPage(all, page || 1);
        // The friends are read at the click, not when the view is made, so the search gets the
        // names that are kept by then.
        return new FriendsGiftingListView({ gift, ...options }).on("searchBarClick", callback =>
          showSearchableFriendsList({
            friends: Hunters.getFriends(),
            loaded: Hunters.keepFriends,
            callback,
          }),
        );
      },
      showHeader: false,
    });
  },

  /** Lets the player search their friends by name. The names are asked for once. */
  prepareAndShowSearchableFriendsList(): void {
    showSearchableFriendsList({ friends: Hunters.getFriends(), loaded: Hunters.keepFriends });
  },
};

/** All friends of the player. The first page fetches them anew. */
async function getFriends(page: number): Promise<readonly SearchableFriend[] | undefined> {
  const known = Hunters.getFriends();
  // Pages 0 and 1 ask the server even if names are known, while later pages use the kept ones, so
  // that turning pages needs no request. With nothing kept, page 4 asks, too.
  if (known && page > 1) return known;
  const { path, ...options } = allFriends;
  const friends = await askHere(path, options);
  // A failed request leaves the kept names as they were, and the caller gets undefined.
  if (friends) Hunters.keepFriends(friends);
  return friends;
}

/**
 * Cuts one page out of the list; pages count from 1. A page beyond the end becomes the last one,
 * and an empty list still has page 1. With 20 to a page, 45 friends make 3 pages: a wanted page 9
 * becomes 3 and holds the indexes 40 to 44.
 */
function cutPage(all: readonly SearchableFriend[], wanted: number) {
  const lastPage = Math.max(1, Math.ceil(all.length / FIRST_HUNTERS));
  const page = Math.min(wanted, lastPage);
  const friends = all.slice((page - 1) * FIRST_HUNTERS, page * FIRST_HUNTERS);
  return { friends, page, lastPage };
}
