/*
 * Holds the power types of the catalogue; the type is also the id.
 */
import { CatalogueCollection } from "#collections/CatalogueCollection";
import { PowerTypeModel } from "#models/PowerTypeModel";

export class PowerTypeCollection extends CatalogueCollection<PowerTypeModel> {
  constructor() {
    super(PowerTypeModel, "type");
  }
}
