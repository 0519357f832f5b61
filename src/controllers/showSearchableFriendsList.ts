import { openPicker } from "#controllers/openPicker";
import type { FriendPicker } from "#core/Dispatcher";
import { readFriends, type SearchableFriend } from "#models/HunterRecords";
import { profileHref } from "#utils/HunterLinks";
import { getProfilePicture } from "#utils/ProfilePictureUtil";

/** The request for all friends of the player by their names. */
export const allFriends = {
  path: "get/friends/me/sn_user_id,name",
  read: readFriends,
  data: { offset: 0 },
  is_recoverable: true,
};

/** Lets the player pick a friend by name. */
export function showSearchableFriendsList({
  friends,
  callback,
  loaded,
  title = "Search Friends",
  message = "Fetching friend list...",
}: FriendPicker): void {
  openPicker({
    title,
    navButton: "friends",
    address: "search/friends",
    message,
    request: friends ? undefined : allFriends,
    rows: (all: SearchableFriend[]) => {
      if (friends) return friends.map(makeFriendRow);
      loaded?.(all);
      return all.map(makeFriendRow);
    },
    callback,
  });
}

/** A friend in a list from which the player picks one. */
export const makeFriendRow = (friend: SearchableFriend) => ({
  key: friend.name,
  ident: friend,
  href: profileHref(friend.snuid),
  thumbnail: getProfilePicture(friend.snuid),
});
