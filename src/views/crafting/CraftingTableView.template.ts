/*
 * Draws the crafting table from plain data: one button for each place, perhaps a padlock after
 * them, and the buttons below. It handles no taps itself; CraftingTableView finds the elements by
 * the classes set here and reads a place's number from its data-index.
 */
import { html, nothing, type TemplateResult } from "lit-html";
import type { TitleRecord } from "#models/TitleModel";
import { aquaButton } from "#ui/aqua_button";
import { drawing } from "#ui/art";
import { itemTile } from "#ui/item";
import { markup } from "#utils/markup";
import mortar from "~icons/bone/powder";
import padlock from "~icons/game-icons/padlock";
import candle from "~icons/gold/candle-light";
import flask from "~icons/ice/round-bottom-flask";
import "./CraftingTableView.css";

interface CraftingTable {
  /** The player's title, which says how many places they get. */
  title: Partial<TitleRecord> | undefined;
  /**
   * The position in this array is the place's number, so an empty place must stay in it as null.
   * Leaving it out would shift the numbers of the places after it.
   */
  places: ({ name?: string; thumbnail?: string; quantity: number } | null)[];
  /**
   * Set by CraftingTableView while there are fewer than 12 places: true for 11, false for 12.
   */
  hasLockedPlace: boolean;
}

export const craftingTable = (table: CraftingTable): TemplateResult => {
  // Zero places means that the title allows no crafting: the text then names the title needed, and
  // the heading and the Craft button are left out. Filled and empty places both carry the class
  // "slot", so that one tap handler serves both; the padlock doesn't, so it isn't tapped as a
  // place.
  const { length } = table.places;
  return html`
    <header aria-hidden="true">${[candle, mortar, flask].map(drawing)}</header>
    <section class="bench">
      ${length > 0 ? html`<h2>Fill slots with ingredients to craft</h2>` : nothing}
      <p>${
        length > 0
          ? html`As a ${markup(table.title?.name)}, you have ${table.title?.crafting_slots} slots available`
          : "You must be an Initiate or higher to use the Crafting Table."
      }</p>
      <div class="slots">
        ${table.places.map((place, index) =>
          place
            ? itemTile(place, { class_name: "slot filled", data: { index } })
            : html`<button type="button" class="slot" data-index=${index} aria-label="Empty slot"></button>`,
        )}
        ${table.hasLockedPlace ? html`<span class="locked" role="img" aria-label="Locked slot">${drawing(padlock)}</span>` : nothing}
      </div>
      <div class="buttons">
        ${aquaButton({ text: "Clear All", class_name: "clearAllButton red medium" })}
        ${length > 0 ? aquaButton({ text: "Craft", class_name: "craftButton green medium" }) : nothing}
      </div>
    </section>`;
};
