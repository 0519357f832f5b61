import { type Action, boxFor, runAction } from "#core/server/runAction";
import type { Fields } from "#core/server/ServerRequest";
import { type Flag, isYes } from "#models/Model";
import { type Content, markup } from "#utils/markup";

/** The server's words about a field, by the field's name; "form": about all of it. */
export type Mistakes = Partial<Record<string, Content>>;

interface Options<Reply> extends Pick<Action, "message" | "failed" | "ended"> {
  saved: (reply: Reply) => void;
  /** Gets the mistakes. Nothing has changed. */
  refused: (mistakes: Mistakes) => void;
}

const ENDING = "_error";

/** Sends one of the forms about the account. */
export function saveAccount<Reply extends object>(
  action: string,
  fields: Fields,
  { saved, refused, ...options }: Options<Reply>,
): void {
  runAction<Reply & { success?: Flag }>("action/accountsetting", {
    failed: boxFor("An error occurred"),
    ...options,
    data: { action, ...fields },
    success: reply => {
      if (isYes(reply.success)) saved(reply);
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
