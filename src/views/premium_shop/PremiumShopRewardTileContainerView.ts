import { globals } from "#globals";
import type { DonationRewardModel } from "#models/DonationRewardModel";
import { rewardBlock } from "#templates/views/premium_shop/PremiumShopRewardTileContainerView";
import { View } from "#ui/View";
import type { Content } from "#utils/markup";
import { showPremiumItem } from "#views/MessagePremiumItemView";

export interface RewardBlock {
  banner?: Content;
  donation_rewards: readonly DonationRewardModel[];
  /** The words on the products' ribbons, by root type. */
  ribbons?: Readonly<Record<string, string>>;
  /** The root type of a product that takes a whole row. */
  wide?: string;
  /** The text when there are no products. */
  empty?: string;
}

/** Products in even rows. A tap tells about one and sells it. */
export class PremiumShopRewardTileContainerView extends View {
  protected override taps = {
    ".rewardTile": ({ dataset }: HTMLElement) => {
      const reward = globals.objectFactory.getDonationReward(dataset.id);
      if (reward) showPremiumItem(reward);
    },
  };

  /** `className`: "sale" for few and large ones, "part" inside another screen. */
  constructor(
    private readonly blocks: readonly RewardBlock[],
    className = "",
  ) {
    super(`rewardTiles ${className}`);
  }

  protected override content() {
    return this.blocks.map(rewardBlock);
  }
}
