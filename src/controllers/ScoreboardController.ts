/*
 * Shows one page of a scoreboard. The list of boards and the wanted page are requested side by
 * side, and the view is built when both have come. The list is kept in module state and shared by
 * later visits, while the lines of a board are asked for each time. A search in the view calls the
 * controller again with the same board and a search term.
 */
import { openScreen } from "#controllers/openScreen";
import { getPlayer } from "#core/player/getPlayer";
import { askHere } from "#core/screen/currentScreen";
import { readScoreboard, readScoreboards, type ScoreboardLine } from "#models/Scoreboard";

interface Search {
  scope?: string;
  type?: string;
  time_frame?: string;
  page?: string | number;
  search_term?: string;
}

const PAGE_LENGTH = 25;

let boards: Promise<ScoreboardLine[] | undefined> | undefined;

/** Fetches the list of scoreboards once for all screens. After a failure it is asked for again. */
async function fetchBoards(): Promise<ScoreboardLine[] | undefined> {
  const known = await boards;
  if (known) return known;
  // The promise itself is kept, not its result. If it resolves to undefined, the check above fails
  // on the next call and a new request replaces it.
  boards = askHere("get/scoreboards", {
    read: sent => readScoreboards(sent),
    is_recoverable: true,
  });
  return boards;
}

export const ScoreboardController = {
  showScoreboard({
    scope = "all",
    type = "points",
    time_frame = "all",
    page: wantedPage = 1,
    search_term,
  }: Search): Promise<void> {
    // The page may come as text. "2.7" becomes 2, while "abc", "0" and "-3" all become 1, so the
    // offset can't be negative.
    const page = Math.max(1, Math.trunc(Number(wantedPage)) || 1);
    // Page 3 gives offset 50 and, below, limit 75.
    const offset = PAGE_LENGTH * (page - 1);
    const search = search_term === undefined ? {} : { search_term };
    return openScreen({
      title: "Scoreboard",
      back: true,
      navButton: "scoreboard",
      message: "Checking scoreboard...",
      view: async () => {
        const [keys, reply] = await Promise.all([
          fetchBoards(),
          askHere(`get/scoreboard/${encodeURIComponent(type)}`, {
            read: readScoreboard,
            data: {
              time_frame,
              filter: scope === "friends" ? 1 : 0,
              // The server wants the end of the page, not its size.
              limit: offset + PAGE_LENGTH,
              offset,
              ...search,
            },
            is_recoverable: true,
          }),
        ]);
        if (!keys || !reply) return undefined;
        const { ScoreboardView } = await import("#views/scoreboards/ScoreboardView");
        const view = new ScoreboardView({
          scoreboard_keys: keys,
          choice: { scope, type, time_frame, page },
          reply,
          user: getPlayer(),
        });
        // The page is left out, so a new search starts at page 1.
        return view.on("search", term =>
          ScoreboardController.showScoreboard({ scope, type, time_frame, search_term: term }),
        );
      },
    });
  },
};
