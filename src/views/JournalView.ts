/*
 * Cuts one page out of the full list of entries and turns each entry into a row with a fitting
 * thumbnail. The page's state lives in the options, which are changed in place when new entries
 * come. The view doesn't fetch anything: when the horn's result is closed, it only asks its owner
 * for a refresh. The functions for rows and for theme pictures are exported, as they depend on no
 * view.
 */
import { Dispatcher } from "#core/Dispatcher";
import { globals } from "#globals";
import type { JournalEntryRecord } from "#models/JournalRecords";
import {
  type Covers,
  emptyThumbnail,
  journalEntry,
  journalPage,
  mouseThumbnail,
} from "#templates/views/JournalView";
import { picture } from "#ui/art";
import { View } from "#ui/View";
import { clamp } from "#utils/MathUtil";
import { type Content, markup } from "#utils/markup";

interface Options {
  /** All entries, newest first. */
  entries: readonly JournalEntryRecord[];
  /** The page's number, from 0. */
  page: number;
  theme?: string;
}

const PAGE_LENGTH = 15;
/**
 * Counted from 0, so there are five pages and at most 75 entries can be reached.
 */
const LAST_PAGE = 4;

const CATCH = ["catchsuccess", "catchsuccessloot", "catchsuccessprize", "bonuscatchsuccess"];
const MISS = ["catchfailure", "catchfailuredamage"];

/** One page of the hunter's journal. */
export class JournalView extends View<{ refreshRequested: [] }> {
  constructor(private readonly options: Options) {
    super("journalView");
    this.listenTo(Dispatcher, "ui.hornResultOverlayClosed", () => this.trigger("refreshRequested"));
  }

  protected override content() {
    const { entries, theme } = this.options;
    // A missing or unreadable number becomes 0, and one beyond the end, such as 7, becomes 4.
    const page = clamp(this.options.page || 0, 0, LAST_PAGE);
    // Page 2 takes the entries 30 to 44. With exactly 15 entries page 0 is full and doesn't count
    // as the last; page 1 is then empty and ends the journal.
    const shown = entries.slice(page * PAGE_LENGTH, (page + 1) * PAGE_LENGTH);
    return journalPage({
      covers: getThemeCovers(theme),
      entries: shown.map(processSpecialEntries),
      page,
      isLast: page === LAST_PAGE || shown.length < PAGE_LENGTH,
    });
  }

  /** Shows new entries, beginning at the first page. */
  showEntries(entries: readonly JournalEntryRecord[], theme = this.options.theme): void {
    // Back to page 0, since the newest entries stand there. A call without a theme keeps the
    // present one.
    Object.assign(this.options, { entries, theme, page: 0 });
    this.render();
  }
}

/**
 * Prepares an entry for its row in the journal, and in the list of what happened while the player was away.
 */
export const processSpecialEntries = (entry: JournalEntryRecord) =>
  journalEntry({
    classes: entry.classes,
    thumbnail: thumbnailOf(entry),
    header: markup(entry.header),
    text: markup(entry.text),
  });

function thumbnailOf({ classes, models, image }: JournalEntryRecord): Content {
  const words = classes.split(" ");
  const isCatch = words.some(word => CATCH.includes(word));
  const isMiss = words.some(word => MISS.includes(word));
  const mouseId = models.ModelMouse;
  // A catch or a miss that names no mouse gets no thumbnail at all, not even the quill.
  if ((isCatch || isMiss) && !mouseId) return undefined;

  const mouse = isCatch || isMiss ? globals.objectFactory.getMouse(mouseId) : undefined;
  if (!mouse) {
    // Reached by entries that aren't about a catch or a miss, and by those whose mouse wasn't
    // found. The entry's own image counts only for the latter and for "custom" ones; the rest get
    // the quill.
    const hasPicture = isCatch || isMiss || words.includes("custom");
    return hasPicture && image.val ? picture(image.val) : emptyThumbnail();
  }
  const { group, type, name, thumbnail, thumbnail_grey } = mouse.attributes;
  return mouseThumbnail(`#/mice/${group}/${type}`, isCatch ? thumbnail : thumbnail_grey, name);
}

/** The pictures of a theme are named after it: those of "theme_winter" are called "winter". */
export function getThemeCovers(theme: string | undefined): Covers {
  // Cuts off the first six characters, so a type is expected to begin with "theme_". Without a
  // theme, or with a type that lacks the word, the classic pictures are used.
  const name = theme?.includes("theme") ? theme.slice("theme_".length) : "classic";
  const start = `${globals.callbackurl}images/ui/journal/themes/journal_${name}`;
  return { theme: name, top: `${start}_top.png`, bottom: `${start}_bottom.png` };
}
