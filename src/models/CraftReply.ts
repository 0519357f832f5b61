import { number, or, record, text, yes } from "#utils/read";

/** What has become of a mixture. */
export const readCraftReply = record({
  requests: {
    success: yes,
    /** The type of the item that was made. */
    itemType: text,
    amount: or(number, 1),
    /** The server's words about a mixture that makes nothing. */
    title: text,
    message: text,
  },
});
