import { forest, readBaitSetting, readLoot } from "#models/locationStats/folklore_forest";
import { lookBy, wordOf } from "#models/places/lookBy";
import { byKey, list, number, optional, type Read, record, text, yes } from "#utils/read";

/** The number of words that a catch adds. */
const range = { min: number, max: number };
export type WordRange = Read<typeof range>;

export const readTableOfContents = record({
  ...forest,
  can_start: yes,
  num_start_pages: number,
  start_cost: number,
  is_writing: yes,
  /** Whether the book is open, also when it is finished and waits to be claimed. */
  show_book: yes,
  can_claim: yes,
  current_book: {
    type: text,
    name: text,
    /** The volume's number; 0: the book has no volumes. */
    volume: number,
    percent: number,
    word_count: number,
    hunts_remaining: number,
  },
  next_book: { words_until: number },
  current_word_range: range,
  /** Words by cheese type; the everyday cheeses are `misc_bait`. */
  bait_word_range: byKey(range),
  progress: { rows: list({ percent: number }) },
  all_books: list({ is_active: yes }),
  bait_disarm_preference: readBaitSetting,
  /** The cheese with which the next book begins. */
  bait: text,
});
export type TableOfContentsLocationStats = Read<typeof readTableOfContents>;

/** A book that has been published. */
export const readClaimedBook = record({
  type: text,
  name_formatted: text,
  word_count: number,
  num_catches: number,
  num_hunts: number,
  num_mythweaver_catches: number,
  items: list(readLoot),
  mice_loot: list(readLoot),
  lifetime_best_book_name: text,
  lifetime_best_book_num_words: number,
  is_longest_book: yes,
});
export type TableOfContentsClaimedBook = Read<typeof readClaimedBook>;

export const readLibrary = record({
  best_book: optional({ type: text, name: text, word_count: number }),
  /** The kinds of books, with their numbers. */
  books: list({ type: text, name: text, quantity: number }),
  /** The longest session in hunts. */
  longest_writing_session: number,
  mythweaver_catches: number,
  total_books_written: number,
  total_words_written: number,
  total_volumes: number,
});
export type TableOfContentsLibrary = Read<typeof readLibrary>;

export const look = lookBy(readTableOfContents, ({ show_book, current_book }) => ({
  book: wordOf(show_book ? current_book.type : "none"),
}));
