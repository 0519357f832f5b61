import type { SendableGift } from "#models/GiftRecords";
import { Model } from "#models/Model";

/** A gift that can be sent. */
export class GiftModel extends Model<SendableGift> {}
