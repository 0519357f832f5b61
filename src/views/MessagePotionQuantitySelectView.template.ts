/*
 * Draws what pouring potions uses up and what it yields, along with what the player owns. Where
 * the bar for the number is absent, a list of the things that are lacking takes its place. The
 * order of `costs` carries meaning: the first is the potion, which names the popup and has its own
 * sentence in that list.
 */
import { html, nothing, type TemplateResult } from "lit-html";
import { type Cost, isMissing } from "#models/cost";
import { GOLD, type OwnedItem } from "#models/ownedItem";
import { itemTile } from "#ui/item";
import { popupTitle } from "#ui/popupTitle";
import { numberFormat } from "#utils/MathUtil";
import { markup } from "#utils/markup";
import "./MessagePotionQuantitySelectView.css";

interface PotionQuantity {
  /** The potion itself comes first. */
  costs: Cost[];
  /**
   * Its `quantity` is what the player owns already. The tile shows `yield` in its place, and the
   * caption below shows the owned number.
   */
  produced: OwnedItem;
  yield: number;
  /** The choice of a number. Absent: the player can't pour even one. */
  bar: HTMLElement | undefined;
}

/**
 * `yield` is reached through `made` because it is a reserved word in modules and can't name a
 * variable.
 */
export const potionQuantity = ({
  costs,
  produced,
  bar,
  ...made
}: PotionQuantity): TemplateResult => html`
  ${popupTitle(markup(costs[0]?.name))}
  <div class="mixture">
    ${costs.map(cost => itemTile({ ...cost, quantity: cost.needed }, { class_name: isMissing(cost) ? "missing" : "" }))}
    <span class="leadsOn"></span>
    ${itemTile({ ...produced, quantity: made.yield })}
    <p class="caption">You own: ${numberFormat(produced.quantity)}</p>
  </div>
  ${bar ?? shortfall(costs)}
  <section class="hideable">
    <h3>You currently own</h3>
    <ul class="panel">
      ${costs.map(({ name, quantity }) => html`<li>${markup(name)} <b>${numberFormat(quantity)}</b></li>`)}
    </ul>
  </section>`;

/**
 * Takes the potion off by its position and gold by its type. The sentences come in a fixed order:
 * ingredients, potion, gold. With the potion and the gold lacking but enough of the ingredient,
 * two lines appear.
 */
const shortfall = ([potion, ...others]: Cost[]): TemplateResult => html`
  <ul class="shortfall">
    ${others
      .filter(cost => cost.type !== GOLD && isMissing(cost))
      .map(
        ({ name }) => html`
        <li>You do not have enough ${markup(name)} required to pour the selected number of potions.</li>`,
      )}
    ${potion && isMissing(potion) ? html`<li>You do not have any of these potions left to pour.</li>` : nothing}
    ${others
      .filter(cost => cost.type === GOLD && isMissing(cost))
      .map(
        ({ needed }) => html`
        <li>You do not have the ${numberFormat(needed)} gold required to pour the selected number of potions.</li>`,
      )}
  </ul>`;
