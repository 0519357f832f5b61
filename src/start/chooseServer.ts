import { readLoginToken } from "#core/server/loginToken";
import { globals } from "#globals";
import { deviceStorage } from "#utils/deviceStorage";

/** Switches a tester's build to another server, which has stored data and a login of its own. */
export function chooseServer(): void {
  const wantsTestServer = deviceStorage.getItem("useTestServer") === "true";
  if (globals.canSwitchServers === true && wantsTestServer) globals.switchToAlternateServer();
  readLoginToken();
}
