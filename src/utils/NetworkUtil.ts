import { Network } from "#plugins/Network";

/** The phone's word, or where it has none the browser's. True says little: the network may lead nowhere. */
export const hasConnection = (): boolean =>
  Network.connectionType ? Network.connectionType !== "none" : navigator.onLine;
