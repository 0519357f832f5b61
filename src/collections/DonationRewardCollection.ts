/*
 * Keeps one store's donation rewards, sorted by `display_order` when the rows are first read.
 */
import { CatalogueCollection, inDisplayOrder } from "#collections/CatalogueCollection";
import { DonationRewardModel } from "#models/DonationRewardModel";

/** The products of one phone store. */
export class DonationRewardCollection extends CatalogueCollection<DonationRewardModel> {
  /** `source`: the store's name. */
  constructor(readonly source: string | null) {
    super(DonationRewardModel, "donation_reward_type_id", inDisplayOrder);
  }

  /**
   * Compares the raw rows, so only matching ones become models; undefined when none matches.
   */
  getByExternalSKU(sku: string): DonationRewardModel | undefined {
    return this.filter(({ externalSku }) => externalSku === sku)[0];
  }
}
