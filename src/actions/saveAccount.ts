import { type Action, runAction } from "#core/server/runAction";
import type { Fields } from "#core/server/ServerRequest";
import { readSavedAccount, type SavedAccount } from "#models/AccountRecords";
import { type Content, markup } from "#utils/markup";
import { yes } from "#utils/read";

/** The server's words about a field, by the field's name; "form": about all of it. */
export type Mistakes = Partial<Record<string, Content>>;

interface Options extends Pick<Action, "message" | "failed" | "ended"> {
  saved: (reply: SavedAccount) => void;
  /** Gets the mistakes. Nothing has changed. */
  refused: (mistakes: Mistakes) => void;
}

const ENDING = "_error";

/** Sends one of the forms about the account. */
export function saveAccount(
  action: string,
  fields: Fields,
  { saved, refused, ...options }: Options,
): void {
  runAction<{ success?: unknown }>("action/accountsetting", {
    refusesAll: true,
    // A form stands in a popup, or would lose what was typed.
    isFromPopup: true,
    proof: "none",
    ...options,
    data: { action, ...fields },
    success: reply => {
      if (yes(reply.success)) saved(readSavedAccount(reply));
      else refused(readMistakes(reply));
    },
  });
}

const readMistakes = (reply: object): Mistakes =>
  Object.fromEntries(
    Object.entries(reply).flatMap(([name, text]) =>
      name.endsWith(ENDING) && text ? [[name.slice(0, -ENDING.length), markup(String(text))]] : [],
    ),
  );
