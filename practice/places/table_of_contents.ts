/*
 * Lets the player write a book by hunting: `start_writing` pays the pages and clears the counters,
 * each hunt may add words, and `publish` turns the words into rewards and a place in the library.
 * The counters in Writing are the source, and `update` works out from them what the client shows.
 * Its results also steer the rest: `write` uses the current word range, and the quests check
 * `can_start` and `can_claim`. The forest helpers supply the tools, the fuel and the bait
 * handling.
 */
import type { BaitSetting } from "#models/locationStats/folklore_forest";
import type {
  TableOfContentsClaimedBook,
  TableOfContentsLibrary,
  TableOfContentsLocationStats,
  WordRange,
} from "#models/locationStats/table_of_contents";
import type { Call } from "../call";
import { type PlaceHunt, place, times, type Visit } from "../place";
import { give, owned, take } from "../player";
import { refuse } from "../protocol";
import type { Written } from "../written";
import {
  burn,
  FOREST_QUEST,
  FOREST_RECORD,
  firstForest,
  isBuilt,
  leaveBait,
  lightFuel,
  updateForest,
} from "./forest";

type Contents = Written<TableOfContentsLocationStats> & Writing;

/** The book on the desk, and those on the shelves, from which everything else is worked out. */
interface Writing {
  words: number;
  /**
   * Counts every hunt while writing, with or without a catch; at HUNTS the book is finished.
   */
  hunts: number;
  catches: number;
  mythweavers: number;
  /** Item type → the number that came with the words. */
  found: Record<string, number>;
  library: Written<TableOfContentsLibrary>;
}

const PAPER = "parable_papyrus_stat_item";
const CURD = "draft_derby_curd_stat_item";
const MEDAL = "gnawbel_prize_stat_item";
const FERTILIZER = "fabled_fertilizer_stat_item";

/** The number of hunts for a book. */
const HUNTS = 25;
/**
 * Pages that a new book costs.
 */
const START = 10;

/** Books by the number of words from which on they count. An encyclopedia goes on, volume after volume. */
const BOOKS: [type: string, name: string, words: number][] = [
  ["blank_page", "Blank Page", 0],
  ["rhyming_couplet", "Rhyming Couplet", 60],
  ["nursery_rhyme", "Nursery Rhyme", 200],
  ["short_story", "Short Story", 500],
  ["novella", "Novella", 1000],
  ["novel", "Novel", 1800],
  ["epic", "Epic", 3000],
  ["encyclopedia", "Encyclopedia", 4800],
];
/**
 * Words in each volume of the encyclopedia: the first begins at 4800, the second at 6800.
 */
const VOLUME = 2000;

/**
 * `misc_bait` is the range for every bait that has no entry of its own.
 */
const WORDS: Record<string, WordRange> = {
  misc_bait: { min: 20, max: 40 },
  first_draft_derby_cheese: { min: 50, max: 90 },
  second_draft_derby_cheese: { min: 90, max: 150 },
  final_draft_derby_cheese: { min: 160, max: 260 },
};

/**
 * Words that each built tool adds to both ends of every range; all six together add 55.
 */
const TOOLS: Record<string, number> = {
  leather_cover: 5,
  edge_gilding: 5,
  gold_foil: 10,
  binding_thread: 5,
  silver_quill: 10,
  golden_quill: 20,
};

/** The book that a number of words makes, the words that the next one needs, and what that will be. */
function measure(words: number) {
  // Needs BOOKS in ascending order of words. With 0 words this is the blank page at index 0.
  const index = BOOKS.findLastIndex(([, , from]) => from <= words);
  const [type, name, from] = BOOKS[index] ?? ["", "", 0];
  const next = BOOKS[index + 1];
  // Only the last book has volumes; the others get 0. For 7200 words this is 1 + floor(2400 /
  // 2000) = 2, which starts at 6800 and ends at 8800, so it is 20 percent full with 1600 words to
  // go.
  const volume = next ? 0 : 1 + Math.floor((words - from) / VOLUME);
  const start = next ? from : from + (volume - 1) * VOLUME;
  const end = next?.[2] ?? start + VOLUME;
  return {
    index,
    book: { type, name, volume, percent: (100 * (words - start)) / (end - start) },
    next: { words_until: end - words },
  };
}

/**
 * `write` changes `found` in place, so each reset takes a clone; otherwise the finds of one book
 * would turn up in the next.
 */
const NO_BOOK = { words: 0, hunts: 0, catches: 0, mythweavers: 0, found: {} };

/**
 * Tools are added before the fuel doubles the sum: with only the leather cover and lit fuel,
 * `misc_bait` goes from 20–40 to 50–90.
 */
function wordRanges(stats: Contents): Record<string, WordRange> {
  const more = Object.entries(TOOLS).reduce(
    (sum, [tool, words]) => sum + (isBuilt(stats, tool) ? words : 0),
    0,
  );
  const times = stats.is_fuel_enabled ? 2 : 1;
  return Object.fromEntries(
    Object.entries(WORDS).map(([bait, { min, max }]) => [
      bait,
      { min: (min + more) * times, max: (max + more) * times },
    ]),
  );
}

const loot = (found: Record<string, number>) =>
  Object.entries(found).map(([type, quantity]) => ({ type, quantity, boosts: [] }));

/** Publishes the book and puts it on the shelf. A blank page is thrown away. */
function publish(stats: Contents, call: Call) {
  if (!stats.show_book) refuse("There is no book on the desk.");
  // Has to be read before the reset below clears the counters. `library` is still the object in
  // the stats, so changes to it are kept.
  const { words, hunts, catches, mythweavers, found, library } = stats;
  const { index, book } = measure(words);
  Object.assign(stats, structuredClone(NO_BOOK), { is_writing: false, show_book: false });
  leaveBait(stats, call);
  // Below 60 words the desk is cleared, but nothing is paid and the library doesn't count the
  // book.
  if (index === 0) return {};
  // Books without volumes have 0 here, which would wipe out the products below. For 7200 words,
  // with index 7 and volume 2, the rewards are 28 curds, 42 fertilizer and 10 medals.
  const volumes = Math.max(1, book.volume);
  const items: Record<string, number> = {
    [CURD]: 4 * index,
    [FERTILIZER]: 3 * index * volumes,
    ...(index > 2 && { [MEDAL]: (index - 2) * volumes }),
  };
  for (const [type, quantity] of Object.entries(items))
    give(call.player, call.world.idOf(type), quantity);
  const name = book.volume > 0 ? `${book.name} Vol. ${book.volume}` : book.name;
  // A tie keeps the older book. The comparison has to come before the library takes the new one.
  const isBest = words > (library.best_book?.word_count ?? 0);
  const shelf = library.books.find(({ type }) => type === book.type);
  if (shelf) shelf.quantity += 1;
  Object.assign(library, {
    best_book: isBest ? { type: book.type, name, word_count: words } : library.best_book,
    longest_writing_session: Math.max(library.longest_writing_session, hunts),
    mythweaver_catches: Math.max(library.mythweaver_catches, mythweavers),
    total_books_written: library.total_books_written + 1,
    total_words_written: library.total_words_written + words,
    total_volumes: library.total_volumes + book.volume,
  } satisfies Partial<Contents["library"]>);
  // The lifetime values are read after the library was changed, so a new best book already shows
  // up as its own record.
  return {
    table_of_contents_claimed_book: {
      type: book.type,
      name_formatted: name,
      word_count: words,
      num_catches: catches,
      num_hunts: hunts,
      num_mythweaver_catches: mythweavers,
      items: loot(items),
      mice_loot: loot(found),
      lifetime_best_book_name: library.best_book?.name ?? "",
      lifetime_best_book_num_words: library.best_book?.word_count ?? 0,
      is_longest_book: isBest,
    } satisfies Written<TableOfContentsClaimedBook>,
  };
}

function updateBook(stats: Contents, { player, world }: Visit): void {
  const { words, hunts, show_book, bait_word_range } = stats;
  const { index, book, next } = measure(words);
  // Longer books get more rows, from 3 for a blank page up to 9.
  const rows = Math.min(9, 3 + index);
  // The number of filled rows, with a fraction for the one in progress. 1480 words are 60 percent
  // of a novella with 7 rows, so 4.2: four full rows, one at 20 percent and two empty.
  const written = (book.percent * rows) / 100;
  const bait = world.findItem(player.trap.bait_id)?.type ?? "";
  const pages = owned(player, world.idOf(PAPER));
  // A new book needs an empty desk as well as the pages, and a claim needs all the hunts. An armed
  // bait without a word range shows the standard choice instead.
  Object.assign(stats, {
    can_start: !show_book && pages >= START,
    num_start_pages: pages,
    start_cost: START,
    can_claim: show_book && hunts >= HUNTS,
    current_book: { ...book, word_count: words, hunts_remaining: HUNTS - hunts },
    next_book: next,
    current_word_range: bait_word_range[bait] ?? bait_word_range.misc_bait,
    progress: {
      rows: Array.from({ length: rows }, (_, row) => ({
        percent: Math.round(100 * Math.max(0, Math.min(1, written - row))),
      })),
    },
    all_books: BOOKS.slice(1).map((_, each) => ({ is_active: each < index })),
    bait: bait in bait_word_range ? bait : stats.standard_bait_choice,
  });
}

function write(stats: Contents, visit: PlaceHunt): void {
  const { mouse, isCaught, chance, find } = visit;
  // The range from the latest `update`, with the tools and the fuel as they were then.
  const range = stats.current_word_range;
  const fuel = burn(stats, visit);
  stats.hunts += 1;
  if (isCaught) {
    stats.catches += 1;
    // The added 1 makes the upper end of the range possible.
    stats.words += range.min + Math.floor(chance() * (range.max - range.min + 1));
    // One to three curds, multiplied by what `burn` returned.
    const curds = fuel * (1 + Math.floor(chance() * 3));
    find(CURD, curds);
    stats.found[CURD] = (stats.found[CURD] ?? 0) + curds;
    if (mouse?.type === "mythweaver") {
      stats.mythweavers += 1;
      // Comes on top of the ordinary words: with a range of 20–40 this catch is worth 60 to 80.
      stats.words += range.max;
      find(MEDAL);
      stats.found[MEDAL] = (stats.found[MEDAL] ?? 0) + 1;
    }
  }
  // Ends the writing but leaves the book on the desk, so that it can be claimed.
  if (stats.hunts >= HUNTS) stats.is_writing = false;
}

/**
 * Builds the sample states: 25 hunts give a finished book, fewer one that is still being written.
 */
const written = (words: number, hunts: number) => ({
  words,
  hunts,
  is_writing: hunts < HUNTS,
  show_book: true,
});

export const table_of_contents = place<Contents>({
  record: FOREST_RECORD,
  first: {
    ...firstForest,
    ...NO_BOOK,
    library: {
      best_book: { type: "nursery_rhyme", name: "Nursery Rhyme", word_count: 412 },
      books: BOOKS.slice(1).map(([type, name], index) => ({
        type,
        name,
        quantity: [3, 1][index] ?? 0,
      })),
      longest_writing_session: 25,
      mythweaver_catches: 0,
      total_books_written: 4,
      total_words_written: 873,
      total_volumes: 0,
    },
    is_writing: false,
    show_book: false,
    bait_disarm_preference: "standardBait",
    can_start: false,
    num_start_pages: 0,
    start_cost: START,
    can_claim: false,
    current_book: { ...measure(0).book, word_count: 0, hunts_remaining: HUNTS },
    next_book: measure(0).next,
    current_word_range: { min: 0, max: 0 },
    bait_word_range: {},
    progress: { rows: [] },
    all_books: [],
    bait: "",
  },
  states: {
    writing: { ...written(612, 9), is_fuel_enabled: true },
    done: written(1480, 25),
    "a volume": written(7200, 18),
  },
  supplies: {
    [CURD]: 40,
    [MEDAL]: 3,
    first_draft_derby_cheese: 20,
    second_draft_derby_cheese: 8,
  },

  update(stats, visit) {
    // The order matters: the book takes its current range from `bait_word_range`, which has to be
    // filled first.
    updateForest("table_of_contents", stats, visit);
    stats.bait_word_range = wordRanges(stats);
    updateBook(stats, visit);
  },

  lure({ is_writing, current_book }, { bait }) {
    if (bait.endsWith("super_brie_cheese")) return ["matriarch_gander"];
    // The mythweaver comes only while an encyclopedia is being written, and then takes three of
    // six places.
    const isLast = is_writing && current_book.type === "encyclopedia";
    return ["comma", "plot_hole", "pond_poet", ...(isLast ? times(3, "mythweaver") : [])];
  },

  hunted(stats, visit) {
    // Hunts without an open book add no words; a catch brings one to three curds instead.
    if (stats.is_writing) write(stats, visit);
    else if (visit.isCaught) visit.find(CURD, 1 + Math.floor(visit.chance() * 3));
  },

  quests: {
    folklore_forest: FOREST_QUEST,
    table_of_contents: {
      start_writing(stats, call) {
        const { player, world, form } = call;
        // Covers both the pages and a book still on the desk, as `update` has worked out.
        if (!stats.can_start) refuse("You need more pages.");
        const bait = world.findItem(form.text("selected_cheese_type"));
        if (!bait || owned(player, bait.item_id) === 0) refuse("You have none of that cheese.");
        take(player, world.idOf(PAPER), START);
        lightFuel(stats, call, form.flag("is_fuel_selected"));
        player.trap.bait_id = bait?.item_id ?? null;
        // Clears the previous counters before the first hunt of the new book.
        Object.assign(stats, structuredClone(NO_BOOK), {
          is_writing: true,
          show_book: true,
          bait_disarm_preference: form.text("selected_bait_settng") as BaitSetting,
        });
      },
      // Skips the check of `can_claim`, so a book given up early is still paid for the words it
      // has.
      cancel_book: (stats, call) => publish(stats, call),
      claim_book_rewards(stats, call) {
        if (!stats.can_claim) refuse("The book isn't finished.");
        return publish(stats, call);
      },
      get_library: stats => ({ table_of_contents_library: stats.library }),
      toggle_disarm_bait_preference(stats) {
        stats.bait_disarm_preference =
          stats.bait_disarm_preference === "disarm" ? "standardBait" : "disarm";
      },
    },
  },
});
