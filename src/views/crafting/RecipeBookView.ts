/*
 * Draws the recipe book's front page: the recipes suggested for the player's current environment,
 * then a search field, then one link for each class of result. The suggestions link straight to a
 * recipe, the classes to a list of them. Whether a suggestion shows its picture or a padlock
 * depends on the player's known recipes.
 */
import { html, nothing } from "lit-html";
import { globals } from "#globals";
import { getCategoryTitle } from "#models/getCategoryTitle";
import type { KnownRecipes } from "#models/KnownRecipes";
import type { RecipeModel } from "#models/RecipeModel";
import type { UserModel } from "#models/UserModel";
import { picture } from "#ui/art";
import { linkRow } from "#ui/linkRow";
import { searchInputDummy } from "#ui/searchBar";
import { View } from "#ui/View";
import { markup } from "#utils/markup";
import { recipePicture } from "#views/crafting/recipePicture";

interface Options {
  user: UserModel;
  /** The class of what a recipe makes → all such recipes. */
  model: ReadonlyMap<string, readonly RecipeModel[]>;
  /**
   * Looked up by recipe type; the mere presence of the key makes a recipe count as known.
   */
  userRecipes: KnownRecipes;
}

/** All recipes by what they make, after those that the place suggests. */
export class RecipeBookView extends View {
  constructor(private readonly options: Options) {
    super("screen recipeBookView");
  }

  protected override content() {
    const { user, model, userRecipes } = this.options;
    // No environment, or one without suggestions, gives an empty list, and the whole suggestion
    // card is then left out.
    const types = user.getEnvironment()?.get("suggested_recipes") ?? [];
    // `flatMap` flattens the empty array away, so a type that the catalogue doesn't know leaves no
    // gap: three types with one unknown give two recipes.
    const suggested = types.flatMap(type => globals.objectFactory.getRecipe(type) ?? []);
    return html`
      ${
        suggested.length > 0
          ? html`<nav class="card">
              <h2>Suggested Recipes</h2>
              ${suggested.map(recipe =>
                linkRow({
                  href: `#/crafting/recipe/${recipe.get("type")}`,
                  text: markup(recipe.get("name")),
                  image: recipePicture(recipe, userRecipes),
                }),
              )}
            </nav>`
          : nothing
      }
      ${searchInputDummy("", "#/crafting/recipes/all")}
      <nav class="card">
        ${[...model].map(([classification, recipes]) =>
          linkRow({
            href: `#/crafting/recipes/${classification}`,
            text: titleOf(classification),
            caption: `${recipes.length} recipes`,
            image: picture(recipes[0]?.get("thumbnail"), titleOf(classification)),
          }),
        )}
      </nav>`;
  }
}

/**
 * Makes a plural by adding an "s", so a title "Weapon" becomes "Weapons". "Cheese" is the one
 * exception and stays as it is.
 */
function titleOf(classification: string): string {
  const title = getCategoryTitle(classification);
  return title === "Cheese" ? title : `${title}s`;
}
