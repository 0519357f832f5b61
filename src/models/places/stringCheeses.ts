/** Cheeses that mice eat in every rift, from the plainest to the best. */
const STRING_CHEESES = [
  "marble_string_cheese",
  "swiss_string_cheese",
  "brie_string_cheese",
  "magical_string_cheese",
];
export const MAGICAL_STRING = "magical_string_cheese";

export const isStringCheese = (type: string | undefined): boolean =>
  type !== undefined && STRING_CHEESES.includes(type);
