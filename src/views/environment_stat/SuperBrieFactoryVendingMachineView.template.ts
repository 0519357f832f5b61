/*
 * Draws the vending machine: a button for each pack with its price, and the player's tokens in the
 * slot below. The count of tokens is also exported for use on its own. Each button carries its
 * pack's type, by which the view finds the pack again.
 */
import { html, type TemplateResult } from "lit-html";
import type { SnackPack } from "#models/locationStats/super_brie_factory";
import type { OwnedItem } from "#models/ownedItem";
import { picture } from "#ui/art";
import { numberFormat } from "#utils/MathUtil";
import { markup, plainText } from "#utils/markup";
import { pluralize } from "#utils/StringUtil";
import "./SuperBrieFactoryVendingMachineView.css";

/** The number of the player's tokens: "30 Vending Tokens". */
export const tokenCount = ({ name = "", thumbnail, quantity }: OwnedItem): TemplateResult => html`
  <span class="tokenCount">
    ${picture(thumbnail, name)} <b>${numberFormat(quantity)}</b> ${markup(pluralize(name, quantity))}
  </span>`;

/**
 * A pack is marked when its price is above the number of tokens: with 5 tokens a price of 5 is
 * plain and 6 is marked. The mark is a class, not the button's disabled attribute.
 */
export const vendingMachine = (
  packs: readonly SnackPack[],
  tokens: OwnedItem,
): TemplateResult => html`
  <section class="machine">
    <h2>Snacks</h2>
    <div class="glass">
      ${packs.map(
        ({ type, name, large_image, price }) => html`
          <button type="button" class="snackPack ${price > tokens.quantity ? "disabled" : ""}" data-type=${type}
            aria-label="${plainText(name)}: ${price} ${pluralize("token", price)}">
            ${picture(large_image, name, "sky")}
            <span class="price">${picture(tokens.thumbnail, "T")} ${price}</span>
          </button>`,
      )}
    </div>
    <div class="slot">${tokenCount(tokens)}</div>
  </section>`;
