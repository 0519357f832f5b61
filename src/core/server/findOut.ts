import { playing } from "#core/player/playing";
import { type Bag, takeStock } from "#core/player/takeStock";
import { type ErrorRecord, RESTClient } from "#core/RESTClient";
import { catchUp } from "#core/server/fetchPlayer";
import type { ServerRequest } from "#core/server/ServerRequest";
import type { Found } from "#models/OpenedItem";
import { hasConnection } from "#utils/NetworkUtil";

/** Looks whether something was done. Undefined: it couldn't look. */
export type Look = () => boolean | undefined | Promise<boolean | undefined>;

/**
 * Milliseconds in which the server has done whatever it is going to do: a slow one, for which the game has stopped
 * waiting, and one from which a lost connection has cut the game off.
 */
const SLOW = 45_000;
const CUT_OFF = 12_000;

/** Milliseconds until the second look; each further pause is longer, up to `LONGEST_PAUSE`. */
const PAUSE = 2000;
const LONGEST_PAUSE = 15_000;
/** Milliseconds without a connection after which nobody waits for an answer any more. */
const LONG_GONE = 300_000;

/** Whether a gate before the server has answered in its place: the server is down, or too slow for it. */
export const isFromGate = (request?: ServerRequest): boolean =>
  [502, 503, 504].includes(request?.status ?? 0);

/** Whether no answer came, or none that can be read: the server may have done what it was asked for. */
export const isLost = (record: ErrorRecord, request?: ServerRequest): boolean =>
  record.code === RESTClient.ERROR_CODE_MISC && request?.status !== 403;

function getPatience(request?: ServerRequest): number {
  if (RESTClient.isTimeoutXHR(request)) return SLOW;
  // A server that answers has ended its work, even if nobody can read what it says.
  return request && request.status > 0 && !isFromGate(request) ? 0 : CUT_OFF;
}

/**
 * Looks until the thing was done, or until it won't be done any more. `isHopeless`: whether to give up when it can't
 * look after so many milliseconds.
 */
export async function lookUntilDone(
  look: Look,
  request?: ServerRequest,
  isHopeless = (time: number) => !hasConnection() || time >= CUT_OFF,
): Promise<boolean | undefined> {
  const start = performance.now();
  const patience = getPatience(request);
  for (let pause = PAUSE; ; pause = Math.min(pause * 1.5, LONGEST_PAUSE)) {
    const isDone = await look();
    const time = performance.now() - start;
    if (isDone || time >= LONG_GONE) return isDone;
    if (isDone === undefined ? isHopeless(time) : time >= patience) return isDone;
    const rest = isDone === undefined ? pause : Math.min(pause, patience - time);
    await new Promise(resolve => setTimeout(resolve, rest));
  }
}

/** The number of actions that have ended: what they have changed says nothing about another one. */
let numEnded = 0;

/**
 * Call it before an action leaves: it remembers how things stand, so that they can tell after a lost answer whether the
 * action was done. `proof` and `bag`: see `Action`.
 */
export function prepareToFindOut(proof?: Look | "none", bag?: Bag) {
  const { user } = playing;
  const stock = takeStock();
  const numBefore = numEnded;
  /** A phone without a network sends nothing, unless its word for that is out of date. */
  const isSent = hasConnection();

  return {
    /** Resolves to whether the action was done. Undefined: nobody can tell. */
    async findOut(request: ServerRequest): Promise<boolean | undefined> {
      let isUnclear = proof === "none";
      const look = async () => {
        if (!RESTClient.isOutdated()) RESTClient.markOutdated();
        await catchUp();
        if (RESTClient.isOutdated()) return undefined;
        // One look is enough to show how things stand.
        if (proof === "none") return true;
        if (proof) return proof();
        const hasChanged = numEnded === numBefore ? stock.hasChanged(bag) : undefined;
        isUnclear ||= hasChanged === undefined;
        return hasChanged ?? false;
      };
      const isHopeless = () => !isSent || playing.user !== user || isFromGate(request);
      const isDone = await lookUntilDone(look, request, isHopeless);
      if (isDone === undefined && !isSent) return false;
      return isUnclear ? undefined : isDone;
    },
    listGains: (): Found[] => stock.listGains(),
    end: (): void => {
      numEnded += 1;
    },
  };
}
