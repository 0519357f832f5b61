import { Network } from "#plugins/Network";

/** Whether the phone, or else the browser, has a network. True says little: the network may lead nowhere. */
export const hasConnection = (): boolean =>
  Network.connectionType ? Network.connectionType !== "none" : navigator.onLine;
