/*
 * Checks the way from the list of shops to the purchase of one cheese, then the premium shop and
 * the cart. An item has its own address, and can also be reached through the `Gift Basket` in its
 * list.
 */
import { checkScreens } from "../checkScreens";

checkScreens([
  ["#/shops", ".shopCategoryView"],
  ["#/shops/bait", ".shopView"],
  ["#/shops/bait/cheddar_cheese", ".itemPurchaseView"],
  ["#/shops/bait/cheddar_cheese/purchase", ".quantitySelectorBarView"],
  ["#/kingscart", ".shopfront"],
  ["#/shops/premium", ".rewardTile"],
  ["#/shops/premium/essentials", ".premiumItemView", "Gift Basket"],
  ["#/shops/premium/search/dust", ".rewardTile"],
  ["#/shops/premium/limited", ".limitedOffer"],
  ["#/shops/premium/skin_toy_box_ios", ".premiumItemView"],
  ["#/settings/pendingtransactions", "No Pending Transactions"],
  ["?event=kings_giveaway_active#/shops/kingsgiveaway", ".kingsSale"],
]);
