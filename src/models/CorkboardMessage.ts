import { type Read, record, text, yes } from "#utils/read";

export const readCorkboardMessage = record({
  message_id: text,
  /** The writer's `sn_user_id`. */
  sn_user_id: text,
  name: text,
  /** The day as the server writes it. */
  create_date_formatted: text,
  body: text,
  /** The player may take it off. */
  can_delete: yes,
});
/** A note on a cork board. A board is a list of them, the newest first. */
export type CorkboardMessage = Read<typeof readCorkboardMessage>;
