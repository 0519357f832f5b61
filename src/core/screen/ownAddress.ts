import { Dispatcher } from "#core/Dispatcher";
import { markScreen } from "#core/screen/currentScreen";

/**
 * Lets a screen change the address, for instance to that of its second tab. Call it when the screen is made.
 * It does nothing once the player is on the way to another screen. Without `replace`, Back leads to the address
 * before.
 */
export function ownAddress({ replace = true } = {}): (address: string) => void {
  const isHere = markScreen();
  return address => {
    if (isHere()) Dispatcher.trigger("route.navigate", address, { replace });
  };
}
