/*
 * Fetches passive journal entries and lists those that are newer than a given time. The request
 * starts in `onDOM`. Until its answer comes, `rows` is undefined and the template shows its
 * waiting state; then the entries are filtered, turned into content and drawn by another render.
 */
import { Client } from "#core/Client";
import { RESTClient } from "#core/RESTClient";
import { type JournalEntryRecord, readJournal } from "#models/JournalRecords";
import { passiveHunts } from "#templates/views/MessagePassiveHuntsView";
import { View } from "#ui/View";
import type { Content } from "#utils/markup";
import { processSpecialEntries } from "#views/JournalView";

const MAX_ENTRIES = 50;

/** The journal's entries about hunts that the server made while the player was away. */
export class MessagePassiveHuntsView extends View {
  protected override taps = { ".okButton": () => this.close() };
  private rows: Content[] | undefined;

  /** Only entries after `last_passiveturn_timestamp` are listed. */
  constructor(private readonly options: { last_passiveturn_timestamp: number }) {
    super("messagePassiveHuntsView");
    // Only the native app listens for `pause` on the document, which closes the popup; elsewhere
    // it stays until it is closed in another way.
    if (Client.isNative()) this.listenToPage(document, "pause", () => this.close());
  }

  protected override content() {
    return passiveHunts(this.rows);
  }

  protected override onDOM(): void {
    RESTClient.post("get/journalentries/me/passive", {
      read: readJournal,
      data: { limit: MAX_ENTRIES },
      success: ({ entries }) => this.onEntriesLoaded(entries),
      is_recoverable: true,
    });
  }

  private onEntriesLoaded(entries: JournalEntryRecord[]): void {
    // An entry stamped exactly at `last_passiveturn_timestamp` is left out. The limit of 50
    // belongs to the request and so comes before this filter, which may leave fewer rows, or none.
    this.rows = entries
      .filter(({ timestamp }) => timestamp > this.options.last_passiveturn_timestamp)
      .map(processSpecialEntries);
    this.render();
  }
}
