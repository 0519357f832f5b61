import { callNative } from "#plugins/NativeRuntime";

/** The running app itself. */
export const AppControl = {
  exit: (): void => callNative("AppControl", "exit"),
};
