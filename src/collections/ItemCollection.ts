import { CatalogueCollection } from "#collections/CatalogueCollection";
import { ItemModel } from "#models/ItemModel";

/** The items of one classification. */
export class ItemCollection extends CatalogueCollection<ItemModel> {
  constructor(readonly classification: string) {
    super(ItemModel, "item_id");
  }

  filterTradable(): ItemModel[] {
    return this.models.filter(item => item.get("is_tradable"));
  }
}
