/*
 * Shows the player's recipes as a book, as a list by class and as single pages. The methods share
 * one map of known recipes, which openRecipes fetches when it is missing and then hands to each
 * view. Forgetting the map is the way to refresh it: that happens when the player leaves, on
 * arrival in certain places and after a recipe is unlocked. The catalogue says which recipes
 * exist, the map which of them are known.
 */
import { CRAFTING_FRAME } from "#controllers/craftingFrame";
import { openScreen } from "#controllers/openScreen";
import { Dispatcher } from "#core/Dispatcher";
import { getPlayer } from "#core/player/getPlayer";
import { onPlayerLeft } from "#core/player/onPlayerLeft";
import { askHere, markScreen } from "#core/screen/currentScreen";
import { redirectTo } from "#core/screen/goTo";
import { globals } from "#globals";
import { getCategoryTitle } from "#models/getCategoryTitle";
import { type KnownRecipes, readUserRecipes } from "#models/KnownRecipes";
import { readLesson } from "#models/RecipeGameTask";
import type { RecipeModel } from "#models/RecipeModel";
import type { View } from "#ui/View";
import type { Content } from "#utils/markup";

/** Places where the cooks tell new recipes. */
const TALKATIVE_PLACES = ["queso_river", "queso_plains", "queso_quarry", "queso_geyser"];
/**
 * Parts by recipe type. Undefined means that the next screen has to fetch; an empty map means that
 * the player knows none.
 */
let userRecipes: KnownRecipes | undefined;

/** Has the next screen fetch the recipes again, because there may be new ones. */
export const forgetRecipes = (): void => {
  userRecipes = undefined;
};

// Otherwise the next player would see the recipes of the last one.
onPlayerLeft(forgetRecipes);
Dispatcher.on("session.started", user => {
  user.on("change:environment_id", () => {
    // The handler runs after the change, so this is the place of arrival. Going from queso_river
    // to queso_plains forgets the recipes, while going from there to a place outside the list
    // keeps them.
    if (TALKATIVE_PLACES.includes(user.getPlaceType())) forgetRecipes();
  });
});

/** Recipes that the player knows, and how to learn more. */
export const recipeBook = {
  showAllRecipes(): Promise<void> {
    return openRecipes("Recipe Book", async known => {
      const classes = new Map<string, RecipeModel[]>();
      for (const recipe of listRecipes(known)) {
        const classification = classOf(recipe);
        // Recipes of the classes a, b, a become a with two recipes and b with one. A Map keeps the
        // order of insertion, so the classes stand in the order in which the catalogue first names
        // them.
        classes.set(classification, [...(classes.get(classification) ?? []), recipe]);
      }
      const { RecipeBookView } = await import("#views/crafting/RecipeBookView");
      return new RecipeBookView({ user: getPlayer(), model: classes, userRecipes: known });
    });
  },

  /** `category`: the class of what a recipe makes, or "all". */
  showRecipeCategory(category: string): Promise<void> {
    const isAll = category === "all";
    const title = isAll ? "All Recipes" : `${getCategoryTitle(category)} Recipes`;
    return openRecipes(title, async known => {
      const { GenericSearchView } = await import("#views/GenericSearchView");
      return new GenericSearchView({
        data: listRecipes(known)
          .filter(recipe => isAll || classOf(recipe) === category)
          .map(recipe => ({
            key: recipe.get("name"),
            href: `#/crafting/recipe/${recipe.get("type")}`,
            thumbnail:
              recipe.get("type") in known
                ? recipe.get("thumbnail")
                : "images/views/crafting/crafting_recipe_lock.svg",
          })),
        hasMarkup: true,
        autofocus: isAll,
        display_limit: -1,
      });
    });
  },

  showRecipe(type: string): Promise<void> | undefined {
    return openRecipe(type, "Recipe", async (model, known) => {
      const parts = known[type];
      if (parts) {
        const { UnlockedRecipeView } = await import("#views/crafting/UnlockedRecipeView");
        return new UnlockedRecipeView({ user: getPlayer(), model, parts });
      }
      // Taken while this page is being opened. A mark made in the handler below would stand for
      // whichever screen is current by then.
      const isStillHere = markScreen();
      const path = `get/recipegametask/${type}`;
      const lesson = await askHere(path, { read: readLesson, is_recoverable: true });
      if (!lesson) return undefined;
      // Without a minimum all tasks count: four tasks give 4.
      const { tasks, minimum = tasks.length } = lesson;
      const { LockedRecipeView } = await import("#views/crafting/LockedRecipeView");
      return new LockedRecipeView({ model, tasks, minimum }).on("recipeUnlocked", () => {
        // Must come before showRecipe. With the old map, openRecipes would skip the request, and
        // the recipe would appear locked again.
        forgetRecipes();
        if (isStillHere()) recipeBook.showRecipe(type);
      });
    });
  },

  showConfirmUseRecipe(type: string): Promise<void> | undefined {
    return openRecipe(type, "Follow Recipe", async (model, known) => {
      const { ConfirmUseRecipeView } = await import("#views/crafting/ConfirmUseRecipeView");
      // A recipe that isn't known still opens this page, with no parts.
      return new ConfirmUseRecipeView({ user: getPlayer(), model, parts: known[type] ?? {} });
    });
  },
};

/**
 * Opens a screen with the player's recipes. They are fetched once, until there may be new ones. `message`:
 * for what is asked after them.
 */
function openRecipes(
  title: Content,
  view: (known: KnownRecipes) => Promise<View | undefined>,
  message?: string,
): Promise<void> {
  // With a map at hand there is no request, and `message` is shown, or openScreen's default if
  // there is none. Without a map the loader speaks of the recipes instead.
  return openScreen<ReturnType<typeof readUserRecipes> | undefined>({
    ...CRAFTING_FRAME,
    title,
    message: userRecipes ? message : "Reading recipes...",
    request: userRecipes
      ? undefined
      : { path: "get/userrecipes/all", read: readUserRecipes, is_recoverable: true },
    view: (recipes = []) => {
      // A map that is already there is kept. Otherwise a reply with type "x" and parts p becomes {
      // x: p }, and if a type came twice the later parts would win.
      userRecipes ??= Object.fromEntries(recipes.map(({ type, parts }) => [type, parts]));
      return view(userRecipes);
    },
  });
}

/** Opens the page of a recipe. One that the catalogue doesn't know leads to the book. */
function openRecipe(
  type: string,
  title: string,
  view: (model: RecipeModel, known: KnownRecipes) => Promise<View | undefined>,
): Promise<void> | undefined {
  const model = globals.objectFactory.getRecipe(type);
  // Checked before any screen is opened, so an unknown type starts neither loader nor request.
  if (!model) return redirectTo("crafting/recipes");
  return openRecipes(title, known => view(model, known), "Reading recipe...");
}

/** Recipes that make something and that the player knows or can earn. */
const listRecipes = (known: KnownRecipes): RecipeModel[] =>
  globals.objectFactory.recipeCollection.models.filter(
    recipe =>
      classOf(recipe) && (recipe.get("status") !== "inactive" || recipe.get("type") in known),
  );

/**
 * An item that is missing or has no class gives "", which is falsy, so listRecipes drops the
 * recipe and the book gets no nameless class.
 */
const classOf = (recipe: RecipeModel): string =>
  globals.objectFactory.getItem(recipe.get("result_type"))?.get("classification") ?? "";
