import type {
  BaitSetting,
  FolkloreForestLocationStats,
} from "#models/locationStats/folklore_forest";
import type { ForestLoot } from "#models/locationStats/foreword_farm";
import type { Flag } from "#models/Model";
import type { List } from "#utils/ObjectUtil";

/** The number of words that a catch adds. */
export interface WordRange {
  min: number;
  max: number;
}

export interface TableOfContentsLocationStats extends FolkloreForestLocationStats {
  can_start?: boolean;
  num_start_pages?: number;
  start_cost?: number;
  is_writing?: boolean;
  /** Whether the book is open, also when it is finished and waits to be claimed. */
  show_book?: boolean;
  can_claim?: boolean;
  current_book?: {
    type?: string;
    name?: string;
    /** The volume's number; 0: the book has no volumes. */
    volume?: number;
    percent?: number;
    word_count?: number;
    hunts_remaining?: number;
  };
  next_book?: { type?: string; name?: string; words_until?: number };
  current_word_range?: WordRange;
  /** Words by cheese type; the everyday cheeses are `misc_bait`. */
  bait_word_range?: Record<string, WordRange>;
  progress?: { rows?: List<{ index: number; percent: number; is_active: Flag }> };
  all_books?: List<{ is_active: Flag }>;
  bait_disarm_preference?: BaitSetting;
  /** The cheese with which the next book begins. */
  bait?: string;
}

/** A book that has been published. */
export interface TableOfContentsClaimedBook {
  type: string;
  name_formatted: string;
  word_count: number;
  num_catches?: number;
  num_hunts?: number;
  num_mythweaver_catches?: number;
  items: List<ForestLoot>;
  mice_loot: List<ForestLoot>;
  lifetime_best_book_name: string;
  lifetime_best_book_num_words: number;
  is_longest_book: Flag;
}

export interface TableOfContentsLibrary {
  best_book: { type: string; name: string; word_count: number } | null;
  /** The kinds of books, with their numbers. */
  books: List<{ type: string; name: string; quantity: number }>;
  /** The longest session in hunts. */
  longest_writing_session: number;
  mythweaver_catches: number;
  total_books_written: number;
  total_words_written: number;
  total_volumes: number;
}
