import { type List, toList } from "#utils/ObjectUtil";

/** The server sends a single friend without a list. */
export const toFriends = <Friend extends object>(
  reply: List<Friend> | Friend | undefined,
): Friend[] =>
  reply && ("snuid" in reply || "sn_user_id" in reply)
    ? [reply as Friend]
    : toList(reply as List<Friend> | undefined);
