import { list, number, optional, or, type Read, record, text } from "#utils/read";

/** How a hunter earns a recipe. */
export const readLesson = record({
  tasks: list({
    /** "catch", "baitstale" or "lootdrop". */
    mode: text,
    /** Types of the catalogue. `loot` goes with "lootdrop", the others with "catch". */
    requirements: {
      mouse_type: text,
      weapon_type: text,
      base_type: text,
      bait_type: text,
      loot: text,
    },
    number: or(number, 1),
    progress: number,
  }),
  /** The number of tasks that are enough. Undefined: all. */
  minimum: optional(number),
});
export type RecipeGameTask = Read<typeof readLesson>["tasks"][number];
