/*
 * Holds the mice of the catalogue, found by `mouse_id` or type.
 */
import { CatalogueCollection } from "#collections/CatalogueCollection";
import { MouseModel } from "#models/MouseModel";

export class MouseCollection extends CatalogueCollection<MouseModel> {
  constructor() {
    super(MouseModel, "mouse_id");
  }
}
