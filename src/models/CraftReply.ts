import { number, optional, or, record, text, yes } from "#utils/read";

const readReply = record({
  requests: optional({
    success: yes,
    /** The type of the item that was made. */
    itemType: text,
    amount: or(number, 1),
    /** The server's words about a mixture that makes nothing. */
    title: text,
    message: text,
  }),
});
/** What has become of a mixture. Undefined: the server doesn't tell. */
export const readCraftReply = (sent: object) => readReply(sent).requests;
