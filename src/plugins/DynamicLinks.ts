import { callNative } from "#plugins/NativeRuntime";

/** Links that open the app, or the phone's store first when the app is not installed. */
export const DynamicLinks = {
  /** The link that opened the app, if one did. */
  getPending(callback: (link: { deepLink?: string } | null) => void): void {
    callNative("DynamicLinks", "getPending", [], callback);
  },
};
