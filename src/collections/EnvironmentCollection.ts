import { CatalogueCollection, inDisplayOrder } from "#collections/CatalogueCollection";
import { EnvironmentModel, type EnvironmentRecord } from "#models/EnvironmentModel";

export class EnvironmentCollection extends CatalogueCollection<
  EnvironmentRecord,
  EnvironmentModel
> {
  constructor() {
    super(EnvironmentModel, "environment_id", inDisplayOrder);
  }
}
