/** A task with which a hunter earns a recipe. */
export interface RecipeGameTask {
  /** "catch", "baitstale" or "lootdrop". */
  mode: string;
  /** Types of the catalogue. `loot` goes with "lootdrop", the others with "catch". */
  requirements?: Partial<
    Record<"mouse_type" | "weapon_type" | "base_type" | "bait_type" | "loot", string>
  > | null;
  number: number;
  progress: number;
}
