/** The part of a type that only says what kind of record it is. */
const KIND =
  /_((stat|craft|crafting|message|readiness)_item|convertible|collectible|achievement|event|quest|adventure|map_piece|torn_page|bonus_loot)$/;
const SMALL = ["of", "the", "and", "in", "a", "to"];

/** A readable name: "cork_bark_crafting_item" is Cork Bark, "soap_trinket" is Soap Charm. */
export function nameOf(type: string): string {
  const words = type
    .replace(KIND, "")
    .replace(/_trinket$/, "_charm")
    .split("_");
  return words
    .map((word, index) =>
      index > 0 && SMALL.includes(word) ? word : word.charAt(0).toUpperCase() + word.slice(1),
    )
    .join(" ");
}
