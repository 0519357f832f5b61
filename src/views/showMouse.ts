import { showFault } from "#core/showFault";
import { globals } from "#globals";
import { showPopup } from "#ui/showPopup";
import type { MousePopupOptions } from "#views/MousePopupView";

/** For a tap on a mouse's picture: who it is, what it fears and, if told, where it lives. */
export async function showMouse(options: MousePopupOptions): Promise<void> {
  if (!globals.objectFactory.getMouse(options.mouseType)) return;
  try {
    const { MousePopupView } = await import("#views/MousePopupView");
    showPopup(new MousePopupView(options));
  } catch (error) {
    showFault(error);
  }
}
