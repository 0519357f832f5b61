/*
 * Starts the app by wiring its parts together, then lets events drive the rest. On a phone `start`
 * waits for the native runtime and the device data; in a browser it runs at once. It fills the
 * shared `globals`, attaches the listeners and only then contacts the server. The object factory's
 * "loaded" event leads to `startSession`, which asks for the player and opens the router once that
 * succeeds.
 */
import "./ui/theme.css";
import "./ui/splash.css";
import { Client } from "#core/Client";
import { Dispatcher } from "#core/Dispatcher";
import { LimitedDonationRewards } from "#core/LimitedDonationRewards";
import { NotificationManager } from "#core/NotificationManager";
import { PurchaseManager } from "#core/PurchaseManager";
import { RESTClient } from "#core/RESTClient";
import { Session } from "#core/Session";
import { showStartStep } from "#core/screen/showStartStep";
import { contactServer } from "#core/server/contactServer";
import { catchUp } from "#core/server/fetchPlayer";
import { UserSettings } from "#core/UserSettings";
import { ObjectFactory } from "#factories/ObjectFactory";
import { globals } from "#globals";
import { Device } from "#plugins/Device";
import { Facebook } from "#plugins/Facebook";
import { nativeRuntime, whenReady } from "#plugins/NativeRuntime";
import { AppRouter } from "#routers/AppRouter";
import { answerTaps } from "#start/answerTaps";
import { awaitPings } from "#start/awaitPings";
import { chooseServer } from "#start/chooseServer";
import { handleOpenURL } from "#start/deepLinks";
import {
  onAPIError,
  onAPIFailure,
  onAPINetworkError,
  onAPITimeout,
  onPlayerMissing,
  showPage,
} from "#start/failures";
import { fixViewport } from "#start/fixViewport";
import { loadTheRest } from "#start/loadTheRest";
import { preparePhone } from "#start/preparePhone";
import { reportScriptErrors } from "#start/reportScriptErrors";
import { showMill } from "#start/showMill";
import { preloadAmbientMusic, preloadFX } from "#utils/SoundUtil";
import { CLICK, HORN, JOIN_THE_HUNT, MAIN_THEME, METAL_DRUM } from "#vars/AudioIdentifiers";
import { AppView } from "#views/AppView";

/*
 * Start-up, in the order of events: page, phone, handshake, catalogue, player, first screen.
 * Each step begins when the one before it has answered.
 */

const root = document.getElementById("app") as HTMLElement;

fixViewport();
root.classList.add(Client.getEventSplashCss());
// The phone calls `handleOpenURL`; `globals` is for looking into a running game from the browser's console.
Object.assign(window, { handleOpenURL, globals });
// In a browser `start` runs while this module is still being evaluated, so `root` must be assigned
// above this line.
if (nativeRuntime) whenReady(() => Device.load(() => Client.myInitialize(start)));
else start();

function start(): void {
  // An app without its social-network service is not complete: it stays on the splash.
  if (Client.isNative() && !Facebook.isPresent) return;
  if (Client.isNative()) preparePhone();
  reportScriptErrors();
  answerTaps();
  chooseServer();
  buildEnvironment();
  preloadSounds();
  contactServer();
  showMill(root);
}

/**
 * The singletons in `globals` are undefined until assigned here, although their types say
 * otherwise. Code that reads one must run later than its assignment.
 */
function buildEnvironment(): void {
  // `Device.platform` is read only on a phone, where `Device.load` has called back before `start`.
  Client.identify(Client.isNative() ? Device.platform : undefined);
  globals.appView = new AppView(root);
  showStartStep("Locating Duvidaz...");
  globals.purchaseManager = new PurchaseManager();
  globals.router = new AppRouter();
  // Takes the store from the purchase manager, which must therefore exist first.
  globals.objectFactory = new ObjectFactory(globals.purchaseManager.appStore);

  RESTClient.on("api.error", onAPIError);
  RESTClient.on("api.failure", onAPIFailure);
  RESTClient.on("api.networkError", onAPINetworkError);
  RESTClient.on("api.timeout", onAPITimeout);
  RESTClient.on("player.outdated", catchUp);
  Dispatcher.on("session.updateUser", record => Session.updateUser(record));
  // An expired login doesn't arrive here: the factory hands that to `RESTClient.onError` instead.
  globals.objectFactory.on("failed", showPage);
  // Comes when the last list is in, from the device or the server. Another completed `load`
  // triggers it again.
  globals.objectFactory.on("loaded", startSession);

  LimitedDonationRewards.initialize();
  NotificationManager.initialize();
  awaitPings();
  // Listens to one event per setting, such as "change:isHornNotificationEnabled".
  for (const notice of ["isHornNotificationEnabled", "isInactiveNotificationEnabled"] as const)
    UserSettings.on(`change:${notice}`, () => {
      Session.seedWidget(false);
      NotificationManager.cancelAllIfNecessary();
    });
}

function startSession(): void {
  globals.purchaseManager.syncProductData();
  Session.start({
    success: user => {
      Session.settleIn(user);
      globals.router.startHistory();
      loadTheRest();
    },
    error: (_user, request) => onPlayerMissing(request),
  });
  // Stands outside the callbacks, so it doesn't depend on the player being found.
  globals.objectFactory.readAhead();
}

/**
 * Called before the server is contacted, so the sounds wait for neither catalogue nor login.
 */
function preloadSounds(): void {
  preloadFX(CLICK, "audio/click.mp3");
  preloadFX(HORN, "audio/horn.mp3");
  preloadFX(METAL_DRUM, "audio/metal_drum.mp3");
  preloadAmbientMusic(JOIN_THE_HUNT, "audio/join_the_hunt.mp3");
  preloadAmbientMusic(MAIN_THEME, "audio/main_theme.mp3");
}
