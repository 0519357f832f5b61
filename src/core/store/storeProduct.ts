import { Client } from "#core/Client";
import { globals } from "#globals";
import type { DonationRewardModel } from "#models/DonationRewardModel";

type Store = "ios" | "google";

/** The phone's own store. Undefined on a web page. */
const getStore = (): Store | undefined =>
  Client.isAndroid() ? "google" : Client.isiOS() ? "ios" : undefined;

/** The phone's store's own name for a product, also for one that the catalogue doesn't have. */
export function storeSku(name: string): string | undefined {
  const store = getStore();
  return store && `${name}_${store}`;
}

/**
 * The product that this phone's store sells under a name: "recipe_unlock" is "recipe_unlock_google" or
 * "recipe_unlock_ios" in the catalogue. `elsewhere`: the store whose product a web page shows.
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

/** The product that unlocks a recipe. It brings a key, which the player then uses on the recipe's page. */
export const recipeKey = (): DonationRewardModel | undefined => storeProduct("recipe_unlock");
export const isRecipeKey = (sku: string): boolean => recipeKey()?.get("externalSku") === sku;
