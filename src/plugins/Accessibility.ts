import { callNative } from "#plugins/NativeRuntime";

/** How large Android draws the page's text. */
export const Accessibility = {
  usePreferredTextZoom: (isUsed: boolean): void =>
    callNative("Accessibility", "usePreferredTextZoom", [isUsed]),
  setTextZoom: (percent: number): void => callNative("Accessibility", "setTextZoom", [percent]),
};
