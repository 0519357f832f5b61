import { CatalogueCollection } from "#collections/CatalogueCollection";
import { MouseGroupModel, type MouseGroupRecord } from "#models/MouseGroupModel";

export class MouseGroupCollection extends CatalogueCollection<MouseGroupRecord, MouseGroupModel> {
  constructor() {
    super(MouseGroupModel, "type");
  }
}
