/*
 * Holds the mouse groups of the catalogue, whose type is also their id.
 */
import { CatalogueCollection } from "#collections/CatalogueCollection";
import { MouseGroupModel } from "#models/MouseGroupModel";

export class MouseGroupCollection extends CatalogueCollection<MouseGroupModel> {
  constructor() {
    super(MouseGroupModel, "type");
  }
}
