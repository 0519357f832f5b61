import { callNative } from "#plugins/NativeRuntime";

const SERVICE = "LocalNotification";

/** A notice that the phone itself raises at a set time, whether the app runs or not. */
export interface LocalNotice {
  id: number;
  text: string;
  /** Milliseconds since 1970. */
  at: number;
  /** Lights up a sleeping screen. */
  wakeup?: boolean;
  /** Gives the notice the answer buttons that the native side keeps for this category. */
  category?: string;
  data?: Record<string, string>;
  /** After a tap, these two wait for the page as a native message of `ZFDataBridge`. */
  command?: string;
  payload?: string;
}

export const LocalNotification = {
  /** Hands notices to the phone. A notice replaces the one that still waits under the same id. */
  schedule(notices: LocalNotice[]): void {
    callNative(SERVICE, "schedule", notices);
  },
  cancel(id: number): void {
    callNative(SERVICE, "cancel", [id]);
  },
  /** Asks whether notices may appear. The phone asks the player the first time, and remembers the answer. */
  requestPermission(answer: (isGranted: boolean) => void): void {
    callNative(SERVICE, "requestPermission", [], answer, () => answer(false));
  },
  /** Runs at every tap on a notice, and at once for the tap that started the app. */
  watchTaps(run: (notice: { id?: number | string }) => void): void {
    callNative(SERVICE, "watchTaps", [], run);
  },
};
