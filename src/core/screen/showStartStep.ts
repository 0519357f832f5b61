import { Dispatcher } from "#core/Dispatcher";
import type { Content } from "#utils/markup";

/**
 * Shows the present step of the start. The box stays until the next step or the first screen takes its place.
 */
export function showStartStep(title: Content, extraClassName = "bootstrapLoader"): void {
  Dispatcher.trigger("ui.showMessageBox", { title, extraClassName, showCloseButton: false });
}
