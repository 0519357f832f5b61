import { Client } from "#core/Client";
import { Dispatcher } from "#core/Dispatcher";
import { playerKey } from "#core/player/playerKey";
import { globals } from "#globals";
import type { UserModel } from "#models/UserModel";

/** The key under which the device remembers the player's last title. */
const keyOf = (user: UserModel): string => playerKey("AppView:titleId", user);

const rankOf = (titleId: number | string | null): number =>
  globals.objectFactory.getTitle(titleId)?.getRank() ?? 0;

/** Shows a promotion that may have come while the player was away from this device. */
export function checkForLevelUp(user: UserModel, isWanted: () => boolean): void {
  const key = keyOf(user);
  if (Client.localStorage.getItem(key) !== null) showLevelUpView(user, isWanted);
  else if (user.get("title_id")) Client.localStorage.setItem(key, user.get("title_id"));
}

/**
 * Celebrates the player's title if it is higher than the last one: who loses a title and wins it back is promoted
 * again. `isWanted` is asked once more when the celebration has loaded.
 */
export async function showLevelUpView(user: UserModel, isWanted: () => boolean): Promise<void> {
  const title = user.get("title_id");
  if (!title) return;
  const lastTitle = Client.localStorage.getItem(keyOf(user));
  Client.localStorage.setItem(keyOf(user), title);
  if (rankOf(title) <= rankOf(lastTitle)) return;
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
