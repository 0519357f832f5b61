import { soundHorn } from "#actions/soundHorn";
import { Dispatcher } from "#core/Dispatcher";
import { Session } from "#core/Session";
import { runAction } from "#core/server/runAction";
import { UserSettings } from "#core/UserSettings";
import type { UserModel } from "#models/UserModel";

const SCHEME = "zanderfell:";
const DELAY = 100;
/** Tells the server what has sounded the horn. */
const CLIENT_ID = "Widget:iOS";

/**
 * Called by the phone when it opens the game with "zanderfell://hunt", "…countdown" or "…nobait", for
 * instance from the widget.
 */
export function handleOpenURL(url: string): void {
  const [scheme, , word] = url.split("/");
  if (scheme !== SCHEME) return;
  const user = Session.getUser();
  if (user && Session.hasUser()) setTimeout(() => follow(word, user), DELAY);
  else if (word === "hunt")
    // The link waits for the first screen, whose loader would close the hunt.
    Dispatcher.once("session.started", () =>
      Dispatcher.once("ui.gameContent", () => setTimeout(soundHorn, DELAY, CLIENT_ID)),
    );
}

function follow(word: string | undefined, user: UserModel): void {
  if (word === "hunt") soundHorn(CLIENT_ID);
  if (UserSettings.isEnabled("isAutoUpdateUser")) return;
  const isHornReady = document.querySelector(".hornTimerView.readyToHunt") !== null;
  const hasBait = user.getTrap().get("bait_id") != null;
  if ((word === "countdown" && isHornReady) || (word === "nobait" && hasBait)) refresh();
}

const refresh = (): Promise<boolean> =>
  runAction("action/passiveturn", { message: "Refreshing Hunting Data..." });
