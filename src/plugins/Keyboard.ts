import { callNative } from "#plugins/NativeRuntime";

/** The phone's on-screen keyboard. */
export const Keyboard = {
  /** The page becomes smaller while the keyboard is up, instead of being covered. */
  shrinkView: (isShrunk: boolean): void => callNative("Keyboard", "shrinkView", [isShrunk]),
  hideFormAccessoryBar: (isHidden: boolean): void =>
    callNative("Keyboard", "hideFormAccessoryBar", [isHidden]),
};
