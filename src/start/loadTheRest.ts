import { loadCleaner } from "#utils/markup";
import { quietMoment } from "#utils/quietMoment";
import { loadTrayDrawings } from "#views/NavigationBarView";

/** Setups that an older version kept on the device go to the server. */
async function sendOldSetups(): Promise<void> {
  const { FavouriteTrapSetups } = await import("#core/FavouriteTrapSetups");
  FavouriteTrapSetups.removeLocalStorage();
}

/** Loads what the first screen can do without, one piece at a time so that no tap has to wait. */
export async function loadTheRest(): Promise<void> {
  for (const load of [loadCleaner, loadTrayDrawings, sendOldSetups]) {
    await quietMoment();
    // What fails to load now is loaded when it is needed.
    await load().catch(() => {});
  }
}
