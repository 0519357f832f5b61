import { type Bag, takeStock } from "#core/player/takeStock";
import { type ErrorRecord, RESTClient } from "#core/RESTClient";
import { showBox, showReason } from "#core/screen/showBox";
import { showLoader } from "#core/screen/showLoader";
import type { Look } from "#core/server/findOut";
import { encodeForm, type Fields } from "#core/server/form";
import { isFromGate, isLost } from "#core/server/isLost";
import { loadFindOut } from "#core/server/loadFindOut";
import type { ServerRequest } from "#core/server/ServerRequest";
import type { Found } from "#models/OpenedItem";
import type { Content } from "#utils/markup";
import { hasConnection } from "#utils/NetworkUtil";

export interface Action<Reply = unknown> {
  /**
   * Reads the server's reply, so that it holds what its type promises. Undefined: it doesn't say what became of the
   * action, and counts as lost.
   */
  read?: (sent: object) => Reply | undefined;
  data?: Fields;
  /** What the loader says. Absent: no loader, because the screen itself shows that something is going on. */
  message?: Content;
  /** Runs when it was done. */
  success?: (reply: Reply) => void;
  /**
   * Takes the place of `success` when it was done, but the reply that was to be read is lost. `gains`: what the player
   * has now and hadn't before, unless a hunt has brought things, too.
   */
  withoutReply?: (gains: readonly Found[]) => void;
  /**
   * Tells after a lost answer whether it was done, by something that no hunt changes. The newest record of the player is
   * in when it is asked. Default: that record tells, unless a hunt has changed it, too. "none": nothing tells.
   */
  proof?: Look | "none";
  /**
   * What it changes in the player's bag: an item's id or type → how many more. After a lost answer that tells better than
   * any change whether it was done.
   */
  bag?: Bag;
  /** Title of the box that shows the server's words when it refuses. */
  refusal?: Content;
  /** What that box says in place of the server's words. */
  refusalText?: Content;
  /** What that box says when the server gives no reason. */
  silent?: string;
  /** Replaces that box. The message may be empty. */
  refused?: (message: string) => void;
  /** The box tells of every failure that the server answers with, but for an expired login. */
  refusesAll?: boolean;
  /**
   * Replaces the global handling of any other failure, and of a refusal without an answer of its own. Returning exactly
   * false hands the failure on: a refusal to its box, if that has a title.
   */
  failed?: (record: ErrorRecord, request?: ServerRequest) => unknown;
  /** The global handling shows a box instead of a full page. */
  is_recoverable?: boolean;
  /** The action was tapped in a popup, which comes back after the loader and after the box of a refusal. */
  isFromPopup?: boolean;
  /**
   * Runs as soon as it is known what became of it, before `success` and the others; also when nothing was sent because
   * the same action is running.
   */
  ended?: () => void;
  /**
   * Shows how things stand with what the player's record doesn't tell. Runs when it wasn't done or nobody knows: it may
   * have been done before.
   */
  reload?: () => unknown;
}

/**
 * Actions under way, by path and fields: two taps on one wheel are one action, taps on two wheels are two. Each has a
 * function that tells the player about it once more.
 */
const running = new Map<string, () => void>();
/** The number of actions that have ended. */
let numEnded = 0;

/** Only brings the player's record up to date: after a lost answer there is nothing to find out. */
const REFRESH = "action/passiveturn";

/**
 * Does something for the player: loader, request, result. This is the one road to a change, and it has three ends:
 *
 * - It was done.
 * - It wasn't, and the player reads why: a refusal shows the server's words, other failures go to the global handling.
 * - Nobody knows. The player reads so, and sees the newest state.
 *
 * After a lost answer it looks which of them is true. Until then the action is under way, and a second tap on the same
 * thing does nothing: nothing is bought or sent twice. The promise tells whether it was done, and never rejects.
 */
export function runAction<Reply = unknown>(
  path: string,
  action: Action<Reply> = {},
): Promise<boolean> {
  const { data, message, success, withoutReply, proof, failed, isFromPopup, reload } = action;
  const name = `${path}?${encodeForm(data ?? {})}`;
  const remind = running.get(name);
  if (remind) {
    remind();
    action.ended?.();
    return Promise.resolve(false);
  }
  running.set(name, () => {});
  const isDeed = path.startsWith("action/") && path !== REFRESH;
  const numBefore = numEnded;
  const deed = {
    stock: takeStock(),
    proof,
    bag: action.bag,
    isToRead: action.read !== undefined,
    isSent: hasConnection(),
    isAlone: () => numEnded === numBefore,
  };
  const box = { isOnTop: isFromPopup };
  let endLoader = message ? showLoader(message, box) : () => {};
  const finish = () => {
    running.delete(name);
    numEnded += 1;
    endLoader();
    action.ended?.();
  };

  return new Promise(settle => {
    const goAfter = async (record: ErrorRecord, request: ServerRequest) => {
      const tellWait = () => {
        endLoader();
        endLoader = showLoader(LOOKING, { ...box, timeout: LONG });
      };
      running.set(name, tellWait);
      tellWait();
      const { isDone, gains } = await loadFindOut()
        .then(({ findOut }) => findOut(deed, request))
        .catch(() => ({ isDone: undefined, gains: [] }));
      finish();
      settle(isDone === true);
      if (isDone) {
        if (action.read) withoutReply?.(gains);
        else success?.({} as Reply);
        return;
      }
      if (!RESTClient.isOutdated()) reload?.();
      if (isDone === false && failed && failed(record, request) !== false) return;
      if (isFromGate(request) && RESTClient.isOutdated())
        RESTClient.onError(request, "api.failure");
      else showBox("Hmm.", describeLoss(isDone, request), box);
    };

    RESTClient.post<Reply | undefined>(path, {
      data,
      is_recoverable: action.is_recoverable,
      read: action.read,
      success: (reply, _statusText, request) => {
        if (reply === undefined) {
          goAfter(RESTClient.getErrorRecord(request), request);
          return;
        }
        finish();
        settle(true);
        success?.(reply);
      },
      error: (record, request) => {
        if (isDeed && isLost(record, request)) {
          goAfter(record, request);
          return;
        }
        finish();
        settle(false);
        reload?.();
        return tellFailure(action, record, request);
      },
    });
  });
}

const LOOKING = "Nobody knows yet whether it was done. Looking...";
/** Seconds after which the player may go on meanwhile. */
const LONG = 5;

function describeLoss(isDone: boolean | undefined, { status }: ServerRequest): string {
  const trouble = status > 0 ? "Something went wrong" : "The connection was lost";
  return isDone === false
    ? `${trouble} before it was done. Please try again.`
    : `${trouble}, and nobody knows yet whether it was done. Have a look before you try again.`;
}

/** Returns false if the global handling is to tell it. */
function tellFailure<Reply>(
  { refusal, refusalText, silent, refused, refusesAll, failed, isFromPopup }: Action<Reply>,
  record: ErrorRecord,
  request: ServerRequest,
): boolean {
  const isRefusal = RESTClient.isActionFailure(record);
  if (isRefusal && refused) refused(record.message);
  else if (failed && failed(record, request) !== false) return true;
  else if (isRefusal ? refusal || !failed : refusesAll && !RESTClient.isSessionError(record)) {
    const box = { isOnTop: isFromPopup };
    const title = refusal ?? "An error occurred";
    if (refusalText) showBox(title, refusalText, box);
    else showReason(title, record.message || silent, box);
  } else return false;
  return true;
}
