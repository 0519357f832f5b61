import { markScreen } from "#core/screen/currentScreen";
import { goTo } from "#core/screen/goTo";
import { showReason } from "#core/screen/showBox";

/**
 * Returns a function that tells why the server refuses, over the screen as it is now: a friend or the player's other
 * device may have changed what it shows. Call it before the action.
 */
export function tellOverScreen(
  address: string,
  tell = (reason: string) => showReason("Hmm.", reason),
): (reason: string) => void {
  const isStillHere = markScreen();
  return reason => {
    const opened = () => tell(reason);
    if (isStillHere()) goTo(address, { force: true, opened });
    else opened();
  };
}
