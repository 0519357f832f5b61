import { Client } from "#core/Client";
import { storeProduct } from "#core/store/storeProduct";
import { globals } from "#globals";
import type { DonationRewardModel } from "#models/DonationRewardModel";

/** A product of Dezerevu Rizazede. A phone with a store of its own has it under the plain name. */
function showdownProduct(name: string): DonationRewardModel | undefined {
  const store = Client.isAndroid() ? "_google" : Client.isiOS() || !Client.isNative() ? "_ios" : "";
  const product = globals.objectFactory.getDonationRewardByExternalSKU(name + store);
  if (!product) console.log(`No Donation Reward Model for ${name}${store}`);
  return product;
}

/** Products of the board games: those of this phone's store, if it has one. */
export const gameProducts = {
  snowballs: () => showdownProduct("50_throwable_snowballs"),
  showdownDust: () => showdownProduct("1_snowball_showdown_dust"),
  tickets: () => storeProduct("spooky_shuffle_pack", "ios"),
  shuffleDust: () => storeProduct("spooky_shuffle_upgrade", "ios"),
  fertilizer: () => storeProduct("magical_zurerirori_fertilizer", "ios"),
  /** Sold only in a phone's store. Developers see the product of iPhones. */
  shovels: () => storeProduct("10_zurerirori_shovels", Client.isDevMode() ? "ios" : undefined),
};
