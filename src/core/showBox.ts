import { Dispatcher, type MessageBoxOptions } from "#core/Dispatcher";
import type { Content } from "#ui/markup";

/** A message that the player answers with one button. */
export function showBox(title: Content, message: Content, more: MessageBoxOptions = {}): void {
  Dispatcher.trigger("ui.showMessageBox", {
    title,
    message,
    buttonText: "OK",
    buttonClassName: "gold medium fluid",
    showCloseButton: false,
    overlay: true,
    ...more,
  });
}
