import { markPlace, openScreen } from "#controllers/openScreen";
import { showSearchableFriendsList } from "#controllers/showSearchableFriendsList";
import { getHunter } from "#core/getHunter";
import { Hunters } from "#core/Hunters";
import { showLoader } from "#core/showLoader";
import { toFriends } from "#models/toFriends";

/** So many hunters fill a phone's screen. */
const FIRST_HUNTERS = 10;
const FIRST_FIELDS =
  "user_id,firstname,middlename,lastname,gender,environment_id,title_id,last_active_date,thumbnail";

interface FriendId {
  sn_user_id: string | number;
}

export const FriendsController = {
  showFriendCategory(): Promise<void> {
    return openScreen({
      title: "Friends",
      navButton: "friends",
      view: async () => {
        const { FriendsCategoryView } = await import("#views/FriendsCategoryView");
        return new FriendsCategoryView({ model: getHunter() });
      },
    });
  },

  showFriendList(): Promise<void> {
    return openScreen<FriendId | FriendId[]>({
      title: "Friends",
      back: true,
      navButton: "friends",
      message: "Fetching friend list...",
      request: { path: "get/friends/me/sn_user_id" },
      view: async reply => {
        const snuids = toFriends(reply).map(friend => String(friend.sn_user_id));
        if (!(await fetchFirst(snuids, "Fetching friend data...", FIRST_FIELDS))) return undefined;
        const { FriendsListView } = await import("#views/social/FriendsListView");
        return new FriendsListView({ snuids });
      },
      options: { showHeader: false },
    });
  },

  /** Every friend by his name. They are asked for once. */
  prepareAndShowSearchableFriendsList(): void {
    showSearchableFriendsList({ friends: Hunters.getFriends(), loaded: Hunters.keepFriends });
  },
};

/** Those with whom a list of hunters opens. */
async function fetchFirst(snuids: string[], message: string, fields?: string): Promise<boolean> {
  if (snuids.length === 0) return true;
  const isStillHere = markPlace();
  const endLoader = showLoader(message);
  const first = snuids.slice(0, FIRST_HUNTERS);
  const hasCome = await Hunters.fetch(first, { fields, error: () => !isStillHere() });
  endLoader();
  return hasCome;
}
