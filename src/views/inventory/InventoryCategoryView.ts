/*
 * Picks the page of cupboards that the category names, counts what the player owns for each, and
 * passes the counted cupboards to the template. Apart from that, it logs the ids of inventory
 * entries that no item collection has a row for.
 */
import { globals } from "#globals";
import { listOwned } from "#models/inventoryCategories";
import type { UserModel } from "#models/UserModel";
import { CUPBOARDS, inventoryCategories } from "#templates/views/inventory/InventoryCategoryView";
import { View } from "#ui/View";
import { number } from "#utils/read";

interface Options {
  user: UserModel;
  /** "traps" or "special". Anything else leads to the first page. */
  category?: string;
}

/** The cupboards of the inventory, each with the number of different items in it. */
export class InventoryCategoryView extends View {
  constructor(private readonly options: Options) {
    super("inventoryCategoryView screen");
  }

  protected override content() {
    const { user, category = "home" } = this.options;
    // Object.hasOwn ignores inherited names, so a category such as "toString" also ends up at
    // "home".
    const page = Object.hasOwn(CUPBOARDS, category) ? (category as keyof typeof CUPBOARDS) : "home";
    // One Set spans all the shelves, so a type that turns up on two of them counts once.
    const countTypes = (shelves: readonly string[]) =>
      new Set(shelves.flatMap(shelf => listOwned(user, shelf)).map(item => item.get("type"))).size;
    return inventoryCategories(
      CUPBOARDS[page].map(cupboard => ({ ...cupboard, count: countTypes(cupboard.shelves) })),
    );
  }

  protected override onDOM(): void {
    // A Set compares without converting, so the ids of the rows are turned into numbers before the
    // lookup below.
    const known = new Set(
      globals.objectFactory.itemCollections.flatMap(list =>
        list.getRows().map(({ item_id }) => number(item_id)),
      ),
    );
    for (const entry of this.options.user.getInventory().models) {
      const id = entry.get("item_id");
      if (!known.has(id)) console.log(`Could not find item model with item id: ${id}`);
    }
  }
}
