import { PremiumShopRewardTileContainerView } from "#views/premium_shop/PremiumShopRewardTileContainerView";
import { findByType } from "#views/premium_shop/rewardLists";

/** Products that help where something is missing. `item_ids`: the products, as the server names them. */
export class PremiumShopUpsellView extends PremiumShopRewardTileContainerView {
  constructor({ item_ids }: { item_ids: readonly (string | number)[] }) {
    const isCoupon = (type = "") => type.includes("30sb_special");
    const donation_rewards = findByType(item_ids).filter(
      ({ attributes }) => !isCoupon(attributes.type),
    );
    super([{ donation_rewards }], "part");
  }
}
