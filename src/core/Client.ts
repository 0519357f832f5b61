import { globals } from "#globals";
import { ZFDataBridge } from "#plugins/ZFDataBridge";
import { now } from "#utils/DateUtil";
import { deviceStorage } from "#utils/deviceStorage";

/** Facts that the native side tells at the start. On a web page they stay null. */
const properties = {
  isAppNative: null as unknown,
  appStore: null as string | null,
  clientVersion: null as string | null,
  numNativeBootups: null as unknown,
  operatingSystem: null as string | null,
};

/**
 * Pictures of the start page for events, each with the time in which it shows. Where two overlap, the first
 * wins.
 */
const SPLASHES = [
  ["christmas", "2022-12-06T16:00:00Z", "2023-01-04T16:00:00Z"],
  ["springHunt", "2023-03-28T15:00:00Z", "2023-04-25T15:00:00Z"],
  ["halloween", "2022-10-12T16:00:00Z", "2022-11-02T16:00:00Z"],
  ["relicHunter", "2022-11-09T16:00:00Z", "2022-11-29T16:00:00Z"],
  ["lunarNewYear", "2023-01-17T16:00:00Z", "2023-01-31T16:00:00Z"],
  ["birthday", "2023-02-28T16:00:00Z", "2023-03-28T16:00:00Z"],
] as const;

/** The store whose products and prices a web page shows. */
export const WEB_STORE = "apple";

/** What the app knows about the device and the build. */
export const Client = {
  properties,
  /** Names this client to the server. */
  ident: globals.clientIdPrefix,
  identify: (platform = "Webapp"): string =>
    (Client.ident = [globals.clientIdPrefix, platform.replaceAll(" ", "")]
      .filter(Boolean)
      .join(":")),
  gameVersion: null as string | number | null,
  devMode: false,
  testMode: false,

  /** Asks the native side for the device's facts. */
  myInitialize(callback: () => void): void {
    ZFDataBridge.fetch(Object.keys(properties), reply => {
      Object.assign(properties, readFacts(reply));
      callback();
    });
  },

  getVersion: () => properties.clientVersion,
  getAppStore: () => properties.appStore,
  getOperatingSystem: () => properties.operatingSystem,
  getIdentifier: () => Client.ident,
  getGameVersion: () => Client.gameVersion,

  /** Any answer of the native side counts, "false" included. */
  isNative: () => properties.isAppNative !== null,
  isiOS: () => properties.operatingSystem === "ios",
  isAndroid: () => properties.operatingSystem === "android",
  isiPad: () => Client.isNative() && Client.isiOS() && window.innerWidth >= 768,
  isRetina: () => (window.devicePixelRatio || 1) >= 2 || window.innerWidth >= 768,
  isDevMode: () => Client.devMode,
  isTestMode: () => Client.testMode,
  isProduction: () => globals.appid === globals.productionAppid,

  /** The class of the splash, by the event that is on. */
  getEventSplashCss(): string {
    const isOn = ([, start, end]: (typeof SPLASHES)[number]) =>
      now() >= new Date(start) && now() < new Date(end);
    return SPLASHES.find(isOn)?.[0] ?? "default";
  },
  isChristmas: () => Client.getEventSplashCss() === "christmas",

  /** The device's storage, apart for each configured server. */
  localStorage: {
    isKept: (key: string): boolean => deviceStorage.isKept(`${globals.appid}:${key}`),
    setItem: (key: string, value: unknown): void =>
      deviceStorage.setItem(`${globals.appid}:${key}`, String(value)),
    getItem: (key: string): string | null => deviceStorage.getItem(`${globals.appid}:${key}`),
    removeItem: (key: string): void => deviceStorage.removeItem(`${globals.appid}:${key}`),
  },
};

/** The facts in the bridge's JSON text. Anything else is no reason to stop the start: no facts. */
function readFacts(reply: unknown): Partial<typeof properties> | null {
  try {
    return JSON.parse(String(reply), readTruth);
  } catch {
    return null;
  }
}

/** Truth values come over the bridge as words. */
function readTruth(_name: string, value: unknown): unknown {
  if (value === "true") return true;
  return value === "false" ? false : value;
}
