/*
 * Holds the titles of the catalogue, found by `title_id` or type.
 */
import { CatalogueCollection } from "#collections/CatalogueCollection";
import { TitleModel } from "#models/TitleModel";

export class TitleCollection extends CatalogueCollection<TitleModel> {
  constructor() {
    super(TitleModel, "title_id");
  }
}
