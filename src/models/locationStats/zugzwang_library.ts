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
  /** The reason why the assignment can't be started now. */
  error?: string;
  /** The type with which the assignment is started. */
  convertible_item_type: string;
  required_items?: Record<string, { name: string; quantity: number; thumb: string }>;
}

/**
 * The player's present assignment, under a key of its own. It is `crystal_library_progress` in the player's
 * record.
 */
export type CrystalLibraryProgress = Record<string, CrystalLibraryQuest>;

export interface CrystalLibraryQuest {
  name: string;
  /** The steps. "Hidden step" stands for one that isn't known yet. */
  progress: { string: string; thumb: string; progress: number; repetitions: number }[];
}
