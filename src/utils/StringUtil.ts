export const ucfirst = (text: string): string => text.charAt(0).toUpperCase() + text.slice(1);

const ordinalRules = new Intl.PluralRules("en", { type: "ordinal" });
const ORDINAL_ENDINGS: Partial<Record<Intl.LDMLPluralRule, string>> = {
  one: "st",
  two: "nd",
  few: "rd",
};

/** "1st", "22nd", "113th". */
export const appendOrdinalNumber = (number: number): string =>
  `${number}${ORDINAL_ENDINGS[ordinalRules.select(number)] ?? "th"}`;

/** "an" before a vowel's letter, whatever the word sounds like. */
export const getArticle = (word: string): "a" | "an" => (/^[aeiou]/i.test(word) ? "an" : "a");

/** Pads a text on the left. Pads are always whole, so a long one can make the text longer than asked. */
export function stringPadLeft(value: string | number, pad: string, length: number): string {
  let text = String(value);
  while (pad && text.length < length) text = pad + text;
  return text;
}

/** "a, b and c". */
export function arrayToListString(items: readonly string[]): string {
  const last = items.at(-1) ?? "";
  return items.length > 1 ? `${items.slice(0, -1).join(", ")} and ${last}` : last;
}

/** For `sort`: by the codes of the letters, so capitals come first. */
export const compareTexts = (a = "", b = ""): number => (a === b ? 0 : a < b ? -1 : 1);

/** The plural, unless the count is 1. */
export const pluralize = (word: string, count?: string | number | null): string =>
  Number(count) === 1 ? word : `${word}s`;

/** At most `length` characters, "..." included. */
export function truncate(text: string, length: number): string {
  const trimmed = text.trim();
  if (length < 3) return trimmed.slice(0, length);
  return trimmed.length > length ? `${trimmed.slice(0, length - 3)}...` : trimmed;
}

const removeAll = (text: unknown, part: RegExp): string =>
  typeof text === "string" ? text.replace(part, "") : "";

/** The text without its tags. It is still no plain text: entities stay. */
export const stripTags = (text: unknown): string => removeAll(text, /<[^>]*>/g);

/** Takes out links and every other tag with an "a" in it, such as span; "b" and "i" stay. */
export const stripLinkTags = (text: unknown): string => removeAll(text, /<[^>a]*a[^>]*>/g);

export const removeLastWord = (text: string): string => text.replace(/ [^ ]*$/, "");

/** The server writes states as words, some of which are part of others: "inactive" isn't "active". */
export const hasWord = (words: string | undefined, word: string): boolean =>
  (words ?? "").split(/\s+/).includes(word);
