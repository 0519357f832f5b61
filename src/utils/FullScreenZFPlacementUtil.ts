import { Client } from "#core/Client";
import { Dispatcher } from "#core/Dispatcher";
import { playerKey } from "#core/player/playerKey";
import { Session } from "#core/Session";
import { readJSON, storeJSON } from "#core/storedJSON";
import { globals } from "#globals";
import { DAY, time } from "#utils/DateUtil";
import { hasCouponFor } from "#utils/IAPPromotionsUtil";
import { hasCompletedIntro } from "#utils/IntroV2Util";
import { acceptOffer, CHANNEL_INTERSTITIAL, requestChannels } from "#utils/RateLimitingUtil";
import { list, number, type Read, text } from "#utils/read";

const readPlacements = list({
  /** The picture's name, under which its showings are counted. */
  namespace: text,
  /** Moments at which the picture may come. */
  tags: list(text),
  /** From the game server, except for a quick placement, whose pictures are the app's own. */
  image_320: text,
  image_640: text,
  /** The least time between two showings, in minutes. */
  delay: number,
  /** A tap opens this address. */
  href: text,
  /** A tap buys this product with the player's coupon. */
  iappromotion: text,
  /** A tap buys this product. */
  sku_ios: text,
  sku_google: text,
  /** 1: a tap opens the game's page in the phone's store. */
  app_store: number,
});
type ServerPlacement = Read<typeof readPlacements>[number];
type Picture = "namespace" | "image_320" | "image_640" | "delay";

/** A picture over the whole screen. What a tap on it does is the first of the optional fields that is filled. */
export type PlacementRecord = Pick<ServerPlacement, Picture> &
  Partial<Omit<ServerPlacement, Picture>> & { callback?: () => void };

const MAX_AGE = 3 * DAY;
/** Nothing covers the screen when the horn is about to be ready. */
const MIN_SECONDS_TO_HORN = 30;

const key = (name: "config" | "date"): string => playerKey(`FullScreenZFPlacementUtil::${name}`);

/** Replaces the list of pictures by the server's. Anything else, such as "nodata", is an empty list. */
export function configure(signal: unknown): void {
  storeJSON(key("config"), readPlacements(signal));
  storeJSON(key("date"), time());
}

/** Shows the first placement of this moment that may come now, if there is one. */
export function showAd(tag: string): void {
  if (canShowAd()) offer(placementsFor(tag));
}

/** Shows a placement that the app itself makes, as often as its delay allows. */
export function showQuickPlacement(placement: PlacementRecord): void {
  requestChannels({
    requests: [channelOf(placement, "FullScreenZFPlacement:")],
    offered: () => {
      acceptOffer();
      show(placement, pictureOf(placement));
    },
  });
}

const canShowAd = (): boolean =>
  Session.hasUser() &&
  (Session.getUser()?.getNextActiveTurnSeconds() ?? 0) > MIN_SECONDS_TO_HORN &&
  hasCompletedIntro();

function placementsFor(tag: string): PlacementRecord[] {
  if (time() - readJSON(key("date"), 0) > MAX_AGE) return [];
  storeJSON(key("date"), time());
  return readPlacements(readJSON(key("config"), [])).filter(
    ({ tags, iappromotion }) =>
      tags.includes(tag) &&
      (!iappromotion ||
        (hasCouponFor(iappromotion) && globals.objectFactory.getDonationReward(iappromotion))),
  );
}

/** Offers the placements one after another, until one is let through. */
function offer([placement, ...others]: PlacementRecord[]): void {
  if (!placement) return;
  requestChannels({
    requests: [{ channel: CHANNEL_INTERSTITIAL }, channelOf(placement, "FullScreenZFPlacement")],
    denied: () => offer(others),
    offered: () => {
      acceptOffer();
      const user = Session.getUser();
      const picture = new Image();
      picture.onload = () => {
        if (Session.getUser() === user) show(placement, picture.src);
      };
      picture.src = globals.callbackurl + pictureOf(placement);
    },
  });
}

const channelOf = ({ namespace, delay }: PlacementRecord, prefix: string) => ({
  channel: prefix + namespace,
  delay_secs: delay * 60,
});

const pictureOf = ({ image_320, image_640 }: PlacementRecord): string =>
  Client.isRetina() ? image_640 : image_320;

async function show(placement: PlacementRecord, picture: string): Promise<void> {
  const { FullScreenZFPlacementView } = await import("#views/FullScreenZFPlacementView");
  Dispatcher.trigger("ui.showOverlayView", {
    view: new FullScreenZFPlacementView({ placement, picture }),
    centered: false,
    replace: false,
    uninterruptible: true,
  });
}
