/** Cheeses that mice eat everywhere, the best first. */
export const STANDARD_CHEESES = [
  "super_brie_cheese",
  "gouda_cheese",
  "brie_cheese",
  "swiss_cheese",
  "marble_cheese",
];
