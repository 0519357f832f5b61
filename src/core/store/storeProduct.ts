import { Client } from "#core/Client";
import { globals } from "#globals";
import type { DonationRewardModel } from "#models/DonationRewardModel";

type Store = "ios" | "google";

/** The phone's own store; a web page has none. */
const getStore = (): Store | undefined =>
  Client.isAndroid() ? "google" : Client.isiOS() ? "ios" : undefined;

/** By what the phone's store knows a product: also one that the catalogue doesn't have. */
export function storeSku(name: string): string | undefined {
  const store = getStore();
  return store && `${name}_${store}`;
}

/**
 * What this phone's store sells under a name: "recipe_unlock" is "recipe_unlock_google" or "recipe_unlock_ios" in
 * the catalogue. `elsewhere`: the store whose product a web page shows.
 */
export function storeProduct(name: string, elsewhere?: Store): DonationRewardModel | undefined {
  const store = getStore() ?? elsewhere;
  if (!store) return undefined;
  const { objectFactory } = globals;
  const product = `${name}_${store}`;
  return (
    objectFactory.getDonationReward(product) ??
    objectFactory.getDonationRewardByExternalSKU(product)
  );
}
