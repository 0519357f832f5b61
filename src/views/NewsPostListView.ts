import type { NewsPostRecord } from "#models/NewsPostRecord";
import { newsPage } from "#templates/views/NewsPostListView";
import { View } from "#ui/View";

interface Options {
  /** News posts, the latest first. */
  gdn: readonly NewsPostRecord[];
  /** Notes on changes to the game. */
  ptc: readonly NewsPostRecord[];
}

export class NewsPostListView extends View {
  constructor(private readonly options: Options) {
    super("newsPostListView screen");
  }

  protected override content() {
    return newsPage(this.options.gdn, this.options.ptc);
  }
}
