import { RESTClient } from "#core/RESTClient";
import { ObjectFactory } from "#factories/ObjectFactory";
import { globals } from "#globals";

/** Whether there is a game to go on with. After a start that failed there is none. */
export const hasStarted = (): boolean =>
  globals.router.isStarted && globals.objectFactory.state === ObjectFactory.STATE_LOADED;

/** Handshake, then the catalogue, whose "loaded" starts the player's session. Also the way back after a failure. */
export function contactServer(): void {
  RESTClient.initialize({
    success: () => {
      globals.router.pause();
      globals.objectFactory.load();
    },
  });
}
