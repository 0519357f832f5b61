import type { CorkboardMessage } from "#models/CorkboardMessage";
import type { Call } from "../call";
import { byAction, feature, own } from "../feature";
import { characterOf } from "../neighbours";
import type { Player } from "../player";
import { ERROR, refuse } from "../protocol";

interface Message {
  message_id: number;
  sn_user_id: string;
  timestamp: number;
  body: string;
}

/** Cork boards of one kind. Each has a name, for instance the number of its map. */
interface Boards {
  /** Finds the board that the request means. */
  find(call: Call): string | number;
  /**
   * The owner of a board. They may take off every note and, as a chatty neighbour, answer what is written
   * there.
   */
  ownerOf(call: Call, name: string): Player | undefined;
}

declare module "../feature" {
  interface Feature {
    /** Cork boards that belong to the feature, by the last word of their path. */
    boards?: Record<string, Boards>;
  }
  interface Shelves {
    /** Board → its messages, the newest first. */
    boards: { last_id: number; boards: Record<string, Message[]> };
  }
}

const LONGEST = 500;

const kindOf = ({ world }: Call, kind: string): Boards =>
  world.features.find(({ boards }) => own(boards, kind))?.boards?.[kind] ??
  refuse("There is no such board.");

/** The messages on a board. `board`: its kind and its name, with a blank between. */
const messagesOn = ({ shelf }: Call, board: string): Message[] =>
  (shelf("boards").boards[board] ??= []);

export function writeOn(call: Call, board: string, author: Player, body: string): void {
  const shelf = call.shelf("boards");
  shelf.last_id += 1;
  messagesOn(call, board).unshift({
    message_id: shelf.last_id,
    sn_user_id: author.user.sn_user_id,
    timestamp: call.now,
    body,
  });
}

const FORMAT = new Intl.DateTimeFormat("en-US", { dateStyle: "medium", timeStyle: "short" });

const findOwner = (call: Call, board: string): Player | undefined => {
  const [kind = "", name = ""] = board.split(" ");
  return kindOf(call, kind).ownerOf(call, name);
};

/** A board as the client shows it to the player. */
export function readBoard(call: Call, board: string): Record<keyof CorkboardMessage, unknown>[] {
  const owner = findOwner(call, board);
  return messagesOn(call, board).map(({ message_id, sn_user_id, timestamp, body }) => ({
    message_id,
    sn_user_id,
    name: call.hunter(sn_user_id).user.name,
    create_date_formatted: FORMAT.format(timestamp * 1000),
    body,
    can_delete: call.player === owner || call.player.user.sn_user_id === sn_user_id,
  }));
}

const ANSWERS = [
  "Ha! That is what I told my cheese as well.",
  "Bring a sandwich. I mean it.",
  "I was there yesterday. So were the mice.",
  "Count me in. After supper.",
];

function findBoard(call: Call): string {
  const { type = "" } = call.params;
  return `${type} ${kindOf(call, type).find(call)}`;
}

export const corkboard = feature({
  shelves: { boards: () => ({ last_id: 0, boards: {} }) },

  boards: {
    profile: {
      find: ({ form, hunter }) => hunter(form.text("sn_user_id") || "me").user.sn_user_id,
      ownerOf: ({ hunter }, id) => hunter(id),
    },
  },

  paths: {
    "get/corkboard/:type": call => ({ corkboard_messages: readBoard(call, findBoard(call)) }),

    "action/corkboard/:type": byAction({
      send(call) {
        if (call.settings.ban.includes("communication"))
          refuse("You are kept from cork boards.", ERROR.access);
        const body = call.form.text("body").trim();
        if (!body) refuse("There is nothing written on it.");
        if (body.length > LONGEST) refuse(`A note has room for ${LONGEST} letters.`);
        const board = findBoard(call);
        writeOn(call, board, call.player, body);
        const owner = findOwner(call, board);
        if (owner && characterOf(owner) === "chatty")
          writeOn(call, board, owner, ANSWERS[body.length % ANSWERS.length] ?? "");
        return { corkboard_messages: readBoard(call, board) };
      },

      /** The request doesn't name a map's board: the message tells which it is. */
      delete(call) {
        const id = call.form.number("message_id");
        const boards = Object.entries(call.shelf("boards").boards);
        const [board, messages] =
          boards.find(([, list]) => list.some(message => message.message_id === id)) ??
          refuse("This note is gone already.");
        const index = messages.findIndex(message => message.message_id === id);
        if (!readBoard(call, board)[index]?.can_delete) refuse("This note isn't yours.");
        messages.splice(index, 1);
        return { corkboard_messages: readBoard(call, board) };
      },
    }),
  },
});
