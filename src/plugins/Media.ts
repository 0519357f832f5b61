import { callNative, hasService } from "#plugins/NativeRuntime";

const SERVICE = "Media";

type Callback = () => void;

/** The phone's own player for short sounds, each known by its identifier. */
export const Media = {
  isPresent: hasService(SERVICE),

  load(identifier: string, path: string, onLoaded: Callback, onFailed: Callback): void {
    const volume = 1;
    const voices = 1;
    const delay = 0;
    callNative(SERVICE, "load", [identifier, path, volume, voices, delay], onLoaded, onFailed);
  },
  /** The phone answers twice: when the sound starts and when it has ended. */
  play(identifier: string, onPlayed: Callback, onFailed: Callback): void {
    callNative(SERVICE, "play", [identifier], onPlayed, onFailed);
  },
  loop(identifier: string, onStarted: Callback, onFailed: Callback): void {
    callNative(SERVICE, "loop", [identifier], onStarted, onFailed);
  },
  stop(identifier: string): void {
    callNative(SERVICE, "stop", [identifier]);
  },
  unload(identifier: string): void {
    callNative(SERVICE, "unload", [identifier]);
  },
};
