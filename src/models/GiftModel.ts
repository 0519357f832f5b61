import { Model } from "#models/Model";

/** A gift that can be sent, or one that waits to be claimed: each request has its own fields. */
export class GiftModel extends Model<Record<string, unknown>> {}
