/**
 * The player's recipes by their types, each with its ingredients: item type → the number that one craft
 * takes.
 */
export type KnownRecipes = Readonly<Record<string, Record<string, number>>>;
