import { type Deed, runOrFindOut, type Words } from "#actions/findOut";

/**
 * Posts an action of the spring egg hunt: all of them have one path, and each gives the player something. `hasDone`
 * tells whether it was done, if the answer was lost.
 */
export const postEggHunt = (
  action: string,
  { data, ...answers }: Deed<unknown>,
  words: Words,
  hasDone: () => boolean,
): Promise<boolean> =>
  runOrFindOut<unknown>(
    "action/springegghunt/",
    { ...answers, data: { ...data, action } },
    words,
    hasDone,
  );
