import { CatalogueCollection } from "#collections/CatalogueCollection";
import { MouseModel, type MouseRecord } from "#models/MouseModel";

export class MouseCollection extends CatalogueCollection<MouseRecord, MouseModel> {
  constructor() {
    super(MouseModel, "mouse_id");
  }
}
