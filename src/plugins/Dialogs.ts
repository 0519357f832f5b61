import { callNative, hasService } from "#plugins/NativeRuntime";

const SERVICE = "Dialogs";

/** The phone's own dialog boxes. */
export const Dialogs = {
  isPresent: hasService(SERVICE),

  /** Answers with the number of the chosen button, from 1; 0 when the dialog was dismissed. */
  confirm(
    message: string,
    title: string,
    buttons: string[],
    callback: (button: number) => void,
  ): void {
    callNative(SERVICE, "confirm", [message, title, buttons], callback);
  },
};
