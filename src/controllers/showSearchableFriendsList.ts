import { openScreen } from "#controllers/openScreen";
import { Dispatcher } from "#core/Dispatcher";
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

/** Lets the player pick a friend by name. Its way back leads to the screen on which it was opened. */
export function showSearchableFriendsList({ friends, callback }: Picker): void {
  // Only changes the address, which would open the friends' own search.
  Dispatcher.trigger("route.navigate", "search/friends");
  openScreen<SearchableFriend | SearchableFriend[] | undefined>({
    title: "Search Friends",
    navButton: "friends",
    back: true,
    message: "Fetching friend list...",
    request: friends ? undefined : { path: "get/friends/me/sn_user_id,name", is_recoverable: true },
    view: async reply => {
      const { GenericSearchView } = await import("#views/GenericSearchView");
      // A single friend comes without a list.
      const listed = friends ?? (reply && "snuid" in reply ? [reply] : Object.values(reply ?? {}));
      return new GenericSearchView({ data: listed.map(makeRow), callback });
    },
    options: { showHeader: false },
  });
}

const makeRow = (friend: SearchableFriend) => ({
  key: friend.name ?? "",
  ident: friend,
  thumbnail: getProfilePicture(friend.snuid),
});
