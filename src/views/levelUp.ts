import { Client } from "#core/Client";
import { Dispatcher } from "#core/Dispatcher";
import { playerKey } from "#core/player/playerKey";
import type { UserModel } from "#models/UserModel";

/** The key under which the device remembers the last title whose promotion the player has seen. */
const keyOf = (user: UserModel): string => playerKey("AppView:titleId", user);

const rememberTitle = (user: UserModel): void =>
  Client.localStorage.setItem(keyOf(user), user.get("title_id"));

/** Shows a promotion that may have come while the player was away from this device. */
export function checkForLevelUp(user: UserModel, isWanted: () => boolean): void {
  const title = user.get("title_id");
  if (!title) return;
  const seenTitle = Client.localStorage.getItem(keyOf(user));
  if (seenTitle === null) rememberTitle(user);
  else if (Number(seenTitle) !== title) showLevelUpView(user, isWanted);
}

/** Shows the celebration of a promotion. `isWanted` is asked once more when it has loaded. */
export async function showLevelUpView(user: UserModel, isWanted: () => boolean): Promise<void> {
  rememberTitle(user);
  const { LevelUpView } = await import("#views/LevelUpView");
  if (!isWanted()) return;
  Dispatcher.trigger("ui.showOverlayView", {
    view: new LevelUpView(),
    centered: false,
    overlay: true,
    replace: false,
    // The box often waits behind a hunt, which the player may leave for another screen.
    uninterruptible: true,
  });
}
