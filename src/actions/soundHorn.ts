import { Dispatcher, type HornReply, type HuntRequest } from "#core/Dispatcher";
import { getPlayer } from "#core/player/getPlayer";
import { RESTClient } from "#core/RESTClient";
import { fetchPlayer, IF_LOGGED_IN } from "#core/server/fetchPlayer";
import { isFromGateway, isLost } from "#core/server/isLost";
import { loadFindOut } from "#core/server/loadFindOut";
import type { ServerRequest } from "#core/server/ServerRequest";
import { WexholtEventTracker } from "#core/WexholtEventTracker";
import { getLastActivity, isOwnHunt } from "#models/HuntOutcome";
import { UserModel } from "#models/UserModel";
import {
  hasCaughtStrongMouse,
  hasPurchasedTrap,
  setHasCaughtStrongMouse,
  usesTrainingTrap,
} from "#utils/IntroV2Util";
import { hasConnection } from "#utils/NetworkUtil";
import { nextFrame } from "#utils/nextFrame";
import { anything, number, optional, type Read, record } from "#utils/read";
import { play } from "#utils/SoundUtil";
import { HORN } from "#vars/AudioIdentifiers";

const readTurn = record({
  /** Exactly true when the horn was sounded. The hunt's result stands in the record of the player's trap. */
  success: anything,
  num_passive_entries: optional(number),
  user: anything,
});

/** Milliseconds after which a turn request gives up, and after which the horn can be sounded again at the latest. */
const PATIENCE = 18_000;
const HORN_BACK_DELAY = PATIENCE + 2000;

const FIRST_HORN_EVENTS = [
  "click_first_horn",
  "click_second_horn",
  "click_third_horn",
  "click_fourth_horn",
  "click_fifth_horn",
];

const UNHEARD = "Nobody has heard your horn yet. Please try again.";
const UNKNOWN =
  "Nobody knows yet whether your horn was heard. Sound it again to find out: no hunt is made twice.";

/** Ends the sound of the horn. Undefined while it rests. */
let endSound: (() => void) | undefined;
/** Ends the sound of the latest horn, also after it has ended. */
let latest: (() => void) | undefined;
export const isHornSounding = (): boolean => endSound !== undefined;

/**
 * Sounds the horn, if it is ready, and opens the scene of the hunt. `client_id` tells the server what has
 * sounded it, if it isn't the horn in the header.
 */
export async function soundHorn(client_id?: string): Promise<void> {
  const user = getPlayer();
  if (isHornSounding() || !user.isActiveTurnAllowed()) return;
  const firstHorn = FIRST_HORN_EVENTS[user.get("num_active_turns")];
  if (firstHorn) WexholtEventTracker.logEvent(firstHorn);
  Dispatcher.trigger("ui.removeGuideArrows");
  Dispatcher.trigger("ui.removeMessageBox");
  const cancel = beginSound();
  latest = cancel;
  play(HORN);
  // The first picture after the tap only shows the horn pressed, and so it is there sooner.
  await nextFrame();
  const ask: HuntRequest["ask"] = async whenLost => {
    const reply = await askForHunt(user, client_id, whenLost);
    if (typeof reply === "object" && reply.isHunted) {
      noteStrongMouse(reply.hunter);
      Dispatcher.trigger("user.hornSuccess", user);
    }
    cancel();
    // The scene may be closed by now. Another horn tells its own end, and another player has sounded none.
    return latest === cancel && getPlayer() === user ? reply : undefined;
  };
  Dispatcher.trigger("ui.openHunt", { ask, cancel });
}

/** A better trap first catches the mouse that broke the training trap. */
function noteStrongMouse(hunter: UserModel): void {
  const isCaught = getLastActivity(hunter.getTrap()).class_name.includes("catchsuccess");
  if (isCaught && hasPurchasedTrap() && !usesTrainingTrap() && !hasCaughtStrongMouse())
    setHasCaughtStrongMouse(true);
}

/** Returns what ends this sound, and no later one. */
function beginSound(): () => void {
  const end = () => {
    clearTimeout(timer);
    if (endSound !== end) return;
    endSound = undefined;
    Dispatcher.trigger("user.hornChanged");
  };
  const timer = setTimeout(end, HORN_BACK_DELAY);
  endSound = end;
  Dispatcher.trigger("user.hornChanged");
  return end;
}

const askForHunt = (
  user: UserModel,
  client_id?: string,
  whenLost?: () => void,
): ReturnType<HuntRequest["ask"]> =>
  new Promise(resolve => {
    const before = user.get("last_activeturn_timestamp");
    const last_passiveturn_timestamp = user.get("last_passiveturn_timestamp");
    RESTClient.post("action/turn/me", {
      read: readTurn,
      timeout: PATIENCE,
      data: { last_passiveturn_timestamp, ...(client_id && { client_id }) },
      success: (reply, _statusText, request) => resolve(readReply(reply, request, user)),
      error: (failure, request) => {
        if (isLost(failure, request)) {
          whenLost?.();
          resolve(findHunt(user, before, request));
        } else {
          resolve(undefined);
          return false;
        }
      },
    });
  });

const readReply = (
  { success, num_passive_entries, user: sent }: Read<typeof readTurn>,
  request: ServerRequest,
  user: UserModel,
): HornReply => ({
  isHunted: success === true,
  hunter: sent && !RESTClient.isNewest(request) ? new UserModel(sent) : user,
  numPassiveEntries: num_passive_entries,
});

/** The answer was lost, and perhaps not the hunt: the player's record tells. */
async function findHunt(
  user: UserModel,
  before: number,
  request: ServerRequest,
): ReturnType<HuntRequest["ask"]> {
  const hasHunted = () => user.get("last_activeturn_timestamp") !== before;
  const check = async (timeout: number) =>
    (await fetchPlayer({ ...IF_LOGGED_IN, timeout })) || hasHunted() ? hasHunted() : undefined;
  // A second horn makes no second hunt, so nobody has to wait for a slow server.
  const patient = RESTClient.isTimeoutXHR(request) ? undefined : request;
  const isDown = isFromGateway(request);
  const isDone = await loadFindOut()
    .then(({ checkUntilDone }) => checkUntilDone(check, patient, isDown ? () => true : undefined))
    .catch(() => undefined);
  if (isDone) return { isHunted: isOwnHunt(getLastActivity(user.getTrap())), hunter: user };
  if (isDone === false) return UNHEARD;
  if (hasConnection() && !isDown) return UNKNOWN;
  RESTClient.onError(request, "api.failure");
  return undefined;
}
