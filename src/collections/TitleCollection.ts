import { CatalogueCollection } from "#collections/CatalogueCollection";
import { TitleModel, type TitleRecord } from "#models/TitleModel";

export class TitleCollection extends CatalogueCollection<TitleRecord, TitleModel> {
  constructor() {
    super(TitleModel, "title_id");
  }
}
