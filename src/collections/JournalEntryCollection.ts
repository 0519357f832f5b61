import { Events } from "#utils/Events";
import { anything, byKey, list, type Read, text } from "#utils/read";

const readJournals = list({ template: text, tokens: byKey(anything), images: byKey(anything) });

/** The journal entries that come with the player's record. */
export class JournalEntryCollection extends Events<{ reset: [] }> {
  models: Read<typeof readJournals> = [];

  reset(sent: unknown): void {
    this.models = readJournals(sent);
    this.trigger("reset");
  }
}
