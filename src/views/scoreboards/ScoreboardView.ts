/*
 * Draws one scoreboard from a reply that is handed in complete, and fetches nothing itself. A
 * change of board or page goes out as an address, and a search term as a "search" event for
 * whoever listens to the view. The page is rebuilt from the options and one flag, which tells
 * whether the search is open.
 */
import { goTo, openAnew } from "#core/screen/goTo";
import { globals } from "#globals";
import type {
  ScoreboardChoice,
  ScoreboardEntry,
  ScoreboardLine,
  ScoreboardReply,
} from "#models/Scoreboard";
import type { UserModel } from "#models/UserModel";
import { addressOf, type Ranking, scoreboard } from "#templates/views/scoreboards/ScoreboardView";
import { searchInput } from "#ui/searchBar";
import { View } from "#ui/View";

interface Options {
  scoreboard_keys: readonly ScoreboardLine[];
  choice: ScoreboardChoice;
  reply: ScoreboardReply;
  user: UserModel;
}

const HIDDEN = "Shrouded Figure";

/** The rankings of hunters, and the player's own place. */
export class ScoreboardView extends View<{ search: [term: string] }> {
  protected override taps = {
    ".searchToggle": () => this.showSearch(true),
    ".doSearchButton": this.search,
    // A search by name keeps the address of its board, so a link to that board would lead nowhere.
    ".filters a, .pages a": (link: HTMLElement, tap: Event) => {
      // Otherwise the browser would follow the link as well, next to openAnew.
      tap.preventDefault();
      openAnew(link.getAttribute("href") ?? "");
    },
  };
  protected override inputs = {
    select: (element: HTMLElement) => {
      const menu = element as HTMLSelectElement;
      const { choice } = this.options;
      goTo(addressOf(choice, { type: menu.value }));
      // If the other board doesn't come, it can be chosen again.
      menu.value = choice.type;
    },
  };
  private isSearching = false;

  constructor(private readonly options: Options) {
    super("scoreboardView screen singleColumn");
  }

  protected override content() {
    const { scoreboard_keys, choice, reply, user } = this.options;
    const { me, rankings, has_next_page, has_weekly } = reply;
    // A type that isn't among the keys gives an empty label instead of an error.
    const label = scoreboard_keys.find(({ type }) => type === choice.type)?.label ?? "";
    const snuid = user.get("sn_user_id");
    // For the player's own place the reply is asked just for rank and value, so the rest of the
    // entry comes from the user model.
    const own = {
      snuid,
      title_id: user.get("title_id"),
      gender: user.get("gender"),
      thumbnail: user.get("thumbnail"),
    };
    // The ranks are keys of an object and thus strings. They become numbers before the sort, so
    // that 9 comes before 10.
    return scoreboard({
      keys: scoreboard_keys,
      choice,
      isSearching: this.isSearching,
      hasWeekly: has_weekly,
      hasNextPage: has_next_page,
      label,
      me: me && describe(me.rank, { ...own, name: "You", value: me.value }),
      rankings: Object.entries(rankings)
        .map(([rank, entry]) => {
          const isHidden = !entry.name || entry.name === HIDDEN;
          // The player's own row says "You" just when its name is hidden. With a visible name it
          // keeps that name.
          const name = isHidden ? (entry.snuid === snuid ? "You" : HIDDEN) : entry.name;
          return describe(Number(rank), { ...entry, name });
        })
        .sort((one, other) => one.rank - other.rank),
    });
  }

  private showSearch(isSearching: boolean): void {
    // The order matters: the render reads the flag, and the field to focus is looked up after the
    // render.
    this.isSearching = isSearching;
    this.render();
    if (isSearching) searchInput(this.element)?.focus();
  }

  /** Searches for a hunter. Without a name the ranking is shown again. */
  private search(_: HTMLElement, tap: Event): void {
    tap.preventDefault();
    const term = searchInput(this.element)?.value;
    // An empty field and a missing one both close the search, and no event goes out.
    if (term) this.trigger("search", term);
    else this.showSearch(false);
  }
}

function describe(rank: number, entry: ScoreboardEntry): Ranking {
  // Without a title the icon stays undefined, and the row is still built.
  const title = globals.objectFactory.getTitle(entry.title_id);
  return {
    rank,
    sn_user_id: entry.snuid,
    name: entry.name,
    thumbnail: entry.thumbnail,
    titleIcon: title?.getTitleIcon(entry.gender),
    value: entry.value,
  };
}
