import { CatalogueCollection } from "#collections/CatalogueCollection";
import { RecipeModel, type RecipeRecord } from "#models/RecipeModel";

export class RecipeCollection extends CatalogueCollection<RecipeRecord, RecipeModel> {
  constructor() {
    super(RecipeModel, "type");
  }
}
