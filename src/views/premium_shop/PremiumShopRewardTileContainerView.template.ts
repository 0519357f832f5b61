/*
 * Draws one block of products: the banner if there is one, a text if the block is empty, then a
 * button for each product. The button's data-id carries the product's id, by which the view's tap
 * handler looks the product up again.
 */
import { html, nothing, type TemplateResult } from "lit-html";
import { picture } from "#ui/art";
import { emptyPage } from "#ui/emptyPage";
import { priceTag } from "#ui/priceTag";
import { markup } from "#utils/markup";
import type { RewardBlock } from "#views/premium_shop/PremiumShopRewardTileContainerView";
import "./PremiumShopRewardTileContainerView.css";

/** Tiles in a row, so that none stands alone: 7 are 4 and 3 where there is room for 6. */
const inRow = (count: number, room: number): number => Math.ceil(count / Math.ceil(count / room));

export const rewardBlock = ({
  banner,
  donation_rewards,
  ribbons = {},
  wide,
  empty,
}: RewardBlock): TemplateResult => {
  // The wide product fills a row of its own, so it must not count when the others are spread
  // evenly.
  const count = donation_rewards.filter(({ attributes }) => attributes.root_type !== wide).length;
  // Tiles in a row, where 3 or 6 fit: 4 tiles give --few 2 and --many 4.
  const style = `--few: ${inRow(count, 3)}; --many: ${inRow(count, 6)}`;
  return html`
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
      <button type="button" class="rewardTile card ${root === wide ? "wideTile" : ""}" style=${style} data-id=${id}>
        ${picture(thumbnail, name)}
        <span class="name">${markup(name)}</span>
        ${priceTag(price)}
        ${ribbon ? html`<span class="redRibbon">${ribbon}</span>` : nothing}
      </button>`;
  })}`;
};
