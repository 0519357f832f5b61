import { openPicker } from "#controllers/openPicker";
import { toList } from "#utils/ObjectUtil";
import { getProfilePicture } from "#utils/ProfilePictureUtil";

export interface SearchableFriend {
  snuid: string;
  name: string;
}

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
    rows: (reply: SearchableFriend | SearchableFriend[] | undefined) => {
      // A single friend comes without a list.
      const listed = friends ?? (reply && "snuid" in reply ? [reply] : toList(reply));
      return listed.map(makeRow);
    },
    callback,
  });
}

const makeRow = (friend: SearchableFriend) => ({
  key: friend.name ?? "",
  ident: friend,
  thumbnail: getProfilePicture(friend.snuid),
});
