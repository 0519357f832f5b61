import type { JournalRecord } from "#models/UserRecord";
import { Events } from "#utils/Events";

/** The journal entries that come with the player's record. */
export class JournalEntryCollection extends Events<{ reset: [] }> {
  models: JournalRecord[] = [];

  reset(rows: readonly Partial<JournalRecord>[]): void {
    this.models = rows.map(row => ({ template: "", tokens: {}, images: {}, ...row }));
    this.trigger("reset");
  }
}
