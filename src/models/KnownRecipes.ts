/** The recipes that the player knows, by their types, each with its ingredients: item type → how many one craft takes. */
export type KnownRecipes = Readonly<Record<string, Record<string, number>>>;
