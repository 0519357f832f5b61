/** What the native app puts into its web view before this page's scripts run. */
interface NativeRuntime {
  /** The services that this app was built with. */
  readonly services: readonly string[];
  exec(
    service: string,
    action: string,
    args: unknown[],
    success: (reply: never) => void,
    failure: (error: never) => void,
  ): void;
}

declare global {
  interface Window {
    nativeRuntime?: NativeRuntime;
    /** Set by the first script of the page: the game starts later than the phone may be ready. */
    phoneReady?: Promise<unknown>;
  }
}

/** Absent on a plain web page. */
export const nativeRuntime = window.nativeRuntime;

if (nativeRuntime)
  window.phoneReady ??= new Promise(resolve =>
    document.addEventListener("deviceready", resolve, { once: true }),
  );

export const hasService = (service: string): boolean =>
  nativeRuntime?.services.includes(service) ?? false;

/**
 * Runs when the phone's services answer: the runtime is there before them. On a plain web page it never runs.
 */
export function whenReady(run: () => void): void {
  window.phoneReady?.then(run);
}

/** Calls a native service. Where the service is absent, neither callback runs. */
export function callNative<Reply = unknown, Failure = unknown>(
  service: string,
  action: string,
  args: unknown[] = [],
  success: (reply: Reply) => void = () => {},
  failure: (error: Failure) => void = () => {},
): void {
  if (hasService(service)) nativeRuntime?.exec(service, action, args, success, failure);
}
