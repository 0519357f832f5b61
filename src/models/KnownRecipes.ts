import { byKey, list, number, text } from "#utils/read";

/** The player's recipes, each with its ingredients: item type → the number that one craft takes. */
export const readUserRecipes = list({ type: text, parts: byKey(number) });

/** The ingredients of the player's recipes, by the recipes' types. */
export type KnownRecipes = Readonly<Record<string, Record<string, number>>>;
