import { loadFindOut } from "#core/server/loadFindOut";
import { loadCleaner } from "#utils/markup";
import { quietMoment } from "#utils/quietMoment";
import { loadTrayDrawings } from "#views/NavigationBarView";

/** Sends setups that an older version kept on the device to the server. */
async function sendOldSetups(): Promise<void> {
  const { FavouriteTrapSetups } = await import("#core/FavouriteTrapSetups");
  FavouriteTrapSetups.removeLocalStorage();
}

/** Loads what the first screen can do without, one piece at a time so that no tap has to wait. */
export async function loadTheRest(): Promise<void> {
  for (const load of [loadFindOut, loadCleaner, loadTrayDrawings, sendOldSetups]) {
    await quietMoment();
    // A module that fails to load now is loaded when it is needed.
    await load().catch(() => {});
  }
}
