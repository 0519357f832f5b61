import { html } from "lit-html";
import { Client } from "#core/Client";
import { Dispatcher } from "#core/Dispatcher";
import { HelpShiftManager } from "#core/HelpShiftManager";
import { type ErrorRecord, RESTClient } from "#core/RESTClient";
import { Session } from "#core/Session";
import { showBox, showReason } from "#core/screen/showBox";
import { contactServer, hasStarted } from "#core/server/contactServer";
import { newLogin } from "#core/server/fetchPlayer";
import type { ServerRequest } from "#core/server/ServerRequest";
import { globals } from "#globals";
import { outsideLink } from "#ui/outsideLink";
import type { View } from "#ui/View";
import type { Content } from "#utils/markup";
import { ErrorGenericHTMLView } from "#views/ErrorGenericHTMLView";
import { type ErrorPage, ErrorView } from "#views/ErrorView";

const STAFF = 300;

interface ErrorBox {
  title: string;
  message: Content;
  /** Runs before the player goes on. */
  onClose?: () => void;
}

const link = (address: string, text: string) => outsideLink(address, html`<b>${text}</b>`);

/** Links below the messages about failures. Each is left out when its address is not set. */
const storeLink = (): Content => {
  if (Client.isiOS() && globals.iOsAppStoreLink)
    return html`<br><br>${link(globals.iOsAppStoreLink, "Visit App Store")}`;
  if (Client.isAndroid() && globals.googlePlayStoreLink)
    return html`<br><br>${link(globals.googlePlayStoreLink, "Visit Google Play Store")}`;
  return "";
};
const fanPageString = (): Content =>
  globals.fanPageLink &&
  html`<br> Check out the ${link(globals.fanPageLink, "Fan Page")} for any status updates.<br>`;
const emailSupportString = (): Content =>
  globals.supportEmail &&
  html`<br> If the issue perists please contact us via
    <a href="mailto:${globals.supportEmail}"><b>${globals.supportEmail}</b></a> <br>`;
const webGameString = (): Content =>
  globals.webLink &&
  html`<br> In the meantime, you can hunt at <br>${link(globals.webLink, globals.webHost)}`;

export const showPage = (page?: ErrorPage): void => fillPage(new ErrorView(page));

function fillPage(view: View): void {
  // Boxes belong to the page on which they were opened, and an unseen one would block the next. Another may
  // follow the one that closes, such as the day's chest after a hunt: that one hears that the screen goes.
  Dispatcher.trigger("ui.removeMessageBox");
  Dispatcher.trigger("ui.leaveScreen");
  Dispatcher.trigger("ui.appContent", view);
}

/** Shows a box where the player can go on, else a page. */
const showBoxOrPage = (box: ErrorBox): true => {
  if (globals.appView.isInputReady()) showBox(box.title, box.message, { onClose: box.onClose });
  else showPage({ ...box, buttonText: "Try again" });
  return true;
};

type Show = (record: ErrorRecord, request?: ServerRequest) => void;

const BUSY: ErrorBox = {
  title: "Unable to connect to server",
  message: "Zanderfell may currently be busy. Please wait a few moments and try again.",
};

const maintenance: Show = () =>
  showPage({
    title: "Game unavailable",
    message:
      "Zanderfell is currently unavailable or undergoing maintenance. Please check back later.",
    buttonText: "Try again",
    extraClass: "maintenance",
  });

const suspended: Show = () =>
  showPage({
    title: "Account suspended",
    message: "Your Zanderfell account has been suspended.",
    buttonText: "Try again",
    contactus: true,
    showLogout: true,
  });

const connectionProblem: Show = () =>
  showPage({
    title: "Connection Problem",
    message: "Unable to connect to Zanderfell. Please check your network connection and try again.",
    buttonText: "Try again",
    contactus: true,
    showLogout: true,
  });

const unexpected: Show = () =>
  showPage({
    title: "Something unexpected occurred!",
    message: html`Please relaunch to try again. ${fanPageString()} ${emailSupportString()}
      ${webGameString()}`,
    buttonText: "Relaunch app",
    showSupportLink: true,
  });

const askForUpdate =
  (title: string): Show =>
  () =>
    showPage({
      title,
      message: html`An app update is available, please download the updated version. ${storeLink()}`,
      buttonText: "Try again",
    });

const askForResync =
  (message: string): Show =>
  () =>
    showPage({ title: "Resync needed", message, buttonText: "Resync App", specialHappy: true });

const sessionExpired: Show = async (record, request) => {
  // If the change of the login itself was refused, it has ended a moment later, and there won't be another one.
  if (newLogin.enter) await new Promise(resolve => setTimeout(resolve));
  // The server refuses the login with which the request left. A player who has logged in since plays on, and one who
  // changes the login is about to have another.
  if (newLogin.enter || (request && request.loginToken !== globals.loginToken)) return;
  const hadLogin = globals.loginToken !== null;
  Session.clearUser();
  Session.clearLoginTokens();
  HelpShiftManager.logout();
  if (!hasStarted()) {
    // The start failed because of the old login. Without it the start leads to the title screen.
    if (hadLogin) contactServer();
    else unexpected(record);
    return;
  }
  await globals.router.show("loginController.showLogin");
  // The screen that didn't come has gone back to its old address meanwhile.
  globals.router.navigate("login");
  // The box comes after the page, because a new page closes the boxes that are open.
  showBox("Session expired", "Your session has expired. Please log in to renew your session.");
};

const refused: Show = ({ message }) => showReason("An error occurred", message);

/** Staff also see what the server said, as text. */
const anyOther: Show = (_record, request) => {
  if ((Session.getUser()?.getUserAccess() ?? 0) < STAFF) showPage();
  else
    showPage({
      title: "Game Error(Dev Only)",
      message: html`<textarea class="staffReply" readonly
        .value=${` Code: ${request?.status ?? ""} ${request?.responseText ?? ""}`}></textarea>`,
      buttonText: "Try again",
    });
};

/** Codes by which the server refuses the login itself. */
const REFUSED_LOGIN = [RESTClient.ERROR_CODE_SESSION, RESTClient.ERROR_CODE_INVALID_USER];

interface Answers {
  /** For "api.failure", after which nothing can go on. */
  failure?: Show;
  /** For "api.error", after which the player can go on. */
  error?: Show;
  /** For "api.error" before the player has a screen. */
  starting?: Show;
}

const updateToGoOn = askForUpdate("Updated needed");
const resyncToGoOn = askForResync(
  "Zanderfell has been updated, please resync game data to download the latest update.",
);
const busy: Answers = {
  failure: () => showPage({ ...BUSY, buttonText: "Try again" }),
  error: () => showBox(BUSY.title, BUSY.message),
};

/** What the player is shown, by the server's error code. */
const answers: Record<number, Answers> = {
  [RESTClient.ERROR_CODE_MAINTENANCE]: {
    failure: maintenance,
    error: maintenance,
    starting: maintenance,
  },
  [RESTClient.ERROR_CODE_FEATURE_UNAVAILABLE]: {
    // An event has ended while its buttons were there. All else goes on.
    failure: (record, request) => onAPIError(record, request),
    error: () =>
      showBox(
        "Feature unavailable",
        "The requested feature is currently unavailable or undergoing maintenance. Please check back later.",
      ),
    starting: updateToGoOn,
  },
  [RESTClient.ERROR_CODE_UNSUPPORTED_API_VERSION]: {
    failure: askForUpdate("Update needed"),
    error: updateToGoOn,
    starting: updateToGoOn,
  },
  [RESTClient.ERROR_CODE_OUTDATED_GAME_VERSION]: {
    failure: askForResync(
      "Zanderfell has been updated! Please resync game data to download the latest update.",
    ),
    error: resyncToGoOn,
    starting: resyncToGoOn,
  },
  [RESTClient.ERROR_CODE_SESSION]: {
    failure: sessionExpired,
    error: sessionExpired,
    starting: sessionExpired,
  },
  [RESTClient.ERROR_CODE_USER_ACCESS]: { failure: suspended },
  [RESTClient.ERROR_CODE_ACTION_FAILURE]: { error: refused },
  [RESTClient.ERROR_CODE_LOCK]: busy,
  [RESTClient.ERROR_CODE_DATA_LAYER_CONNECTION]: busy,
};

/**
 * Answers a failure to fetch the player's record. A player with a login gets to the title screen only when
 * the login is refused: there a guest would begin a new game and lose the old one, so any other trouble has
 * to say what it is.
 */
export function onPlayerMissing(request: ServerRequest): void {
  const { code } = RESTClient.getErrorRecord(request);
  const isNobody = !request.loginToken || REFUSED_LOGIN.includes(code);
  if (request.status !== 403 && isNobody) {
    // The blank model that has waited for a player would count as one.
    Session.clearUser();
    globals.router.startHistory();
  } else RESTClient.onError(request, "api.failure");
}

/** The HTTP status, if there is one, says more than the record. */
export function onAPIFailure(record: ErrorRecord, request?: ServerRequest): true {
  if (request?.status === 502) maintenance(record);
  else if (request?.status === 403) onForbidden(record, request);
  else (answers[record.code]?.failure ?? unexpected)(record, request);
  return true;
}

function onForbidden(record: ErrorRecord, request: ServerRequest): void {
  if (request.contentType.includes("text/html")) {
    fillPage(new ErrorGenericHTMLView({ html_to_render: request.responseText }));
  } else (RESTClient.isUserAccessError(record) ? suspended : connectionProblem)(record);
}

export function onAPIError(record: ErrorRecord, request?: ServerRequest): true {
  const isReady = globals.appView.isInputReady();
  if (RESTClient.isWordless(request)) {
    if (!isReady) return onAPIFailure(record, request);
    showBox(BUSY.title, BUSY.message);
  } else (answers[record.code]?.[isReady ? "error" : "starting"] ?? anyOther)(record, request);
  return true;
}

export const onAPINetworkError = (onClose?: () => void): true =>
  showBoxOrPage({
    title: "No internet connection",
    message: "Check your connection and try again.",
    onClose,
  });

export const onAPITimeout = (): true =>
  showBoxOrPage({
    title: "Connection timeout",
    message:
      "Zanderfell may currently be busy. Please check your connection, wait a few moments, and try again.",
  });
