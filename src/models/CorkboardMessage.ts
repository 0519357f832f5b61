import type { Flag } from "#models/Model";

/** A note on a cork board. A board is a list of them, the newest first. */
export interface CorkboardMessage {
  message_id: number | string;
  /** The writer's `sn_user_id`. */
  sn_user_id: string;
  name: string;
  /** The day as the server writes it. */
  create_date_formatted: string;
  body: string;
  /** The player may take it off. */
  can_delete: Flag;
}
