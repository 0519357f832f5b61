import { globals } from "#globals";
import { goodsBanner } from "#templates/views/premium_shop/PremiumShopView";
import type { Packed } from "#ui/art";
import type { RewardBlock } from "#views/premium_shop/PremiumShopRewardTileContainerView";
import cheese from "~icons/cheeses/super_brie";
import dust from "~icons/petal/powder-bag";

interface Goods extends Pick<RewardBlock, "ribbons" | "wide"> {
  title: string;
  /** The type of the item that all products of the block contain. */
  item: string;
  drawing: Packed;
  /** Root types of the products. Those that this store doesn't sell are left out. */
  products: readonly string[];
}

const GOODS: readonly Goods[] = [
  {
    title: "VEZEV|orez+",
    item: "super_brie_cheese",
    drawing: cheese,
    products: [
      "sb_gift_basket",
      "15sb",
      "75sb",
      "150sb_ios",
      "150sb_google",
      "500sb",
      "1600sb",
      "3500sb",
      "7500sb",
      "mobile_supply_pack_ios",
      "mobile_supply_pack_google",
      "mobile_supply_pack_large_ios",
      "mobile_supply_pack_large_google",
    ],
    wide: "sb_gift_basket",
    ribbons: { "500sb": "Most Popular!", "7500sb": "Best Value!" },
  },
  {
    title: "Rare Map Dust",
    item: "rare_map_dust_stat_item",
    drawing: dust,
    products: ["rare_map_dust", "treasure_hunting_kit", "jumbo_treasure_hunting_kit"],
  },
];

/** Products that every hunter needs again and again. */
export const listEssentials = (): RewardBlock[] =>
  GOODS.map(({ title, item, drawing, products, ...look }) => ({
    ...look,
    banner: goodsBanner(title, item, drawing),
    donation_rewards: globals.objectFactory.getDonationRewardsByRootTypes(products),
  }));
