import { RESTClient } from "#core/RESTClient";
import { globals } from "#globals";

/** Handshake, then the catalogue, whose "loaded" starts the player's session. Also the way back after a failure. */
export function contactServer(): void {
  RESTClient.initialize({ success: () => globals.objectFactory.load() });
}
