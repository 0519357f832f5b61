import { Dispatcher } from "#core/Dispatcher";
import type { Content } from "#utils/markup";

/** Tells what the start is busy with. The box stays until the next step or the first screen takes its place. */
export function showStartStep(title: Content, extraClassName = "bootstrapLoader"): void {
  Dispatcher.trigger("ui.showMessageBox", { title, extraClassName, showCloseButton: false });
}
