/*
 * Holds the recipes of the catalogue, with the type as their id.
 */
import { CatalogueCollection } from "#collections/CatalogueCollection";
import { RecipeModel } from "#models/RecipeModel";

export class RecipeCollection extends CatalogueCollection<RecipeModel> {
  constructor() {
    super(RecipeModel, "type");
  }
}
