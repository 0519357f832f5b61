import { hasChanged, hasHunted, listGains } from "#core/player/compareStock";
import { type Bag, type Stock, takeStock } from "#core/player/takeStock";
import { RESTClient } from "#core/RESTClient";
import { catchUp } from "#core/server/fetchPlayer";
import { isFromGate } from "#core/server/isLost";
import type { ServerRequest } from "#core/server/ServerRequest";
import type { Found } from "#models/OpenedItem";
import { hasConnection } from "#utils/NetworkUtil";

/** Tells whether something was done. Undefined: it couldn't look. */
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

/** What is to be found out. */
interface Deed {
  /** How things stood before. */
  stock: Stock;
  /** As of `Action`. */
  proof?: Look | "none";
  bag?: Bag;
  /** The lost reply would have told what the player got. After a hunt their bag doesn't tell that. */
  isToRead: boolean;
  /** False: the phone had no network, and so it has sent nothing, unless its word for that was out of date. */
  isSent: boolean;
  /** Whether no other action has ended meanwhile: what that one has changed would be no proof. */
  isAlone: () => boolean;
}

interface End {
  /** Undefined: nobody can tell. */
  isDone: boolean | undefined;
  /** What the player has now and hadn't before, unless a hunt has brought things, too. */
  gains: readonly Found[];
}

/** Finds out what became of an action whose answer is lost. */
export async function findOut(deed: Deed, request: ServerRequest): Promise<End> {
  const isDone = await look(deed, request);
  // Should a server be slow that has lost the connection, too, the player sees it at least later.
  if (!isDone) setTimeout(() => RESTClient.markOutdated(), SLOW);
  return { isDone, gains: listGains(deed.stock) };
}

async function look(
  { stock, proof, bag, isToRead, isSent, isAlone }: Deed,
  request: ServerRequest,
): Promise<boolean | undefined> {
  let isUnclear = proof === "none";
  const lookOnce = async () => {
    if (!RESTClient.isOutdated()) RESTClient.markOutdated();
    await catchUp();
    if (RESTClient.isOutdated()) return undefined;
    // One look is enough to show how things stand.
    if (proof === "none") return true;
    if (proof) return proof();
    const isMixed = !isAlone() || (isToRead && hasHunted(stock));
    const isDone = isMixed ? undefined : hasChanged(stock, bag);
    isUnclear ||= isDone === undefined;
    return isDone ?? false;
  };
  const hasLeft = () => takeStock()?.user !== stock?.user;
  const isHopeless = () => !isSent || isFromGate(request) || hasLeft();
  const isDone = await lookUntilDone(lookOnce, request, isHopeless);
  if (isDone === undefined && !isSent) return false;
  return isUnclear ? undefined : isDone;
}
