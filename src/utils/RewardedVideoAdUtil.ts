import { Client } from "#core/Client";
import { ranksAbove } from "#models/ranksAbove";
import type { UserModel } from "#models/UserModel";

/** Sent by the server, and sent back to it, for a player who gets no reward videos. */
export const SIGNAL_SYSTEM_DISABLED = -1;

const FIRST_TITLE = "recruit";
const FIRST_TITLE_PERCENTAGE = 50;

export const isSupportedPlatform = (): boolean => Client.isAndroid() || Client.isiOS();

/** Reward videos begin halfway through the title of recruit. */
export function isEligibleForAds(user: UserModel): boolean {
  const stats = user.get("video_reward_stats");
  if (!stats || !isSupportedPlatform()) return false;
  if (stats.next_reset_timestamp === SIGNAL_SYSTEM_DISABLED) return false;
  const rank = ranksAbove(user, FIRST_TITLE);
  return rank > 0 || (rank === 0 && user.get("title_percentage") >= FIRST_TITLE_PERCENTAGE);
}

/** When the next videos can be watched; 0 while none was watched. */
export const getNextAdTime = (user: UserModel): number =>
  isEligibleForAds(user)
    ? (user.get("video_reward_stats")?.next_reset_timestamp ?? 0)
    : SIGNAL_SYSTEM_DISABLED;
