import { openPicker } from "#controllers/openPicker";
import { leaveBlankPage, openScreen } from "#controllers/openScreen";
import {
  allFriends,
  makeFriendRow,
  showSearchableFriendsList,
} from "#controllers/showSearchableFriendsList";
import { Gifts } from "#core/player/Gifts";
import { getPlayer } from "#core/player/getPlayer";
import { Hunters } from "#core/player/Hunters";
import { onPlayerLeft } from "#core/player/onPlayerLeft";
import { type ErrorRecord, type IsAnswered, RESTClient } from "#core/RESTClient";
import { askHere, markScreen } from "#core/screen/currentScreen";
import { redirectTo } from "#core/screen/goTo";
import { showBox } from "#core/screen/showBox";
import { showLoader } from "#core/screen/showLoader";
import { readHangar } from "#models/AirshipHangar";
import { readCorkboardReply } from "#models/CorkboardMessage";
import { readProfile } from "#models/HunterProfile";
import {
  readFriends,
  readIds,
  readNetworkFriends,
  type SearchableFriend,
} from "#models/HunterRecords";
import { fullName } from "#models/hunterName";
import { UserModel } from "#models/UserModel";
import type { FriendProfileView } from "#views/social/FriendProfileView";

/** The number of hunters that fills a phone's screen. */
const FIRST_HUNTERS = 10;
const FIRST_FIELDS =
  "user_id,firstname,middlename,lastname,gender,environment_id,title_id,last_active_date,thumbnail";

/** The frame round a profile, and round the pages that belong to it. */
const PROFILE = { title: "Profile", back: true };

/** Options of a question about one hunter. An old link may lead to someone who has left the game. */
const ofHunter = (sn_user_id: string | undefined) => ({
  data: { sn_user_id },
  is_recoverable: true,
  error: ({ code }: ErrorRecord): IsAnswered =>
    code === RESTClient.ERROR_CODE_INVALID_USER &&
    showBox("Profile", "This hunter has left the game.", { onClose: leaveBlankPage }),
});

/** The player's friends of another network, as far as they are known. The token is kept nowhere else. */
interface Network {
  accessToken?: string;
  snuids?: readonly string[];
  names?: readonly SearchableFriend[] | undefined;
}

let network: Network = {};
onPlayerLeft(() => {
  network = {};
});

export const FriendsController = {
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
        if (!(await fetchFirst(snuids, "Fetching friend data...", FIRST_FIELDS))) return undefined;
        const { FriendsListView } = await import("#views/social/FriendsListView");
        return new FriendsListView({ snuids });
      },
      options: { showHeader: false },
    });
  },

  showFindFriends(): Promise<void> {
    return openScreen({
      title: "Find Friends",
      back: true,
      view: async () => {
        const { FindFriendsView } = await import("#views/social/FindFriendsView");
        return new FindFriendsView({ model: getPlayer() }).on("fbFriendsTokenReady", token => {
          network.accessToken = token;
          FriendsController.showFBFriends();
        });
      },
    });
  },

  showFriendInvites(): Promise<void> {
    return openScreen({
      title: "Friend Requests",
      back: true,
      message: "Fetching friend requests...",
      request: { path: "get/friendinvites", read: readIds },
      view: async snuids => {
        if (!(await fetchFirst(snuids, "Fetching friend request data..."))) return undefined;
        const { FriendInvitesView } = await import("#views/social/FriendInvitesView");
        return new FriendInvitesView({ snuids });
      },
    });
  },

  /** Shows the friends of the other network. The request carries its access token, once that is known. */
  showFBFriends(): Promise<void> {
    const { accessToken } = network;
    return openScreen({
      title: "Facebook Friends",
      back: true,
      navButton: "friends",
      address: "fbfriends",
      message: "Fetching Facebook friend list...",
      request: {
        path: "get/fbfriends",
        read: readNetworkFriends,
        data: accessToken === undefined ? {} : { access_token: accessToken },
      },
      view: async ({ sn_user_ids: snuids, friends, pending }) => {
        if (network.snuids?.length !== snuids.length) network.names = undefined;
        network.snuids = snuids;
        if (!(await fetchFirst(snuids, "Fetching Facebook friend data..."))) return undefined;
        const { FBFriendsListView } = await import("#views/social/FBFriendsListView");
        return new FBFriendsListView({ snuids, friends, pending });
      },
      options: { showHeader: false },
    });
  },

  /** Lets the player search those friends by name. The names are asked for once. A failure shows nothing. */
  async showSearchableFBFriendLists(): Promise<void> {
    const mine = network;
    await openPicker({
      title: "Search Friends",
      navButton: "friends",
      message: "Fetching friend list...",
      rows: async () => {
        mine.names ??= await fetchNetworkNames(mine.snuids);
        return mine.names?.map(makeFriendRow);
      },
    });
    if (!mine.names) leaveBlankPage();
  },

  /**
   * Shows the friends to whom the chosen gift can go. Page 0: those to whom the player has sent gifts last.
   */
  showFriendsListForGifting(wanted: string | number): Promise<void> | undefined {
    const gift = Gifts.getSelected();
    if (!gift) return redirectTo("gifts/list");
    const page = Math.max(0, Math.trunc(Number(wanted)) || 0);
    const recent = Gifts.getRecentFriends();
    return openScreen({
      title: "Friends",
      back: true,
      navButton: "friends",
      message: "Fetching friend list...",
      view: async () => {
        const isRecent = page === 0 && recent.length > 0;
        const [sent, all] = await Promise.all([
          Gifts.fetchSent(),
          isRecent ? [] : getFriends(page),
        ]);
        if (!sent || !all) return undefined;
        const { FriendsGiftingListView } = await import("#views/social/FriendsGiftingListView");
        const options = isRecent ? { friends: recent } : cutPage(all, page || 1);
        return new FriendsGiftingListView({ gift, ...options }).on("searchBarClick", callback =>
          showSearchableFriendsList({
            friends: Hunters.getFriends(),
            loaded: Hunters.keepFriends,
            callback,
          }),
        );
      },
      options: { showHeader: false },
    });
  },

  /** Shows a hunter's profile. "me" is the player. */
  showProfile(snUserId: string): Promise<void> {
    const user = getPlayer();
    const isMe = snUserId === "me";
    let page: FriendProfileView | undefined;
    return openScreen({
      ...PROFILE,
      navButton: isMe ? "myprofile" : "friends",
      message: "Fetching profile...",
      request: {
        path: "get/profile",
        read: readProfile,
        ...ofHunter(isMe ? user.get("sn_user_id") : snUserId),
      },
      view: async extra_data => {
        const { FriendProfileView } = await import("#views/social/FriendProfileView");
        // The player's own number leads to their own profile, too.
        const isOwn = isMe || snUserId === user.get("sn_user_id");
        const user_model = isOwn ? user : new UserModel(extra_data.profile_user);
        page = new FriendProfileView({ user_model, extra_data });
        return page;
      },
      opened: () => page?.showHint(),
    });
  },

  showProfileAirship(snUserId: string): Promise<void> {
    return openScreen({
      ...PROFILE,
      message: "Fetching hangar...",
      request: { path: "get/airship", read: readHangar, ...ofHunter(snUserId) },
      view: async ({ hangar }) => {
        if (!hangar) return undefined;
        const { ProfileAirshipView } = await import("#views/social/ProfileAirshipView");
        return new ProfileAirshipView({ hangar });
      },
    });
  },

  showProfileCorkBoard(sn_user_id: string): Promise<void> {
    return openScreen({
      ...PROFILE,
      message: "Fetching cork board...",
      request: { path: "get/corkboard/profile", read: readCorkboardReply, ...ofHunter(sn_user_id) },
      view: async ({ corkboard_messages }) => {
        if (!corkboard_messages) return undefined;
        const { MessageCorkboardView } = await import("#views/tasks/MessageCorkboardView");
        const options = { type: "profile", sn_user_id, full_screen: true } as const;
        return new MessageCorkboardView({ model: corkboard_messages, ...options });
      },
      options: { showHeader: false },
    });
  },

  /** Lets the player search their friends by name. The names are asked for once. */
  prepareAndShowSearchableFriendsList(): void {
    showSearchableFriendsList({ friends: Hunters.getFriends(), loaded: Hunters.keepFriends });
  },
};

async function fetchNetworkNames(
  known: readonly string[] | undefined,
): Promise<SearchableFriend[] | undefined> {
  const error = () => {};
  const options = { read: readNetworkFriends, error };
  const ids = known ?? (await askHere("get/fbfriends", options))?.sn_user_ids;
  if (!ids?.length) return ids && [];
  const fields = "user_id,firstname,middlename,lastname";
  if (!(await Hunters.fetch(ids, { fields, error }))) return undefined;
  return ids.flatMap(snuid => {
    const hunter = Hunters.get(snuid);
    return hunter ? [{ snuid, name: fullName(hunter) }] : [];
  });
}

/** All friends of the player. The first page fetches them anew. */
async function getFriends(page: number): Promise<readonly SearchableFriend[] | undefined> {
  const known = Hunters.getFriends();
  if (known && page > 1) return known;
  const { path, ...options } = allFriends;
  const friends = await askHere(path, options);
  if (friends) Hunters.keepFriends(friends);
  return friends;
}

function cutPage(all: readonly SearchableFriend[], wanted: number) {
  const lastPage = Math.max(1, Math.ceil(all.length / FIRST_HUNTERS));
  const page = Math.min(wanted, lastPage);
  const friends = all.slice((page - 1) * FIRST_HUNTERS, page * FIRST_HUNTERS);
  return { friends, page, lastPage };
}

/** Fetches the hunters with whom a list opens. */
async function fetchFirst(snuids: string[], message: string, fields?: string): Promise<boolean> {
  if (snuids.length === 0) return true;
  const isStillHere = markScreen();
  const endLoader = showLoader(message);
  const first = snuids.slice(0, FIRST_HUNTERS);
  const hasCome = await Hunters.fetch(first, { fields, error: () => !isStillHere() });
  endLoader();
  return hasCome;
}
