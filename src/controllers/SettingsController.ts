/*
 * Opens the settings screens: the main panel, pages of switches, and the pages about the account.
 * The switch pages share showSwitches and differ in the tree of settings they pass. The account
 * pages first request their data, and their views are built from the reply. Account status has its
 * own error path, which ends in a box when the server answers 404.
 */
import { openScreen } from "#controllers/openScreen";
import { RESTClient } from "#core/RESTClient";
import { Session } from "#core/Session";
import { goTo } from "#core/screen/goTo";
import { showBox } from "#core/screen/showBox";
import type { SettingKey } from "#core/UserSettings";
import { globals } from "#globals";
import { readAccount, readAccountStatus } from "#models/AccountRecords";
import {
  GAME_SETTINGS,
  NOTIFICATION_SETTINGS,
  type SettingsTree,
  SOUND_SETTINGS,
} from "#views/settingsTrees";

const FETCHING = "Fetching Account Settings...";
/**
 * Shared by the personal information and account pages, so both read the same reply in the same
 * way.
 */
const ACCOUNT = { path: "get/accountsetting", read: readAccount, is_recoverable: true };
const NOT_FOUND = 404;

export const SettingsController = {
  showSettingsPanel(): Promise<void> {
    return openScreen({
      title: "Settings",
      navButton: "settings",
      view: async () => new (await import("#views/SettingsView")).SettingsView(),
    });
  },

  showSoundSetting(): Promise<void> {
    return showSwitches("Sounds", SOUND_SETTINGS);
  },

  showGameSetting(): Promise<void> {
    return showSwitches("Game Settings", GAME_SETTINGS);
  },

  showNotificationSetting(): Promise<void> {
    return showSwitches("Notifications", NOTIFICATION_SETTINGS);
  },

  showPersonalInformationSetting(): Promise<void> {
    return openScreen({
      title: "Personal Information",
      back: true,
      message: FETCHING,
      request: ACCOUNT,
      view: async reply => {
        const { PersonalInfoSettingView } = await import("#views/PersonalInfoSettingView");
        // The reply alone isn't enough for this view: without a user in the session no view is
        // made.
        const user = Session.getUser();
        return user ? new PersonalInfoSettingView(user, reply) : undefined;
      },
    });
  },

  showAccountSetting(): Promise<void> {
    return openScreen({
      title: "Account Settings",
      back: true,
      message: FETCHING,
      request: ACCOUNT,
      view: async reply =>
        new (await import("#views/AccountSettingView")).AccountSettingView(reply),
    });
  },

  /** Shows one setting with those below it. */
  showSettingsExpanded(parentSetting: SettingKey): Promise<void> {
    // Merges the trees into one look-up by key; a key found in two of them would take its value
    // from the later one. The own-key check below keeps a word such as "toString" from matching an
    // inherited member, so it gets the game settings like any unknown key.
    const all = { ...SOUND_SETTINGS, ...GAME_SETTINGS, ...NOTIFICATION_SETTINGS };
    // The address may name anything.
    const settings = Object.hasOwn(all, parentSetting)
      ? { [parentSetting]: all[parentSetting] }
      : GAME_SETTINGS;
    // Passing a third argument replaces the default as a whole, so this page has a navButton but
    // no fetching message.
    return showSwitches("Settings", settings, { navButton: "settings" });
  },

  showPendingTransaction(): Promise<void> {
    return openScreen({
      title: "Pending Transactions",
      back: true,
      view: async () =>
        new (await import("#views/PendingTransactionsView")).PendingTransactionsView(),
    });
  },

  showAccountStatus(): Promise<void> {
    return openScreen({
      title: "Account Status",
      back: true,
      message: "Account Status...",
      request: {
        path: "get/accountstatus",
        read: readAccountStatus,
        // A 404 is explained in a box of its own; any other status goes to the general handler of
        // RESTClient.
        error: (_record, request) =>
          request.status === NOT_FOUND ? showUnavailable() : RESTClient.onError(request),
      },
      view: async reply => new (await import("#views/AccountStatusView")).AccountStatusView(reply),
    });
  },
};

/**
 * Builds a page of switches from a tree of settings. It makes no request: the view gets the tree
 * alone.
 */
const showSwitches = (
  title: string,
  settings: SettingsTree,
  more: { navButton?: string; message?: string } = { message: FETCHING },
): Promise<void> =>
  openScreen({
    title,
    back: true,
    ...more,
    view: async () =>
      new (await import("#views/SettingsExpandedView")).SettingsExpandedView(settings),
  });

/**
 * Tells that the settings can't be shown, over the camp: a player who opens the game with this address would
 * find no screen behind the box.
 */
function showUnavailable(): void {
  // Kept as a function because the box may have to wait until another screen has opened.
  const show = () =>
    showBox(
      "Feature Unavailable",
      "Checking your account status is currently unavailable. Please check back later.",
    );
  // With input ready the box opens at once. Otherwise the settings screen is opened first and the
  // box is handed over as its `opened` callback.
  if (globals.appView.isInputReady()) show();
  else goTo("settings", { replace: true, opened: show });
}
