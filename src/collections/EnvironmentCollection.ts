import { CatalogueCollection, inDisplayOrder } from "#collections/CatalogueCollection";
import { EnvironmentModel, type EnvironmentRecord } from "#models/EnvironmentModel";

export class EnvironmentCollection extends CatalogueCollection<
  EnvironmentRecord,
  EnvironmentModel
> {
  constructor() {
    super(EnvironmentModel);
  }

  override reset(rows: readonly EnvironmentRecord[]): void {
    super.reset(inDisplayOrder(rows));
  }
}
