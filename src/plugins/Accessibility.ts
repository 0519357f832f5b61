import { callNative } from "#plugins/NativeRuntime";

/** The size in which Android draws the page's text. */
export const Accessibility = {
  usePreferredTextZoom: (isUsed: boolean): void =>
    callNative("Accessibility", "usePreferredTextZoom", [isUsed]),
  setTextZoom: (percent: number): void => callNative("Accessibility", "setTextZoom", [percent]),
};
