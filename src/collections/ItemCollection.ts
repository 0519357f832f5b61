import { CatalogueCollection } from "#collections/CatalogueCollection";
import { ItemModel, type ItemRecord } from "#models/ItemModel";
import { isYes } from "#models/Model";

/** The items of one classification. */
export class ItemCollection extends CatalogueCollection<ItemRecord, ItemModel> {
  constructor(readonly classification: string) {
    super(ItemModel, "item_id");
  }

  filterTradable(): ItemModel[] {
    return this.models.filter(item => isYes(item.get("is_tradable")));
  }
}
