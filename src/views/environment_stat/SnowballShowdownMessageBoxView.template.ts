/*
 * Draws the list of prizes in two groups, the current ones and the others, with the same row for
 * both. A row joins the small picture of the shape, its name and the tile of its reward.
 */
import { html, nothing, type TemplateResult } from "lit-html";
import { ADVICE, smallShape } from "#templates/views/environment_stat/SnowballShowdownView";
import { itemTile } from "#ui/item";
import { cornerMark } from "#ui/mark";
import { popupTitle } from "#ui/popupTitle";
import { markup } from "#utils/markup";
import "./SnowballShowdownMessageBoxView.css";

interface ShapePrize {
  type: string;
  name: string | undefined;
  /**
   * Left out for the other prizes; without it the row has no mark.
   */
  isFound?: boolean;
  reward: string | undefined;
  quantity: number;
  thumbnail: string | undefined;
}

/**
 * `row` is declared further down. That works because it is read when this function is called,
 * after the module has loaded.
 */
export const shapePrizes = (prizes: {
  current: ShapePrize[];
  others: ShapePrize[];
}): TemplateResult => html`
  ${popupTitle("Dezerevu Rizazede Rewards")}
  <p>${ADVICE}</p>
  <div class="prizeList boxList" tabindex="0">
    <h3>Current Rewards</h3>
    <ul>${prizes.current.map(row)}</ul>
    <h3>Other Rewards</h3>
    <ul>${prizes.others.map(row)}</ul>
  </div>`;

const row = ({
  type,
  name,
  isFound,
  reward,
  quantity,
  thumbnail,
}: ShapePrize): TemplateResult => html`
  <li class="panel">
    <i class="shape">${smallShape(type)}${isFound ? cornerMark("done") : nothing}</i>
    <p><b>${markup(name)}</b><br>${markup(reward)}</p>
    ${itemTile({ name: reward, thumbnail, quantity })}
  </li>`;
