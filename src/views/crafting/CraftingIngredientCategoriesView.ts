/*
 * Lists the categories of ingredients as links, each with its item count and a picture, below a
 * search field that leads to the list of all ingredients.
 */
import { html, nothing } from "lit-html";
import type { ItemModel } from "#models/ItemModel";
import { picture } from "#ui/art";
import { linkRow } from "#ui/linkRow";
import { searchInputDummy } from "#ui/searchBar";
import { View } from "#ui/View";
import { markup } from "#utils/markup";

export interface IngredientCategory {
  /** The category's key in an address. */
  key: string;
  name: string;
  items: ItemModel[];
}

export class CraftingIngredientCategoriesView extends View {
  constructor(private readonly options: { categoriesListing: readonly IngredientCategory[] }) {
    super("screen craftingIngredientCategoriesView");
  }

  protected override content() {
    const { categoriesListing } = this.options;
    // The key is encoded so that it stays one segment of the address: "a/b" becomes "a%2Fb". The
    // picture is that of the category's first item, and an empty category passes no thumbnail.
    const rows = categoriesListing.map(({ key, name, items }) =>
      linkRow({
        href: `#/crafting/ingredients/${encodeURIComponent(key)}`,
        text: markup(name),
        caption: `${items.length} ingredients`,
        image: picture(items[0]?.get("thumbnail"), name),
      }),
    );
    // Without categories the card is left out, but the search field stays.
    return html`${searchInputDummy("", "#/crafting/ingredients/all")}
      ${rows.length > 0 ? html`<nav class="card">${rows}</nav>` : nothing}`;
  }
}
