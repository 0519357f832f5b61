import { CatalogueCollection } from "#collections/CatalogueCollection";
import { PowerTypeModel, type PowerTypeRecord } from "#models/PowerTypeModel";

export class PowerTypeCollection extends CatalogueCollection<PowerTypeRecord, PowerTypeModel> {
  constructor() {
    super(PowerTypeModel, "type");
  }
}
