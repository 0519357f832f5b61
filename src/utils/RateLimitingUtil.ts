import { readJSON, storeJSON } from "#core/storedJSON";
import { time } from "#utils/DateUtil";

interface OfferRequest {
  /**
   * The channels that the offer uses. `delay_secs` is the least gap since a channel was last used; 60 without
   * one.
   */
  requests: { channel: string; delay_secs?: number }[];
  /** Shows the offer. It must end in `acceptOffer` or `declineOffer`: the next offer waits for it. */
  offered: () => void;
  denied?: () => void;
}

/** The channel of everything that covers the whole screen unasked. */
export const CHANNEL_INTERSTITIAL = "interstitial";

const KEY = "RateLimitingUtil::channels";
const DEFAULT_DELAY = 60;

/** Offers that wait their turn. The first one is current. */
const channelRequests: OfferRequest[] = [];
/** Channel → when it was last used. */
const readChannels = (): Record<string, number> => readJSON(KEY, {});

/** Decides one offer after another, so that two never come up together. */
export function requestChannels(request: OfferRequest): void {
  channelRequests.push(request);
  if (channelRequests.length === 1) decide();
}

export function acceptOffer(): void {
  const channels = readChannels();
  for (const { channel } of channelRequests[0]?.requests ?? []) channels[channel] = time();
  storeJSON(KEY, channels);
  release();
}

export const declineOffer = (): void => release();

function release(): void {
  channelRequests.shift();
  decide();
}

function decide(): void {
  const request = channelRequests[0];
  if (!request) return;
  const channels = readChannels();
  const isFree = request.requests.every(
    ({ channel, delay_secs = DEFAULT_DELAY }) => (channels[channel] ?? 0) + delay_secs < time(),
  );
  if (isFree) request.offered();
  else {
    release();
    request.denied?.();
  }
}
