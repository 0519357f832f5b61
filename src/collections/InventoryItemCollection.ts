/*
 * Answers how many of an item a hunter has, by id or by type. A question by type first gets the
 * item's id from the catalogue and then goes the same way as one by id.
 */
import { Collection } from "#collections/Collection";
import { globals } from "#globals";
import { InventoryItemModel } from "#models/InventoryItemModel";
import { type InventoryItemRecord, readInventoryItem } from "#models/UserRecord";
import { number } from "#utils/read";

type ItemId = string | number | null | undefined;

/** The items of a hunter. One that they have never had has no entry. */
export class InventoryItemCollection extends Collection<InventoryItemRecord, InventoryItemModel> {
  constructor() {
    super("item_id", readInventoryItem, InventoryItemModel);
  }

  getNumOfItem(itemId: ItemId): number {
    return this.get(itemId)?.get("quantity") ?? 0;
  }
  /**
   * The entry itself must exist, which matters for a quantity of 0: without an entry the number is
   * 0, yet the answer is false.
   */
  hasNumOfItem(itemId: ItemId, quantity: number): boolean {
    return this.get(itemId) !== undefined && this.getNumOfItem(itemId) >= quantity;
  }
  hasItem(itemId: ItemId): boolean {
    return this.hasNumOfItem(itemId, 1);
  }

  getNumOfItemByType(type: string): number {
    return this.getNumOfItem(idOf(type));
  }
  hasNumOfItemByType(type: string, quantity: number): boolean {
    return this.hasNumOfItem(idOf(type), quantity);
  }
  hasItemByType(type: string): boolean {
    return this.hasItem(idOf(type));
  }

  /**
   * Goes through the catalogue's raw rows, so no item models are made for a long list. An unknown
   * classification gives false.
   */
  hasAnyOfClassification(classification: string): boolean {
    const items = globals.objectFactory.itemCollections.find(
      list => list.classification === classification,
    );
    return items?.getRows().some(({ item_id }) => this.hasItem(number(item_id))) ?? false;
  }
}

const idOf = (type: string): ItemId => globals.objectFactory.getItem(type)?.get("item_id");
