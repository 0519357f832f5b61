import { Dispatcher, type MessageBoxOptions } from "#core/Dispatcher";
import { type Content, sentence } from "#utils/markup";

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

/** The server's own words, or a general sentence if it has none. */
const inWords = (reason: string | undefined): Content =>
  sentence(reason || "An error occurred, please try again.");

/** Shows why the server refuses. */
export const showReason = (
  title: Content,
  reason: string | undefined,
  more?: MessageBoxOptions,
): void => showBox(title, inWords(reason), more);

/** Closes the box before the step. For `buttonCallback`, which otherwise leaves the box open. */
export const closeThen =
  (run: () => unknown) =>
  (close: () => void): void => {
    close();
    run();
  };
