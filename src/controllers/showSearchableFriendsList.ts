import { openPicker } from "#controllers/openPicker";
import type { SearchableFriend } from "#models/HunterRecords";
import { toFriends } from "#models/toFriends";
import { getProfilePicture } from "#utils/ProfilePictureUtil";

interface Picker {
  /** Absent: all friends of the player. */
  friends?: readonly SearchableFriend[];
  callback: (friend: SearchableFriend) => void;
}

/** Lets the player pick a friend by name. */
export function showSearchableFriendsList({ friends, callback }: Picker): void {
  openPicker({
    title: "Search Friends",
    navButton: "friends",
    address: "search/friends",
    message: "Fetching friend list...",
    request: friends ? undefined : { path: "get/friends/me/sn_user_id,name", is_recoverable: true },
    rows: (reply: Parameters<typeof toFriends<SearchableFriend>>[0]) =>
      (friends ?? toFriends(reply)).map(makeRow),
    callback,
  });
}

const makeRow = (friend: SearchableFriend) => ({
  key: friend.name ?? "",
  ident: friend,
  thumbnail: getProfilePicture(friend.snuid),
});
