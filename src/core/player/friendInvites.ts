import { Client } from "#core/Client";
import { UserSettings } from "#core/UserSettings";
import type { UserModel } from "#models/UserModel";

/** The highest friend request that the player has seen. */
const LAST_READ_INVITE_KEY = "last_read_friend_invite_id";

/** Marks all present friend requests as seen. */
export function readFriendInvites(user: UserModel): void {
  const ids = user.get("friend_invite_ids");
  if (ids.length === 0) return;
  Client.localStorage.setItem(LAST_READ_INVITE_KEY, Math.max(...ids));
  user.trigger("change:friend_invite_ids", ids);
}

/** Counts the friend requests that the player hasn't seen; 0 if they don't want to be told. */
export function countNewFriendInvites(user: UserModel | null): number {
  const ids = user?.get("friend_invite_ids") ?? [];
  const isWanted =
    UserSettings.isEnabled("isNotificationsEnabled") &&
    UserSettings.isEnabled("isFriendRequestNotificationEnabled");
  if (!isWanted || ids.length === 0) return 0;
  const lastRead = Client.localStorage.getItem(LAST_READ_INVITE_KEY);
  if (lastRead !== null) return ids.filter(id => id > Number(lastRead)).length;
  Client.localStorage.setItem(LAST_READ_INVITE_KEY, Math.max(...ids));
  return 0;
}
