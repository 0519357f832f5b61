import { RESTClient } from "#core/RESTClient";
import { ObjectFactory } from "#factories/ObjectFactory";
import { globals } from "#globals";

/** Whether the game has started. After a start that failed there is nothing to go on with. */
export const hasStarted = (): boolean =>
  globals.router.isStarted && globals.objectFactory.state === ObjectFactory.STATE_LOADED;

/**
 * Fetches the handshake, then the catalogue, whose "loaded" starts the player's session. Also used to go on
 * after a failure.
 */
export function contactServer(): void {
  RESTClient.initialize({
    success: () => {
      globals.router.pause();
      globals.objectFactory.load();
    },
  });
}
