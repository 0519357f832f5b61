/*
 * Opens the crafting screens: the categories, the list of items that can be smashed, and two pages
 * about smashing one of them. The crafting table and the recipe book are spread into the same
 * controller. A row of the list links to an item's page by its ident, and both pages go through
 * `openSmash`, which finds the item and hands it to the view together with the player.
 */
import { CRAFTING_FRAME, ownedItems } from "#controllers/craftingFrame";
import { craftingTable } from "#controllers/craftingTable";
import { openPicker } from "#controllers/openPicker";
import { openScreen } from "#controllers/openScreen";
import { forgetRecipes, recipeBook } from "#controllers/recipeBook";
import { getPlayer } from "#core/player/getPlayer";
import { redirectTo } from "#core/screen/goTo";
import { globals } from "#globals";
import type { ItemModel } from "#models/ItemModel";
import type { UserModel } from "#models/UserModel";
import type { View } from "#ui/View";

/**
 * The order counts: a method written below would replace one of the same name from the spread
 * objects.
 */
export const CraftingController = {
  ...craftingTable,
  ...recipeBook,

  showCategories(): Promise<void> {
    forgetRecipes();
    return openScreen({
      title: "Crafting",
      navButton: "crafting",
      view: async () => {
        const { CraftingCategoryView } = await import("#views/crafting/CraftingCategoryView");
        return new CraftingCategoryView();
      },
    });
  },

  showAllHammerable(): Promise<void> {
    return openPicker({
      title: "Items to Smash",
      navButton: "crafting",
      backdrop: "wood",
      display_limit: -1,
      hasMarkup: true,
      // Worked out when `rows` is called, from what the player owns at that time. An item with the
      // ident "x" links to `#/crafting/hammer/x`.
      rows: () =>
        ownedItems()
          .filter(({ item }) => item.isHammerable())
          .map(row => ({ ...row, href: `#/crafting/hammer/${row.ident}` })),
    });
  },

  showHammerable(id: string): Promise<void> | undefined {
    return openSmash(id, async options => {
      const { HammerItemDetailedView } = await import("#views/crafting/HammerItemDetailedView");
      return new HammerItemDetailedView(options);
    });
  },

  showConfirmHammer(id: string): Promise<void> | undefined {
    return openSmash(id, async options => {
      const { ConfirmHammerView } = await import("#views/crafting/ConfirmHammerView");
      return new ConfirmHammerView(options);
    });
  },
};

/** Opens a page about smashing an item. An item that the catalogue doesn't know leads back to the list. */
function openSmash(
  id: string,
  view: (options: { user: UserModel; model: ItemModel }) => Promise<View>,
): Promise<void> | undefined {
  // Looked up before the screen opens, so both views can count on having a model.
  const model = globals.objectFactory.getItem(id);
  if (!model) return redirectTo("crafting/hammer");
  return openScreen({
    ...CRAFTING_FRAME,
    title: "Smash Item",
    view: () => view({ user: getPlayer(), model }),
  });
}
