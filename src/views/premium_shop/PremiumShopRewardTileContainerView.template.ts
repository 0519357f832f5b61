import { html, nothing, type TemplateResult } from "lit-html";
import { picture } from "#ui/art";
import { emptyPage } from "#ui/emptyPage";
import { priceTag } from "#ui/priceTag";
import { markup } from "#utils/markup";
import type { RewardBlock } from "#views/premium_shop/PremiumShopRewardTileContainerView";
import "./PremiumShopRewardTileContainerView.css";

export const rewardBlock = ({
  banner,
  donation_rewards,
  ribbons = {},
  wide,
  empty,
}: RewardBlock): TemplateResult => html`
  ${banner ?? nothing}
  ${empty && donation_rewards.length === 0 ? emptyPage(empty) : nothing}
  ${donation_rewards.map(({ attributes }) => {
    const {
      donation_reward_type_id: id,
      root_type: root = "",
      name,
      price,
      thumbnail,
    } = attributes;
    const ribbon = ribbons[root];
    return html`
      <button type="button" class="rewardTile card ${root === wide ? "wideTile" : ""}" data-id=${id}>
        ${picture(thumbnail, name)}
        <span class="name">${markup(name)}</span>
        ${priceTag(price)}
        ${ribbon ? html`<span class="redRibbon">${ribbon}</span>` : nothing}
      </button>`;
  })}`;
