import { Dispatcher } from "#core/Dispatcher";
import { markPlace } from "#core/screen/markPlace";

/**
 * For a screen that changes its address, such as to that of its second tab. Asked for when the screen is made. Once
 * the player is on his way to another screen, the address is that one's.
 */
export function ownAddress(): (address: string) => void {
  const isHere = markPlace();
  return address => {
    if (isHere()) Dispatcher.trigger("route.navigate", address, { replace: true });
  };
}
