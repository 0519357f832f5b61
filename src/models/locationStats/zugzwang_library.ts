import { byKey, list, number, type Read, record, text, yes } from "#utils/read";

const item = { name: text, quantity: number, thumb: text };

const assignment = {
  name: text,
  description: text,
  thumb: text,
  can_purchase: yes,
  /** The reason why the assignment can't be started now. */
  error: text,
  /** The type with which the assignment is started. */
  convertible_item_type: text,
  required_items: byKey(item),
};
export type CrystalLibraryAssignment = Read<typeof assignment>;

export const readCrystalLibrary = record({
  list: { quests: list(assignment), resources: byKey(item) },
});
export type CrystalLibraryLocationStats = Read<typeof readCrystalLibrary>;

const quest = {
  name: text,
  /** The steps. "Hidden step" stands for one that isn't known yet. */
  progress: list({ string: text, thumb: text, progress: number, repetitions: number }),
};
export type CrystalLibraryQuest = Read<typeof quest>;

/**
 * The player's present assignment, under a key of its own. It is `crystal_library_progress` in the player's
 * record.
 */
export const readCrystalLibraryProgress = byKey(quest);
export type CrystalLibraryProgress = Read<typeof readCrystalLibraryProgress>;
