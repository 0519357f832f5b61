/*
 * Draws the fixed entrance menu of the crafting room: a decorated heading and three links, to the
 * recipe book, the free crafting table and the hammer.
 */
import { html } from "lit-html";
import { drawnTile } from "#ui/art";
import { linkRow } from "#ui/linkRow";
import { pageHead } from "#ui/pageHead";
import { View } from "#ui/View";
import book from "~icons/cloth/open-book";
import potion from "~icons/ice/round-bottom-flask";
import table from "~icons/iron/anvil";
import hammer from "~icons/wood/flat-hammer";

/** The menu of the crafting room. */
export class CraftingCategoryView extends View {
  constructor() {
    super("screen craftingCategoryView");
  }

  /**
   * Depends on no player data, so the view listens to nothing and each drawing gives the same
   * menu. The links are plain hash addresses, and each row reuses an icon that also appears in the
   * heading.
   */
  protected override content() {
    return html`<nav class="card">
      ${pageHead("workbench", [
        [book, 15, 12, 6.2],
        [potion, 34.5, 12, 4.2],
        [table, 58, 9, 8.6],
        [hammer, 87, 8, 5.8],
      ])}
      ${linkRow({
        href: "#/crafting/recipes",
        text: "Recipe Book",
        caption: "Use previously successful crafting recipes.",
        image: drawnTile(book, "berry"),
      })}
      ${linkRow({
        href: "#/crafting/table",
        text: "Crafting Table",
        caption: "Craft new items by combining two or more different items together.",
        image: drawnTile(table, "steel"),
      })}
      ${linkRow({
        href: "#/crafting/hammer",
        text: "Hunter's Hammer",
        caption: "Smash items to transform them into something else you can use.",
        image: drawnTile(hammer, "gold"),
      })}
    </nav>`;
  }
}
