/**
 * Makes an address of the game. It is undefined if a part of it is: the server can name what the catalogue
 * doesn't know, and no page shows that.
 */
export const link = (
  words: TemplateStringsArray,
  ...parts: (string | number | undefined)[]
): string | undefined =>
  parts.includes(undefined) ? undefined : String.raw({ raw: words }, ...parts);
