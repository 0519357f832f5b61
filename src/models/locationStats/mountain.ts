export interface MountainLocationStats {
  /** "bait": the three lesser bosses; "boss": the last one; anything else counts as "boulder". */
  state?: string;
  /** The rest of the boulder in percent. */
  boulder_percent?: number;
  boulder_status?: string;
  /** The three lesser bosses by their types, each with a word such as "Tough". */
  mice?: Record<string, { difficulty: string }>;
}
