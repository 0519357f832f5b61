import { globals } from "#globals";
import { ZFDataBridge } from "#plugins/ZFDataBridge";
import { now } from "#utils/DateUtil";

interface DeviceFacts {
  isAppNative: unknown;
  operatingSystem: string | null;
  appStore: string | null;
  clientVersion: string | null;
  isEmulator: unknown;
  numNativeBootups: unknown;
}

type EventWindow = readonly [start: string, end: string];

const CHRISTMAS: EventWindow = ["2022-12-06T16:00:00.000Z", "2023-01-04T16:00:00.000Z"];
const EASTER: EventWindow = ["2023-03-28T15:00:00.000Z", "2023-04-25T15:00:00.000Z"];
const HALLOWEEN: EventWindow = ["2022-10-12T16:00:00.000Z", "2022-11-02T16:00:00.000Z"];
const RELIC_HUNTER: EventWindow = ["2022-11-09T16:00:00.000Z", "2022-11-29T16:00:00.000Z"];
const LUNAR_NEW_YEAR: EventWindow = ["2023-01-17T16:00:00.000Z", "2023-01-31T16:00:00.000Z"];
const BIRTHDAY: EventWindow = ["2023-02-28T16:00:00.000Z", "2023-03-28T16:00:00.000Z"];

const properties: DeviceFacts = {
  isAppNative: null,
  operatingSystem: null,
  appStore: null,
  clientVersion: null,
  isEmulator: null,
  numNativeBootups: null,
};

/** What the app knows about the device and the build. */
export const Client = {
  properties,
  /** Names this client to the server. */
  ident: globals.clientIdPrefix,
  gameVersion: null as string | number | null,
  devMode: false,
  testMode: false,

  /** Asks the native side for the device's facts. */
  myInitialize(callback: () => void): void {
    const idents = ["isAppNative", "appStore", "clientVersion", "numNativeBootups"];
    ZFDataBridge.fetch([...idents, "operatingSystem"], reply => {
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

  isTodayWithinEventDateRange: (start: string, end: string): boolean =>
    now() >= new Date(start) && now() < new Date(end),
  isChristmas: () => Client.isTodayWithinEventDateRange(...CHRISTMAS),
  isEaster: () => Client.isTodayWithinEventDateRange(...EASTER),
  isZavir: () => false,
  isHalloween: () => Client.isTodayWithinEventDateRange(...HALLOWEEN),
  isRelicHunter: () => Client.isTodayWithinEventDateRange(...RELIC_HUNTER),
  isLunarNewYear: () => Client.isTodayWithinEventDateRange(...LUNAR_NEW_YEAR),
  isBirthday: () => Client.isTodayWithinEventDateRange(...BIRTHDAY),

  /** The splash of the first event that is on. */
  getEventSplashCss(): string {
    if (Client.isChristmas()) return "christmas";
    if (Client.isEaster()) return "springHunt";
    if (Client.isZavir()) return "zavir";
    if (Client.isHalloween()) return "halloween";
    if (Client.isRelicHunter()) return "relicHunter";
    if (Client.isLunarNewYear()) return "lunarNewYear";
    if (Client.isBirthday()) return "birthday";
    return "default";
  },

  /** The device's storage, apart for each configured server. */
  localStorage: {
    setItem: (key: string, value: unknown): void =>
      localStorage.setItem(`${globals.appid}:${key}`, String(value)),
    getItem: (key: string): string | null => localStorage.getItem(`${globals.appid}:${key}`),
    removeItem: (key: string): void => localStorage.removeItem(`${globals.appid}:${key}`),
  },
};

/** The facts in the bridge's JSON text. Anything else is no reason to stop the start: no facts. */
function readFacts(reply: unknown): Partial<DeviceFacts> {
  try {
    const facts: Record<string, unknown> = JSON.parse(String(reply)) ?? {};
    const words = new Map<unknown, boolean>([
      ["true", true],
      ["false", false],
    ]);
    return Object.fromEntries(
      Object.entries(facts).map(([name, value]) => [name, words.get(value) ?? value]),
    );
  } catch {
    return {};
  }
}
