import { Dispatcher, type NavigateOptions } from "#core/Dispatcher";

/** Opens the screen of an address. */
export function goTo(address: string, options?: Omit<NavigateOptions, "trigger">): void {
  Dispatcher.trigger("route.navigate", address, { ...options, trigger: true });
}

/** In place of the address where the player is: his way back doesn't lead there again. */
export const redirectTo = (address: string): void => goTo(address, { replace: true });

/** Also when the player is there already: what he sees has changed. */
export const openAnew = (address: string): void => goTo(address, { force: true });
