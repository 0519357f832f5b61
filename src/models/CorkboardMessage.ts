import { list, optional, type Read, record, text, yes } from "#utils/read";

const message = {
  message_id: text,
  /** The writer's `sn_user_id`. */
  sn_user_id: text,
  name: text,
  /** The day as the server writes it. */
  create_date_formatted: text,
  body: text,
  /** The player may take it off. */
  can_delete: yes,
};
/** A note on a cork board. */
export type CorkboardMessage = Read<typeof message>;

/** A cork board: its notes, the newest first. */
export const readCorkboard = list(message);

/** The board of a hunter, or one that has changed. Without one there is nothing to show. */
export const readCorkboardReply = record({ corkboard_messages: optional(readCorkboard) });
