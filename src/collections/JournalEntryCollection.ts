import type { JournalRecord } from "#models/UserRecord";
import { Events } from "#utils/Events";
import { type List, toList } from "#utils/ObjectUtil";

/** The journal entries that come with the player's record. */
export class JournalEntryCollection extends Events<{ reset: [] }> {
  models: JournalRecord[] = [];

  reset(rows: List<Partial<JournalRecord>>): void {
    this.models = toList(rows).map(row => ({ template: "", tokens: {}, images: {}, ...row }));
    this.trigger("reset");
  }
}
