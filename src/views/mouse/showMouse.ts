import { globals } from "#globals";
import { openPopup } from "#ui/openPopup";
import type { MousePopupOptions } from "#views/MousePopupView";

/**
 * Tells about a mouse whose picture was tapped: the power types against it and, if given, the places where it
 * lives.
 */
export async function showMouse(options: MousePopupOptions): Promise<void> {
  if (!globals.objectFactory.getMouse(options.mouseType)) return;
  await openPopup(async () => new (await import("#views/MousePopupView")).MousePopupView(options));
}
