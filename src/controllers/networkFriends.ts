import { fetchFirstHunters } from "#controllers/fetchFirstHunters";
import { openPicker } from "#controllers/openPicker";
import { leaveBlankPage, openScreen } from "#controllers/openScreen";
import { makeFriendRow } from "#controllers/showSearchableFriendsList";
import { getPlayer } from "#core/player/getPlayer";
import { Hunters } from "#core/player/Hunters";
import { onPlayerLeft } from "#core/player/onPlayerLeft";
import { askHere } from "#core/screen/currentScreen";
import { readNetworkFriends, type SearchableFriend } from "#models/HunterRecords";
import { fullName } from "#models/hunterName";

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

/** Friends whom the player has elsewhere, and how to find them here. */
export const networkFriends = {
  showFindFriends(): Promise<void> {
    return openScreen({
      title: "Find Friends",
      back: true,
      view: async () => {
        const { FindFriendsView } = await import("#views/social/FindFriendsView");
        return new FindFriendsView({ model: getPlayer() }).on("fbFriendsTokenReady", token => {
          network.accessToken = token;
          networkFriends.showFBFriends();
        });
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
        if (!(await fetchFirstHunters(snuids, "Fetching Facebook friend data...")))
          return undefined;
        const { FBFriendsListView } = await import("#views/social/FBFriendsListView");
        return new FBFriendsListView({ snuids, friends, pending });
      },
      showHeader: false,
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
