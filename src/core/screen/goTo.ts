import { Dispatcher, type NavigateOptions } from "#core/Dispatcher";

/** Opens the screen of an address. */
export function goTo(address: string, options?: Omit<NavigateOptions, "trigger">): void {
  Dispatcher.trigger("route.navigate", address, { ...options, trigger: true });
}

/**
 * Opens an address in place of the present one: the way back doesn't lead there again. For what can't be shown:
 * `return redirectTo("camp")`.
 */
export function redirectTo(address: string): undefined {
  goTo(address, { replace: true });
}

/** Opens an address even if it is the present one, because what it shows has changed. */
export const openAnew = (address: string): void => goTo(address, { force: true });
