import { NotificationManager } from "#core/NotificationManager";
import { playerKey } from "#core/player/playerKey";
import { RESTClient } from "#core/RESTClient";
import { Session } from "#core/Session";
import { showBox } from "#core/screen/showBox";
import { readJSON, storeJSON } from "#core/storedJSON";
import { globals } from "#globals";
import { ranksAbove } from "#models/ranksAbove";
import type { UserModel } from "#models/UserModel";
import { time } from "#utils/DateUtil";
import { configure as configurePlacements } from "#utils/FullScreenZFPlacementUtil";
import { configure as configurePromotions } from "#utils/IAPPromotionsUtil";
import { hasCompletedIntro } from "#utils/IntroV2Util";
import { markup, plainText } from "#utils/markup";
import { anything, byKey, number, type Read, record, text } from "#utils/read";

/** An announcement of the server for a certain time. */
const readPings = record({
  pings: byKey({
    /** Seconds since 1970: from then on it counts. */
    time: number,
    /** A list for some kinds, a word for others; "nodata" when there is nothing. */
    signal: anything,
    /** What the player reads. */
    title: text,
    /** Seconds for which this kind need not be asked for again. */
    next_check: number,
  }),
});
type Pings = Read<typeof readPings>["pings"];
type Ping = Pings[string];

interface StoredPing extends Ping {
  /** The announcement has taken effect. */
  tripped: boolean;
  next_check_abs: number;
}

interface PingKind {
  /** Whether this player needs news of this kind, once the last answer is too old. */
  concerns: (user: UserModel) => boolean;
  /** Whether the phone may announce it in advance. Default: `concerns`. */
  isNotified?: (user: UserModel, ping: Ping) => boolean;
  /** Where the phone's notice leads. */
  opens?: () => string;
  takeEffect: (ping: Ping) => void;
}

const showNews = ({ title }: Ping): void => {
  if (title) showBox("Zanderfell News", markup(title), { showCloseButton: true, replace: false });
};

/** The kinds of announcements, in the order in which the server is asked for them. */
const KINDS: Record<string, PingKind> = {
  iap_promotions: {
    concerns: hasCompletedIntro,
    takeEffect: ({ signal }) => configurePromotions(signal),
  },
  pollution_outbreak: {
    concerns: user => ranksAbove(user, "hero") >= 0,
    // The signal names the lowest title that hears of it. If the catalogue lacks that title, everybody does.
    isNotified: (user, { signal }) => !(ranksAbove(user, String(signal)) < 0),
    opens: () => {
      const place = globals.objectFactory.getEnvironment("pollution_outbreak");
      return `map/${place?.get("environment_id")}`;
    },
    takeEffect: showNews,
  },
  premiumshop: {
    concerns: hasCompletedIntro,
    opens: () => "shops/premium",
    takeEffect: showNews,
  },
  fullscreen_zf_placement: {
    concerns: hasCompletedIntro,
    takeEffect: ({ signal }) => configurePlacements(signal),
  },
};

type Registry = Record<string, StoredPing | undefined>;

const keyOf = (user: UserModel): string => playerKey("PingManager::cache", user);
/** Reads the stored announcements. Damaged entries are left out. */
const readRegistry = (user: UserModel): Registry =>
  Object.fromEntries(
    Object.entries(Object(readJSON<unknown>(keyOf(user), {}))).filter(
      (entry): entry is [string, StoredPing] => typeof entry[1] === "object" && entry[1] !== null,
    ),
  );

/**
 * Whether the next check is still to come. One that is further away than the server said was noted under
 * another clock: it doesn't count.
 */
const isFresh = ({ next_check_abs, next_check }: StoredPing): boolean =>
  next_check_abs >= time() && next_check_abs <= time() + next_check;

/** Fetches the server's announcements and lets each take effect once, at the first check after its time. */
export const PingManager = {
  checkPings(): void {
    const user = Session.getUser();
    if (!user) return;
    const registry = readRegistry(user);
    const due = Object.entries(KINDS)
      .filter(([name, kind]) => {
        const known = registry[name];
        return !known || (!isFresh(known) && kind.concerns(user));
      })
      .map(([name]) => name);
    if (due.length === 0) {
      fire(user, registry);
      return;
    }
    RESTClient.post(`get/ping/${due.join(",")}`, {
      read: readPings,
      success: reply => {
        // Another player may have logged in meanwhile, and asks for themselves.
        if (Session.getUser() === user) fire(user, takeIn(user, reply.pings));
      },
      error: () => console.log("PingManager RESTClient error on get/pings"),
    });
  },
};

/** Stores new announcements, and has the phone announce those that are still to come. */
function takeIn(user: UserModel, pings: Pings): Registry {
  const registry = readRegistry(user);
  for (const [name, ping] of Object.entries(pings)) {
    const kind = Object.hasOwn(KINDS, name) && KINDS[name];
    const isEmpty = !ping.time && !ping.title && ping.signal === undefined;
    if (!kind || isEmpty) continue;
    const known = registry[name];
    // Lists never count as the same, so they take effect again after each fetch.
    const isSame =
      known &&
      known.time === ping.time &&
      known.title === ping.title &&
      known.signal === ping.signal;
    if (isSame) continue;
    registry[name] = { ...ping, tripped: false, next_check_abs: time() + ping.next_check };
    if (ping.time > time() && ping.title && isNotified(kind, user, ping))
      NotificationManager.setNotification({
        alias: name,
        time_secs: ping.time,
        message: plainText(ping.title),
        ...(kind.opens && { command: "NAVIGATE", payload: kind.opens() }),
      });
  }
  storeJSON(keyOf(user), registry);
  return registry;
}

const isNotified = ({ isNotified, concerns }: PingKind, user: UserModel, ping: Ping): boolean =>
  ping.signal !== "nodata" && (isNotified ?? concerns)(user, ping);

function fire(user: UserModel, registry: Registry): void {
  const ripe = Object.entries(registry).filter(
    ([, ping]) => ping && !ping.tripped && ping.time <= time(),
  );
  if (ripe.length === 0) return;
  for (const [, ping] of ripe) if (ping) ping.tripped = true;
  storeJSON(keyOf(user), registry);
  for (const [name, ping] of ripe)
    if (ping && Object.hasOwn(KINDS, name)) KINDS[name]?.takeEffect(ping);
}
