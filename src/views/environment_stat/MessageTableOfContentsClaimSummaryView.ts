/*
 * Shows the summary of one claimed book, fixed at construction, and closes on "Continue".
 */
import type { TableOfContentsClaimedBook } from "#models/locationStats/table_of_contents";
import { claimedBook } from "#templates/views/environment_stat/MessageTableOfContentsClaimSummaryView";
import { nameTaps } from "#ui/namedTile";
import { View } from "#ui/View";

/** A book that has just been published, with its rewards. */
export class MessageTableOfContentsClaimSummaryView extends View {
  /**
   * The shared taps for tiles are joined with the button of this popup.
   */
  protected override taps = { ...nameTaps, ".continueButton": () => this.close() };

  constructor(private readonly book: TableOfContentsClaimedBook) {
    super("tableOfContentsClaimSummary namesTiles");
  }

  protected override content() {
    return claimedBook(this.book);
  }
}
