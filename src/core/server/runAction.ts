import { playing } from "#core/player/playing";
import { type BagChange, takeSnapshot } from "#core/player/takeSnapshot";
import { type ErrorRecord, type IsAnswered, RESTClient } from "#core/RESTClient";
import { markScreen } from "#core/screen/currentScreen";
import { showBox, showReason } from "#core/screen/showBox";
import { holdTapped, showLoader } from "#core/screen/showLoader";
import type { Check, LostAction, Outcome } from "#core/server/findOut";
import { encodeForm, type Fields } from "#core/server/form";
import { isFromGateway, isLost } from "#core/server/isLost";
import { loadFindOut } from "#core/server/loadFindOut";
import type { ServerRequest } from "#core/server/ServerRequest";
import type { Found } from "#models/OpenedItem";
import type { Content } from "#utils/markup";
import { hasConnection } from "#utils/NetworkUtil";

/**
 * Who answers, from left to right. A `failed` that returns false leaves it to the next one.
 *
 * | what became of it          | options                                                               |
 * | -------------------------- | --------------------------------------------------------------------- |
 * | done                       | `success`                                                             |
 * | done, but the reply lost   | `withoutReply` for an action that reads it, `success` for another one |
 * | refused by the server      | `refused`, `failed`, the box of `refusal`                             |
 * | failed in any other way    | `failed`, that box with `refusesAll`, the global handling             |
 * | not done, the answer lost  | `failed`, a box that invites another try                              |
 * | nobody knows               | a box that says so                                                    |
 *
 * The box of `refusal` has the server's words; `refusalText` and `silent` change them.
 */
export interface Action<Reply = unknown> {
  /**
   * Reads the server's reply, so that it holds what its type promises. Undefined: it doesn't say what became
   * of the action, and counts as lost.
   */
  read?: (sent: object) => Reply | undefined;
  data?: Fields;
  /** What the loader says. Absent: no loader, because the screen itself shows that something is going on. */
  message?: Content;
  /** Runs when it was done. */
  success?: (reply: NoInfer<Reply>) => void;
  /**
   * Takes the place of `success` when it was done, but the reply that was to be read is lost. `gains`: what
   * the player has now and hadn't before; none if `isMixed`, because a hunt has brought things, too.
   */
  withoutReply?: (gains: readonly Found[], isMixed: boolean) => void;
  /**
   * Tells after a lost answer whether it was done, by something that neither a hunt nor a friend's gift
   * changes. It is asked when the player's newest record is in. Default: that record tells by what was spent
   * or switched, unless there was a hunt, too. "none": nothing tells, and it does no harm to do it twice.
   */
  proof?: Check | "none";
  /** What it changes in the player's bag. After a lost answer that is a better proof than any change. */
  bag?: BagChange;
  /** Title of the box that tells a refusal. After a `failed` that has returned false, only a title brings it. */
  refusal?: Content;
  /** What that box says in place of the server's words. */
  refusalText?: Content;
  /** What that box says when the server gives no reason. */
  silent?: string;
  /** The message may be empty. */
  refused?: (message: string) => void;
  /** That box tells of every failure that the server answers with, but for an expired login. */
  refusesAll?: boolean;
  /** After a lost answer the record's message invites the player to try again. */
  failed?: (record: ErrorRecord, request?: ServerRequest) => IsAnswered;
  /** The global handling shows a box instead of a full page. */
  is_recoverable?: boolean;
  /** Its loader and boxes lie over the popup in which it was tapped, which is there again afterwards. */
  isOnTop?: boolean;
  /**
   * Runs as soon as it is known what became of it, before `success` and the others; also when nothing was
   * sent because the same action is running.
   */
  ended?: () => void;
  /**
   * Fetches anew what the screen shows besides the player's record. Runs when the action wasn't done or
   * nobody knows: perhaps the screen was out of date.
   */
  reload?: () => unknown;
}

/**
 * The actions under way, by path and fields: two taps on one wheel are one action, taps on two wheels are
 * two. Each has a function that answers a second tap.
 */
const running = new Map<string, () => void>();
/** The number of actions that have ended. */
let numEnded = 0;

/**
 * What the player was lately told to try again, by path and fields. A slow server may have done it since, so the
 * game looks once more before it sends the same thing. `until`: no server does it later.
 */
const givenUp = new Map<string, { lost: LostAction; request: ServerRequest; until: number }>();
const MEMORY = 60_000;

/** Only brings the player's record up to date: after a lost answer there is nothing to find out. */
const REFRESH = "action/passiveturn";

const LOOKING = "Nobody knows yet whether it was done. Looking...";
/** Seconds after which the player may go on meanwhile. */
const LONG = 5;

/**
 * Does something for the player: loader, request, result. It is the one road to a change, and has three ends:
 *
 * - It was done.
 * - It wasn't, and the player reads why: in the server's words, or from the global handling of failures.
 * - Nobody knows. The player reads so, and sees the newest state.
 *
 * After a lost answer, `findOut` tells which of them it is. Until then the action is under way, and a second
 * tap on the same thing does nothing: nothing is bought or sent twice. The promise tells whether it was done,
 * and never rejects.
 */
export function runAction<Reply>(
  path: string,
  action: Action<Reply> & Pick<Required<Action<Reply>>, "read">,
): Promise<boolean>;
export function runAction(path: string, action?: Action): Promise<boolean>;
export function runAction<Reply>(path: string, action: Action<Reply> = {}): Promise<boolean> {
  const { data, read, proof, bag } = action;
  const name = `${path}?${encodeForm(data ?? {})}`;
  const answerSecondTap = running.get(name);
  if (answerSecondTap) {
    answerSecondTap();
    action.ended?.();
    return Promise.resolve(false);
  }
  const isChange = path.startsWith("action/") && path !== REFRESH;
  /** Actions with such a name only fetch something for the present screen: the player can simply try again. */
  const isFetch = String(data?.action).startsWith("get_");
  const isStillHere = markScreen();
  const isTooLate = () => isFetch && !isStillHere();
  const watch = (): LostAction => {
    const numBefore = numEnded;
    return {
      before: takeSnapshot(),
      proof,
      bag,
      isToRead: read !== undefined,
      isSent: hasConnection(),
      isAlone: () => numEnded === numBefore,
    };
  };
  const { showWait, finish } = begin(name, action);

  return new Promise(settle => {
    const end = (isDone: boolean) => {
      finish();
      settle(isDone);
    };
    const tell = ({ isDone, gains, isMixed }: Outcome, request: ServerRequest) => {
      end(isDone === true);
      if (!isDone) showLoss(action, isDone, request);
      else if (read) action.withoutReply?.(gains, isMixed);
      else action.success?.({} as Reply);
    };
    const followUp = async (lost: LostAction, request: ServerRequest) => {
      if (isFetch) {
        end(false);
        if (!isTooLate())
          showBox("Hmm.", describeLoss(false, request), { isOnTop: action.isOnTop });
        return;
      }
      showWait();
      const outcome = await look(lost, request);
      tell(outcome, request);
      if (outcome.isDone === false && lost.isSent)
        givenUp.set(name, { lost: watch(), request, until: performance.now() + MEMORY });
    };
    const send = () => {
      const sent = watch();
      RESTClient.post(path, {
        data,
        is_recoverable: action.is_recoverable,
        read: read ?? (reply => reply as Reply),
        success: (reply, _statusText, request) => {
          if (reply === undefined) {
            followUp(sent, request);
            return;
          }
          end(true);
          if (!isTooLate()) action.success?.(reply);
        },
        error: (record, request) => {
          // Without a player there is no record that could tell.
          if (isChange && playing.user && isLost(record, request)) {
            followUp(sent, request);
            return;
          }
          end(false);
          action.reload?.();
          return isTooLate() || showFailure(action, record, request);
        },
      });
    };

    const last = givenUp.get(name);
    const isFresh = last && performance.now() < last.until;
    if (!isFresh || last.lost.before?.user !== playing.user) send();
    else
      look(last.lost).then(outcome => {
        if (!RESTClient.isOutdated()) givenUp.delete(name);
        if (outcome.isDone === false) send();
        else tell(outcome, last.request);
      });
  });
}

const look = (lost: LostAction, request?: ServerRequest): Promise<Outcome> =>
  loadFindOut()
    .then(({ findOut }) => findOut(lost, request))
    .catch(() => ({ isDone: undefined, gains: [], isMixed: false }));

/** Shows the action's loader, and holds its name until `finish`. */
function begin<Reply>(name: string, { message, isOnTop, ended }: Action<Reply>) {
  const box = { isOnTop };
  let endLoader = message ? showLoader(message, box) : holdTapped();
  running.set(name, () => {});

  /** Tells that the answer is lost, and again at each further tap. */
  const showWait = () => {
    running.set(name, showWait);
    endLoader();
    endLoader = showLoader(LOOKING, { ...box, timeout: LONG });
  };
  const finish = () => {
    running.delete(name);
    numEnded += 1;
    endLoader();
    ended?.();
  };
  return { showWait, finish };
}

/** Answers an action whose answer is lost, and which wasn't done as far as anybody knows. */
function showLoss<Reply>(
  { reload, failed, isOnTop, proof }: Action<Reply>,
  isDone: false | undefined,
  request: ServerRequest,
): void {
  if (!RESTClient.isOutdated()) reload?.();
  const message = describeLoss(isDone, request, proof === "none");
  const record = { ...RESTClient.getErrorRecord(request), message };
  if (isDone === false && failed && failed(record, request) !== false) return;
  if (isFromGateway(request) && RESTClient.isOutdated()) RESTClient.onError(request, "api.failure");
  else showBox("Hmm.", message, { isOnTop });
}

function describeLoss(
  isDone: boolean | undefined,
  { status }: ServerRequest,
  isHarmless = false,
): string {
  const trouble = status > 0 ? "Something went wrong" : "The connection was lost";
  if (isDone === false) return `${trouble} before it was done. Please try again.`;
  return `${trouble}, and nobody knows yet whether it was done. ${
    isHarmless ? "It does no harm to try again." : "Have a look before you try again."
  }`;
}

/** Tells why an action wasn't done, unless the global handling is to do so. */
function showFailure<Reply>(
  { refusal, refusalText, silent, refused, refusesAll, failed, isOnTop }: Action<Reply>,
  record: ErrorRecord,
  request: ServerRequest,
): IsAnswered {
  const isRefusal = RESTClient.isActionFailure(record);
  if (isRefusal && refused) {
    refused(record.message);
    return true;
  }
  const answer = failed ? failed(record, request) : false;
  if (answer !== false) return answer;
  if (isRefusal ? refusal || !failed : refusesAll && !RESTClient.isSessionError(record)) {
    const box = { isOnTop };
    const title = refusal ?? "An error occurred";
    if (refusalText) showBox(title, refusalText, box);
    else showReason(title, record.message || silent, box);
  } else return false;
  return true;
}
