/*
 * Draws the recycler: the stock of snow on top, then a panel for each part with a button to smash
 * on its left and one to craft on its right. Both buttons carry the part's type as data, from
 * which the view learns what to act on.
 */
import { html, type TemplateResult } from "lit-html";
import type { OwnedItem } from "#models/ownedItem";
import { aquaButton } from "#ui/aqua_button";
import { pictureOf } from "#ui/art";
import { itemTile } from "#ui/item";
import { popupTitle } from "#ui/popupTitle";
import { markup, plainText } from "#utils/markup";
import "./WinterHuntGolemRecycleView.css";

interface Part extends OwnedItem {
  /** The yield in Animated Snow. */
  smash_yield: number;
  /**
   * The price in the same snow that smashing yields. A yield of 5 is shown as "+5", a cost of 20
   * as "-20".
   */
  craft_cost: number;
  canSmash: boolean;
  canCraft: boolean;
  isSmashing: boolean;
  isCrafting: boolean;
}

export const recycler = (snow: OwnedItem, parts: readonly Part[]): TemplateResult => html`
  ${popupTitle("Golem Recycler")}
  <p>Smash your excess Golem parts into Animated Snow then use it to craft the parts you need!</p>
  <div class="snow">${itemTile(snow)} <b>${markup(snow.name)}</b></div>
  ${parts.map(
    part => html`
      <section class="panel">
        ${button(part, snow, "Smash", "smashButton", `+${part.smash_yield}`, part.canSmash, part.isSmashing)}
        <figure>${itemTile(part)}<figcaption>${markup(part.name)}</figcaption></figure>
        ${button(part, snow, "Craft", "craftButton", `-${part.craft_cost}`, part.canCraft, part.isCrafting)}
      </section>`,
  )}`;

/**
 * One side of a panel. isPossible changes the button's colour class, while isBusy marks the
 * surrounding element, so a button can be green and busy together. The part's name goes into the
 * label, since "Smash" alone would sound the same for all parts.
 */
const button = (
  { type, name = "" }: Part,
  snow: OwnedItem,
  text: string,
  class_name: string,
  change: string,
  isPossible: boolean,
  isBusy: boolean,
): TemplateResult => html`
  <div class="action" aria-busy=${isBusy}>
    <span>${change} ${pictureOf(snow)}</span>
    ${aquaButton({
      text,
      class_name: `small fluid ${class_name} ${isPossible ? "green" : "disabled"}`,
      data: { type },
      aria_label: plainText(name),
    })}
  </div>`;
