import { Client } from "#core/Client";
import { Dispatcher } from "#core/Dispatcher";
import { showStartStep } from "#core/screen/showStartStep";
import type { Fields } from "#core/server/form";
import { HANDSHAKE, type InfoReply, PLAYER, protocolFields } from "#core/server/handshake";
import {
  countSent,
  GATEWAY_STATUSES,
  requestDefaults,
  type ServerRequest,
  sendRequest,
} from "#core/server/ServerRequest";
import { globals } from "#globals";
import type { SentUser } from "#models/UserRecord";
import { Events } from "#utils/Events";
import { hasConnection } from "#utils/NetworkUtil";
import { number, or, record, text, yes } from "#utils/read";

/** Why a request failed. `message` is for the player when the code is 400; it may be empty. */
export interface ErrorRecord {
  code: number;
  message: string;
}

const readError = record({ code: or(number, -1), message: text });

/**
 * Whether a failure has been answered. After a no, the global handling answers it. Nothing counts as yes, but for an
 * expired login: with that nothing goes on, and the player has to know.
 */
// biome-ignore lint/suspicious/noConfusingVoidType: most answers return nothing
export type IsAnswered = boolean | void;

/** Reads a server's reply, so that it holds what its type promises. Only a reader gives a reply its type. */
export type Reading<Reply> = (sent: object) => Reply;

export interface PostOptions<Reply> {
  read?: Reading<Reply>;
  data?: Fields;
  /** In milliseconds. Default: 18000. */
  timeout?: number;
  success?: (reply: NoInfer<Reply>, statusText: string, request: ServerRequest) => void;
  error?: (
    record: ErrorRecord,
    request: ServerRequest,
    statusText: string,
    thrown: string,
  ) => IsAnswered;
  /** The global handling shows a box instead of a full page. */
  is_recoverable?: boolean;
}

interface RESTClientEvents {
  /** A failure after which the player can go on where they are. */
  "api.error": [record: ErrorRecord, request?: ServerRequest];
  /** A failure that needs a full page. A screen that raises it itself has no request. */
  "api.failure": [record: ErrorRecord, request?: ServerRequest];
  "api.networkError": [onClose?: () => void];
  "api.timeout": [];
  /** The server may know more of the player than the game does: fetch the player's record. */
  "player.outdated": [];
}

/**
 * Posts requests to the game server, and takes the player's record out of their replies. What the player does
 * goes through `runAction`, which adds the loader and the box of a refusal.
 */
class RESTClientClass extends Events<RESTClientEvents> {
  readonly ERROR_CODE_MISC = 0;
  readonly ERROR_CODE_MAINTENANCE = 30;
  readonly ERROR_CODE_FEATURE_UNAVAILABLE = 35;
  readonly ERROR_CODE_INVALID_REQUEST = 50;
  readonly ERROR_CODE_UNSUPPORTED_API_VERSION = 70;
  readonly ERROR_CODE_OUTDATED_GAME_VERSION = 80;
  readonly ERROR_CODE_SESSION = 100;
  readonly ERROR_CODE_INVALID_USER = 101;
  readonly ERROR_CODE_USER_ACCESS = 102;
  readonly ERROR_CODE_INVALID_IDENTIFIER = 300;
  readonly ERROR_CODE_INVALID_FIELD = 301;
  readonly ERROR_CODE_INVALID_INPUT = 310;
  readonly ERROR_CODE_ACTION_FAILURE = 400;
  readonly ERROR_CODE_LOCK = 500;
  readonly ERROR_CODE_DATA_LAYER_CONNECTION = 501;

  /** The number of the request that brought the newest record of the player. */
  private newest = 0;
  /** The number of the request since which the server may know more of the player than the game does. */
  private outdatedSince = 0;

  /** The handshake: learns the game version, which every later request carries. */
  initialize({ success }: { success: (reply: InfoReply) => void }): void {
    showStartStep("Contacting the Kingdom...");
    sendRequest<InfoReply>(`${globals.callbackurl}api/info`, {
      data: HANDSHAKE,
      success: reply => {
        Client.gameVersion = reply.game_version;
        Client.devMode = yes.find(reply.dev_mode) ?? Client.devMode;
        Client.testMode = yes.find(reply.test_mode) ?? Client.testMode;
        Object.assign(
          requestDefaults,
          protocolFields(Client.getGameVersion(), Client.getIdentifier(), Client.getVersion()),
        );
        success(reply);
      },
      error: request => {
        console.log(`Could not connect to server: ${globals.callbackurl}`);
        this.onError(request, "api.failure");
      },
    });
  }

  /**
   * Posts a request. The promise `reply` resolves to undefined when the request failed and the failure has
   * been handled.
   */
  post<Reply>(
    path: string,
    options: PostOptions<Reply> & { read: Reading<Reply> },
  ): ServerRequest & { reply: Promise<Reply | undefined> };
  post(path: string, options?: PostOptions<unknown>): ServerRequest & { reply: Promise<unknown> };
  post<Reply>(
    path: string,
    options: PostOptions<Reply> = {},
  ): ServerRequest & { reply: Promise<Reply | undefined> } {
    let settle: (reply?: Reply) => void = () => {};
    const awaited = new Promise<Reply | undefined>(resolve => (settle = resolve));
    const pending = sendRequest<Reply>(`${globals.callbackurl}api/${path}`, {
      data: options.data,
      timeout: options.timeout,
      success: (body, statusText, request) => {
        const reply = options.read ? options.read(body as object) : body;
        settle(reply);
        this.takeInUser(body, request);
        options.success?.(reply, statusText, request);
        if (this.isOutdated() && path !== PLAYER) this.trigger("player.outdated");
      },
      error: (request, statusText, thrown) => {
        settle();
        const body = this.parseResponseText(request);
        this.takeInUser(body, request);
        const record = this.getErrorRecord(request);
        const isExpired = this.isSessionError(record) && request.loginToken !== null;
        // An action without an answer may have been done all the same. A refused one was perhaps offered by an
        // old record, because the player has gone on with another device.
        if (path.startsWith("action/") && !body.user && !isExpired) this.markOutdated();
        const answer = options.error ? options.error(record, request, statusText, thrown) : false;
        if (answer === true || (answer !== false && !isExpired)) return;
        const canGoOn = path.startsWith("get/") && this.isWordless(request);
        this.onError(request, options.is_recoverable || canGoOn ? "api.error" : "api.failure");
      },
    });
    return Object.assign(pending, { reply: awaited });
  }

  /**
   * Takes in the player's record, whole or in part, from any reply. A record that was asked for before the
   * newest one is dropped: it would take back what the player has done since.
   */
  takeIn(record: SentUser, { number }: ServerRequest, isWhole = false): void {
    if (number < this.newest) {
      this.markOutdated();
      return;
    }
    this.newest = number;
    if (isWhole && number > this.outdatedSince) this.outdatedSince = 0;
    Dispatcher.trigger("session.updateUser", record);
  }

  /** Whether the player's record is that of this reply. If not, a later request was answered first. */
  isNewest = ({ number }: ServerRequest): boolean => number === this.newest;

  isOutdated = (): boolean => this.outdatedSince > 0;

  private takeInUser(body: unknown, request: ServerRequest): void {
    const { user } = body as { user?: SentUser };
    if (user) this.takeIn(user, request);
  }

  markOutdated(): void {
    this.outdatedSince = countSent();
    this.trigger("player.outdated");
  }

  /** The global handling of a failure. Screens also call it for a failure that they find themselves. */
  onError(request?: ServerRequest, event: "api.error" | "api.failure" = "api.error"): true {
    if (!hasConnection()) this.trigger("api.networkError");
    else if (this.isWithoutAnswer(request)) this.trigger("api.timeout");
    else {
      const record = this.getErrorRecord(request);
      console.log("Request failed", record);
      this.trigger(event, record, request);
    }
    return true;
  }

  /** The reply's body as an object: an empty one if it is anything else. */
  parseResponseText(request?: ServerRequest): Record<string, unknown> {
    try {
      const body = JSON.parse(request?.responseText ?? "");
      return typeof body === "object" && body !== null && !Array.isArray(body) ? body : {};
    } catch {
      return {};
    }
  }

  isActionFailure = (record: ErrorRecord): boolean =>
    record.code === this.ERROR_CODE_ACTION_FAILURE;
  /** The login has expired. */
  isSessionError = (record: ErrorRecord): boolean => record.code === this.ERROR_CODE_SESSION;
  isUserAccessError = (record: ErrorRecord): boolean => record.code === this.ERROR_CODE_USER_ACCESS;
  isFeatureUnavailable = (record: ErrorRecord): boolean =>
    record.code === this.ERROR_CODE_FEATURE_UNAVAILABLE;
  isTimeoutXHR = (request?: ServerRequest): boolean =>
    request?.status === 0 && request.statusText === "timeout";

  /** No reply came, and nobody is told why. It may well be the connection, so the player can go on. */
  isWithoutAnswer = (request?: ServerRequest): boolean =>
    this.isTimeoutXHR(request) || (request?.status === 0 && request.statusText === "error");

  /** A gateway has answered in place of the server, or the answer is empty: it says no more than silence. */
  isWordless(request?: ServerRequest): boolean {
    const { status = 0, responseText = "" } = request ?? {};
    return GATEWAY_STATUSES.includes(status)
      ? !this.parseResponseText(request).error
      : status === 500 && !responseText;
  }

  getErrorRecord(request?: ServerRequest): ErrorRecord {
    const { error } = this.parseResponseText(request);
    return (
      readError.find(error) ?? { code: this.ERROR_CODE_MISC, message: "An unknown error occured." }
    );
  }
}

export const RESTClient = new RESTClientClass();
