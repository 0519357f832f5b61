/*
 * Holds the environments of the catalogue, found by `environment_id` or type and sorted by
 * `display_order`.
 */
import { CatalogueCollection, inDisplayOrder } from "#collections/CatalogueCollection";
import { EnvironmentModel } from "#models/EnvironmentModel";

export class EnvironmentCollection extends CatalogueCollection<EnvironmentModel> {
  constructor() {
    super(EnvironmentModel, "environment_id", inDisplayOrder);
  }
}
