/*
 * Hands the entries it was made with to the template, in the order given, and looks nothing up
 * itself.
 */
import type { NewsPostRecord } from "#models/NewsPostRecord";
import { archive } from "#templates/views/NewsPostArchivesListView";
import { View } from "#ui/View";

/** The archive of older news. */
export class NewsPostArchivesListView extends View {
  constructor(private readonly options: { entries: readonly NewsPostRecord[] }) {
    super("screen");
  }

  protected override content() {
    return archive(this.options.entries);
  }
}
