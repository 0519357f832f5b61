export interface CrystalLibraryLocationStats {
  list?: {
    quests?: CrystalLibraryAssignment[];
    resources?: Record<string, { name: string; quantity: number; thumb: string }>;
  };
}

export interface CrystalLibraryAssignment {
  name: string;
  description: string;
  thumb: string;
  can_purchase: boolean;
  /** Why it can't be started now. */
  error?: string;
  /** What to start it by. */
  convertible_item_type: string;
  required_items?: Record<string, { name: string; quantity: number; thumb: string }>;
}

/** `crystal_library_progress` of the player: the assignment under way, by a key of its own. */
export type CrystalLibraryProgress = Record<string, CrystalLibraryQuest>;

export interface CrystalLibraryQuest {
  name: string;
  /** "Hidden step" stands for one that isn't told yet. */
  progress: { string: string; thumb: string; progress: number; repetitions: number }[];
}
