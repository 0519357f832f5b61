/*
 * Holds the settings pages as plain data. A tree maps the key of a setting to the name of its
 * switch and, where that switch governs others, to a tree of those. The order in which the keys
 * are written is the order on the page, since an object keeps its string keys in that order.
 */
import type { SettingKey } from "#core/UserSettings";

/** The switches of a settings page, from top to bottom. While one is off, its children don't count. */
export type SettingsTree = {
  /**
   * A tree may leave keys out, but one that isn't a SettingKey doesn't compile. As the type refers
   * to itself, switches can be nested to any depth.
   */
  readonly [Key in SettingKey]?: { readonly name: string; readonly children?: SettingsTree };
};

export const SOUND_SETTINGS: SettingsTree = {
  isSoundsEnabled: {
    name: "Sounds",
    children: {
      isHunterHornSoundEnabled: { name: "Hunter's Horn" },
      isHuntingSoundEnabled: { name: "Hunting" },
      isNavigationSoundEnabled: { name: "Navigation" },
      isMusicEnabled: { name: "Music" },
    },
  },
};
/**
 * No switch here has children, so none depends on another.
 */
export const GAME_SETTINGS: SettingsTree = {
  isHuntingAnimationEnabled: { name: "Enhanced Hunting Animation" },
  isAdventureBookEnabled: { name: "Show Adventure Book" },
  isTreasureMapHUDEnabled: { name: "Show Treasure Map" },
  isVideoRewardsEnabled: { name: "Enable Rewarded Video" },
  isEarlyNotificationEnabled: { name: "Early Horn Notification" },
  isAutoUpdateUser: { name: "Refresh Hunter Data on Resume" },
  isOpenMapInvite: { name: "Allow map invites from anyone" },
  isOpenItemTransfer: { name: "Allow receiving supplies from anyone" },
};
/**
 * A new notification belongs among the children. Beside the first switch it would still count
 * while that one is off.
 */
export const NOTIFICATION_SETTINGS: SettingsTree = {
  isNotificationsEnabled: {
    name: "Notifications",
    children: {
      isHornNotificationEnabled: { name: "Horn Ready" },
      isInactiveNotificationEnabled: { name: "Trap Inactive" },
      isUpdatesNotificationEnabled: { name: "Updates" },
      isGiftNotificationEnabled: { name: "Gifts" },
      isTreasureMapNotificationEnabled: { name: "Treasure Map Invites" },
      isMarketplaceNotificationEnabled: { name: "Marketplace" },
      isTeamNotificationEnabled: { name: "Teams" },
      isTournamentNotificationEnabled: { name: "Tournaments" },
      isCorkboardNotificationEnabled: { name: "Cork Board" },
      isSuppliesNotificationEnabled: { name: "Supply Transfer" },
      isNewsNotificationEnabled: { name: "News" },
      isDailyRewardNotificationEnabled: { name: "Daily Reward" },
      isGoldenShieldNotificationEnabled: { name: "Lucky Golden Shield" },
      isFriendRequestNotificationEnabled: { name: "Friend Requests" },
    },
  },
};
