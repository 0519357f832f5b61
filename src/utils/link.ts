/**
 * Makes an address of the game. It is undefined if a part of it is: the server can name what the catalogue
 * doesn't know, and no page shows that.
 */
export const link = (
  words: TemplateStringsArray,
  ...parts: (string | number | undefined)[]
): string | undefined =>
  parts.includes(undefined) ? undefined : String.raw({ raw: words }, ...parts);

/** The address of an item's page, by the item's id. */
export function itemHref(id: string | number): string;
export function itemHref(id: string | number | undefined): string | undefined;
export function itemHref(id: string | number | undefined): string | undefined {
  return link`#/inventory/item/${id}`;
}
