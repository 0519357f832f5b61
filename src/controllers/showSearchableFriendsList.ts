import { openPicker } from "#controllers/openPicker";
import type { SearchableFriend } from "#models/HunterRecords";
import { toFriends } from "#models/toFriends";
import { profileHref } from "#utils/HunterLinks";
import { getProfilePicture } from "#utils/ProfilePictureUtil";

interface Picker {
  /** Default: "Search Friends". */
  title?: string;
  /** Default: that of the player's friends. */
  address?: string;

  /** Absent: all friends of the player. */
  friends?: readonly SearchableFriend[] | undefined;
  /** Absent: a friend's row leads to his profile. */
  callback?: (friend: SearchableFriend) => void;
  /** Gets all friends when they have come. */
  loaded?: (friends: SearchableFriend[]) => void;
}

/** Lets the player pick a friend by name. */
export function showSearchableFriendsList({
  friends,
  callback,
  loaded,
  title = "Search Friends",
  address = "search/friends",
}: Picker): void {
  openPicker({
    title,
    navButton: "friends",
    address,
    message: "Fetching friend list...",
    request: friends ? undefined : { path: "get/friends/me/sn_user_id,name", is_recoverable: true },
    rows: (reply: Parameters<typeof toFriends<SearchableFriend>>[0]) => {
      if (friends) return friends.map(makeRow);
      const all = toFriends(reply);
      loaded?.(all);
      return all.map(makeRow);
    },
    callback,
  });
}

const makeRow = (friend: SearchableFriend) => ({
  key: friend.name ?? "",
  ident: friend,
  href: profileHref(friend.snuid),
  thumbnail: getProfilePicture(friend.snuid),
});
