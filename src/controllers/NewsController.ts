import { markNewsRead } from "#actions/markNewsRead";
import { openScreen } from "#controllers/openScreen";
import { getPlayer } from "#core/player/getPlayer";
import { askHere } from "#core/screen/currentScreen";
import { readArchive, readNews, readNewsPost } from "#models/NewsPostRecord";
import type { View } from "#ui/View";
import { loadCleaner } from "#utils/markup";

const NEWS = { back: true, title: "News", navButton: "news" };

export const NewsController = {
  showNewsPostList(): Promise<void> {
    return openScreen({ ...NEWS, message: "Getting updated news...", view: openNews });
  },

  showNewsPostArchivesList(): Promise<void> {
    return openScreen({
      ...NEWS,
      message: "Getting archived news...",
      request: {
        path: "get/newsposts",
        read: readArchive,
        data: { type: "archived" },
        is_recoverable: true,
      },
      view: async ({ archived }) => {
        const { NewsPostArchivesListView } = await import("#views/NewsPostArchivesListView");
        return new NewsPostArchivesListView({ entries: archived });
      },
    });
  },

  /** Shows a news post. One that the server doesn't know leads to the list of news. */
  showNewsPost(id: string): Promise<void> {
    return openScreen({
      ...NEWS,
      message: "Fetching details...",
      view: async () => {
        const path = `get/newspost/${encodeURIComponent(id)}`;
        const model = await askHere(path, { read: readNewsPost, is_recoverable: true });
        if (model === undefined) return undefined;
        if (!model.id) {
          await NewsController.showNewsPostList();
          return undefined;
        }
        // Without the cleaner a text shows without its tags: too little for a whole page.
        await loadCleaner().catch(() => {});
        const { NewsPostView } = await import("#views/NewsPostView");
        return new NewsPostView({ model });
      },
      showHeader: false,
    });
  },
};

/** Shows the news of the player's record, which counts as read from now on. */
async function openNews(): Promise<View> {
  const { gdn, ptc } = getPlayer().read("news", readNews);
  const [latest] = gdn;
  if (latest) markNewsRead(latest.id);
  const { NewsPostListView } = await import("#views/NewsPostListView");
  return new NewsPostListView({ gdn, ptc });
}
