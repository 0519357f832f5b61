import { type List, toList } from "#utils/ObjectUtil";

/** The server sends a single friend without a list. */
export type FriendsReply<Friend> = List<Friend> | Friend;

export const toFriends = <Friend extends object>(
  reply: FriendsReply<Friend> | undefined,
): Friend[] =>
  reply && ("snuid" in reply || "sn_user_id" in reply)
    ? [reply as Friend]
    : toList(reply as List<Friend> | undefined);
