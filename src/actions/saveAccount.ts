import type { Fields } from "#core/server/form";
import { type Action, runAction } from "#core/server/runAction";
import { readSavedAccount, type SavedAccount } from "#models/AccountRecords";
import { type Content, markup } from "#utils/markup";
import { yes } from "#utils/read";

/** The server's words about a field, by the field's name; "form": about all of it. */
export type Mistakes = Partial<Record<string, Content>>;

export interface SaveOptions
  extends Pick<Action, "message" | "failed" | "ended" | "proof" | "reload"> {
  saved: (reply: SavedAccount) => void;
  /** Gets the mistakes. Nothing has changed. */
  refused: (mistakes: Mistakes) => void;
}

const ENDING = "_error";

/** Sends one of the forms about the account. */
export function saveAccount(
  action: string,
  fields: Fields,
  { saved, refused, ...options }: SaveOptions,
): Promise<boolean> {
  return runAction("action/accountsetting", {
    read: (reply: { success?: unknown }) => reply,
    refusesAll: true,
    // A form stands in a popup, or would lose what was typed.
    isOnTop: true,
    proof: "none",
    ...options,
    data: { action, ...fields },
    success: reply => {
      if (yes(reply.success)) saved(readSavedAccount(reply));
      else refused(readMistakes(reply));
    },
    withoutReply: () => saved(readSavedAccount({})),
  });
}

const readMistakes = (reply: object): Mistakes =>
  Object.fromEntries(
    Object.entries(reply).flatMap(([name, text]) =>
      name.endsWith(ENDING) && text ? [[name.slice(0, -ENDING.length), markup(String(text))]] : [],
    ),
  );
