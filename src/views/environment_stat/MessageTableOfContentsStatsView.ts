/*
 * Shows the library data given at construction and closes on "Continue".
 */
import type { TableOfContentsLibrary } from "#models/locationStats/table_of_contents";
import { library } from "#templates/views/environment_stat/MessageTableOfContentsStatsView";
import { nameTaps } from "#ui/namedTile";
import { View } from "#ui/View";

/** All books that the player has written. */
export class MessageTableOfContentsStatsView extends View {
  protected override taps = { ...nameTaps, ".continueButton": () => this.close() };

  constructor(private readonly library: TableOfContentsLibrary) {
    super("tableOfContentsStatsView namesTiles twoColumnBox");
  }

  protected override content() {
    // The bare name is the imported template function, while `this.library` is the data; the field
    // doesn't hide the import.
    return library(this.library);
  }
}
