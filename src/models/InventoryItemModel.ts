import { Model } from "#models/Model";
import type { InventoryItemRecord } from "#models/UserRecord";

/** How much a hunter holds of one item. */
export class InventoryItemModel extends Model<InventoryItemRecord> {}
