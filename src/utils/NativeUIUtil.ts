import { Dialogs } from "#plugins/Dialogs";

interface Question {
  title: string;
  message: string;
  confirm_btn_text: string;
  cancel_btn_text?: string;
  /** Runs only when the player confirms. */
  callback: () => void;
}

/**
 * Asks with the phone's own dialog; that of a web page shows the message alone. `ask` asks in a box of the
 * game.
 */
export function confirmAction(question: Question): void {
  const { title, message, confirm_btn_text, cancel_btn_text = "Cancel", callback } = question;
  if (Dialogs.isPresent) {
    Dialogs.confirm(message, title, [confirm_btn_text, cancel_btn_text], button => {
      if (button === 1) callback();
    });
  } else if (window.confirm(message)) callback();
}
