import { Model } from "#models/Model";
import type { InventoryItemRecord } from "#models/UserRecord";

/** The number that a hunter has of one item. */
export class InventoryItemModel extends Model<InventoryItemRecord> {}
