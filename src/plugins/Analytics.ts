/*
 * Passes the analytics on/off choice to the native app; without that service, nothing happens.
 */
import { callNative } from "#plugins/NativeRuntime";

export const Analytics = {
  setEnabled(isEnabled: boolean): void {
    callNative("Analytics", "setEnabled", [isEnabled]);
  },
};
