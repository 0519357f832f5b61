import { openPicker } from "#controllers/openPicker";
import { openScreen } from "#controllers/openScreen";
import { Dispatcher } from "#core/Dispatcher";
import { getHunter } from "#core/player/getHunter";
import { goTo, redirectTo } from "#core/screen/goTo";
import { askHere, markPlace } from "#core/screen/markPlace";
import { showBox } from "#core/screen/showBox";
import { globals } from "#globals";
import type { ItemModel } from "#models/ItemModel";
import type { KnownRecipes } from "#models/KnownRecipes";
import type { RecipeGameTask } from "#models/RecipeGameTask";
import { RecipeModel } from "#models/RecipeModel";
import type { UserModel } from "#models/UserModel";
import { showPopup } from "#ui/showPopup";
import type { View } from "#ui/View";
import type { Content } from "#utils/markup";
import { type List, toList } from "#utils/ObjectUtil";
import { compareTexts } from "#utils/StringUtil";
import type { IngredientCategory } from "#views/crafting/CraftingIngredientCategoriesView";
import type { CraftingSlot, CraftingTableView } from "#views/crafting/CraftingTableView";
import { MessageQuantitySelectView } from "#views/MessageQuantitySelectView";

type UserRecipes = List<{ type: string; parts: Record<string, number> | null }>;

interface Lesson {
  tasks?: List<RecipeGameTask>;
  /** So many of the tasks unlock the recipe. */
  minimum?: number | string | null;
}

/** In these places the cooks tell new recipes. */
const TALKATIVE_PLACES = ["queso_river", "queso_plains", "queso_quarry", "queso_geyser"];
/** Of items without a category. */
const GENERAL = "General";
const FRAME = {
  back: true,
  navButton: "crafting",
  options: { showHeader: false, scrollerClassNames: ["wood"] },
};

/** What lies on the table stays there while the player looks for more. */
let slotObjects: (CraftingSlot | null)[] | undefined;
/** The place for which he looks. */
let selectedSlot: number | undefined;
let userRecipes: KnownRecipes | undefined;
/** What the player hears when he is back at the table. */
let news: (() => void) | undefined;

Dispatcher.on("session.logout", () => {
  slotObjects = undefined;
  userRecipes = undefined;
});
Dispatcher.on("session.started", user => {
  userRecipes = undefined;
  user.on("change:environment_id", () => {
    if (TALKATIVE_PLACES.includes(user.getPlaceType())) userRecipes = undefined;
  });
});

export const CraftingController = {
  showCategories(): Promise<void> {
    userRecipes = undefined;
    return openScreen({
      title: "Crafting",
      navButton: "crafting",
      view: async () => {
        const { CraftingCategoryView } = await import("#views/crafting/CraftingCategoryView");
        return new CraftingCategoryView();
      },
    });
  },

  showAllHammerable: (): Promise<void> =>
    openPicker({
      title: "Items to Smash",
      navButton: "crafting",
      backdrop: "wood",
      display_limit: -1,
      hasMarkup: true,
      rows: () =>
        ownedItems()
          .filter(({ item }) => item.isHammerable())
          .map(row => ({ ...row, href: `#crafting/hammer/${row.ident}` })),
    }),

  showHammerable: (id: string): Promise<void> | void =>
    openSmash(id, async options => {
      const { HammerItemDetailedView } = await import("#views/crafting/HammerItemDetailedView");
      return new HammerItemDetailedView(options);
    }),

  showConfirmHammer: (id: string): Promise<void> | void =>
    openSmash(id, async options => {
      const { ConfirmHammerView } = await import("#views/crafting/ConfirmHammerView");
      return new ConfirmHammerView(options);
    }),

  showCraftingTable(): Promise<void> {
    const model = getHunter();
    // Another title gives other places. What lies on the table stays there.
    if (!slotObjects?.some(Boolean)) slotObjects = emptyPlaces(model);
    selectedSlot = undefined;
    const places = slotObjects;
    const opened = news;
    news = undefined;
    return openScreen({
      ...FRAME,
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

  showAllIngredientCategories(): Promise<void> | void {
    if (selectedSlot === undefined) return redirectTo("crafting");
    const categoriesListing = listCategories();
    return openScreen({
      ...FRAME,
      title: "Ingredients",
      view: async () => {
        const { CraftingIngredientCategoriesView } = await import(
          "#views/crafting/CraftingIngredientCategoriesView"
        );
        return new CraftingIngredientCategoriesView({ categoriesListing });
      },
    });
  },

  /** `category`: the key of one, or "all". */
  showIngredients(category: string): Promise<void> | void {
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

  showAllRecipes: (): Promise<void> =>
    openRecipes("Recipe Book", async known => {
      const classes = new Map<string, RecipeModel[]>();
      for (const recipe of listRecipes(known)) {
        const classification = classOf(recipe);
        classes.set(classification, [...(classes.get(classification) ?? []), recipe]);
      }
      const { RecipeBookView } = await import("#views/crafting/RecipeBookView");
      return new RecipeBookView({ user: getHunter(), model: classes, userRecipes: known });
    }),

  /** `category`: the class of what a recipe makes, or "all". */
  showRecipeCategory(category: string): Promise<void> {
    const isAll = category === "all";
    const title = isAll ? "All Recipes" : `${RecipeModel.getCategoryTitle(category)} Recipes`;
    return openRecipes(title, async known => {
      const { GenericSearchView } = await import("#views/GenericSearchView");
      return new GenericSearchView({
        data: listRecipes(known)
          .filter(recipe => isAll || classOf(recipe) === category)
          .map(recipe => ({
            key: recipe.get("name") ?? "",
            href: `#crafting/recipe/${recipe.get("type")}`,
            thumbnail:
              (recipe.get("type") ?? "") in known
                ? recipe.get("thumbnail")
                : "images/views/crafting/crafting_recipe_lock.svg",
          })),
        hasMarkup: true,
        autofocus: isAll,
        display_limit: -1,
      });
    });
  },

  showRecipe: (type: string): Promise<void> | void =>
    openRecipe(type, "Recipe", async (model, known) => {
      const parts = known[type];
      const user = getHunter();
      if (parts) {
        const { UnlockedRecipeView } = await import("#views/crafting/UnlockedRecipeView");
        return new UnlockedRecipeView({ user, model, parts });
      }
      const isStillHere = markPlace();
      const reply = await askHere<Lesson>(`get/recipegametask/${type}`, { is_recoverable: true });
      if (!reply) return undefined;
      const tasks = toList(reply.tasks);
      const minimum = Number(reply.minimum ?? tasks.length);
      const { LockedRecipeView } = await import("#views/crafting/LockedRecipeView");
      return new LockedRecipeView({ user, model, tasks, minimum }).on("recipeUnlocked", () => {
        userRecipes = undefined;
        if (isStillHere()) CraftingController.showRecipe(type);
      });
    }),

  showConfirmUseRecipe: (type: string): Promise<void> | void =>
    openRecipe(type, "Follow Recipe", async (model, known) => {
      const { ConfirmUseRecipeView } = await import("#views/crafting/ConfirmUseRecipeView");
      return new ConfirmUseRecipeView({ user: getHunter(), model, parts: known[type] ?? {} });
    }),
};

/** An item that the catalogue doesn't know leads back to the list. */
function openSmash(
  id: string,
  view: (options: { user: UserModel; model: ItemModel }) => Promise<View>,
): Promise<void> | void {
  const model = globals.objectFactory.getItem(id);
  if (!model) return redirectTo("crafting/hammer");
  return openScreen({
    ...FRAME,
    title: "Smash Item",
    view: () => view({ user: getHunter(), model }),
  });
}

/** The player's recipes are fetched once, until there may be new ones. `message`: for what is asked after them. */
function openRecipes(
  title: Content,
  view: (known: KnownRecipes) => Promise<View | undefined>,
  message?: string,
): Promise<void> {
  return openScreen<UserRecipes | undefined>({
    ...FRAME,
    title,
    message: userRecipes ? message : "Reading recipes...",
    request: userRecipes ? undefined : { path: "get/userrecipes/all", is_recoverable: true },
    view: reply => {
      userRecipes ??= Object.fromEntries(
        toList(reply).map(({ type, parts }) => [type, parts ?? {}]),
      );
      return view(userRecipes);
    },
  });
}

/** A recipe that the catalogue doesn't know leads to the book. */
function openRecipe(
  type: string,
  title: string,
  view: (model: RecipeModel, known: KnownRecipes) => Promise<View | undefined>,
): Promise<void> | void {
  const model = globals.objectFactory.getRecipe(type);
  if (!model) return redirectTo("crafting/recipes");
  return openRecipes(title, known => view(model, known), "Reading recipe...");
}

/** Those that the player can earn, or knows already, and that make something. */
const listRecipes = (known: KnownRecipes): RecipeModel[] =>
  globals.objectFactory.recipeCollection.models.filter(
    recipe =>
      classOf(recipe) &&
      (recipe.get("status") !== "inactive" || (recipe.get("type") ?? "") in known),
  );

const classOf = (recipe: RecipeModel): string =>
  globals.objectFactory.getItem(recipe.get("result_type"))?.get("classification") ?? "";

/** As rows of a list, without what the catalogue doesn't know. */
const ownedItems = () =>
  getHunter()
    .getInventory()
    .models.flatMap(({ attributes: { item_id = 0, quantity = 0 } }) => {
      const item = globals.objectFactory.getItem(item_id);
      if (!item || quantity < 1) return [];
      return {
        item,
        key: item.get("name") ?? "",
        ident: item_id,
        thumbnail: item.get("thumbnail"),
        quantity,
      };
    });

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

/** An ingredient stands on the table once: more of it goes to the same place. */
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
  // Past the categories. The way back from the table doesn't lead through the ingredients again.
  history.go(-2);
}

function craft(places: readonly (CraftingSlot | null)[], table: CraftingTableView): void {
  const parts = places.flatMap(slot => {
    const type = slot && globals.objectFactory.getItem(slot.itemID)?.get("type");
    return type ? [[type, slot.amount] as const] : [];
  });
  if (parts.length > 0) {
    // A mixture that works is a new recipe.
    userRecipes = undefined;
    table.postCraftingAction(Object.fromEntries(parts));
  } else showBox("Crafting Table", "Craft new items by adding ingredients to the table!");
}
