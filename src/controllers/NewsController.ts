import { openScreen } from "#controllers/openScreen";
import { getHunter } from "#core/player/getHunter";
import { RESTClient } from "#core/RESTClient";
import { askHere } from "#core/screen/markPlace";
import type { NewsPostRecord } from "#models/NewsPostRecord";
import type { View } from "#ui/View";
import { loadCleaner } from "#utils/markup";
import { isFilled, type List, toList } from "#utils/ObjectUtil";

const NEWS = { back: true, title: "News", navButton: "news" };

export const NewsController = {
  showNewsPostList: (): Promise<void> =>
    openScreen({ ...NEWS, message: "Getting updated news...", view: openNews }),

  showNewsPostArchivesList: (): Promise<void> =>
    openScreen<{ archived?: List<NewsPostRecord> }>({
      ...NEWS,
      message: "Getting archived news...",
      request: { path: "get/newsposts", data: { type: "archived" }, is_recoverable: true },
      view: async ({ archived }) => {
        const { NewsPostArchivesListView } = await import("#views/NewsPostArchivesListView");
        return new NewsPostArchivesListView({ entries: toList(archived) });
      },
    }),

  /** Shows a news post. One that the server doesn't know leads to the list of news. */
  showNewsPost: (id: string): Promise<void> =>
    openScreen({
      ...NEWS,
      message: "Fetching details...",
      view: async () => {
        const path = `get/newspost/${encodeURIComponent(id)}`;
        const model = await askHere<NewsPostRecord>(path, { is_recoverable: true });
        if (model === undefined) return undefined;
        if (!isFilled(model)) {
          await NewsController.showNewsPostList();
          return undefined;
        }
        // Without the cleaner a text shows without its tags: too little for a whole page.
        await loadCleaner().catch(() => {});
        const { NewsPostView } = await import("#views/NewsPostView");
        return new NewsPostView({ model });
      },
      options: { showHeader: false },
    }),
};

/** Shows the news of the player's record, which counts as read from now on. */
async function openNews(): Promise<View> {
  const { gdn, ptc } = getHunter().get("news") ?? {};
  const [latest] = toList(gdn);
  if (latest)
    RESTClient.post("action/newsposts", { data: { id: latest.id }, is_recoverable: true });
  const { NewsPostListView } = await import("#views/NewsPostListView");
  return new NewsPostListView({ gdn: toList(gdn), ptc: toList(ptc) });
}
