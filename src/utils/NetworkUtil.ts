import { Network } from "#plugins/Network";

/** False only when the phone says that it has no connection; a web page never knows. */
export const hasConnection = (): boolean => Network.connectionType !== "none";
