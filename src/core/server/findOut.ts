import { hasChanged, hasHunted, listGains } from "#core/player/compareSnapshots";
import { type BagChange, type Snapshot, takeSnapshot } from "#core/player/takeSnapshot";
import { RESTClient } from "#core/RESTClient";
import { catchUp } from "#core/server/fetchPlayer";
import { isFromGateway } from "#core/server/isLost";
import type { ServerRequest } from "#core/server/ServerRequest";
import type { Found } from "#models/OpenedItem";
import { hasConnection } from "#utils/NetworkUtil";

/** Tells whether something was done. Undefined: it can't be told at the moment. */
export type Check = () => boolean | undefined | Promise<boolean | undefined>;

/**
 * Milliseconds after which a request that has brought no answer won't be carried out any more: by a slow
 * server, for which the game has stopped waiting, and after the connection was cut.
 */
const SLOW = 45_000;
const CUT_OFF = 12_000;

/** Milliseconds until the second check; each further pause is longer, up to `LONGEST_PAUSE`. */
const PAUSE = 2000;
const LONGEST_PAUSE = 15_000;
/** Milliseconds after which the game stops checking, whatever it knows. */
const GIVE_UP = 300_000;

/** The milliseconds in which the server may still carry out the request. */
function getPatience(request?: ServerRequest): number {
  if (RESTClient.isTimeoutXHR(request)) return SLOW;
  // A server that answers has ended its work, even if its answer can't be read.
  return request && request.status > 0 && !isFromGateway(request) ? 0 : CUT_OFF;
}

/**
 * Checks again and again until the thing was done, or can't be done any more. `isHopeless`: whether to stop
 * when a check after so many milliseconds tells nothing. Each `check` hears how many are left by default.
 */
export async function checkUntilDone(
  check: (rest: number) => ReturnType<Check>,
  request?: ServerRequest,
  isHopeless = (time: number) => !hasConnection() || time + PAUSE > CUT_OFF,
): Promise<boolean | undefined> {
  const start = performance.now();
  const patience = getPatience(request);
  for (let pause = PAUSE; ; pause = Math.min(pause * 1.5, LONGEST_PAUSE)) {
    const isDone = await check(Math.max(start + CUT_OFF - performance.now(), PAUSE));
    const time = performance.now() - start;
    if (isDone || time >= GIVE_UP) return isDone;
    if (isDone === undefined ? isHopeless(time) : time >= patience) return isDone;
    const rest = isDone === undefined ? pause : Math.min(pause, patience - time);
    await new Promise(resolve => setTimeout(resolve, rest));
  }
}

/** An action whose answer is lost. */
export interface LostAction {
  /** The player just before the action. */
  before: Snapshot;
  /** As of `Action`. */
  proof?: Check | "none";
  bag?: BagChange;
  /** The reply would have told what the player got. After a hunt their bag doesn't tell that. */
  isToRead: boolean;
  /** False: the phone reported no network, so most likely nothing was sent. */
  isSent: boolean;
  /** Whether no other action has ended meanwhile. If one has, a change proves nothing. */
  isAlone: () => boolean;
}

export interface Outcome {
  /** Undefined: it can't be told. */
  isDone: boolean | undefined;
  /** What has come into the player's bag. */
  gains: readonly Found[];
  /** A hunt has brought things, too. Then there are no `gains`. */
  isMixed: boolean;
}

/**
 * Finds out what became of an action whose answer is lost. Without a `request` it only looks once: the action
 * has been given up, and was perhaps done since.
 */
export async function findOut(action: LostAction, request?: ServerRequest): Promise<Outcome> {
  const isDone = await (request ? lookUntilKnown(action, request) : lookAgain(action));
  // A slow server may still do it, even after the connection was cut. The player's record then tells.
  if (request && !isDone) setTimeout(() => RESTClient.markOutdated(), SLOW);
  return { isDone, gains: listGains(action.before), isMixed: hasHunted(action.before) };
}

async function lookUntilKnown(
  action: LostAction,
  request: ServerRequest,
): Promise<boolean | undefined> {
  const { before, proof, isSent } = action;
  /** The newest record was there, and told neither yes nor no. */
  let isUnclear = false;
  const check = async () => {
    const isDone = await look(action);
    if (isDone !== undefined || RESTClient.isOutdated()) return isDone;
    isUnclear = true;
    // Nothing will ever tell, so one fresh record is all there is to wait for.
    return proof === "none";
  };
  const hasLeft = () => takeSnapshot()?.user !== before?.user;
  const isHopeless = () => !isSent || isFromGateway(request) || hasLeft();
  const isDone = await checkUntilDone(check, request, isHopeless);
  if (isDone === undefined && !isSent) return false;
  return isUnclear && (!isDone || proof === "none") ? undefined : isDone;
}

/** Looks once more, before what was given up is sent again. */
async function lookAgain(action: LostAction): Promise<boolean | undefined> {
  const answer = typeof action.proof === "function" ? action.proof() : undefined;
  // Who sees already that it was done wants it once more: the next level, or the switch back.
  if (answer === true) return false;
  return answer instanceof Promise ? believe(answer) : look(action);
}

/** Fetches the player's record, and tells by it whether the action was done. */
async function look({ before, proof, bag, isToRead, isAlone }: LostAction) {
  await refresh();
  if (RESTClient.isOutdated() || proof === "none") return undefined;
  if (proof) return believe(proof());
  const isDone = hasChanged(before, bag);
  const isMixed = !isAlone() || (isToRead && hasHunted(before));
  return isDone && isMixed ? undefined : isDone;
}

/** Takes over what a proof tells. If the server was asked for it, that can be younger than the player's record. */
async function believe(answer: ReturnType<Check>): Promise<boolean | undefined> {
  const isDone = await answer;
  if (isDone && answer instanceof Promise) await refresh();
  return isDone;
}

function refresh(): Promise<void> {
  if (!RESTClient.isOutdated()) RESTClient.markOutdated();
  return catchUp();
}
