import { markScreen } from "#core/screen/currentScreen";
import { showFault } from "#core/screen/showFault";
import { showWait } from "#core/screen/showLoader";
import { type Popup, showPopup } from "#ui/showPopup";
import type { View } from "#ui/View";

/** What the player has tapped last. Whoever taps again while a popup loads gets one, and not two. */
let wanted: unknown;

/**
 * Opens a popup whose module loads only now: `openPopup(async () => new (await import(…)).SomeView())`. What it shows is
 * there before it opens. Without a view the player has been told already.
 */
export async function openPopup(load: () => Promise<View | undefined>, box?: Popup): Promise<void> {
  const isStillHere = markScreen();
  const isWanted = () => wanted === load && isStillHere();
  wanted = load;
  try {
    const view = await showWait("Loading...", load, isWanted);
    if (view && isWanted()) showPopup(view, box);
    else view?.close();
  } catch (error) {
    showFault(error);
  }
}
