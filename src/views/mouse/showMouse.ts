import { globals } from "#globals";
import { openPopup } from "#ui/openPopup";
import type { MousePopupOptions } from "#views/MousePopupView";

/** For a tap on a mouse's picture: who it is, what it fears and, if told, where it lives. */
export async function showMouse(options: MousePopupOptions): Promise<void> {
  if (!globals.objectFactory.getMouse(options.mouseType)) return;
  await openPopup(async () => new (await import("#views/MousePopupView")).MousePopupView(options));
}
