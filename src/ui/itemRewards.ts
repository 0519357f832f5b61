import { html, type TemplateResult } from "lit-html";
import { picture } from "#ui/art";
import { countText } from "#ui/item";
import { markup } from "#utils/markup";
import "./itemRewards.css";

/** An item that the player has received: `thumbnail` and `name` from the catalogue, and its number. */
export interface ItemReward {
  thumbnail: string | undefined;
  name: string | undefined;
  quantity: number | string;
}

/** Items that the player has received, as the message of a box whose title says how. */
export const itemRewards = (rewards: readonly ItemReward[]): TemplateResult => html`
  <ul class="genericItemRewardViewContainer boxList">
    ${rewards.map(
      ({ thumbnail, name = "", quantity }) => html`
        <li>${picture(thumbnail, name)} <span>${markup(name)} (${countText(quantity)})</span></li>`,
    )}
  </ul>`;
