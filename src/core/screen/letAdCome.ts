import { loadQuietly } from "#utils/quietMoment";

/** Lets a full-screen offer come, if one is due. The module of the offers loads in a quiet moment. */
export async function letAdCome(tag: string): Promise<void> {
  const offers = await loadQuietly(() => import("#utils/FullScreenZFPlacementUtil"));
  offers?.showAd(tag);
}
