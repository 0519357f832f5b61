import { loadCleaner } from "#ui/markup";
import { quietMoment } from "#utils/quietMoment";
import { loadTrayDrawings } from "#views/NavigationBarView";

/** What the first screen does without: piece by piece, so that no tap has to wait for it. */
export async function loadTheRest(): Promise<void> {
  for (const load of [loadCleaner, loadTrayDrawings]) {
    await quietMoment();
    // Whoever needs it later asks again.
    await load().catch(() => {});
  }
}
