import { CRAFTING_FRAME, ownedItems } from "#controllers/craftingFrame";
import { openPicker } from "#controllers/openPicker";
import { openScreen } from "#controllers/openScreen";
import { forgetRecipes } from "#controllers/recipeBook";
import { getPlayer } from "#core/player/getPlayer";
import { onPlayerLeft } from "#core/player/onPlayerLeft";
import { goTo, redirectTo } from "#core/screen/goTo";
import { showBox } from "#core/screen/showBox";
import { globals } from "#globals";
import type { UserModel } from "#models/UserModel";
import { showPopup } from "#ui/showPopup";
import { compareTexts } from "#utils/StringUtil";
import type { IngredientCategory } from "#views/crafting/CraftingIngredientCategoriesView";
import type { CraftingSlot, CraftingTableView } from "#views/crafting/CraftingTableView";
import { MessageQuantitySelectView } from "#views/MessageQuantitySelectView";

/** The name of the category for items without one. */
const GENERAL = "General";

/** Ingredients on the table. They stay there while the player looks for more. */
let slotObjects: (CraftingSlot | null)[] | undefined;
/** The place on the table that the player is filling. */
let selectedSlot: number | undefined;
/** Runs when the player is back at the table, to tell what has been made. */
let news: (() => void) | undefined;

onPlayerLeft(() => {
  slotObjects = undefined;
});

/** The table on which the player mixes ingredients freely. */
export const craftingTable = {
  showCraftingTable(): Promise<void> {
    const model = getPlayer();
    // Another title gives the table other places. The ingredients on it stay.
    if (!slotObjects?.some(Boolean)) slotObjects = emptyPlaces(model);
    selectedSlot = undefined;
    const places = slotObjects;
    const opened = news;
    news = undefined;
    return openScreen({
      ...CRAFTING_FRAME,
      title: "Crafting Table",
      opened,
      view: async () => {
        const { CraftingTableView } = await import("#views/crafting/CraftingTableView");
        const table = new CraftingTableView({ model, slotObjects: places });
        table.on("slotClick", place => onSlotClick(place, places, table));
        table.on("craftButtonClick", () => craft(places, table));
        table.on("reset", () => {
          places.splice(0, places.length, ...emptyPlaces(model));
          table.render();
        });
        return table;
      },
    });
  },

  showAllIngredientCategories(): Promise<void> | undefined {
    if (selectedSlot === undefined) return redirectTo("crafting");
    const categoriesListing = listCategories();
    return openScreen({
      ...CRAFTING_FRAME,
      title: "Ingredients",
      view: async () => {
        const { CraftingIngredientCategoriesView } = await import(
          "#views/crafting/CraftingIngredientCategoriesView"
        );
        return new CraftingIngredientCategoriesView({ categoriesListing });
      },
    });
  },

  /** `category`: the key of a category, or "all". */
  showIngredients(category: string): Promise<void> | undefined {
    if (selectedSlot === undefined) return redirectTo("crafting");
    const wanted = listCategories().filter(({ key }) => category === "all" || key === category);
    const ids = new Set(wanted.flatMap(({ items }) => items.map(item => item.get("item_id"))));
    return openPicker({
      title: "Ingredients",
      navButton: "crafting",
      backdrop: "wood",
      autofocus: category === "all",
      display_limit: -1,
      hasMarkup: true,
      rows: () => ownedItems().filter(({ ident }) => ids.has(ident)),
      callback: itemID =>
        showPopup(
          new MessageQuantitySelectView({
            itemID,
            callback: amount => addItemToSlot({ itemID, amount }),
          }),
        ),
    });
  },
};

function listCategories(): IngredientCategory[] {
  const categories = new Map<string, IngredientCategory>();
  for (const { item } of ownedItems()) {
    if (item.isHidden() || item.get("classification") !== "crafting_item") continue;
    const name = item.get("category") || GENERAL;
    const category = categories.get(name) ?? {
      key: name.toLowerCase().replaceAll(" ", ""),
      name,
      items: [],
    };
    category.items.push(item);
    categories.set(name, category);
  }
  return [...categories.values()].sort((a, b) => compareTexts(a.key, b.key));
}

const emptyPlaces = (user: UserModel): null[] =>
  Array.from({ length: user.getTitle()?.get("crafting_slots") ?? 0 }, () => null);

function onSlotClick(
  place: number,
  places: (CraftingSlot | null)[],
  table: CraftingTableView,
): void {
  const slot = places[place];
  if (!slot) {
    selectedSlot = place;
    goTo("crafting/ingredients");
    return;
  }
  showPopup(
    new MessageQuantitySelectView({
      itemID: slot.itemID,
      extraBtnText: "Remove",
      callback: amount => {
        places[place] = amount > 0 ? { ...slot, amount } : null;
        table.render();
      },
    }),
  );
}

/** Puts an ingredient on the table. It lies there only once: more of it goes to the same place. */
function addItemToSlot({ itemID, amount }: CraftingSlot): void {
  if (!slotObjects || selectedSlot === undefined) {
    redirectTo("crafting");
    return;
  }
  const there = slotObjects.findIndex(slot => slot?.itemID === itemID);
  const total = (slotObjects[there]?.amount ?? 0) + amount;
  slotObjects[there < 0 ? selectedSlot : there] = total > 0 ? { itemID, amount: total } : null;
  if (there >= 0)
    news = () =>
      showBox(
        "That ingredient is already on your crafting table",
        `Its quantity has been updated to ${total}.`,
      );
  // Two steps back lead past the categories: the way back from the table doesn't go through the ingredients
  // again.
  history.go(-2);
}

function craft(places: readonly (CraftingSlot | null)[], table: CraftingTableView): void {
  const parts = places.flatMap(slot => {
    const type = slot && globals.objectFactory.getItem(slot.itemID)?.get("type");
    return type ? [[type, slot.amount] as const] : [];
  });
  if (parts.length > 0) {
    // A mixture that works may be a new recipe.
    forgetRecipes();
    table.postCraftingAction(Object.fromEntries(parts));
  } else showBox("Crafting Table", "Craft new items by adding ingredients to the table!");
}
