import type { FolkloreForestLocationStats } from "#models/locationStats/folklore_forest";

export interface TableOfContentsLocationStats extends FolkloreForestLocationStats {
  can_claim?: boolean;
  is_writing?: boolean;
  current_book?: {
    name?: string;
    /** 0: the book has no volumes. */
    volume?: number;
    percent?: number;
    hunts_remaining?: number;
  };
}
