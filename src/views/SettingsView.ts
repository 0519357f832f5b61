/*
 * Gathers the state of session, purchases and app for the settings page, and handles its buttons.
 * content reads that state afresh at each drawing, while the two login buttons are child views
 * made once, whose elements are handed to the template. Logging out and switching servers wait for
 * confirmAction to call back. Deleting the user asks through the browser's own dialog, then runs a
 * server action and ends the session when that succeeds.
 */
import { Client } from "#core/Client";
import { Session } from "#core/Session";
import { showBox } from "#core/screen/showBox";
import { runAction } from "#core/server/runAction";
import { globals } from "#globals";
import { credits, settingsPanel } from "#templates/views/SettingsView";
import { View } from "#ui/View";
import { deviceStorage } from "#utils/deviceStorage";
import { clearFlags } from "#utils/IntroV2Util";
import { confirmAction } from "#utils/NativeUIUtil";
import { AppleConnectButtonView } from "#views/social/AppleConnectButtonView";
import { FBConnectButtonView } from "#views/social/FBConnectButtonView";

/** Stored apart from the other keys: the start reads it before it knows which server's data to open. */
const TEST_SERVER_KEY = "useTestServer";

/** Links to all settings, and the logout. */
export class SettingsView extends View {
  protected override taps = {
    ".infoButton": this.onOAuthInfoButtonClicked,
    ".logoutButton": this.onLogoutButtonClick,
    ".switchServersButton": this.onSwitchServersButtonClicked,
    ".deleteUserButton": this.onDeleteUserButtonClick,
    ".creditsButton": () => showBox("Credits", credits),
  };
  /**
   * Rendered here, ahead of any drawing of this view, because content hands their elements to the
   * template.
   */
  private readonly facebook = this.addChild(new FBConnectButtonView()).render();
  private readonly apple = this.addChild(new AppleConnectButtonView()).render();

  constructor() {
    super("settingsView screen");
  }

  protected override content() {
    // There may be no user. Both login flags then fall back to false, and no info button is drawn.
    const user = Session.getUser();
    return settingsPanel({
      hasPendingPurchases: globals.purchaseManager.getFailedTransactions().transactions.length > 0,
      logins: [
        {
          button: this.facebook.element,
          isConnected: user?.get("has_connected_facebook") ?? false,
        },
        { button: this.apple.element, isConnected: user?.get("has_connected_apple") ?? false },
      ],
      canSwitchServers: globals.canSwitchServers === true,
      canDeleteUser: !Client.isProduction() && !isOnAlternateServer(),
      version: Client.getVersion() ?? "0.0",
    });
  }

  private onOAuthInfoButtonClicked(): void {
    // Both login rows share this handler, which doesn't look at the tapped one:
    // has_connected_apple alone picks the wording. That rests on the rule in the text below, one
    // outside login per account.
    const [network, login] = Session.getUser()?.get("has_connected_apple")
      ? ["Apple", "Apple ID"]
      : ["Facebook", "Facebook"];
    showBox(
      `Connected with ${network}`,
      `You have connected your Zanderfell account using ${login}. Only one third-party login service can be associated with your account.`,
      { showCloseButton: true },
    );
  }

  private onLogoutButtonClick(): void {
    confirmAction({
      title: "Log out?",
      message: Session.isAnonymous()
        ? "You have not yet created a username! If you logout, you will be unable to resume your game!"
        : "Are you sure you wish to log out?",
      confirm_btn_text: "Logout",
      callback: Session.logout,
    });
  }

  /** Switches to another server, which takes effect at the next start. */
  private onSwitchServersButtonClicked(): void {
    confirmAction({
      title: "Switch servers",
      message:
        "You are about to be logged out. Once you see the login screen, go to your recent apps drawer and push this app out of memory before opening it again. Do not uninstall or clear data.",
      confirm_btn_text: "Confirm",
      callback: () => {
        // The stored "true" means on and a missing key means off, so switching twice brings back
        // the first state.
        if (deviceStorage.getItem(TEST_SERVER_KEY) === "true")
          deviceStorage.removeItem(TEST_SERVER_KEY);
        else deviceStorage.setItem(TEST_SERVER_KEY, "true");
        globals.objectFactory.writeObjectData();
        Session.logout();
      },
    });
  }

  private onDeleteUserButtonClick(): void {
    const question =
      "Are you sure you wish to reset your game progress?\n\nThis action cannot be undone.";
    // The dialog blocks until it is answered, so after a refusal no request is sent.
    if (!window.confirm(question)) return;
    runAction("action/deleteuser", {
      message: "Resetting game...",
      // Without a user the optional chain gives undefined, which is not 0, so a missing user
      // doesn't count as proof.
      proof: () => Session.getUser()?.get("num_active_turns") === 0,
      success: () => {
        clearFlags();
        Session.end();
      },
    });
  }
}

/**
 * Part of the condition for the delete button, which needs an app that is neither in production
 * nor running under the alternate id.
 */
const isOnAlternateServer = (): boolean =>
  globals.alternateAppid !== "" && globals.appid === globals.alternateAppid;
