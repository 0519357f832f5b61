import type { PurchaseManager } from "#core/PurchaseManager";
import type { ObjectFactory } from "#factories/ObjectFactory";
import type { AppRouter } from "#routers/AppRouter";
import type { AppView } from "#views/AppView";
import { settings } from "../settings";

/** There is one of each. Start-up makes them before anything asks for them. */
interface Singletons {
  appView: AppView;
  purchaseManager: PurchaseManager;
  router: AppRouter;
  objectFactory: ObjectFactory;
}

/** The build's settings, the login, and what there is one of. */
export const globals = {
  ...settings,
  callbackurl: settings.callbackurl || new URL("./", location.href).href,
  switchToAlternateServer(): void {
    globals.appid = settings.alternateAppid;
    globals.callbackurl = settings.alternateCallbackurl;
  },

  /** Sent with every request to the game server; null when logged out. Never log it. */
  loginToken: null as string | null,

  ...({} as Singletons),
};
