const TITLES = new Map([
  ["crafting_item", "Crafting Item"],
  ["weapon", "Weapon"],
  ["base", "Base"],
  ["trinket", "Charm"],
  ["bait", "Cheese"],
  ["collectible", "Collectible"],
  ["convertible", "Convertible"],
  ["map_piece", "Map Piece"],
  ["skin", "Trap Skin"],
]);

/** The title of recipes that make items of a classification. */
export const getCategoryTitle = (classification: string): string =>
  TITLES.get(classification) ?? "Other Item";
