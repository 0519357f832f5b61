/*
 * Runs the login page: it switches between the panels for login and password reset and starts the
 * login that the player picks. The panel is the only state, and each change of it renders the page
 * again. All three logins share one way to succeed, which leads to the camp. They differ in
 * failure: the login by username keeps the form as it is, while the other two first empty it.
 */
import { appleLogin, facebookLogin, giveUpLogin, wexholtLogin } from "#actions/logIn";
import { requestPasswordReset } from "#actions/requestPasswordReset";
import { canAppleConnect } from "#actions/socialLogin";
import { Client } from "#core/Client";
import { type ErrorRecord, RESTClient } from "#core/RESTClient";
import { goTo } from "#core/screen/goTo";
import { showBox, showReason } from "#core/screen/showBox";
import { type LoginPanel, loginPage } from "#templates/views/LoginView";
import { readForm } from "#ui/form";
import { View } from "#ui/View";
import { hasSoundedHorn, setHasCompletedTutorial } from "#utils/IntroV2Util";
import { hasConnection } from "#utils/NetworkUtil";

/** The login: with an account of the game, of the social network or of Apple. */
export class LoginView extends View {
  private panel: LoginPanel = "login";
  protected override taps = {
    ".loginButton": this.onWexholtLogin,
    ".facebookButton": this.onFacebookLoginButtonClick,
    ".appleButton": this.onAppleLoginButtonClick,
    ".forgotPassword": () => this.show("reset"),
    ".resetBack": () => this.show("login"),
    ".okButton": this.beginAnew,
    ".submitButton": this.onPasswordReset,
  };

  constructor() {
    super("loginView splash");
    this.element.classList.add(Client.getEventSplashCss());
  }

  protected override content() {
    // Outside iOS the button appears only in development mode in a browser, where a tap merely
    // explains that the native app is needed.
    const hasApple = Client.isiOS() || (Client.isDevMode() && !Client.isNative());
    // Gives false for no button, an empty string for one that works and "grey" for one that
    // explains what is missing.
    return loginPage({
      panel: this.panel,
      apple: hasApple && (canAppleConnect() ? "" : "grey"),
    });
  }

  protected override onClose(): void {
    giveUpLogin();
  }

  private show(panel: LoginPanel): void {
    this.panel = panel;
    this.render();
  }

  private beginAnew(): void {
    // Emptied in the page itself, because the view's state holds nothing of what was typed.
    for (const input of this.element.querySelectorAll("input")) input.value = "";
    this.show("login");
  }

  private onPasswordReset(): void {
    requestPasswordReset(this.element, { blur: true, onSent: () => this.show("sent") });
  }

  private onWexholtLogin(): void {
    // A field that the form doesn't yield counts as empty text.
    const { username = "", password = "" } = readForm(this.element);
    wexholtLogin(username, password, {
      success: onLoginSuccess,
      // Returns true only after showing its own message, which fits a refused action. With no
      // record, or another kind of error, it shows nothing and returns false.
      error: (record?: ErrorRecord) => {
        if (!record || !RESTClient.isActionFailure(record)) return false;
        showBox("Unable to login", "The username and/or password entered were incorrect.");
        return true;
      },
    });
  }

  private onFacebookLoginButtonClick(): void {
    if (Client.isNative()) facebookLogin(this.callbacks);
    else showBox("Unable to login", "FB login only works in the native mobile environment.");
  }

  private onAppleLoginButtonClick(): void {
    // The platform is checked first, so a browser gets the message about the native app and not
    // the one about the iOS version.
    if (!Client.isNative())
      showBox("Unable to login", "Apple login only works in the native mobile environment.");
    else if (canAppleConnect()) appleLogin(this.callbacks);
    else
      showBox(
        "iOS Device Not Compatible",
        "Login with Apple requires iOS 13 and above. Please try creating/using a Zanderfell account, or Facebook login.",
        { showCloseButton: true },
      );
  }

  private readonly callbacks = {
    success: onLoginSuccess,
    // The form is emptied in any case. The reason is shown only if there is a record, the
    // connection stands and the session isn't what failed; otherwise the result is falsy and no
    // box opens here.
    error: (record?: ErrorRecord) => {
      this.beginAnew();
      return (
        record &&
        hasConnection() &&
        !RESTClient.isSessionError(record) &&
        showReason("Unable to login", record.message)
      );
    },
  };
}

/** Opens the game. A player who has never sounded the horn is led into it by the tutorial. */
function onLoginSuccess(): void {
  // Done before the camp opens. For a player who has sounded the horn the flag isn't touched.
  if (!hasSoundedHorn()) setHasCompletedTutorial(false);
  goTo("camp");
}
