import type { PurchaseManager } from "#core/PurchaseManager";
import type { ObjectFactory } from "#factories/ObjectFactory";
import type { AppRouter } from "#routers/AppRouter";
import type { AppView } from "#views/AppView";
import { settings } from "../settings";

/** The build's settings and, once start-up has filled them in, the objects of which there is only one. */
export const globals = {
  ...settings,
  callbackurl: settings.callbackurl || new URL("./", location.href).href,
  switchToAlternateServer(): void {
    globals.appid = settings.alternateAppid;
    globals.callbackurl = settings.alternateCallbackurl;
  },

  /** Sent with every request to the game server; null when logged out. Never log it. */
  loginToken: null as string | null,

  appView: undefined as unknown as AppView,
  purchaseManager: undefined as unknown as PurchaseManager,
  router: undefined as unknown as AppRouter,
  objectFactory: undefined as unknown as ObjectFactory,
};
