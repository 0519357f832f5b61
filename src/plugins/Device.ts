import { callNative, hasService } from "#plugins/NativeRuntime";

/** Facts of the phone's system, from the native runtime. Empty on a plain web page. */
export const Device = {
  platform: "",
  /** The system's version, such as "16.4". */
  version: "",

  load(callback: () => void): void {
    if (!hasService("Device")) {
      callback();
      return;
    }
    callNative<{ platform?: string; version?: string }>(
      "Device",
      "getInfo",
      [],
      info => {
        Device.platform = info?.platform ?? "";
        Device.version = info?.version ?? "";
        callback();
      },
      callback,
    );
  },
};
