import { Dispatcher, type MessageBoxOptions } from "#core/Dispatcher";
import type { View } from "#ui/View";

export interface Popup extends Omit<MessageBoxOptions, "view" | "message"> {
  /** The popup stays when the player goes to another screen. */
  outlivesScreen?: boolean;
}

/**
 * Shows a view in a box with a close button. Without a `title` the view's template begins with `popupTitle`.
 */
export function showPopup(view: View, { outlivesScreen = false, ...box }: Popup = {}): void {
  if (!outlivesScreen) view.listenTo(Dispatcher, "ui.leaveScreen", () => view.close());
  Dispatcher.trigger("ui.showMessageBox", { view, overlay: true, ...box });
}
