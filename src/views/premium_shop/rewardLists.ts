import { Client } from "#core/Client";
import { globals } from "#globals";
import type { DonationRewardModel } from "#models/DonationRewardModel";
import { plainText } from "#utils/markup";

/** All products in the shop's own order. */
const all = (): readonly DonationRewardModel[] =>
  globals.objectFactory.donationRewardCollection.models;

export const findByCategory = (category: string): DonationRewardModel[] =>
  all().filter(reward => reward.hasCategory(category));

/** `types`: ids or types, as the server names them. */
export function findByType(types: readonly (string | number)[]): DonationRewardModel[] {
  const wanted = new Set(types.map(type => globals.objectFactory.getDonationReward(type)));
  return all().filter(reward => wanted.has(reward));
}

/** The tag of products for the staff. */
export const TEST = "MobilePremiumMobileTest";

/** Products that aren't listed, because they are offered where they are of use, or by coupon. */
const UNLISTED = /^(30sb_special|favourite_setup_slot|recipe_unlock)_(ios|google)$/;
const SUPER_BRIE = "super_brie_cheese";

export function search(term: string): DonationRewardModel[] {
  const wanted = term.toLowerCase().trim();
  if (!wanted) return [];
  return all()
    .filter(
      reward =>
        getWords(reward).includes(wanted) &&
        !UNLISTED.test(reward.get("type")) &&
        (Client.isDevMode() || !reward.hasCategory(TEST)),
    )
    .map(reward => ({ reward, first: reward.getItems()[0] }))
    .sort(
      (a, b) =>
        nameOf(a.first?.item_id).localeCompare(nameOf(b.first?.item_id)) ||
        (a.first?.quantity ?? 0) - (b.first?.quantity ?? 0),
    )
    .map(({ reward }) => reward);
}

/** The words by which a product is found. The favourite cheese has several names. */
function getWords(reward: DonationRewardModel): string {
  const [item, another] = reward.getItems();
  const isSuperBrie =
    item && !another && globals.objectFactory.getItem(item.item_id)?.get("type") === SUPER_BRIE;
  const name = plainText(reward.get("name"));
  return `${name}${isSuperBrie ? " SB+ Super Brie superbrie" : ""}`.toLowerCase();
}

const nameOf = (itemId: number | undefined): string =>
  globals.objectFactory.getItem(itemId)?.get("name") ?? "";
