/*
 * Holds the items of a classification, found by `item_id` or type; tradable ones are picked from
 * raw rows before models are made.
 */
import { CatalogueCollection } from "#collections/CatalogueCollection";
import { ItemModel } from "#models/ItemModel";
import { yes } from "#utils/read";

/** The items of one classification. */
export class ItemCollection extends CatalogueCollection<ItemModel> {
  constructor(readonly classification: string) {
    super(ItemModel, "item_id");
  }

  filterTradable(): ItemModel[] {
    return this.filter(row => yes(row.is_tradable));
  }
}
