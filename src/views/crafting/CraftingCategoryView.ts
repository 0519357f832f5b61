import { html } from "lit-html";
import { drawnTile } from "#ui/art";
import { linkRow } from "#ui/linkRow";
import { View } from "#ui/View";
import book from "~icons/cloth/open-book?raw";
import table from "~icons/iron/anvil?raw";
import hammer from "~icons/wood/flat-hammer?raw";

/** The menu of the crafting room. */
export class CraftingCategoryView extends View {
  constructor() {
    super("screen craftingCategoryView");
  }

  protected override content() {
    return html`<nav class="card">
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
