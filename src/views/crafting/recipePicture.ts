import type { TemplateResult } from "lit-html";
import type { KnownRecipes } from "#models/KnownRecipes";
import type { RecipeModel } from "#models/RecipeModel";
import { drawnTile, pictureOf } from "#ui/art";
import padlock from "~icons/iron/padlock";

/** The picture of what a recipe makes, or a lock for players who don't know it. */
export const recipePicture = (recipe: RecipeModel, known: KnownRecipes): TemplateResult =>
  recipe.get("type") in known ? pictureOf(recipe.attributes) : drawnTile(padlock, "steel");
