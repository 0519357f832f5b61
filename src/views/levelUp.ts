import { Client } from "#core/Client";
import { Dispatcher } from "#core/Dispatcher";
import { getPlayer } from "#core/player/getPlayer";
import { playerKey } from "#core/player/playerKey";
import { globals } from "#globals";
import type { UserModel } from "#models/UserModel";
import type { View } from "#ui/View";

/** The celebration that is shown, or waits behind a hunt. */
let celebration: View | undefined;

const rankOf = (titleId: number | string | null): number =>
  globals.objectFactory.getTitle(titleId)?.getRank() ?? 0;

/**
 * Celebrates the player's title if it is higher than the last one that this device knows: who loses a title and
 * wins it back is promoted again. The title is known when the player has closed the celebration. `isNew`: it has
 * changed just now.
 */
export async function celebrateTitle(user: UserModel, isNew = false): Promise<void> {
  const title = user.get("title_id");
  if (!title) return;
  const key = playerKey("AppView:titleId", user);
  const remember = () => Client.localStorage.setItem(key, user.get("title_id"));
  const lastTitle = Client.localStorage.getItem(key);
  const isKnown = lastTitle === null ? !isNew : rankOf(title) <= rankOf(lastTitle);
  if (isKnown) {
    remember();
    return;
  }
  const { LevelUpView } = await import("#views/LevelUpView");
  if (celebration?.isClosed === false || user !== getPlayer()) return;
  celebration = new LevelUpView().on("close", remember);
  Dispatcher.trigger("ui.showOverlayView", {
    view: celebration,
    centered: false,
    overlay: true,
    replace: false,
    // The box often waits behind a hunt, which the player may leave for another screen.
    uninterruptible: true,
  });
}
