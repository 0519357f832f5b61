import { loadQuietly } from "#utils/quietMoment";

/** Lets a full-screen offer come, once the screen is there. The module of the offers loads only then. */
export async function letAdCome(tag: string): Promise<void> {
  const offers = await loadQuietly(() => import("#utils/FullScreenZFPlacementUtil"));
  offers?.showAd(tag);
}
